/*
 * Gives the shared time travel screen a card world name, without a profile.
 */
import { TimeTravel } from '../../shared/soldiers/TimeTravel';

export class UICardEvolutionTipsTimeLine extends TimeTravel {}
