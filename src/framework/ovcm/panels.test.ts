/*
 * Tests the panels built by code from the outside: rows are looked up in the node tree, typed into
 * and clicked through events. Each test starts from a reset engine and reset instances, because
 * the panels and the debug table are reached through shared instances.
 */
import { beforeEach, expect, it } from 'vitest';
import { EditBox, engine, type Node } from '@/engine';
import { HeadlessHost } from '@/host/HeadlessHost';
import { OVCM_GM } from './OVCM_GM';
import { emOVDebugInfoList, OVCMDebug } from './OVCMDebug';
import { OVCMDebugView } from './OVCMDebugView';
import { resetInstances } from './OVCMSingleBase';
import { OVCMUIGenerate } from './OVCMUIGenerate';

beforeEach(() => {
  engine.reset();
  resetInstances();
  engine.start(new HeadlessHost());
});

/**
 * Looked up anew at each call; it expects the panel to be the canvas's first child.
 */
const list = (): readonly Node[] => engine.canvas.children[0].getChildByPath('view/content')!.children;

/**
 * Stands for a player who types: the text is set first, since listeners of the event read it from
 * the box.
 */
function type(row: Node, text: string): void {
  const box = row.getComponentInChildren(EditBox)!;
  box.text = text;
  box.node.emit('editing-ended', box);
}

it('builds rows whose field fills what the title leaves', () => {
  const plain = OVCMUIGenerate.createInputItem('gold', 'type here', null, 300, 100);
  expect([plain.name, plain.getChildByName('edit_box')!.height]).toEqual(['gold', 100]);
  const titled = OVCMUIGenerate.createInputItem('gold', 'type here', 'Gold', 300, 100);
  expect(titled.getChildByName('edit_box')).toMatchObject({ height: 70, y: -15 });
});

it('shows the debug table, takes typed numbers, and closes', () => {
  const table = OVCMDebug.inst;
  OVCMDebugView.inst.show();
  const [close, gold] = list();
  type(gold, '250');
  // A text that is no number must leave the earlier 250 in place.
  type(gold, 'many');
  expect(table.getItemValue(emOVDebugInfoList.InputGoldNum)).toBe(250);
  table.setItemData(emOVDebugInfoList.InputGoldNum, 7);
  table.updateDebugView();
  expect(gold.getComponentInChildren(EditBox)!.text).toBe('7');
  close.emit('click');
  // One child without a 'view' is left on the canvas, so the panel's content is gone.
  expect(engine.canvas.children.map((node) => node.getChildByName('view'))).toEqual([null]);
  // Only the first # is replaced, here by the value 7 set above.
  table.getItem(emOVDebugInfoList.InputGoldNum)!.desc = '# and #';
  expect([table.getItemDesc(1), table.getItemDesc(7), table.getItemValue(7)]).toEqual(['7 and #', '', 0]);
});

it('runs commands with the number that was typed', () => {
  const given: number[] = [];
  OVCM_GM.inst.addCommand('gold', (value) => given.push(value));
  OVCM_GM.inst.show();
  // Entry 0 is the close button, so the command's row is entry 1. The empty text and 'x' must not
  // reach the command.
  for (const text of ['5', '', 'x']) type(list()[1], text);
  expect(given).toEqual([5]);
});
