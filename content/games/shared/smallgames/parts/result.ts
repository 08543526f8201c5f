import { backdrop, bar, box, button, panel, ribbon, text } from '@content/interface/kit';
import { confetti, sunbeams } from '@content/main/prefabs/parts/resultScene';
import { at, type ComponentClass, type Item, Label, type NodeDesc, node, part, Sprite } from '@/engine';
import { OpenAin } from '@/framework';
import type { GameResult } from '@/games/shared/GameResult';
import { ReachedBar } from '@/games/shared/ReachedBar';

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
/** Of the picture where there is no panel. */
const HIGH = 500;

/** The ribbon of an ending, over a panel that is `h` high. */
export const endingTitle = (name: string, isWon: boolean, { title }: Ending, h: number): NodeDesc => {
  const key = title ?? (isWon ? '胜利' : '战败');
  return box(name, {}, ribbon({ w: 470, height: 112, colour: isWon ? 'blue' : 'red', key, y: (h || HIGH) / 2 + 6 }));
};

/** Its picture on the panel; a victory has light behind it. */
export const endingScene = (name: string, isWon: boolean, { line, scene }: Ending, h: number): NodeDesc =>
  box(
    name,
    {},
    isWon && [sunbeams({ opacity: 46 }), confetti('shower', { rate: 11 })],
    h > 0 && panel({ w: 600, h }),
    box('scene', { y: -96 }, scene),
    line !== undefined &&
      text({ name: 'line', key: line, size: 34, style: h ? 'ink' : 'light', y: 58 - (h || HIGH) / 2, w: ROOM }),
  );

/** On the panel's lower edge; shown by whoever says how far the run got. */
export const reachedBar = (h: number): NodeDesc =>
  bar(
    {
      name: 'reached',
      w: 370,
      height: 34,
      colour: 'yellow',
      progress: 0,
      scale: 1.25,
      label: 'words',
      y: -(h || HIGH) / 2,
      active: false,
    },
    part(ReachedBar, { bar: at('bar', Sprite), words: at('words', Label) }),
  );

export const wayBack = (name: string, h: number): NodeDesc =>
  button({ name, colour: 'yellow', height: 104, w: 300, key: '返回', y: -(h || HIGH) / 2 - 106 });

/**
 * The end of a small game, which pays nothing but joy: "winLabel1" is the ribbon, "winLabel2" the picture with the light
 * behind it; "loseLabel1" and "loseLabel2" are the same for a defeat.
 */
export function gameResult(name: string, Screen: ComponentClass<GameResult>, options: ResultOptions): NodeDesc {
  const { won, lost, h = 400, y = 0, darkness = 165 } = options;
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
      reachedBar: at('root/reached', ReachedBar),
      rays: at('root/winLabel2/rays'),
    }),
    backdrop({ darkness }),
    box(
      'root',
      { y },
      endingScene('winLabel2', true, won, h),
      endingScene('loseLabel2', false, lost, h),
      endingTitle('winLabel1', true, won, h),
      endingTitle('loseLabel1', false, lost, h),
      reachedBar(h),
      wayBack('btnBackHome', h),
    ),
  );
}
