import { ClipPlayer, Component, Sprite, type SpriteFrame } from '@/engine';

/** The body of a unit that is drawn picture by picture. */
export class ItemTroopSkin extends Component {
  pictures: SpriteFrame[] = [];
  /** How fast a clip plays; those that aren't named here keep their own time. */
  skinAniTimeSpeed: Record<string, number> = {};

  play(name: string): void {
    const player = this.getComponent(ClipPlayer)!;
    player.speed = this.skinAniTimeSpeed[name] ?? 1;
    player.play(name);
  }

  setPaused(paused: boolean): void {
    const player = this.getComponent(ClipPlayer)!;
    if (paused) player.pause();
    else player.resume();
  }

  /** Clips call it. */
  picture(index: number): void {
    this.getComponent(Sprite)!.frame = this.pictures[index] ?? null;
  }
}
