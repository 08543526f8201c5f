import { expect, it } from 'vitest';
import { engine, Label, Sprite } from '@/engine';
import { LanguageMgr, LanguageType, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { PlayerMgr, UIID } from '@/player';
import { answerService } from '@/standins/answerService';
import { inView, isPlayable, startApp, waitFor } from './testing/startApp';

/** The switch that gives each player a group by lot. */
const DRAW = 1;
const isOffered = () => inView('retry')?.active ?? false;
const percent = () => inView('labPro')?.getComponent(Label)?.text;
const logo = () => inView('logo')!.getComponent(Sprite)!.frame!.name;
const language = () => LanguageMgr.getInstance().getCurrentLanguage();

it('walks its steps up to the open hub', async () => {
  startApp();
  const steps = new Set<string>();
  let frames = 0;
  await waitFor(() => {
    if (steps.size > 1) frames++;
    if (percent()) steps.add(`${percent()} ${inView('progress/ghost')!.getComponent(Sprite)!.fillRange}`);
    return isPlayable();
  });
  expect([...steps]).toEqual(['0% 0', '10% 0.1', '30% 0.3', '50% 0.5', '75% 0.75', '90% 0.9']);
  // With everything at hand the framework itself takes less than 0.3 s.
  expect(frames / 60).toBeLessThan(0.3);
  expect(engine.errors).toEqual([]);
  expect(UIMgr.getInstance().getOpenIds()).toEqual([UIID.UITouch, UIID.UITop, UIID.UIHome]);
});

it.each([
  ['CN', LanguageType.zh, 'qx_jz_logo1', false],
  ['TW', LanguageType.zh_tw, 'qx_jz_logo1_fz', true],
  ['US', LanguageType.en, 'qx_jz_logo1_en', false],
  ['FR', LanguageType.zh, 'qx_jz_logo1', false],
])(
  'speaks %s at the first start, and what the player chose at later ones',
  async (country, chosen, picture, notice) => {
    const storage = new Map<string, string>();
    const hold = new Set(['map']);
    startApp({ country, storage, broken: hold });
    await waitFor(isOffered);
    expect([language(), logo(), inView('foot/CNinfo')!.active]).toEqual([chosen, picture, notice]);
    PlayerMgr.getInstance().getUserData().setLanguage(LanguageType.jp);
    PlayerMgr.getInstance().getUserData().saveNow();
    startApp({ country, storage });
    await waitFor(isPlayable);
    expect(language()).toBe(LanguageType.jp);
  },
);

it('says on other platforms what it is doing, and asks no country for the language', async () => {
  startApp({ query: { platform: 'weblink' }, language: 'ja', country: 'TW' });
  const said = new Set<string>();
  const notices = new Set<string>();
  await waitFor(() => {
    const [tips, notice] = [inView('tips'), inView('foot/CNinfo')];
    if (tips?.activeInHierarchy && notice?.active) {
      said.add(tips.getComponent(Label)!.text);
      notices.add(notice.getComponent(Label)!.text);
    }
    return isPlayable();
  });
  expect([...said]).toEqual(['読み込み開始', 'セーブを読み込み中', 'データを読み込み中', 'まもなく開始…']);
  expect([...notices]).toEqual(['ときどき休けいをとりながら遊ぼう']);
  expect(language()).toBe(LanguageType.jp);
});

it.each(['ventlrecfgsGoogle', 'configs', 'foult', 'TroopAni', 'TroopAni1', 'map', 'prefabs'])(
  'offers to try again when "%s" does not load, and goes on from there',
  async (bundle) => {
    const broken = new Set([bundle]);
    startApp({ broken });
    await waitFor(isOffered);
    expect(isOffered()).toBe(true);
    broken.clear();
    inView('retry/btnRetry')!.emit('click');
    expect(isOffered()).toBe(false);
    await waitFor(isPlayable);
    expect(isPlayable()).toBe(true);
  },
);

it('plays with the tables of everybody when those of the test group do not load', async () => {
  startApp({ broken: new Set(['configsB', 'configsD']), seed: 5 });
  engine.host.http = ({ url, body }, done) =>
    void engine.host.setTimeout(() => done({ status: 200, text: JSON.stringify(answerService(url, body!, DRAW)) }), 0);
  await waitFor(isPlayable);
  expect(isPlayable()).toBe(true);
  expect(PlayerMgr.getInstance().getAbType()).toMatch(/[BD]/);
});

it('says that a step takes long, and takes it back when the step is done', async () => {
  startApp();
  let go = (): void => {};
  const { index } = engine.host.content;
  engine.host.content.index = async (bundle) => {
    if (bundle === 'map') await new Promise<void>((resolve) => (go = resolve));
    return index(bundle);
  };
  await waitFor(() => percent() === '75%');
  await waitFor(isOffered, 25);
  expect(isOffered()).toBe(true);
  go();
  await waitFor(isPlayable);
  expect(isPlayable()).toBe(true);
});

it.each([
  ['silent', 7000, { error: 'timeout' }],
  ['slow', 3000, { status: 200, text: '{"data":[]}' }],
  ['confused', 10, { status: 200, text: '<html>' }],
  ['broken', 10, { status: 500, text: '' }],
])('starts with a switch server that is %s', async (_, ms, answer) => {
  startApp();
  engine.host.http = (_request, done) => void engine.host.setTimeout(() => done(answer), ms);
  await waitFor(isPlayable, 12);
  expect(isPlayable()).toBe(true);
});

it('shows what a battle has brought one after the other', async () => {
  startApp();
  await waitFor(isPlayable);
  const screens = UIMgr.getInstance();
  const results = () => screens.getOpenIds().filter((id) => id === UIID.UIDungeonResult || id === UIID.UIGameResult);
  for (const id of [UIID.UIDungeonResult, UIID.UIGameResult]) screens.openUI(id, UIID.UIHome);
  await runHeadless(0.2);
  expect(results()).toEqual([UIID.UIDungeonResult]);
  screens.closeById(UIID.UIDungeonResult);
  await runHeadless(0.2);
  expect(results()).toEqual([UIID.UIGameResult]);
});

it('opens the hub although other screens are missing, and those as soon as they can be had', async () => {
  startApp();
  const { content } = engine.host;
  const { module } = content;
  content.module = (bundle, path) =>
    /UITop|UITouch/.test(path) ? Promise.reject(new Error('no network')) : module(bundle, path);
  await waitFor(isPlayable);
  const open = () => [UIID.UIHome, UIID.UITop, UIID.UITouch].map((id) => UIMgr.getInstance().getUIShowNum(id));
  expect(open()).toEqual([1, 0, 0]);
  content.module = module;
  await runHeadless(4);
  expect(open()).toEqual([1, 1, 1]);
});
