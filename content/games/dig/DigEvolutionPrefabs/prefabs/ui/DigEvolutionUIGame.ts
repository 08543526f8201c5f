import { laneGame } from '@content/games/shared/lanegames/parts/battle';
import { box } from '@content/interface/kit';
import { HEIGHT } from '@content/scenery/Landscape';
import { at, Label, prefab, Sprite } from '@/engine';
import { DigEvoluGameCtrl } from '@/games/dig/DigEvoluGameCtrl';
import { DigEvoluGameEffectCtrl } from '@/games/dig/DigEvoluGameEffectCtrl';
import { DigEvolutionGameDownInfoCtrl } from '@/games/dig/DigEvolutionGameDownInfoCtrl';
import { DigEvolutionGameTopInfoCtrl } from '@/games/dig/DigEvolutionGameTopInfoCtrl';
import { DigEvolutionUIGame } from '@/games/dig/DigEvolutionUIGame';
import { LANE } from '@/lane';
import { lawn } from '../../parts/earth';
import { minePanel } from '../../parts/mine';
import { waveTop } from '../../parts/top';
import { troopCounter } from '../../parts/troops';

/** The lane stands so much higher than in the main world. */
const LIFT = 240;
const BUTTONS = [1, 2, 3].map((i) => `foot/bottomMoveNode/btnBuy${i}`);

/** Enemies come out so far in the picture that a fight at their gate is seen. */
const DOOR = LANE.gateX - 50;

/** The meadow goes on below the landscape: in high windows that one ends above the mine. */
const meadow = () => lawn(-375, LIFT - HEIGHT / 2 - 300, 750, 320);

export default prefab(() =>
  laneGame({
    ...{ name: 'DigEvolutionGame', age: 1, lift: LIFT, Effects: DigEvoluGameEffectCtrl },
    ...{ Screen: DigEvolutionUIGame, Ctrl: DigEvoluGameCtrl, Top: DigEvolutionGameTopInfoCtrl },
    Machine: DigEvolutionGameDownInfoCtrl,
    machine: [meadow(), box('enemyOutPos', { x: DOOR, y: LANE.gateY + LIFT }), troopCounter(), minePanel()],
    top: [waveTop()],
    fields: {
      enemyOutPos: at('enemyOutPos'),
      labFood: at('ndBottom/view/goldTitle/number', Label),
      labFoodDown: at('foot/bottomMoveNode/food/labFoodDown', Label),
      btnBuy: BUTTONS.map((path) => at(path)),
      btnBuyNdLock: BUTTONS.map((path) => at(`${path}/lock`, Sprite)),
      ground: ['ndBg', 'lawn', 'lane', 'laneFront', 'aniOurUp', 'aniEnemyUp', 'enemyOutPos'].map((path) => at(path)),
    },
  }),
);
