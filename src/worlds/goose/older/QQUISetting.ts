/*
 * Adds tap sequences to the shared setting switches; each runs its own action, and two of them
 * exist only on certain hosts.
 */
import { Platform, runsOn } from '@/platform';
import { SettingSwitches } from '../../shared/settings/SettingSwitches';
import { type Sequence, TapSequences } from '../../shared/settings/TapSequences';
import { QQUIID } from '../config/QQConfig';
import { gooseProfile } from '../gooseProfile';

const { WEB_LINK, EDITOR } = Platform;

export class QQUISetting extends SettingSwitches {
  protected readonly world = gooseProfile;
  protected readonly sequences = new TapSequences(
    [
      { taps: [3, 4, 3, 3, 4, 4], run: () => this.enrich() },
      { taps: [4, 4, 3], run: () => this.openUI(QQUIID.UIGM1) },
      ...this.on([WEB_LINK, EDITOR], { taps: [2, 4, 1, 4, 2], run: () => gooseProfile.player.cleanData() }),
      ...this.on([WEB_LINK], { taps: [1, 3, 2], run: () => this.openUI(QQUIID.UIGM) }),
    ],
    false,
  );

  /**
   * Returns a list, so that the caller can spread it: one sequence on a listed host, nothing
   * elsewhere. Decided once, when the field is initialised.
   */
  private on(hosts: readonly Platform[], sequence: Sequence): Sequence[] {
    return runsOn(...hosts) ? [sequence] : [];
  }
}
