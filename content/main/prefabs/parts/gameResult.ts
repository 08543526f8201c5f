import { backdrop, bar, box, bubble, button, kitPicture, panel, reward, ribbon, text } from '@content/interface/kit';
import { at, type ComponentClass, Label, Layout, type NodeDesc, node, ProgressBar, part, Sprite } from '@/engine';
import { OpenAin } from '@/framework';
import type { GameResult } from '@/worlds/shared/result/GameResult';
import { ResultScene } from '@/worlds/shared/result/ResultScene';
import { resultScene } from './resultScene';

const REWARD = { w: 236, h: 170 };

/** The news of a battle's end, and what it paid. */
export const gameResult = (name: string, screen: ComponentClass<GameResult>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(screen, {
      openAniType: OpenAin.Pop,
      ndItemGold: at('root/rewards/ndItemGold'),
      ndItemDiamond: at('root/rewards/ndItemDiamond'),
      btnGet: at('root/btnGet'),
      btnVideo: at('root/btnVideo'),
      titleTagSp: at('root/ribbon', Sprite),
      tagImgs: [kitPicture('ribbon/blue-112'), kitPicture('ribbon/red-112')],
      labTitle: at('root/ribbon/text', Label),
      scene: at('root/scene', ResultScene),
      ndVictory: at('root/heading'),
      ndDefeat: at('root/defeat'),
      barBeaten: at('root/defeat/bar', ProgressBar),
      labBeaten: at('root/defeat/labBeaten', Label),
      labAdvice: at('root/defeat/advice/labAdvice', Label),
    }),
    backdrop({ darkness: 205 }),
    box(
      'root',
      {},
      resultScene(205),
      panel({ w: 616, h: 396, y: -28 }),
      ribbon({ w: 526, height: 112, y: 149 }),
      text({ name: 'heading', key: '关卡奖励', size: 30, style: 'ink', y: 27, w: 480 }),
      node(
        'rewards',
        { w: 540, h: REWARD.h, y: -90 },
        part(Layout, { type: 'horizontal', spacingX: 26, align: 'center' }),
        reward({ name: 'ndItemGold', icon: 'coin', ...REWARD }),
        reward({ name: 'ndItemDiamond', icon: 'gem', ...REWARD }),
      ),
      button({
        name: 'btnVideo',
        colour: 'purple',
        height: 120,
        w: 412,
        y: -305,
        icon: 'video',
        iconSize: 78,
        key: '双倍领取',
      }),
      button({ name: 'btnGet', w: 294, y: -441, key: '领取' }),
      box(
        'defeat',
        {},
        bar({ w: 440, height: 34, colour: 'red', y: 30 }),
        text({ name: 'labBeaten', size: 25, y: 30, w: 420 }),
        bubble({ name: 'advice', w: 344, h: 128, x: 169, y: 362, tail: -132, size: 25, textName: 'labAdvice' }),
      ),
    ),
  );
