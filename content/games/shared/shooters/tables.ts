import type { BuffRow, CharacterRow, MateRow, ShooterTableSet } from '@/games/shooter/rules/rows';
import { HERO_NAMES } from './names';

const NAMES: Readonly<Record<number, string>> = { 1: '小齿', 4: '阿飞', 6: '星星', 7: '壮壮', 8: '嗷嗷', 11: '萝萝' };
const SOUNDS: Readonly<Record<number, string>> = {
  1: 'doubleSword',
  4: 'godGun',
  6: 'typhoon',
  7: 'palm',
  8: 'pinkfire',
  11: 'rake',
};

/** "characterCfg": the heroes under the names of their pictures; by id the seconds between skills, and their damage in attacks. */
export const characters = (skills: Readonly<Record<number, { cd: number; atk: number }>>): CharacterRow[] =>
  Object.entries(HERO_NAMES).map(([id, name]) => {
    const characterID = Number(id);
    const { cd, atk } = skills[characterID]!;
    return {
      ...{
        characterID,
        characterName: NAMES[characterID]!,
        image: name,
        itemIcon: name,
        skillIcon: name,
        bannerName: name,
      },
      ...{ skillCDtime: cd, skillATK: atk, skillSound: SOUNDS[characterID]! },
    };
  });

/** "basicParaCfg" from values by their ids. */
export const parameters = (values: Readonly<Record<number, number | string>>): ShooterTableSet['basicParaCfg'] =>
  Object.fromEntries(Object.entries(values).map(([id, para]) => [id, { para }]));

const TEAMS: Readonly<Record<number, [heroes: string, name: string, sound: string]>> = {
  1: ['1,7', '发条铁拳', 'classic'],
  2: ['4,8', '恐龙火箭', 'goldGod'],
  3: ['6,11', '魔法南瓜', 'lotus'],
};

/** "mateCfg": by team the seconds of rest, the damage in attacks, and its parameter. */
export const teams = (
  values: Readonly<Record<number, readonly [cd: number, atk: number, para: MateRow['matePara']]>>,
): MateRow[] =>
  Object.entries(TEAMS).map(([id, [mateRole, mateName, mateSound]]) => {
    const mateID = Number(id);
    const [mateCDtime, mateSkillATK, matePara] = values[mateID]!;
    return { mateID, mateRole, mateName, mateIconRes: id, mateCDtime, mateSkillATK, matePara, mateSound };
  });

/** What a gate writes behind the hero's name, and whether it adds or multiplies. */
export const buffTypes: readonly BuffRow[] = [
  { buffType: 'speedPlus', plusOrMul: 1, buffWord: '的射速' },
  { buffType: 'ATKplus', plusOrMul: 1, buffWord: '的攻击' },
  { buffType: 'ATKmul', plusOrMul: 2, buffWord: '的攻击' },
  { buffType: 'bulletPlus', plusOrMul: 1, buffWord: '的子弹' },
  { buffType: 'penetratePlus', plusOrMul: 1, buffWord: '的穿透' },
  { buffType: 'critPlus', plusOrMul: 1, buffWord: '的暴击' },
  { buffType: 'skillMul', plusOrMul: 2, buffWord: '的技能' },
];
