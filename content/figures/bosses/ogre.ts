import { TEAMS, type Team } from '../look';
import { blob, box, dark, ell, flat, INK, line, poly, put, solid, tuft } from '../paint';
import { arms, big, giant, giantFace, legs, tongue } from './giant';

const FUR = '#8f68dc';
const SKIN = '#cdb2ff';
const BELLY = '#e9d8ff';
const BARK = '#a5673a';
const GOLD = '#ffc933';
const BONE = '#fff0cf';

/** A tree. There was a castle in it. */
function club(roof: string): string {
  const cut = '#e9b97c';
  const castle =
    solid(box(-24, -46, 48, 50, 4), '#d9d2c4', {
      s: 8,
      w: 7,
      inner: flat(blob('-8,6* -8,-18 0,-26 8,-18 8,6*'), '#4a3440'),
    }) +
    solid(blob('-36,-42* -14,-66 0,-96* 14,-66 36,-42*'), roof, { s: 7, w: 7, hl: [-12, -58, 3, 9, 30] }) +
    line('M0 -96V-116', INK, 6) +
    solid(poly('2,-117 28,-109 2,-101'), roof, { s: 0, w: 5 });
  return (
    big(blob('-15,56* -20,-40 -32,-100 -40,-152* -18,-146 0,-158* 14,-146 40,-152* 34,-100 20,-40 15,56*'), BARK, {
      inner: line('M-10 -30L-16 -100M10 -20L14 -70M14 -90L18 -130', dark(BARK, 0.45), 7),
    }) +
    big(ell(0, -150, 38, 13), cut, { s: 0, w: 7, inner: line(ell(0, -150, 20, 6), dark(cut, 0.35), 4) }) +
    big(blob('26,-90* 54,-108 76,-98 90,-118* 94,-84 68,-74 32,-72*'), '#7cc444', { s: 6, w: 7 }) +
    put(castle, -2, -150, -9, 0.9)
  );
}

const mouth = (open: boolean) =>
  big(
    blob(open ? '-18,-22* 30,-14 84,-26* 94,18 60,36 10,36 -20,20' : '-18,-22* 30,-14 84,-26* 92,-2 60,14 10,14 -20,2'),
    '#6b2436',
    {
      s: 0,
      w: 7,
    },
  ) +
  solid(blob('-14,2* -8,-34 -2,-44* 12,-30 12,6*'), BONE, { s: 4, w: 6 }) +
  solid(blob('62,4* 66,-30 76,-42* 86,-28 84,0*'), BONE, { s: 4, w: 6 }) +
  solid(blob('24,10* 26,-6 40,-6 42,10*'), BONE, { s: 0, w: 5 });

export function ogre(team: Team) {
  const t = TEAMS[team];
  const foe = TEAMS[team === 'red' ? 'blue' : 'red'];
  return giant({
    parts: {
      ...arms(FUR, SKIN, GOLD),
      ...legs(
        big(tuft('-46,-30 44,-30 48,10 42,38 20,36 4,46 -14,36 -42,40 -48,8', 0.12), FUR) +
          big(blob('-50,76* -52,46 -20,30 26,34 56,50 62,76*'), SKIN, { s: 9 }) +
          [8, 30, 50]
            .map((x) =>
              solid(blob(`${x - 10},77* ${x - 8},62 ${x},58 ${x + 8},62 ${x + 10},77*`), BONE, { s: 0, w: 6 }),
            )
            .join(''),
      ),
      weapon: { layer: 9, art: club(foe) },
      body: {
        layer: 40,
        art:
          big(
            blob('-132,-30 -154,-90 -150,-160 -112,-228 -40,-262 40,-262 108,-232 142,-160 146,-90 124,-24 70,8 -76,8'),
            FUR,
            {
              s: 24,
              inner:
                flat(blob('-30,-170 40,-190 112,-150 128,-70 90,20 0,24 -50,-30 -56,-110'), BELLY) +
                line('M40 -66Q46 -58 54 -66', dark(BELLY, 0.5), 7),
            },
          ) +
          big(blob('-132,-44* -40,-18 60,-16 132,-42* 126,-2 70,22* 46,60 20,66* -6,44 -18,26* -90,20 -130,-8'), t, {
            s: 10,
            inner: line('M-130 -30Q0 12 134 -28', GOLD, 10),
          }),
      },
      head: {
        layer: 50,
        art:
          big(blob('-84,-70* -120,-104 -146,-104* -136,-66 -96,-42'), SKIN, { s: 7 }) +
          big(blob('-88,-60 -76,-120 -20,-152 44,-150 94,-112 108,-54 104,0 60,34 0,38 -60,18'), SKIN, { s: 16 }) +
          big(
            tuft(
              '-90,-36 -104,-62 -96,-84 -104,-108 -82,-122 -78,-146 -52,-148 -38,-168 -16,-160 4,-176 22,-162 46,-170 58,-152 82,-148 88,-126 108,-112 104,-92* 60,-104 20,-96 -24,-100 -56,-84 -66,-56 -66,-24',
              0.2,
            ),
            FUR,
            { s: 8, hl: [-46, -132, 18, 8, -28] },
          ),
      },
      face: giantFace({
        eyes: [
          [8, -66, 19],
          [62, -68, 17],
        ],
        nose: [40, -42, 20, 15],
        skin: SKIN,
        brow: '#4a2b7e',
        brows: 'M-20 -99L30 -82M48 -82L90 -103',
        angryBrows: 'M-22 -96L32 -76M46 -76L92 -100',
        under: flat(ell(-26, -34, 16, 10), '#ff7f6e', 0.45),
        mouth: (mood) => mouth(mood === 'fight') + (mood === 'ko' ? tongue(45, 0) : ''),
      }),
      hat: {
        layer: 60,
        art:
          big(blob('-70,-132* -96,-160 -104,-206 -86,-236* -74,-196 -44,-160*'), BONE, { s: 8 }) +
          big(blob('62,-146* 88,-170 98,-214 86,-240* 118,-206 118,-160 92,-128*'), BONE, { s: 8 }) +
          put(
            big(poly('-40,0 -50,-50 -24,-28 0,-62 24,-28 50,-50 40,0'), GOLD, { s: 8, w: 7, hl: [-28, -18, 5, 9, 8] }) +
              solid(ell(0, -14, 8, 9), t, { s: 2, w: 5 }) +
              [-50, 0, 50].map((x) => solid(ell(x, x ? -52 : -64, 7), t, { s: 0, w: 5 })).join(''),
            8,
            -156,
            -9,
          ),
      },
    },
  });
}
