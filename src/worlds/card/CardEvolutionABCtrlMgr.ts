import { TestGroups } from '../shared/player/TestGroups';

export class CardEvolutionABCtrlMgr extends TestGroups {}
