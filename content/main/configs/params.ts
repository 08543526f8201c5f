import { EvoluParamsType } from '@/player/config/EvoluEnum';
import type { ParamRow } from '@/player/tables/rows';
import { diamonds } from './curves';

/** Lists are split at ",". */
const values: Record<keyof typeof EvoluParamsType, string> = {
  AddFoodNum: '30',
  GameFood: '3,60',
  /** Idle time counts from the first level won after this one. */
  OffLineOpen: '1',
  UnlockTimeline: '2',
  /** Time lines that open skill slots 2, 3 and 4. */
  UnlockTimelineCondition: '2,3,5',
  UnlockSkillTimelineCondition: '2',
  /** Daily dungeon, technology, equipment, boss dungeon. */
  UnlockDungeonTimeline: '1,7,15,2',
  CardLottery: `${diamonds.card},${diamonds.tenCards}`,
  /** Free ten-draws a day, videos for one. */
  CardLotteryVideo: '2,5',
  SkillLottery: '150,1350',
  /** Free goods, then pairs of count and hours. */
  ShopList: '1,3,24',
  SettlementMultiple: '2,5',
  OffLineMax: '14400',
  /** Hours of the cap, hours per extension, most hours. */
  OfflineNewTime: '1,0.5,12',
  OfflineNewBaoReward: '10',
  AddDrugTime: '300,300,300,300',
  /** The bar between the milestones has six steps: first and last lie seven apart. */
  VideoReward: '3,5,8,10',
  FourBaoReward: '10,20,30,60',
  /** Both first numbers together: entries a day into a daily dungeon. */
  FreeKey: '2',
  FreeKey2: '3',
  /** What timed bonuses add: shares of attack, hit points and gold, and so many hit points of the base. */
  AddValue: '0.3,0.3,0.3,500',
  /** And while all four run: attack, critical rate, critical damage. */
  AddValueAfter4Drug: '0.2,0.1,0.5',
};

export const paramsCfg: readonly ParamRow[] = Object.entries(values).map(([name, value]) => ({
  id: EvoluParamsType[name as keyof typeof EvoluParamsType],
  name,
  value,
}));
