/*
 * Checks that the hints and supply names of four worlds have an English text.
 */
import { textCfg } from '@content/texts';
import { expect, test } from 'vitest';
import { blockProfile } from './block/blockProfile';
import { cardProfile } from './card/cardProfile';
import { gooseProfile } from './goose/gooseProfile';
import { mainProfile } from './main/mainProfile';

test('what the worlds say by themselves is translated', () => {
  const worlds = [mainProfile, gooseProfile, blockProfile, cardProfile];
  const said = worlds.flatMap(({ hints, supplies }) => [...hints, ...Object.values(supplies).map(({ name }) => name)]);
  // Comparing the leftover texts with an empty list makes a failure name each untranslated one.
  expect(said.filter((text) => !textCfg()[text]?.en)).toEqual([]);
});
