import { PlayerMgr } from '@/player';
import { mainProfile } from '@/worlds/main/mainProfile';
import { idleReward, takeIdle } from '@/worlds/shared/gifts/idle';
import { dueMilestones, payMilestones } from '@/worlds/shared/gifts/milestones';
import { drinkPotion, potionState } from '@/worlds/shared/gifts/potions';
import { signDay } from '@/worlds/shared/gifts/signIn';
import { spin, takePrize } from '@/worlds/shared/gifts/wheel';
import { MissionStage, missionState, runningMission } from '@/worlds/shared/story/missions';

export interface Income {
  gold: number;
  diamonds: number;
}
const SOURCES = ['sign-in', 'wheel', 'idle', 'milestones', 'missions'] as const;
export type Source = (typeof SOURCES)[number] | 'playing';

const SPINS = 5;

const player = () => PlayerMgr.getInstance();
const user = () => player().getUserData();
const watched = (): void => player().getDailyData().addVideoTime();

/** Takes all that waits on the home screen; with `videos` also what a video brings there. */
const COLLECT: Record<(typeof SOURCES)[number], (videos: boolean) => void> = {
  'sign-in'(videos) {
    if (!user().getSignLock()) return;
    if (videos && !player().getSignData().todayIsSevenSigned()) watched();
    signDay(mainProfile, videos ? 2 : 1);
    if (videos && !player().getSignData().isGetSevenMoreOneDay()) {
      watched();
      signDay(mainProfile, 1);
    }
  },
  wheel(videos) {
    if (!user().getLuckLock()) return;
    while (player().getSignData().getLuckyNumValue() < (videos ? SPINS : 1)) {
      if (player().getSignData().getLuckyNumValue()) watched();
      takePrize(mainProfile, spin(mainProfile));
    }
  },
  idle(videos) {
    // Nobody opens the screen for two diamonds.
    const { time, diamonds } = idleReward(mainProfile);
    if (time < 3600) return;
    if (videos) watched();
    takeIdle(mainProfile, diamonds * (videos ? 2 : 1));
  },
  milestones() {
    if (dueMilestones(mainProfile).length) payMilestones(mainProfile);
  },
  missions() {
    const running = runningMission(mainProfile);
    const mission = running && user().UpgradeMainLineInfo();
    if (!mission) return;
    const { stage } = missionState(mission, running.row);
    if (stage === MissionStage.Waiting) return;
    if (stage === MissionStage.Ready) user().addDiamondNum(running.row.nextTask);
    user().setMainLineInfo(mission.id + 1);
  },
};

/** What the home screen gives between two battles, noted by its source. */
export function takeGifts(videos: boolean, incomes: Partial<Record<Source, Income>>): void {
  if (!user().getMainLineInfo() && user().getLevel() > 2) user().setMainLineInfo(1);
  for (const source of SOURCES) {
    const before = [user().getGoldNum(), user().getDiamondNum()];
    COLLECT[source](videos);
    note(incomes, source, user().getGoldNum() - before[0]!, user().getDiamondNum() - before[1]!);
  }
  if (!videos || !user().getMedicineLock()) return;
  for (const row of mainProfile.tables.getData().MedicineCfg) {
    if (potionState(mainProfile, row).left > 0) continue;
    watched();
    drinkPotion(mainProfile, row.ID);
  }
}

export function note(incomes: Partial<Record<Source, Income>>, source: Source, gold: number, diamonds: number): void {
  incomes[source] ??= { gold: 0, diamonds: 0 };
  const income = incomes[source];
  income.gold += gold;
  income.diamonds += diamonds;
}
