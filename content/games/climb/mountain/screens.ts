import { pauseChoice, pauseWith } from '@content/games/shared/smallgames/parts/pause';
import { gameResult, reachedBar } from '@content/games/shared/smallgames/parts/result';
import { button, iconButton, text } from '@content/interface/kit';
import {
  at,
  Camera,
  ClipPlayer,
  clip,
  type Item,
  type NodeDesc,
  node,
  part,
  pic,
  Skeleton,
  Sprite,
  skel,
  Widget,
} from '@/engine';
import { MountainSky } from '@/games/climb/MountainSky';
import { VudUzCameraControl } from '@/games/climb/VudUzCameraControl';
import { VudUzEvolutionUIGame } from '@/games/climb/VudUzEvolutionUIGame';
import { VudUzEvolutionUIResult } from '@/games/climb/VudUzEvolutionUIResult';
import { VudUzEvolutionUISetting } from '@/games/climb/VudUzEvolutionUISetting';
import { VudUzEvolutionUITop } from '@/games/climb/VudUzEvolutionUITop';
import { VudUzQiuShengMountainMain } from '@/games/climb/VudUzQiuShengMountainMain';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';
import { CONTAINERS, LANDS } from './map';
import { SKY } from './views';

const NAME = 'VudUzEvolution';
/** Everything that moves with the climb's own camera. */
const GROUPS = ['mountain', 'land', 'wall', 'checkPoint', 'climber'];

const look = (bundle: string, path: string): Item => part(Sprite, { frame: pic(bundle, path), sizeMode: 'raw' });

export const gameScreen = (): NodeDesc =>
  node(
    `${NAME}UIGame`,
    { w: 750, h: 1334 },
    part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
    part(VudUzEvolutionUIGame, { ndMain: at('main', VudUzQiuShengMountainMain) }),
    node(
      'sky',
      {},
      part(MountainSky, { borders: LANDS.map(({ y }) => y), height: SKY.h }),
      LANDS.map(({ slope }) => node(slope, {}, look('VudUzMountainBgMapPrefabs', `sky/${slope}`))),
    ),
    node(
      'main',
      { group: 'mountain' },
      part(VudUzQiuShengMountainMain, { mapNode: at('map') }),
      node(
        'map',
        {},
        CONTAINERS.map(({ name, x, y }) => node(name, { x, y })),
      ),
      // The way leads up and to the right: there is more to see there than behind her.
      node('camera', {}, part(VudUzCameraControl), node('eye', { x: 70, y: 140 }, part(Camera, { groups: GROUPS }))),
    ),
  );

/** The climb has the whole window: only the pause stands in a corner, where no drag begins. */
export const topScreen = (): NodeDesc =>
  node(
    `${NAME}UITop`,
    { w: 750, h: 1334 },
    part(VudUzEvolutionUITop, {
      btnPaused: at('top/btnPaused'),
      EvoBtn: at('top/EvoBtn'),
      ndFly: at('top/ndFly'),
      evoSp: at('top/evoSp', Skeleton),
    }),
    node(
      'top',
      {},
      part(TopEdge, { distance: 76 }),
      iconButton({ name: 'btnPaused', icon: 'pause', x: -309 }),
      button({ name: 'EvoBtn', colour: 'grey', height: 56, w: 120, x: 170, key: '进化', active: false }),
      button({ name: 'ndFly', colour: 'grey', height: 56, w: 120, x: 300, key: '飞行', active: false }),
      node(
        'evoSp',
        { y: -200, active: false },
        part(Skeleton, { data: skel('VudUzEvolutionPrefabs', 'banner') }),
        text(
          { name: 'words', key: '新时代！', size: 52, y: -32, w: 350 },
          part(ClipPlayer, { clips: [clip('VudUzEvolutionPrefabs', 'words')] }),
        ),
      ),
    ),
  );

export const pause = (): NodeDesc =>
  pauseWith(
    pauseChoice('是否离开高山？'),
    `${NAME}UISetting`,
    VudUzEvolutionUISetting,
    heroine(0, 0, 96, 0.9),
    reachedBar(400),
  );

/** All four of her stand under the flag: that is the reward. */
export const result = (): NodeDesc =>
  gameResult(`${NAME}UIResult`, VudUzEvolutionUIResult, {
    won: {
      title: '登顶成功！',
      line: '四个时代，一座高山',
      scene: [0, 1, 2, 3].map((age) => heroine(age, age * 134 - 201, 60)),
    },
    lost: { title: '挑战失败', line: '再试一次吧', scene: heroine(0, 0, 60, 1.2) },
  });

/** She as she looks in one of her ages, with her face. */
function heroine(age: number, x: number, y: number, scale = 1): NodeDesc {
  return node(
    `age${age + 1}`,
    { x, y, scale },
    node('body', {}, look('VudUzSkinImg', `body${age + 1}`)),
    node('face', {}, look('VudUzCommonPrefab', 'head3')),
  );
}
