import { at, node, part, prefab } from '@/engine';
import { VentrelGameTopInfoCtrl, VentrelGrid, VentrelShop } from '@/gearboard';
import { VentrelGame } from '@/worlds/main/gears/VentrelGame';
import { backdrop, button } from '../../../interface/kit';
import * as board from '../../../prefabs/parts/gearBoard';

export default prefab(() =>
  node(
    'VentrelGame',
    { w: 750, h: 1334 },
    backdrop({ darkness: 255 }),
    board.shopShade(),
    board.machineCase(),
    board.conveyorBelt(board.MAIN_BOARD),
    board.gearGrid(board.MAIN_BOARD),
    board.spout(),
    board.infoBar(board.MAIN_BOARD),
    button({ name: 'btnNewGear', w: 260, key: '生成齿轮', y: -230 }),
    board.gearShop(board.MAIN_BOARD),
    board.dragLayer(),
    part(VentrelGame, {
      ventrelGrid: at(board.BOARD_NODES.grid, VentrelGrid),
      gearShop: at(board.BOARD_NODES.shop, VentrelShop),
      topInfo: at(board.BOARD_NODES.info, VentrelGameTopInfoCtrl),
      btnNewGear: at('btnNewGear'),
    }),
  ),
);
