import { button, icon, popup, text } from '@content/interface/kit';
import { at, type ComponentClass, type NodeDesc, part } from '@/engine';
import { OpenAin } from '@/framework';
import type { PauseDialog } from '@/worlds/shared/battle/PauseDialog';

/** Asks whether a battle is over. */
export const pauseDialog = (name: string, screen: ComponentClass<PauseDialog>): NodeDesc =>
  popup(
    name,
    { w: 560, h: 400, title: '暂停', close: false },
    part(screen, { openAniType: OpenAin.Pop, btnVideo: at('root/btnVideo'), btnGet: at('root/btnGet') }),
    icon('sword', { size: 96, y: 92 }),
    text({ name: 'question', key: '是否结束战斗？', size: 34, style: 'ink', w: 470, y: 8 }),
    button({ name: 'btnVideo', colour: 'grey', w: 220, x: -122, y: -98, key: '退出游戏' }),
    button({ name: 'btnGet', colour: 'yellow', w: 220, x: 122, y: -98, key: '继续游戏' }),
  );
