import { kitPicture } from '@content/interface/kit';
import { at, type ComponentClass, type NodeDesc, node, part, Sprite } from '@/engine';
import { VentrelGameTopInfoCtrl, VentrelGrid, VentrelShop } from '@/gearboard';
import type { WorldLaneCtrl } from '@/lane';
import { type BattleParts, battleView } from './battleView';
import * as board from './gearBoard';

/** The lower edge of the machine's case again: soldiers that fall out of it are seen below it only. */
const machineEdge = (): NodeDesc =>
  node(
    'edge',
    { w: 696, h: 512, y: 187 },
    part(Sprite, {
      frame: kitPicture('machine/case'),
      type: 'filled',
      fillDir: 'vertical',
      fillRange: 0.062,
      sizeMode: 'custom',
    }),
  );

/** A battle view with the gear board over its lane. */
export const gearBattle = (
  name: string,
  Ctrl: ComponentClass<WorldLaneCtrl>,
  classes: board.BoardClasses,
  more: Pick<BattleParts<WorldLaneCtrl>, 'homes' | 'bosses'> = {},
): NodeDesc =>
  battleView({
    name,
    Ctrl,
    ...more,
    machine: [board.shopShade(), board.machineCase(), board.conveyorBelt(classes), board.gearGrid(classes)],
    cover: [machineEdge(), board.spout()],
    panels: [board.infoBar(classes), board.gearShop(classes)],
    top: board.dragLayer(),
    fields: {
      machine: ['machine', 'laneFront/edge', 'laneFront/spout'].map((path) => at(path)),
      ndConveyorBelt: at(board.BOARD_NODES.belt),
      ventrelGrid: at(board.BOARD_NODES.grid, VentrelGrid),
      gearShop: at(board.BOARD_NODES.shop, VentrelShop),
      GameTopInfoCtrl: at(board.BOARD_NODES.info, VentrelGameTopInfoCtrl),
    },
  });
