import { put } from '@content/figures/paint';
import { AGES, ARMS, arm, body, SIZE } from '@content/games/climb/mountain/climber';
import type { Picture } from '@tools/build/types';

/** The pivot stands in the middle of the picture. */
const picture = (art: string, w: number, h: number): Picture => ({ svg: put(art, w / 2, h / 2, 0, SIZE), w, h });

export default Object.fromEntries(
  AGES.flatMap((age, i): [string, Picture][] => {
    const skin = i + 1;
    return [
      [`tool${skin}`, picture(age.tool, 240, 110)],
      [`body${skin}`, picture(body(age), 170, 230)],
      ...Object.entries(ARMS).flatMap(([kind, { lengths, bend }]) =>
        lengths.map((length, k): [string, Picture] => [
          `hand${skin}/${kind}_${k + 1}`,
          picture(arm(age, length, bend), 60, 220),
        ]),
      ),
    ];
  }),
);
