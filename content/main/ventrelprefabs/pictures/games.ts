import { amy, cake } from '@content/figures/amy';
import { BOSSES } from '@content/figures/bosses';
import { draw, soldier } from '@content/figures/Figure';
import { boot, GANG } from '@content/figures/gang/kinds';
import * as van from '@content/figures/gang/van';
import { flip } from '@content/figures/paint';
import type { Clip } from '@content/figures/poses';
import { AGES, arm, body, face } from '@content/games/climb/mountain/climber';
import { rock } from '@content/games/climb/mountain/rocks';
import { BOXES } from '@content/games/shared/shooters/boxes';
import { terrace } from '@content/games/shared/shooters/field';
import { HEROES } from '@content/games/shared/shooters/heroes';
import { PIECES, headPicture as serpentHead } from '@content/games/shared/shooters/serpent';
import { MOUTH, tigerEyes, tigerHead, tigerTeeth } from '@content/games/slot/SlotEvolutionPrefabs/draw/tiger';
import { child } from '@content/games/swords/rsd_prefabs/art/child';
import { headPicture, sleeves } from '@content/games/swords/rsd_prefabs/art/dragon';
import { swords } from '@content/games/swords/rsd_prefabs/art/toys';
import { C } from '@content/interface/draw/colours';
import { gearOutline } from '@content/interface/draw/gears';
import { ICONS, type IconName } from '@content/interface/draw/icons';
import {
  circle,
  clip,
  fill,
  glint,
  group,
  line,
  mix,
  outlined,
  picture,
  polygon,
  roundRect,
  shape,
  star,
  wedges,
} from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

// Covers of the small games: a view, and below it a strip of paper for the name.

const W = 304;
const H = 182;
const LEFT = -W / 2;
const TOP = -H / 2;
/** The view ends here. */
const EDGE = 44;
const BORDER = roundRect(LEFT, TOP, W, H, 26);

const cover = (sky: string, view: string): Picture =>
  picture(
    W + 12,
    H + 32,
    outlined(roundRect(LEFT, TOP + 9, W, H, 26), '#e2c48d') +
      fill(BORDER, C.paper) +
      clip(BORDER, clip(`M${LEFT} ${TOP}H${-LEFT}V${EDGE}H${LEFT}Z`, fill(BORDER, sky) + view)) +
      line(`M${LEFT} ${EDGE}H${-LEFT}`, 4) +
      line(BORDER, 5),
    { page: 'games' },
  );

const light = (x: number, y: number, opacity = 0.3) => fill(wedges(x, y, 320, 10, 0.2), '#fff', `opacity="${opacity}"`);
const ground = (y: number, colour: string, rise = 12) =>
  fill(`M${LEFT} ${y}Q-60 ${y - rise} 20 ${y}T${-LEFT} ${y - rise / 2}V${EDGE}H${LEFT}Z`, colour);
const icon = (name: IconName, x: number, y: number, size: number, turn = 0) => group(x, y, ICONS[name](), size, turn);
/** Stands on y, looks to the right; `back`: to the left. */
const person = (n: number, x: number, y: number, size: number, motion: Clip = 'idle', t = 0, back = false) => {
  const figure = draw(soldier(n), motion, t);
  return group(x, y, back ? flip(figure) : figure, size);
};
/** Bosses face their enemies on the left. */
const boss = (n: number, x: number, y: number, size: number, t = 0) =>
  group(x, y, flip(draw(BOSSES[n - 1]!('red'), t ? 'attack' : 'idle', t)), size);

/** It wears what was worn in four ages, and carries a present that two heroes want. */
function serpentTower(): string {
  const body = Array.from({ length: 12 }, (_, i) =>
    group(190 - 12 * i, 6 + 9 * Math.sin(0.8 * i), PIECES[Math.floor(i / 3)]!, 0.52),
  );
  return [
    ...body,
    group(118, -14, BOXES.gift, 0.56),
    group(40, -10, serpentHead(-24), 0.58),
    group(-114, 30, draw(HEROES[4]!.front, 'idle', 0), 0.5),
    group(-66, 40, draw(HEROES[1]!.front, 'idle', 0), 0.56),
  ].join('');
}

