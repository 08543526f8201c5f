import { LaneCtrl, WorldLaneCtrl } from '@/lane';
import { DataMgr, EvoluEventName, PlayerMgr, TrackId } from '@/player';
import { GameResult } from '../../shared/result/GameResult';
import type { ResultWorld } from '../../shared/result/ResultWorld';

const lane = (): WorldLaneCtrl | null => (LaneCtrl.instance instanceof WorldLaneCtrl ? LaneCtrl.instance : null);

const mainResult: ResultWorld = {
  get player() {
    return PlayerMgr.getInstance();
  },
  get tables() {
    return DataMgr.getInstance();
  },
  doubling: [TrackId.settlement_double, TrackId.settlement_double_X],
  get beaten() {
    const { killNum: kills = 0, troopMax: enemies = 0 } = lane()?.gameData ?? {};
    return { kills, enemies };
  },
  hints: ['把两个相同的齿轮合在一起，士兵会更强！', '让强化齿轮挨着士兵齿轮，出兵更快！', '先守住基地，再攒大兵反攻！'],
  get endEvent() {
    return lane()?.endEvent ?? EvoluEventName.GameEnd;
  },
};

/** The result of a battle of the main world. */
export class UIGameResult extends GameResult {
  protected readonly world = mainResult;
}
