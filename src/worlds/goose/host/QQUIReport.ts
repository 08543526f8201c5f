/*
 * Shows the shared report form with the goose world's profile.
 */
import { ReportForm } from '../../shared/host/ReportForm';
import { gooseProfile } from '../gooseProfile';

export class QQUIReport extends ReportForm {
  protected readonly world = gooseProfile;
}
