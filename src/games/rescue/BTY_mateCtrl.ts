import { services } from '@/framework';
import { MateButton } from '../shooter/view/MateButton';

/** Says so when a team still rests. */
export class BTY_mateCtrl extends MateButton {
  protected override useSkill(): void {
    if (this.mate.cdTime > 0) services.tip('技能正在cd');
    else super.useSkill();
  }
}
