/*
 * Gives the shared ReportItem the profile of the goose world.
 */
import { ReportItem } from '../../shared/host/ReportItem';
import { gooseProfile } from '../gooseProfile';

export class QQVentrelReportItem extends ReportItem {
  protected readonly world = gooseProfile;
}
