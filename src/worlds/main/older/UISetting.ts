/*
 * Runs the shared SettingSwitches on the main world's profile and names two tap sequences: the
 * longer calls enrich(), the shorter opens UIGM1.
 */
import { UIID } from '@/player';
import { SettingSwitches } from '../../shared/settings/SettingSwitches';
import { TapSequences } from '../../shared/settings/TapSequences';
import { mainProfile } from '../mainProfile';

export class UISetting extends SettingSwitches {
  protected readonly world = mainProfile;
  protected readonly sequences = new TapSequences([
    { taps: [1, 1, 2, 2, 1, 2], run: () => this.enrich() },
    { taps: [2, 1, 2], run: () => this.openUI(UIID.UIGM1) },
  ]);
}
