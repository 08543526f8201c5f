import { button, icon, popup, text } from '@content/interface/kit';
import { at, type ComponentClass, type Item, type NodeDesc, node, part } from '@/engine';
import { OpenAin } from '@/framework';
import type { GamePause } from '@/games/shared/GamePause';

/** What the panel of every pause holds: a question and both ways on. */
export const pauseChoice = (question = '是否结束战斗？'): NodeDesc[] => [
  text({ name: 'question', key: question, size: 34, style: 'ink', w: 470, y: 8 }),
  button({ name: 'btnBackHome', colour: 'grey', w: 220, x: -122, y: -98, key: '退出游戏' }),
  button({ name: 'btnPlay', colour: 'yellow', w: 220, x: 122, y: -98, key: '继续游戏' }),
];

/** `items`: the game's own picture in the upper half. */
export const pauseScreen = (name: string, Screen: ComponentClass<GamePause>, ...items: Item[]): NodeDesc =>
  pauseWith(pauseChoice(), name, Screen, ...items);

/** For a game that asks in its own words. */
export const pauseWith = (
  choice: NodeDesc[],
  name: string,
  Screen: ComponentClass<GamePause>,
  ...items: Item[]
): NodeDesc =>
  popup(
    name,
    { w: 560, h: 400, title: '暂停', close: false },
    part(Screen, {
      openAniType: OpenAin.Pop,
      btnPlay: at('root/btnPlay'),
      btnBackHome: at('root/btnBackHome'),
      gmNode: at('root/gmNode'),
    }),
    items.length ? items : icon('sword', { size: 96, y: 92 }),
    node('gmNode', { x: 226, y: 140, w: 90, h: 90 }),
    choice,
  );
