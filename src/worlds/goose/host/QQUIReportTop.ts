/*
 * Shows the shared report layer with the goose world's profile.
 */
import { ReportLayer } from '../../shared/host/ReportLayer';
import { gooseProfile } from '../gooseProfile';

export class QQUIReportTop extends ReportLayer {
  protected readonly world = gooseProfile;
}
