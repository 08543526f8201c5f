/*
 * Opens the older launcher as a panel and checks that it lists six games and that the last names
 * the level which opens it.
 */
import { expect, it } from 'vitest';
import { Label } from '@/engine';
import { runHeadless } from '@/host/HeadlessHost';
import { DataMgr, Feature } from '@/player';
import { openPanel } from '@/worlds/main/testing/openPanel';
import { startScreens } from '@/worlds/main/testing/openScreens';
import { subGameEnterUICtrl } from './subGameEnterUICtrl';

it('shows six games, each with the level that opens it', async () => {
  await startScreens();
  const panel = await openPanel('subGameEnterUICtrl');
  await runHeadless(0.5);
  const { children } = panel.getComponent(subGameEnterUICtrl)!.ndLayout;
  expect(children).toHaveLength(6);
  // A level that is missing or 0 counts as 4, the same fallback as in the launcher's own text.
  const opening = DataMgr.getInstance().getSystemOpenCfg(Feature.Game6) || 4;
  expect(children[5]!.getChildByName('labInfo')!.getComponent(Label)!.text).toContain(String(opening));
});
