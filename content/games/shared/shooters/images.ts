import { put } from '@content/figures/paint';
import { skillMedal } from '@content/interface/draw/effects';
import { group } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { HEROES } from './heroes';
import type { Hero } from './heroes/Hero';
import { banner, bust } from './heroes/portrait';
import { BANNER } from './names';
import { SKILL_SIGNS, TEAM_SIGNS } from './signs';

/** The heroes of each team, by its number. */
export const TEAM_HEROES = { 1: [1, 7], 2: [4, 8], 3: [6, 11] } as const;
const TEAM_COLOURS = { 1: '#7fd0ff', 2: '#ffa64d', 3: '#b79cf5' } as const;

/** Head and shoulders stand on the lower edge; the upper quarter is for tall hats. */
const PORTRAIT = { w: 150, h: 176 };
const portrait = (hero: Hero): Picture => {
  const { w, h } = PORTRAIT;
  const high = 130 + hero.tall;
  const art = put(bust(hero, w, high), 0, h - high);
  return {
    svg: `<clipPath id="w"><path d="M0 0H${w}V${h}H0Z"/></clipPath><g clip-path="url(#w)">${art}</g>`,
    w,
    h,
    trim: false,
  };
};

/**
 * What the games load by name for each hero: "js_b/cog" on doors and cards, "skill/cog" for the ring that fills,
 * "banner/cog" for the great moment. Every game has these in a bundle of its own.
 */
export function heroImages(): Record<string, Picture> {
  const pictures: Record<string, Picture> = {};
  for (const [id, hero] of Object.entries(HEROES)) {
    pictures[`js_b/${hero.name}`] = portrait(hero);
    pictures[`skill/${hero.name}`] = { svg: put(SKILL_SIGNS[Number(id)]!, 44, 44), w: 88, h: 88, trim: false };
    pictures[`banner/${hero.name}`] = {
      svg: put(banner(hero.colour, [hero], SKILL_SIGNS[Number(id)]!), 0, 45),
      ...BANNER,
    };
  }
  return pictures;
}

/** Buttons and banners of the teams. */
export function teamImages(): Record<string, Picture> {
  const pictures: Record<string, Picture> = {};
  for (const [id, heroes] of Object.entries(TEAM_HEROES)) {
    const team = Number(id) as keyof typeof TEAM_HEROES;
    const sign = TEAM_SIGNS[team]!;
    const faces = heroes.map((hero) => HEROES[hero]!);
    pictures[`team/${id}`] = { svg: group(54, 54, skillMedal(TEAM_COLOURS[team]) + sign), w: 108, h: 108, trim: false };
    pictures[`team/banner${id}`] = { svg: put(banner(TEAM_COLOURS[team], faces, sign), 0, 45), ...BANNER };
  }
  return pictures;
}
