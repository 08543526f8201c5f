import { QQUIID } from '../config/QQConfig';
import { QQEvoluEventName } from '../config/QQEvoluEnum';

/** The event and the screens of the geese's skills. */
export const skills = {
  changed: QQEvoluEventName.upSkillView,
  draw: QQUIID.UISkillLottery,
  info: QQUIID.UISkillInfo,
} as const;
