import { backdrop, button } from '@content/interface/kit';
import { at, type ComponentClass, type NodeDesc, node, part } from '@/engine';
import { type BoardScreen, VentrelGameTopInfoCtrl, VentrelGrid, VentrelShop } from '@/gearboard';
import * as board from './gearBoard';

/** A gear board without a battle, to try gears on. */
export const boardScreen = (name: string, screen: ComponentClass<BoardScreen>, classes: board.BoardClasses): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    backdrop({ darkness: 255 }),
    board.shopShade(),
    board.machineCase(),
    board.conveyorBelt(classes),
    board.gearGrid(classes),
    board.spout(),
    board.infoBar(classes),
    button({ name: 'btnNewGear', w: 260, key: '生成齿轮', y: -230 }),
    board.gearShop(classes),
    board.dragLayer(),
    part(screen, {
      ventrelGrid: at(board.BOARD_NODES.grid, VentrelGrid),
      gearShop: at(board.BOARD_NODES.shop, VentrelShop),
      topInfo: at(board.BOARD_NODES.info, VentrelGameTopInfoCtrl),
      btnNewGear: at('btnNewGear'),
    }),
  );
