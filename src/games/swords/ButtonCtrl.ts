/*
 * Wires the buttons to what they do: halting and resuming the engine, leaving the game, and test
 * actions that change the running game directly. `onLoad` takes the game and its ring from
 * `GameSpawnCtrl.instance` once, so that controller must have loaded before. The test buttons are
 * children of this node, found by name, and `showTests` switches them on.
 */
import { type EditBox, engine, type Node } from '@/engine';
import { BaseCtrl } from '@/framework';
import { GameSpawnCtrl } from './GameSpawnCtrl';
import { RSD_App } from './RSD_App';
import { RSD_DataMgr } from './RSD_DataMgr';

/** Taps on a hidden place after which testers get their buttons. */
const TAPS = 6;
const TESTS = ['btnAdd', 'btnDel', 'btnAdd100', 'btnAddHurt', 'addBuff', 'buffID'];

/** Halts the game, leaves it, and helps testers. Everything answers as soon as the finger is down. */
export class ButtonCtrl extends BaseCtrl {
  pause!: Node;
  pauseUI!: Node;
  continueBtn!: Node;
  backToMainMenu!: Node;
  backToMainMenuBtn!: Node;
  GMButton!: Node;
  buffID!: EditBox;
  showGMTimes = 0;

  override onLoad(): void {
    const { game } = GameSpawnCtrl.instance;
    const { ring } = game;
    const test = (name: string): Node => this.node.getChildByName(name)!;
    const actions: [Node, () => void][] = [
      [this.pause, () => this.halt(true)],
      [this.continueBtn, () => this.halt(false)],
      [this.backToMainMenu, () => this.leave()],
      [this.backToMainMenuBtn, () => this.leave()],
      [this.GMButton, () => this.showTests()],
      [test('btnAdd'), () => ring.addWeapon(1)],
      [test('btnDel'), () => ring.delWeapon(ring.weaponPool.at(-1))],
      [test('btnAdd100'), () => ring.addWeapon(100999)],
      [
        test('btnAddHurt'),
        () => {
          game.weaponAttackDamage = 99999;
        },
      ],
      [test('addBuff'), () => this.offer(this.buffID.text.trim())],
    ];
    for (const [node, act] of actions) node.on('touchstart', act, this);
  }

  private halt(isHalted: boolean): void {
    this.pauseUI.active = isHalted;
    if (isHalted) engine.pause();
    else engine.resume();
  }

  private leave(): void {
    // Whoever leaves from the pause window has halted the engine, and it would stay halted after
    // the exit.
    engine.resume();
    RSD_App.instance.exit_App(0);
  }

  private showTests(): void {
    this.showGMTimes++;
    // The count is not set back: the sixth tap shows the buttons, and further taps change nothing
    // more.
    if (this.showGMTimes >= TAPS) for (const name of TESTS) this.node.getChildByName(name)!.active = true;
  }

  /** A pool or a gift; the game goes on meanwhile. */
  private offer(id: string): void {
    // An id that is neither a pool nor a gift opens nothing. "7" is passed on as "7,7,7".
    const tables = RSD_DataMgr.getInstance();
    if (tables.getBuffListByPoolID(id) || tables.getBuffByBuffID(id))
      GameSpawnCtrl.instance.setBuffWindow([id, id, id].join(','));
  }
}
