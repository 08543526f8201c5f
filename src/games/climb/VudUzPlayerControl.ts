/*
 * Turns the checkpoints that the body touches into a request for a skin or, at the top, into the
 * event that ends the climb.
 */
import type { Collider } from '@/engine';
import { BaseCtrl } from '@/framework';
import { emVudUzEvolutionEvent } from './VudUzEvolutionConfig';
import { VudUzQiuShengMountainMain } from './VudUzQiuShengMountainMain';

const SKINS: Readonly<Record<string, number>> = { checkPoint1: 1, checkPoint2: 2, checkPoint3: 3, checkPoint4: 4 };
const TOP = 'checkPointWin';

/** On the body: notices the places that it passes. */
export class VudUzPlayerControl extends BaseCtrl {
  isWin = false;

  override onLoad(): void {
    this.listen('contactbegin', (_: Collider, { node }: Collider) => this.onBeginContact(node.group, node.name));
  }

  onBeginContact(group: string, name: string): void {
    if (group !== 'checkPoint') return;
    // Falling back through checkPoint2 in skin 3 changes nothing, since the climb takes only
    // higher skins.
    if (SKINS[name]) VudUzQiuShengMountainMain.instance?.checkRoleSkin(SKINS[name]);
    if (name !== TOP || this.isWin) return;
    this.isWin = true;
    this.sendEvent(emVudUzEvolutionEvent.VudUzWinGame);
  }
}