/** Everybody on this street wants the same cake, and one of them has a van. */
function street(): string {
  const armed = van.body + group(0, -22, van.driver, 0.8) + van.pane + van.wings + van.plough;
  const wheels = [-78, 78].map((x) => group(x, 62, van.wheel)).join('');
  const raccoon = [-18, 18].map((x) => group(x, -3, boot(1))).join('') + GANG[0]!;
  return [
    fill(`M20 ${TOP}H${-LEFT}V${EDGE}H-34Z`, '#a9b2c8'),
    line(`M14 ${TOP}L-40 ${EDGE}`, 9, '#7cc65a'),
    group(92, -4, wheels + armed + group(0, -132, van.cone(true)), 0.48),
    group(17, 40, raccoon, 0.5),
    group(-48, 42, cake, 0.66),
    group(-108, 42, draw(amy, 'attack', 0.3), 0.66),
  ].join('');
}

/** A child with wooden swords, and somebody who wants to sleep. */
const bedtime = (): string => {
  const ring = Array.from({ length: 8 }, (_, i) => group(-84, 2, swords()[0], 0.36, 45 * i + 12));
  const cloth = Array.from({ length: 7 }, (_, i) => group(176 - 13 * i, 14, sleeves[(6 - i) % 6]!, 0.86));
  return [
    ...ring,
    group(-84, 32, draw(child(), 'move', 0.2), 0.56),
    ...cloth,
    group(62, 8, flip(headPicture()), 0.62),
  ].join('');
};

/** The machine is a tiger, who holds soldiers in his mouth. */
function tiger(): string {
  const { y, w, h } = MOUTH;
  const reel = (n: number, i: number) => {
    const frame = roundRect(i * 158 - 76, y - h / 2, 152, h, 22);
    const head = draw(soldier(n), 'idle', 0, ['head', 'face', 'hat']);
    return fill(frame, '#fffaf0') + clip(frame, group(i * 158 - 8, y + 212, head, 2.1));
  };
  const mouth = roundRect(-w / 2, y - h / 2, w, h, 40);
  const reels = clip(mouth, reel(4, -1) + reel(7, 0) + reel(1, 1));
  return tigerHead() + reels + tigerTeeth() + tigerEyes('hungry');
}

function gearDragon(): string {
  const gear = (x: number, y: number, size: number, colour: string, turn: number) =>
    group(
      x,
      y,
      outlined(gearOutline(), colour, 5 / size) +
        fill(circle(0, 0, 24), mix(colour, C.ink, 0.3)) +
        fill(circle(0, 0, 12), C.ink),
      size,
      turn,
    );
  return (
    gear(150, 24, 0.3, C.steel, 8) +
    gear(120, 0, 0.4, C.gold, 20) +
    gear(84, -22, 0.5, C.steel, 0) +
    gear(40, -30, 0.62, C.gold, 12) +
    group(-14, -16, serpentHead(-24), 0.66)
  );
}

function mine(): string {
  const rock = (x: number, y: number, r: number) => fill(circle(x, y, r, r * 0.7), '#7d5334');
  return (
    fill(`M${LEFT} -52H${-LEFT}V${EDGE}H${LEFT}Z`, '#a8744a') +
    fill(`M${LEFT} -56Q-80 -66 0 -56T${-LEFT} -58V-44H${LEFT}Z`, C.grass) +
    [rock(-130, -16, 14), rock(96, -30, 11), rock(20, -34, 8), rock(136, 14, 12)].join('') +
    fill('M-120 47C-126 0 -96 -26 -40 -24C30 -30 50 -4 52 47Z', '#5b3a26') +
    icon('gems', 92, 4, 0.62, 12) +
    icon('chest', 120, 36, 0.5, -10) +
    icon('gem', -136, 22, 0.36, -14) +
    person(28, -36, 45, 0.58, 'attack', 0.36)
  );
}

