/*
 * Takes over TimeTravel unchanged, under a class of its own.
 */
import { TimeTravel } from '../../shared/soldiers/TimeTravel';

export class QQUITipsTimeLine extends TimeTravel {}
