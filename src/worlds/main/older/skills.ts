import { EvoluEventName, UIID } from '@/player';

/** The event and the screens of the main world's skills. */
export const skills = {
  changed: EvoluEventName.upSkillView,
  draw: UIID.UISkillLottery,
  info: UIID.UISkillInfo,
} as const;
