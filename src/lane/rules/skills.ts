import { EvoluTroopBuffStateType, GameSkillType } from '../types';
import type { LaneBattle, SkillEntry } from './LaneBattle';

const SHOCK_RADIUS = 100;
const PUSH = 100;
const METEORS = 5;
/** Seconds from the cast until the meteors are down. */
const METEOR_FALL = 0.5;

type Skill = (lane: LaneBattle, value: number) => void;

const charge =
  (id: GameSkillType): Skill =>
  (lane) =>
    lane.gameSkill.push({ id, num: 1 });

/** Takes a share of each enemy's hit points. Beaten ones stay in the list. */
function hurtAll(lane: LaneBattle, share: number): void {
  for (const enemy of lane.enemyList) enemy.attacked(enemy.hpMax * share, false);
}

/** The gust begins before the foremost enemy. */
function push(lane: LaneBattle): void {
  const enemies = lane.enemyList.filter((enemy) => !enemy.isDie());
  if (!enemies.length) return;
  const first = enemies.reduce((a, b) => (a.x < b.x ? a : b));
  lane.view.skill(GameSkillType.Back, { x: first.x - PUSH, y: first.y });
  for (const enemy of enemies) enemy.addBuff(EvoluTroopBuffStateType.Back, PUSH);
}

/** They fall on the middle half of the way between the bases. */
function showMeteors(lane: LaneBattle): void {
  const { gate: from } = lane.ourSideBase;
  const { gate: to } = lane.enemyBase;
  for (let i = 0; i < METEORS; i++) {
    const way = 0.25 + 0.1 * i + 0.1 * lane.random();
    const y = from.y + (to.y - from.y) * way + Math.floor(lane.random() * 100) - 50;
    lane.view.skill(GameSkillType.Star, { x: from.x + (to.x - from.x) * way, y }, 0.1 * i);
  }
}

function shockWave(lane: LaneBattle, value: number): void {
  const radius = (body: number) => SHOCK_RADIUS + body;
  for (const own of lane.ourSideList) {
    if (own.isDie()) continue;
    lane.view.skill(GameSkillType.ImpactWave, own);
    for (const enemy of lane.enemyList) {
      const isHit = Math.hypot(enemy.x - own.x, enemy.y - own.y) <= radius(enemy.body);
      if (isHit) enemy.attacked(own.getAttack() * value, false);
    }
  }
}

const SKILLS: Record<GameSkillType, Skill> = {
  [GameSkillType.Freeze]: (lane, time) => {
    for (const enemy of lane.enemyList) if (!enemy.isDie()) enemy.setFreeze(true);
    lane.gameSkill.push({ id: GameSkillType.Freeze, time });
  },
  [GameSkillType.ImpactWave]: shockWave,
  [GameSkillType.Sentiment]: (lane, value) => {
    for (const own of lane.ourSideList) if (!own.isDie()) own.addBuff(EvoluTroopBuffStateType.Sentiment, value);
  },
  [GameSkillType.Powerful]: charge(GameSkillType.Powerful),
  [GameSkillType.Trick]: charge(GameSkillType.Trick),
  [GameSkillType.Star]: (lane, value) => {
    showMeteors(lane);
    lane.gameSkill.push({ id: GameSkillType.Star, time: METEOR_FALL, value });
  },
  [GameSkillType.Back]: (lane, value) => {
    push(lane);
    hurtAll(lane, value);
  },
};

export const castSkill = (lane: LaneBattle, type: GameSkillType, value: number): void => SKILLS[type](lane, value);

/** The time of a running skill is over. The first of two freezes to end thaws everybody. */
export function endSkill(lane: LaneBattle, { id, value = 0 }: SkillEntry): void {
  if (id === GameSkillType.Freeze) for (const enemy of lane.enemyList) enemy.setFreeze(false);
  else if (id === GameSkillType.Star) hurtAll(lane, value);
}
