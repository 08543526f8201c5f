import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';

/** Base of the small managers that exist once. */
export abstract class BaseMgr extends OVCMSingleBase {}