function toys(): string {
  const plush = (n: number, x: number, y: number, turn: number) =>
    group(x, y, group(0, 46, draw(BOSSES[n - 1]!('red'), 'idle', 0), 0.19), 1, turn);
  return (
    light(0, -40, 0.22) +
    plush(7, -112, 10, -14) +
    plush(3, 118, 12, 12) +
    plush(2, 62, 18, -8) +
    plush(10, -58, 18, 10) +
    plush(1, 2, -16, 6) +
    line('M0 -110V-74', 10) +
    line('M0 -110V-74', 4, C.steel) +
    shape(roundRect(-22, -80, 44, 20, 8), C.foe, { ink: 5 }) +
    line('M-18 -62C-54 -52 -50 -16 -26 -4M18 -62C54 -52 50 -16 26 -4', 13) +
    line('M-18 -62C-54 -52 -50 -16 -26 -4M18 -62C54 -52 50 -16 26 -4', 5, C.steel)
  );
}

/** A girl, a hammer, and a long way to the flag. */
function mountain(): string {
  const age = AGES[0]!;
  return (
    fill(polygon('-215 140, -100 -30, 15 140', 10), '#9fb9d4') +
    shape(polygon('-226 140, -100 -18, -74 -56, -50 -60, 84 140', 8), '#8b97a8', { ink: 6, dx: -9, dy: -4 }) +
    fill(polygon('-95 -26, -74 -56, -50 -60, -30 -26, -44 -34, -60 -16, -78 -32', 5), '#fff') +
    line('M-63 -58V-78', 5) +
    shape(polygon('-62 -82, -34 -74, -62 -64', 2), C.foe, { ink: 4.5 }) +
    group(-92, 46, rock('log'), 0.46) +
    group(116, 6, rock('tuffet'), 0.76) +
    group(-24, 6, arm(age, 84, 6), 0.62, -112) +
    group(72, -43, age.tool, 0.78, -40) +
    group(-8, 4, body(age) + face(0.8, 0.8), 0.62) +
    group(8, 8, arm(age, 62, -6), 0.62, -136)
  );
}

const battle = (): string =>
  light(-10, 0, 0.16) +
  ground(36, '#7c2f44', 8) +
  boss(1, 64, 100, 0.5) +
  person(7, -92, 42, 0.62, 'attack', 0.36) +
  fill(star(-30, -42, 24, 11, 6), '#fff6b8') +
  glint(-30, -42, 5);

export default {
  'games/qx_zy_dl': cover('#c4efb0', group(-410, -60, terrace(false, 3)) + serpentTower()),
  'games/qx_zy_zjmn': cover('#f6dfae', street()),
  'games/qx_zy_lxdl': cover('#bfe4ff', light(-70, -20) + ground(36, '#78c4a0') + bedtime()),
  'games/qx_zy_tzsj': cover(
    '#ffdf8e',
    light(-20, 10) +
      ground(36, '#f2b24a') +
      person(13, -118, 42, 0.58) +
      icon('dice', 6, -14, 1.22, -4) +
      person(15, 114, 42, 0.56, 'idle', 0, true),
  ),
  'games/qx_zy_clsgj': cover('#8fd8ec', light(0, -10, 0.28) + group(0, -80, tiger(), 0.31)),
  'games/qx_zy_cldl': cover(
    '#ffc39a',
    light(-20, -20) + ground(38, '#d98350') + gearDragon() + person(25, -116, 43, 0.58, 'attack', 0.36),
  ),
  'games/qx_gdyx_hjkg': cover('#bfe9ff', mine()),
  'games/qx_zy_zww': cover('#e3c4ff', toys()),
  'games/qx_gdyx_jdqs': cover('#cdeeff', light(70, -80, 0.4) + mountain()),
  'games/qx_zy_jzboss': cover('#b64a5c', battle()),
} satisfies Record<string, Picture>;
