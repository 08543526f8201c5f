import { Converter } from 'opencc-js/cn2t';
import type { Texts } from '../../tools/build/types';
import ages from './ages';
import battle from './battle';
import bedtime from './bedtime';
import board from './board';
import cards from './cards';
import debug from './debug';
import generated from './generated';
import home from './home';
import openKeys from './openKeys';
import platform from './platform';
import rewards from './rewards';
import screens from './screens';
import shooters from './shooters';
import smallgames from './smallgames';
import soldiers from './soldiers';
import story from './story';
import walkers from './walkers';

/** One line for each file of this folder; of two rows for one text, the first file's counts. */
const areas: Texts[] = [
  home,
  battle,
  board,
  screens,
  ages,
  soldiers,
  cards,
  rewards,
  story,
  walkers,
  bedtime,
  platform,
  debug,
  openKeys,
  shooters,
  smallgames,
  generated,
];

const taiwan = Converter({ from: 'cn', to: 'twp' });

/** The table that every text is looked up in: Chinese source → the other languages. */
export function textCfg(): Record<string, { zh_tw: string; en: string; jp: string }> {
  const texts: Texts = Object.assign({}, ...areas.toReversed());
  return Object.fromEntries(
    Object.entries(texts).map(([chinese, { zh_tw = taiwan(chinese), en, jp }]) => [chinese, { zh_tw, en, jp }]),
  );
}

export const textFiles = areas.length;
