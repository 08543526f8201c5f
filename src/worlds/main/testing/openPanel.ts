/*
 * Loads a panel's prefab from the `older` folder and hangs it, switched on, under the UI root.
 */
import { engine, instantiate, type Node, Prefab } from '@/engine';
import { ResourceMgr, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';

/** A panel of a hub that isn't this build's. */
export async function openPanel(name: string, bundle = 'prefabs'): Promise<Node> {
  let panel: Node | undefined;
  const done = (prefab: Prefab): void => {
    panel = UIMgr.getInstance().getUIRoot().addChild(instantiate(prefab));
    panel.active = true;
  };
  // A failed load is silent here: `panel` stays unset, and the error below tells why.
  ResourceMgr.getInstance().loadRes(bundle, `older/${name}`, Prefab, { done, fail: () => {} });
  await runHeadless(0.5);
  if (!panel) throw new Error(`${name} didn't open: ${engine.errors.join('; ')}`);
  return panel;
}
