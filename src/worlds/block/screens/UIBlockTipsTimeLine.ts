import { TimeTravel } from '../../shared/soldiers/TimeTravel';

export class UIBlockTipsTimeLine extends TimeTravel {}
