import { expect, test } from 'vitest';
import { prefabs } from '../../.build/content/prefabs';
import bars from './pictures/bars';
import buttons from './pictures/buttons';
import cards from './pictures/cards';
import effects from './pictures/effects';
import icons from './pictures/icons';
import machine from './pictures/machine';
import panels from './pictures/panels';
import tabs from './pictures/tabs';

const pictures = { ...bars, ...buttons, ...cards, ...effects, ...icons, ...machine, ...panels, ...tabs };

test('what the start shows stands on pages of its own', async () => {
  const lesson = prefabs.ventrelprefabs['ui/UIVentrelGuide'];
  const start = ['UIHome', 'UITop', 'UITouch', 'UITips'].map((name) => prefabs.prefabs[`ui/${name}`]);
  const screens = await Promise.all([lesson, ...start].map((load) => load()));
  const shown = screens.flatMap((screen) => screen.default.refs()).filter(({ bundle }) => bundle === 'interface');
  // A name that stands here belongs into the lists of pages.ts.
  const late = shown.filter(({ path }) => pictures[path] && !pictures[path].page && !pictures[path].alone);
  expect([...new Set(late.map(({ path }) => path))]).toEqual([]);
}, 120_000);
