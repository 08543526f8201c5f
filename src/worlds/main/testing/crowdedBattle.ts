import { seededRandom } from '@/engine';
import { EvoluCampType, EvoluGameStage } from '@/lane';
import type { EvoluGameCtrl } from '../battle/EvoluGameCtrl';

const { OurSide, Enemy } = EvoluCampType;
/** Soldiers of the first three ages. */
const KINDS = 9;

/** Keeps both sides of a running battle at these numbers whenever it is called, and the shop closed: for measurements. */
export function crowdedBattle(ctrl: EvoluGameCtrl, own: number, foe: number): () => void {
  const { gameData, gearShop } = ctrl;
  const random = seededRandom(3);
  for (let id = 1; id <= KINDS; id++) ctrl.resources.getTroop(id);
  gameData.ourSideBase.setHp(1e9);
  gameData.enemyBase.setHp(1e9);
  const fill = (camp: EvoluCampType, list: readonly unknown[], count: number): void => {
    while (list.length < count) {
      const troop = gameData.addTroop(1 + Math.floor(KINDS * random()), camp)!;
      troop.x = (camp === OurSide ? -1 : 1) * (40 + 200 * random());
      troop.hp = troop.hpMax = 20 * troop.attack;
    }
  };
  return () => {
    if (gearShop?.node.active) {
      gearShop.node.active = false;
      ctrl.setStage(EvoluGameStage.Start);
    }
    fill(OurSide, gameData.ourSideList, own);
    fill(Enemy, gameData.enemyList, foe);
  };
}
