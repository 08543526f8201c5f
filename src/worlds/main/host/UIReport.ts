/*
 * Binds the shared report form to the main world's profile.
 */
import { ReportForm } from '../../shared/host/ReportForm';
import { mainProfile } from '../mainProfile';

export class UIReport extends ReportForm {
  protected readonly world = mainProfile;
}
