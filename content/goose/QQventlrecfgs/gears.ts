import { gearCfg as mainGears } from '@content/main/configs/gears';
import { Gear } from '@/player/config/rowIds';

/** What pays on this board is bread. */
const BREAD = { Name: '面包齿轮', Info: '产出面包' };

export const gearCfg = mainGears.map((gear) => (gear.ID === Gear.Meat ? { ...gear, ...BREAD } : gear));
