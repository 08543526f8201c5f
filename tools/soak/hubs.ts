import { AudioMgr, type UIID as ScreenId, UIMgr } from '@/framework';
import { AudioCF, UIID } from '@/player';
import { QQAudioCF, QQUIID } from '@/worlds/goose/config/QQConfig';
import { enterGeese } from '@/worlds/goose/testing/enterGeese';
import { openHome } from '@/worlds/main/testing/openHome';
import type { WorldHome } from '@/worlds/shared/hub/WorldHome';
import type { WorldName } from '../simulate/World';

interface Hub {
  home: WorldHome;
  /** Screens that stay while a battle is played. */
  alwaysOpen: ReadonlySet<ScreenId>;
}

async function openMain(): Promise<Hub> {
  const { home } = await openHome();
  AudioMgr.getInstance().init(AudioCF);
  UIMgr.getInstance().openUI(UIID.UITouch, UIID.UINONE);
  return { home, alwaysOpen: new Set([UIID.UIHome, UIID.UITop, UIID.UITouch, UIID.UITips]) };
}

async function openGeese(): Promise<Hub> {
  const { home } = await enterGeese();
  AudioMgr.getInstance().init(QQAudioCF);
  UIMgr.getInstance().openUI(QQUIID.UITouch, UIID.UINONE);
  return { home, alwaysOpen: new Set([QQUIID.UIHome, QQUIID.UITop, QQUIID.UITips, QQUIID.UITouch, UIID.UITips]) };
}

/** Opens a world's home screen in a new run of the program. */
export const HUBS: Record<WorldName, () => Promise<Hub>> = { main: openMain, geese: openGeese };
