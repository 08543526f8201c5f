import { bar, box, button, panel, text } from '@content/interface/kit';
import { cloud, loadPicture, marchers, rays, sky, wheel } from '@content/main/load/ageWheel';
import { WHEEL } from '@content/main/load/sizes';
import { LoadingShow } from '@/app/LoadingShow';
import { LoadingSpin } from '@/app/LoadingSpin';
import { RetryOffer } from '@/app/RetryOffer';
import { at, BlockInput, Label, type NodeDesc, node, part, Sprite, Widget } from '@/engine';

const HILL = -118;
const BAR = -410;
const CLOUDS = [
  [-250, 590, 1.1],
  [290, 470, 0.8],
  [-320, 110, 0.7],
  [230, 40, 0.9],
] as const;
const AGES = [1, 2, 3, 4, 5, 6];

/** The first picture of the game: the people of six ages march on the wheel that carries them all. */
export const loadingView = (): NodeDesc =>
  node(
    'UILoading',
    { w: 750, h: 1334 },
    part(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
    part(BlockInput),
    part(LoadingShow, {
      progress: at('progress/ghost', Sprite),
      strip: at('progress/bar', Sprite),
      logo: at('logo', Sprite),
      clouds: CLOUDS.map((_, i) => at(`cloud${i}`)),
      marchers: AGES.map((age) => at(`marcher${age}`)),
    }),
    // The ground moves as fast as the marchers walk.
    part(LoadingSpin, { wheel: at('wheel'), rays: at('rays') }),
    part(RetryOffer, {
      box: at('retry'),
      button: at('retry/btnRetry'),
      words: at('retry/words', Label),
    }),
    sky(),
    rays(330, 1500),
    CLOUDS.map(([x, y, scale], i) => cloud(`cloud${i}`, x, y, scale)),
    wheel(HILL - WHEEL),
    marchers(HILL - WHEEL),
    node('logo', { y: 330, w: 660, h: 430 }, part(Sprite, { sizeMode: 'custom' })),
    bar({ name: 'progress', y: BAR, w: 500, height: 34, colour: 'green', ghost: true, progress: 0 }),
    text({ name: 'labPro', y: BAR + 56, size: 42, text: '0%' }),
    text({ name: 'tips', y: BAR - 54, size: 28, w: 600 }),
    node(
      'foot',
      { w: 750, h: 100 },
      part(Widget, { bottom: 0, centerX: 0 }),
      text({ name: 'CNinfo', key: '合理安排游戏时间，享受健康生活', size: 22, y: 22, w: 690, active: false }),
      text({ name: 'soft', size: 20, y: -20, w: 690 }),
    ),
    retry(),
  );

const retry = (): NodeDesc =>
  box(
    'retry',
    { y: BAR - 20, active: false },
    panel({ w: 560, h: 300, bolts: false }),
    text({ name: 'words', style: 'ink', size: 30, y: 56, w: 470, h: 110, wrap: true }),
    button({ name: 'btnRetry', w: 220, y: -74 }, node('icon', { y: 5, w: 60, h: 60 }, loadPicture('retry'))),
  );
