/*
 * Takes all its behaviour from the shared TimeTravel screen.
 */
import { TimeTravel } from '../../shared/soldiers/TimeTravel';

export class UITipsTimeLine extends TimeTravel {}
