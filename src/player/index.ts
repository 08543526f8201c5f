export * from './config/Config';
export * from './config/EvoluEnum';
export * from './config/GameTrackDataEvent';
export * from './config/rowIds';
export { screen } from './config/screen';
export { TextConfig } from './config/TextConfig';
export * from './config/VentrelConfig';
export { emVentrelGameDataKeys } from './config/VentrelGameData';
export * from './config/VentrelGameEnumData';
export { edition } from './edition';
export { mainWorld } from './mainWorld';
export { ABTestType, PlayerMgr } from './PlayerMgr';
export { playerServices } from './playerServices';
export { type CampaignState, CampaignUserData, newTask, type TaskInfo } from './records/CampaignUserData';
export { type BattleSlot, GameCardData, type OwnedCard } from './records/GameCardData';
export { type DailyState, GameDailyData, type ShopInfo, type VideoInfo } from './records/GameDailyData';
export { GameData } from './records/GameData';
export { GameGMData, type GmBoss, type GmLevel } from './records/GameGMData';
export { GameGuideData } from './records/GameGuideData';
export { GameShareData } from './records/GameShareData';
export { GameTrackData, TrackData } from './records/GameTrackData';
export { GameUserData, UserData } from './records/GameUserData';
export { PlayerRecord } from './records/PlayerRecord';
export type { Earnings, Prize } from './records/PurseRecord';
export { codeKey, VentrelExchangeCodeData } from './records/VentrelExchangeCodeData';
export { VentrelGuideData } from './records/VentrelGuideData';
export { VentrelLoginData } from './records/VentrelLoginData';
export { type Potion, type PotionTimer, VentrelMedicineData } from './records/VentrelMedicineData';
export { VentrelSignData } from './records/VentrelSignData';
export {
  type MissionInfo,
  type RoleInfo,
  type ThirdUserInfo,
  type UserState,
  WorldUserData,
} from './records/WorldUserData';
export { DataMgr } from './tables/DataMgr';
export { LayeredTables } from './tables/LayeredTables';
export type * from './tables/rows';
export { findRow } from './tables/search';
export type { Tables } from './tables/Tables';
export { VentrelDataMgr } from './tables/VentrelDataMgr';
export { type BoardParam, WorldTables } from './tables/WorldTables';
export type { Currency, World, WorldEvents } from './World';
export { type AutoInfo, WorldPlayerMgr } from './WorldPlayerMgr';
