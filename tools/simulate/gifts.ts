/*
 * Collects what the home screen offers between two battles and books the gain by source.
 * `takeGifts` goes through the world's gifts in their order, lets the matching collector change
 * the profile, and takes the difference in gold and diamonds as income. With videos the collectors
 * take more, and each video is added to the player's daily data. Potions come last and are not
 * booked, since they are no source of income.
 */
import { idleReward, takeIdle } from '@/worlds/shared/gifts/idle';
import { dueMilestones, payMilestones } from '@/worlds/shared/gifts/milestones';
import { drinkPotion, potionState } from '@/worlds/shared/gifts/potions';
import { signDay } from '@/worlds/shared/gifts/signIn';
import { spin, takePrize } from '@/worlds/shared/gifts/wheel';
import { MissionStage, missionState, runningMission } from '@/worlds/shared/story/missions';
import type { World } from './World';

export interface Income {
  gold: number;
  diamonds: number;
}
export type Gift = 'sign-in' | 'wheel' | 'idle' | 'milestones' | 'missions';
export type Source = Gift | 'playing';

const SPINS = 5;

const watched = ({ player }: World): void => player.getDailyData().addVideoTime();
const userOf = ({ player }: World) => player.getUserData();

/** Takes all that waits on the home screen; with `videos` also what a video brings there. */
const COLLECT: Record<Gift, (world: World, videos: boolean) => void> = {
  'sign-in'(world, videos) {
    if (!userOf(world).getSignLock()) return;
    if (videos && !world.player.getSignData().todayIsSevenSigned()) watched(world);
    signDay(world.profile, videos ? 2 : 1);
    // A second signing on the same day, at the single rate and for another video.
    if (videos && !world.player.getSignData().isGetSevenMoreOneDay()) {
      watched(world);
      signDay(world.profile, 1);
    }
  },
  wheel(world, videos) {
    if (!userOf(world).getLuckLock()) return;
    // Ends only because spinning raises the counter. From 0 with videos there are five spins and
    // four videos, as the first one is free; without videos there is one.
    while (world.player.getSignData().getLuckyNumValue() < (videos ? SPINS : 1)) {
      if (world.player.getSignData().getLuckyNumValue()) watched(world);
      takePrize(world.profile, spin(world.profile));
    }
  },
  idle(world, videos) {
    // Nobody opens the screen for two diamonds.
    const { time, diamonds } = idleReward(world.profile);
    if (time < 3600) return;
    if (videos) watched(world);
    // The reward is read before the video and doubled afterwards: 30 diamonds become 60.
    takeIdle(world.profile, diamonds * (videos ? 2 : 1));
  },
  milestones({ profile }) {
    if (dueMilestones(profile).length) payMilestones(profile);
  },
  missions(world) {
    const running = runningMission(world.profile);
    const mission = running && userOf(world).UpgradeMainLineInfo();
    if (!mission) return;
    const { stage } = missionState(mission, running.row);
    // A waiting mission stays as it is. A ready one pays its diamonds, and any other stage moves
    // on to the next mission without pay.
    if (stage === MissionStage.Waiting) return;
    if (stage === MissionStage.Ready) userOf(world).addDiamondNum(running.row.nextTask);
    userOf(world).setMainLineInfo(mission.id + 1);
  },
};

/** What the home screen gives between two battles, noted by its source. */
export function takeGifts(world: World, videos: boolean, incomes: Partial<Record<Source, Income>>): void {
  const user = userOf(world);
  // The missions have to be started by hand: from level 3 on, an unset mission becomes the first.
  if (!user.getMainLineInfo() && user.getLevel() > 2) user.setMainLineInfo(1);
  for (const source of world.gifts) {
    // Both balances are read anew for each source, so that one gift's gain is not booked to the
    // next.
    const before = [user.getGoldNum(), user.getDiamondNum()];
    COLLECT[source](world, videos);
    note(incomes, source, user.getGoldNum() - before[0]!, user.getDiamondNum() - before[1]!);
  }
  if (!videos || !user.getMedicineLock()) return;
  for (const row of world.profile.tables.getData().MedicineCfg) {
    // A potion that still works is left alone, so no video is spent on it.
    if (potionState(world.profile, row).left > 0) continue;
    watched(world);
    drinkPotion(world.profile, row.ID);
  }
}

export function note(incomes: Partial<Record<Source, Income>>, source: Source, gold: number, diamonds: number): void {
  // Creates the entry on first use, even for a gain of zero, and then adds to it in place, so the
  // caller's record grows from battle to battle.
  incomes[source] ??= { gold: 0, diamonds: 0 };
  const income = incomes[source];
  income.gold += gold;
  income.diamonds += diamonds;
}
