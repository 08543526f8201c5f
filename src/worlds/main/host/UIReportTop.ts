/*
 * Binds the shared report layer to the main world's profile.
 */
import { ReportLayer } from '../../shared/host/ReportLayer';
import { mainProfile } from '../mainProfile';

export class UIReportTop extends ReportLayer {
  protected readonly world = mainProfile;
}
