import { backdrop, box, button, inLine, panel, reward, ribbon, text } from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, node, part } from '@/engine';
import { OpenAin } from '@/framework';
import type { DungeonResult } from '@/worlds/shared/dungeons/DungeonResult';
import { ResultScene } from '@/worlds/shared/result/ResultScene';
import { resultScene } from './resultScene';

/** A won dungeon and its diamonds. */
export const dungeonResult = (name: string, screen: ComponentClass<DungeonResult>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(screen, {
      openAniType: OpenAin.Pop,
      labTitle: at('root/level/labTitle', Label),
      labName: at('root/level/labName', Label),
      ndItemDiamond: at('root/ndItemDiamond'),
      btnGet: at('root/btnGet'),
      scene: at('root/scene', ResultScene),
    }),
    backdrop({ darkness: 205 }),
    box(
      'root',
      {},
      resultScene(205),
      panel({ w: 616, h: 396, y: -28 }),
      ribbon({ w: 526, height: 112, y: 149, key: '胜利' }),
      inLine(
        { name: 'level', y: 27, gap: 12 },
        text({ name: 'labTitle', key: 'Boss', size: 32, style: 'ink' }),
        text({ name: 'labName', size: 32, style: 'ink' }),
      ),
      reward({ name: 'ndItemDiamond', icon: 'gem', w: 260, h: 176, y: -92 }),
      button({ name: 'btnGet', colour: 'yellow', height: 104, w: 320, y: -312, key: '领取' }),
    ),
  );
