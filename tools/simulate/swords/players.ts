import type { Vec2 } from '@/engine';
import type { BuffType } from '@/games/swords/RSDGameData';
import { WAY } from '@/games/swords/rules/Dragon';
import type { Box } from '@/games/swords/rules/outline';
import type { SwordsGame } from '@/games/swords/rules/SwordsGame';

export interface Skill {
  name: string;
  /** Seconds between two decisions. */
  wait: number;
  /** How far off they judge a distance, in px. */
  error: number;
  /** Share of the time in the wood that they really walk. */
  busy: number;
  /** Looks where the wood is thick, and for swords. */
  looks: boolean;
  /** Takes the better gift. */
  wise: boolean;
  /** Waits in the middle for the dragon. */
  stays?: boolean;
}

export const SKILLS: readonly Skill[] = [
  { name: 'first run', wait: 0.6, error: 55, busy: 0.6, looks: false, wise: false },
  { name: 'second run', wait: 0.45, error: 40, busy: 0.75, looks: false, wise: false },
  { name: 'fair', wait: 0.33, error: 25, busy: 0.85, looks: true, wise: false },
  { name: 'good', wait: 0.22, error: 12, busy: 0.95, looks: true, wise: true },
  { name: 'waits', wait: 0.45, error: 40, busy: 0.75, looks: false, wise: false, stays: true },
];

/** The better, the higher; by the hundreds of a gift's number. */
const WORTH: Record<number, number> = { 20: 11, 10: 10, 0: 8, 3: 7, 2: 5, 1: 5, 5: 5, 4: 4, 6: 3, 7: 2, 8: 2, 9: 1 };
const worth = ({ id }: BuffType): number => WORTH[Math.floor((id - 10000) / 100)] ?? 0;

/** Keeps the dragon between the tips and the child. */
const DISTANCE = 107;
/** Nobody likes to stand where the head will be next. */
const BEFORE_HEAD = 70;
const HEAD = { long: 119, thick: 29 };
const TOO_NEAR = 62;

const degrees = (x: number, y: number): number => (Math.atan2(y, x) * 180) / Math.PI;

/** A thumb on the joystick. */
export class Player {
  private next = 0;
  private angle: number | null = null;

  constructor(
    private readonly skill: Skill,
    private readonly game: SwordsGame,
    private readonly random: () => number,
  ) {}

  /** To be called with each step. */
  steer(time: number): void {
    if (time < this.next) return;
    this.next = time + this.skill.wait;
    if (!this.game.dragon) this.angle = this.inWood(time);
    else this.angle = this.skill.stays ? null : this.inFight(this.game.dragon.head);
    this.game.role.angle = this.angle;
  }

  choose(gifts: readonly BuffType[]): BuffType {
    if (this.skill.wise) return gifts.reduce((best, gift) => (worth(gift) > worth(best) ? gift : best));
    return gifts[Math.floor(this.random() * gifts.length)]!;
  }

  private inWood(time: number): number | null {
    const { skill, random, angle } = this;
    this.next = time + skill.wait * 2;
    if (random() > skill.busy) return null;
    if (skill.looks) return this.thickest();
    this.next = time + 0.8 + random() * 1.4;
    return (angle ?? random() * 360) + (random() - 0.5) * 150;
  }

  private thickest(): number {
    const { role, wood } = this.game;
    let best = 0;
    let most = -1;
    for (let a = 0; a < 360; a += 30) {
      const [cos, sin] = [Math.cos((a * Math.PI) / 180), Math.sin((a * Math.PI) / 180)];
      const isAhead = ({ x, y }: Vec2): boolean => {
        const along = (x - role.x) * cos + (y - role.y) * sin;
        return along > 0 && along < 380 && Math.abs((x - role.x) * sin - (y - role.y) * cos) < 150;
      };
      const keepsOn = this.angle !== null && Math.abs(((a - this.angle + 540) % 360) - 180) < 40;
      const value = [...wood.trees].filter(isAhead).length + 3 * [...wood.swords].filter(isAhead).length;
      if (value + (keepsOn ? 2 : 0) > most) [best, most] = [a, value + (keepsOn ? 2 : 0)];
    }
    return best;
  }

  private inFight(head: { x: number; y: number; edge: 0 | 1 | 2 | 3 }): number | null {
    const { game, skill } = this;
    const { role, camera } = game;
    const dragon = game.dragon!;
    const wrong = (): number => (this.random() + this.random() - 1) * skill.error;
    const away = { x: 0, y: 0 };
    /** How far a box is; who is too near wants to get away from it. */
    const distance = (box: Box): number => {
      const dx = role.x - Math.min(Math.max(role.x, box.x - box.halfX), box.x + box.halfX);
      const dy = role.y - Math.min(Math.max(role.y, box.y - box.halfY), box.y + box.halfY);
      const far = Math.hypot(dx, dy);
      if (far + wrong() < TOO_NEAR) {
        away.x += dx / (far || 1);
        away.y += dy / (far || 1);
      }
      return far;
    };
    const way = WAY[head.edge]!;
    if (skill.looks || this.random() < 0.5)
      distance({
        ...{ x: camera.x + head.x + way.x * BEFORE_HEAD, y: camera.y + head.y + way.y * BEFORE_HEAD },
        ...{ halfX: way.x ? HEAD.long : HEAD.thick, halfY: way.y ? HEAD.long : HEAD.thick },
      });

    let target: Vec2 | null = null;
    let least = Number.POSITIVE_INFINITY;
    dragon.units.forEach((unit, index) => {
      const box = game.boxOf(unit);
      if (!box || Math.abs(box.x - camera.x) > game.width / 2 || Math.abs(box.y - camera.y) > game.height / 2) return;
      const cost = distance(box) + Math.min(skill.looks ? 60 : 20, unit.hp / 20);
      if (cost >= least) return;
      least = cost;
      // Stands on the inner side and goes along with it.
      const edge = dragon.lies(dragon.place(1 + index * 9 + 4)!);
      const [along, inner] = [WAY[edge]!, WAY[(edge + 1) % 4]!];
      const reach = (DISTANCE * game.weaponScale) / 2 + wrong();
      const lead = 100 * skill.wait;
      target = { x: box.x + inner.x * reach + along.x * lead, y: box.y + inner.y * reach + along.y * lead };
    });
    if (away.x || away.y) return degrees(away.x, away.y);
    const goal: Vec2 = target ?? camera;
    const [dx, dy] = [goal.x - role.x, goal.y - role.y];
    return Math.hypot(dx, dy) < (target ? 24 : 60) ? null : degrees(dx, dy);
  }
}
