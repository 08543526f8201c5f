/*
 * Runs serve for the game and waits until its promise settles.
 */
import { serve } from './serve';

await serve('', 'The game');
