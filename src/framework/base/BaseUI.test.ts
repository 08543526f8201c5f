/*
 * Opens a small screen through UIMgr on a headless engine and checks that what it took ends with
 * it. Its init() asks for a picture and subscribes to an event; closing or destroying it must end
 * the subscription, release the picture and drop answers still under way.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, Node, node, part, prefab, SpriteFrame } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { EventMgr } from '../manager/EventMgr';
import { ResCacheMgr } from '../manager/ResCacheMgr';
import { UIMgr } from '../manager/UIMgr';
import { resetInstances } from '../ovcm/OVCMSingleBase';
import { services } from '../services';
import { UINONE } from '../UICnf';
import { BaseUI } from './BaseUI';

class Album extends BaseUI {
  pictures: SpriteFrame[] = [];
  heard: unknown[] = [];
  override init(path = 'icon'): void {
    // Has to come before the load: it counts the opening, and presence() remembers that count when
    // the load starts. In the other order the answer would seem to belong to an earlier opening
    // and be dropped.
    super.init();
    this.loadSpriteFrame('test', path, (frame) => this.pictures.push(frame));
    this.addEvent('news', this.hear);
  }
  hear(value: string): void {
    this.heard.push(value);
  }
}

const album = (cache: boolean) => prefab(() => node('album', {}, part(Album, { cache })));
const content = { test: { frames: { icon: {} }, prefabs: { album: album(false), kept: album(true) } } };
const cnf = (prefabPath: string) => ({
  prefab: prefabPath,
  name: 'Album',
  showTop: false,
  zIndex: 0,
  bundleName: 'test',
});

beforeEach(() => {
  engine.reset();
  resetInstances();
  engine.start(new HeadlessHost({ content }));
  const root = new Node('uiRoot');
  engine.addPersistRoot(root);
  UIMgr.getInstance().Init(root);
  UIMgr.getInstance().addUICnf({ album: cnf('album'), kept: cnf('kept') });
  ResCacheMgr.getInstance().init();
});

async function open(uid: string, ...params: unknown[]): Promise<Album> {
  UIMgr.getInstance().openUI(uid, UINONE, ...params);
  await runHeadless(0.1);
  return UIMgr.getInstance().getUIById<Album>(uid)!;
}

it('hands its pictures and subscriptions back when it closes', async () => {
  const screen = await open('album');
  const [frame] = screen.pictures;
  EventMgr.getInstance().emit('news', 'a');
  expect([screen.heard, frame.refCount]).toEqual([['a'], 1]);
  screen.closeUI();
  EventMgr.getInstance().emit('news', 'b');
  // The event above is sent before any time passes, so the subscription must end with closeUI()
  // itself. The picture's reference goes later, since ResCacheMgr keeps handed-back assets for a
  // while.
  await runHeadless(8);
  expect([screen.heard, frame.refCount]).toEqual([['a'], 0]);
});

it('hands back the pictures of a part that was never shown', async () => {
  const hidden = new Node('tab');
  const part = hidden.addComponent(Album);
  part.init();
  await runHeadless(0.1);
  const [frame] = part.pictures;
  expect(frame.refCount).toBe(1);
  // The node never entered a scene, so there is no onDestroy; the onFreed hook has to hand the
  // picture back.
  hidden.destroy();
  await runHeadless(8);
  expect(frame.refCount).toBe(0);
});

it('never gives a closed screen what it had asked for, and keeps no reference on it', async () => {
  let answer: (frame: SpriteFrame) => void = () => {};
  services.platform.remoteImage = (_, { done }: { done: typeof answer }) => {
    answer = done;
  };
  const screen = await open('kept', 'http://some.where/face');
  screen.closeUI();
  UIMgr.getInstance().openUI('kept', UINONE);
  screen.closeUI();
  answer(new SpriteFrame());
  await runHeadless(0.1);
  expect(screen.pictures).toEqual([]);
  UIMgr.getInstance().openUI('kept', UINONE);
  // This still answers the first opening, the only one with an http path. The screen is open
  // again, so the changed opening count has to stop it; the one picture is the icon asked for by
  // the latest opening.
  answer(new SpriteFrame());
  await runHeadless(0.1);
  expect(screen.pictures).toHaveLength(1);
});
