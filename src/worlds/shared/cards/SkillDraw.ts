import { CardReveal, type Face } from './CardReveal';
import { drawSkills } from './drawCards';

/** Skills have no quality; they look like something rare. */
const QUALITY = 3;

/** Draws skills that are paid for, and shows them. */
export abstract class SkillDraw extends CardReveal {
  drawTime = 0;

  /** Sent when the player's skills have changed. */
  protected abstract readonly skillEvent: string;

  override init(count: number): void {
    super.init();
    this.drawTime = count;
  }

  override start(): void {
    const { ids, fresh } = drawSkills(this.world, this.drawTime);
    this.getCardList = ids;
    this.isNew = fresh;
    this.sendEvent(this.skillEvent);
    super.start();
  }

  protected face(id: number): Face {
    const { tables, player } = this.world;
    return {
      quality: QUALITY,
      icon: tables.getSkillsCfg(id)?.icon ?? '',
      level: player.getCardData().getSkill(id)?.level ?? 1,
    };
  }
}
