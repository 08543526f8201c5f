import { Unlocked } from '../../shared/soldiers/Unlocked';

export class UIBlcokLock extends Unlocked {}
