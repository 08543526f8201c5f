import { simulateShooter } from '../shooters/report';
import { PRACTICE } from '../shooters/StreetPlayer';

export const simulate = simulateShooter(PRACTICE);
