import type { UIID } from '@/framework';
import type { HostWorld } from './HostWorld';

/** A world whose players can tell what is wrong. */
export interface ReportWorld extends HostWorld {
  readonly screens: HostWorld['screens'] & { readonly report?: UIID };
}
