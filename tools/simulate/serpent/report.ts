/*
 * Binds the shared shooter report to the skills of tower players.
 */
import { SKILLS } from '../shooters/players';
import { simulateShooter } from '../shooters/report';

export const simulate = simulateShooter(SKILLS);
