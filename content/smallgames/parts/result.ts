import { at, type ComponentClass, type Item, type NodeDesc, node, part } from '@/engine';
import { OpenAin } from '@/framework';
import type { GameResult } from '@/games/shared/GameResult';
import { backdrop, box, button, panel, ribbon, text } from '../../interface/kit';
import { confetti, sunbeams } from '../../prefabs/parts/resultScene';

export interface Ending {
  /** On the ribbon; by default victory or defeat. */
  title?: string;
  /** One line about how it went. */
  line?: string;
  /** Who is seen; 0 is the ground under their feet. */
  scene: Item;
}

export interface ResultOptions {
  won: Ending;
  lost: Ending;
  /** Height of the panel behind the picture; 0 for none. */
  h?: number;
  /** Where its middle stands: a low one leaves the field in sight. */
  y?: number;
  darkness?: number;
}

const ROOM = 500;

/**
 * The end of a small game, which pays nothing but joy: "winLabel1" is the ribbon, "winLabel2" the picture with the light
 * behind it; "loseLabel1" and "loseLabel2" are the same for a defeat.
 */
export function gameResult(name: string, Screen: ComponentClass<GameResult>, options: ResultOptions): NodeDesc {
  const { won, lost, h = 400, y = 0, darkness = 165 } = options;
  const half = (h || 500) / 2;
  const scene = (label: string, { line, scene }: Ending, ...light: Item[]): NodeDesc =>
    box(
      label,
      {},
      light,
      h > 0 && panel({ w: 600, h }),
      box('scene', { y: -96 }, scene),
      line !== undefined &&
        text({ name: 'line', key: line, size: 34, style: h ? 'ink' : 'light', y: 58 - half, w: ROOM }),
    );
  const title = (label: string, colour: 'blue' | 'red', key: string): NodeDesc =>
    box(label, {}, ribbon({ w: 470, height: 112, colour, key, y: half + 6 }));
  return node(
    name,
    { w: 750, h: 1334 },
    part(Screen, {
      openAniType: OpenAin.Pop,
      winLabel1: at('root/winLabel1'),
      winLabel2: at('root/winLabel2'),
      loseLabel1: at('root/loseLabel1'),
      loseLabel2: at('root/loseLabel2'),
      btnBackHome: at('root/btnBackHome'),
      rays: at('root/winLabel2/rays'),
    }),
    backdrop({ darkness }),
    box(
      'root',
      { y },
      scene('winLabel2', won, sunbeams({ opacity: 46 }), confetti('shower', { rate: 11 })),
      scene('loseLabel2', lost),
      title('winLabel1', 'blue', won.title ?? '胜利'),
      title('loseLabel1', 'red', lost.title ?? '失败'),
      button({ name: 'btnBackHome', colour: 'yellow', height: 104, w: 300, key: '返回', y: -half - 90 }),
    ),
  );
}
