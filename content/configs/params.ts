import { diamonds } from './curves';

/** Texts by id; the ids are those of `EvoluParamsType`. Lists are split at ",". */
export const Param = {
  AddFoodNum: 1,
  GameFood: 2,
  OffLineOpen: 3,
  UnlockTimeline: 4,
  UnlockTimelineCondition: 5,
  UnlockSkillTimelineCondition: 6,
  UnlockDungeonTimeline: 7,
  CardLottery: 8,
  CardLotteryVideo: 9,
  SkillLottery: 10,
  ShopList: 11,
  SettlementMultiple: 12,
  OffLineMax: 13,
  OfflineNewTime: 14,
  OfflineNewBaoReward: 15,
  AddDrugTime: 16,
  VideoReward: 17,
  FourBaoReward: 18,
} as const;

const values: Record<keyof typeof Param, string> = {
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
  FourBaoReward: '30,50,80,120',
};

export const paramsCfg = Object.entries(values).map(([name, value]) => ({
  id: Param[name as keyof typeof Param],
  name,
  value,
}));
