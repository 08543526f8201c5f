/*
 * Gives the shared ReportItem the main world's profile, changing nothing else.
 */
import { ReportItem } from '../../shared/host/ReportItem';
import { mainProfile } from '../mainProfile';

export class VentrelReportItem extends ReportItem {
  protected readonly world = mainProfile;
}
