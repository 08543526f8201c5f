/*
 * Puts TranstaLabel and TranstanImg on nodes of a headless engine and checks what they show in
 * each language. Language and texts live in the LanguageMgr singleton, so engine and instances are
 * made anew before each case, and the language begins as Chinese. Labels follow a change at once,
 * while pictures are chosen only when frames run.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, Label, Node, Sprite, SpriteFrame } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { LanguageType } from '../Appcfg';
import { LanguageMgr } from '../manager/LanguageMgr';
import { resetInstances } from '../ovcm/OVCMSingleBase';
import { TranstaLabel } from './TranstaLabel';
import { TranstanImg } from './TranstanImg';

beforeEach(() => {
  engine.reset();
  resetInstances();
  engine.log.level = 'off';
  engine.start(new HeadlessHost());
  // The empty Japanese text counts as none: T falls back to the key, so 开始 stays 开始.
  LanguageMgr.getInstance().addTexts({ 开始: { en: 'Start', jp: '' } });
});

it.each([
  [LanguageType.zh, '开始', '开始'],
  [LanguageType.en, '开始', 'Start'],
  [LanguageType.jp, '开始', '开始'],
  [LanguageType.en, 'constructor', 'constructor'],
])('translates into %s: %s → %s', (language, text, expected) => {
  LanguageMgr.getInstance().setCurrentLanguage(language);
  const node = new Node('text');
  node.addComponent(Label).text = text;
  const translator = node.addComponent(TranstaLabel);
  engine.canvas.addChild(node);
  // Another refresh must not take 'Start' for a new key: it equals shown, so 开始 remains the key.
  translator.refresh();
  expect(node.getComponent(Label)!.text).toBe(expected);
});

it('follows the language, also in copies, but leaves alone what code has written', () => {
  const language = (chosen: LanguageType) => LanguageMgr.getInstance().setCurrentLanguage(chosen);
  const node = new Node('text');
  const label = node.addComponent(Label);
  label.text = '开始';
  node.addComponent(TranstaLabel);
  engine.canvas.addChild(node);
  language(LanguageType.en);
  const copy = engine.canvas.addChild(node.clone()).getComponent(Label)!;
  expect([label.text, copy.text]).toEqual(['Start', 'Start']);
  // Differs from shown, which is 'Start', so follow skips this label at the next change.
  copy.text = '5';
  language(LanguageType.zh);
  expect([label.text, copy.text]).toEqual(['开始', '5']);
});

it.each([
  [LanguageType.zh, [false, false], true],
  [LanguageType.en, [true, false], false],
  [LanguageType.jp, [false, true], false],
  [LanguageType.zh_tw, [false, false], true],
])('shows the picture for %s', async (language, variants, own) => {
  LanguageMgr.getInstance().setCurrentLanguage(language);
  const node = engine.canvas.addChild(new Node('picture'));
  node.addComponent(Sprite).frame = new SpriteFrame('own');
  const picture = node.addComponent(TranstanImg);
  // Must be set before start runs, which reads them once; fz stays null, so zh_tw keeps the own
  // picture as zh does.
  [picture.en, picture.jp] = [node.addChild(new Node('en')), node.addChild(new Node('jp'))];
  await runHeadless(0.02);
  expect(node.children.map((child) => child.active)).toEqual(variants);
  expect(node.getComponent(Sprite)!.frame !== null).toBe(own);
});
