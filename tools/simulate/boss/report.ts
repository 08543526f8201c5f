import { GUESTS } from '../shooters/FeastPlayer';
import { simulateShooter } from '../shooters/report';

const unit = '%';

export const simulate = simulateShooter(GUESTS, [1334], (won) => [
  { unit, name: 'won without moving', value: won('sits still', 'best'), limit: won('second run', 'best') / 2 },
  // Whatever cards one takes, a better hand must not lose.
  { unit, name: 'won by beginners who take any card', value: won('first run', 'any'), limit: won('good', 'any') },
]);
