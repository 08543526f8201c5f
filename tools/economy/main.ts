import { agePrice, enemyAge, levelGold } from '@content/main/configs/curves';
import { LEVELS, levelCfg } from '@content/main/configs/levels';
import { ageLevels, cheapest, replayGold, unreachable } from './economy';
import { giftWorth } from './gifts';

/** `npx tsx tools/economy/main.ts`: what each level pays, against what things cost. */
const row = (...cells: (string | number)[]) => console.log(cells.map((cell) => String(cell).padStart(14)).join(''));
const short = (value: number) =>
  Intl.NumberFormat('en', { notation: 'compact', maximumSignificantDigits: 3 }).format(value);

const reached = ageLevels();
const ageAt = (level: number) => 1 + reached.filter((at) => at && at < level).length;

console.log('Line 1, half of the gold saved for the next age\n');
row('level', 'first win', 'won again', 'enemies age', 'player age', 'next age', 'wins for it', 'cheapest buy');
for (let level = 1; level <= LEVELS; level++) {
  const age = ageAt(level);
  const price = age <= reached.length ? agePrice[age - 1]! : 0;
  row(
    level,
    short(levelGold(level)),
    short(replayGold(level)),
    enemyAge(level),
    age,
    price ? short(price) : '–',
    price ? (price / levelGold(level)).toFixed(1) : '–',
    short(cheapest(age)),
  );
}

const total = levelCfg.reduce((sum, { Reward }) => sum + Reward[1]![1]!, 0);
console.log(`\nDiamonds from the first wins of ${LEVELS} levels: ${total}`);

console.log('\nWhat gifts are worth, in rewarded videos\n');
row('level', 'a spin', 'at least', 'a day signed', 'at least', 'first win');
for (const level of [1, 10, 30, 60, 100]) {
  const { spin, poorestSpin, days, poorestDay, win } = giftWorth(level);
  row(level, ...[spin, poorestSpin, days, poorestDay, win].map((value) => value.toFixed(2)));
}

const rows = [...unreachable()];
console.log(`\nRows that nobody reaches: ${rows.length}`);
for (const text of rows) console.log(`  ${text}`);
