/*
 * Runs the cabinet's simulation and draws its state. Each frame steps the cabinet, which calls
 * back here when a prize comes, goes or slips or the claw changes its status; then the poses of
 * the bodies are copied to the nodes and the hopes are laid on top. The map of nodes ties each
 * prize to its picture from prizeAdded to prizeRemoved. The claw's own picture reads the same
 * cabinet through the static instance, so this must be loaded before that one updates.
 */
import { instantiate, type Node, type Prefab, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import { SdkMgr } from '@/platform';
import { EvoluEventName } from '@/player';
import { hop } from '../lanegame/view/hop';
import type { ClawMachine_handCtrl } from './ClawMachine_handCtrl';
import { ClawMachine_roleCtrl } from './ClawMachine_roleCtrl';
import type { ClawMachine_tubeCtrl } from './ClawMachine_tubeCtrl';
import { ClawMachineGameCtrl } from './ClawMachineGameCtrl';
import { FLIGHT } from './ClawMachineGameData';
import { clawSound } from './clawSound';
import { Cabinet, type Prize, type PrizeKind } from './rules/Cabinet';
import { HandStatus } from './rules/Claw';
import type { MachineView } from './rules/MachineView';

/** Newcomers grow in front of the hatch. */
const GROWS = { from: 0.4, seconds: 0.2 };
const SHIVER = { seconds: 0.05, times: 3, far: 3 };
const HIGH = 90;
/** Whoever the claw would get now grows, and lifts the face to it by some degrees; so many times as much in a second. */
const HOPE = { scale: 0.16, lifts: 5, degrees: 16, speed: 14 };

/** The cabinet: it gives the machine its time, and shows what lies in it. */
export class ClawMachine_MachineCtrl extends BaseCtrl implements MachineView {
  static instance: ClawMachine_MachineCtrl | null = null;

  itemNode!: Node;
  stonePrefab!: Prefab;
  boxPrefab!: Prefab;
  rolePrefab!: Prefab;
  /** Soldier's type by type, age by age. */
  rolePicList: Prefab[] = [];
  hand!: ClawMachine_handCtrl;
  tube!: ClawMachine_tubeCtrl;
  /** Buttons for testers. */
  front!: Node;
  /** Where our gate is. */
  gate!: Node;
  cabinet!: Cabinet;
  /** Light behind whoever hopes. */
  light!: Node;
  private readonly nodes = new Map<Prize, Node>();
  /** From 0 to 1. */
  private readonly hopes = new Map<Prize, number>();

  override onLoad(): void {
    ClawMachine_MachineCtrl.instance = this;
    // The game controller must have its instance and game data by now.
    this.cabinet = new Cabinet(ClawMachineGameCtrl.instance1!.gameData);
    this.cabinet.view = this;
    // The cabinet lays its first pile in its constructor, before it has a view, so those prizes
    // are shown by hand; later ones come by callback.
    for (const prize of this.cabinet.prizes) this.prizeAdded(prize);
  }

  override start(): void {
    // The target gets 2 and faded prizes go back to 0, so the light lies between them.
    this.light.zIndex = 1;
    this.addEvent(EvoluEventName.pausedGame, (isPaused: boolean) => this.cabinet.pauseGame(isPaused));
  }

  override onDestroy(): void {
    super.onDestroy();
    // A newer machine may have taken the place already; its instance must stay.
    if (ClawMachine_MachineCtrl.instance === this) ClawMachine_MachineCtrl.instance = null;
  }

  override update(dt: number): void {
    const { cabinet } = this;
    // Also runs in a pause: a claw over the bucket still opens then, while the world and the rest
    // stand still.
    cabinet.step(dt);
    // Share blends the last two steps, which keeps the motion smooth when frames and steps don't
    // match.
    for (const [{ body }, node] of this.nodes) Object.assign(node, body.pose(cabinet.share));
    // After the poses, since it adds to y and angle. They are written anew each frame, so the
    // additions never pile up.
    this.showHopes(dt);
  }

  /** A toy looks up at the claw that would get it; stones and gaps do nothing. */
  private showHopes(dt: number): void {
    const { cabinet, hopes, light } = this;
    const { target } = cabinet;
    if (target && !hopes.has(target)) hopes.set(target, 0);
    light.active = false;
    for (const [prize, before] of hopes) {
      const node = this.nodes.get(prize);
      // Goes a part of the way to 1 or 0. At 60 frames a second the part is 14 / 60, so a new
      // target has about 0.23, then 0.41. The cap at 1 keeps a long frame from overshooting.
      const hope = before + ((prize === target ? 1 : 0) - before) * Math.min(1, HOPE.speed * dt);
      // Ends for a prize that has left the cabinet, or once the fading is too small to see; the
      // scale then snaps back to exactly 1.
      if (!node || (prize !== target && hope < 0.02)) {
        hopes.delete(prize);
        if (node) Object.assign(node, { scale: 1, zIndex: 0 });
        continue;
      }
      hopes.set(prize, hope);
      Object.assign(node, { scale: 1 + HOPE.scale * hope, zIndex: prize === target ? 2 : 1 });
      node.y += HOPE.lifts * hope;
      // Boxes only grow and rise; they have no face to lift.
      if (prize.kind === 'role') node.angle += HOPE.degrees * hope;
      if (prize !== target) continue;
      light.active = true;
      light.setPosition(node.x, node.y);
      light.opacity = 255 * hope;
    }
  }

  toggleButtons(): void {
    this.front.active = !this.front.active;
  }

  // ---------------------------------------------------------------------------------------------- what happens

  prizeAdded(prize: Prize): void {
    const prefabs: Record<PrizeKind, Prefab> = { stone: this.stonePrefab, box: this.boxPrefab, role: this.rolePrefab };
    const node = instantiate(prefabs[prize.kind]);
    node.getComponent(ClawMachine_roleCtrl)?.init(prize, this.pictureOf(prize));
    Object.assign(node, prize.body.pose());
    this.nodes.set(prize, this.itemNode.addChild(node));
    tween(node).set({ scale: GROWS.from }).to(GROWS.seconds, { scale: 1 }, { easing: 'backOut' }).start();
  }

  prizeRemoved(prize: Prize): void {
    // A delivered prize is removed after prizeDelivered, so the toy that runs to the gate is a new
    // node and outlives this one.
    this.nodes.get(prize)?.destroy();
    this.nodes.delete(prize);
  }

  /** A toy runs to our gate as soon as it is out. */
  prizeDelivered(prize: Prize): void {
    this.tube.onBeginContact(prize);
    if (prize.kind !== 'role') return;
    const { gate, tube } = this;
    const toy = gate.parent!.addChild(instantiate(this.pictureOf(prize)));
    // The bucket's place in the coordinates of the gate's parent, where the hop takes place.
    toy.setPosition(gate.parent!.toLocal(tube.node.worldPosition));
    hop(toy, gate.position, { seconds: FLIGHT, high: HIGH });
  }

  private pictureOf({ itemType, itemAge }: Prize): Prefab {
    // Three types to an age, both from 1 on: type 2 of age 3 is at 3 * 2 + 2 - 1 = 7.
    return this.rolePicList[3 * (itemAge - 1) + itemType - 1]!;
  }

  /**
   * Comes only while the claw carries; what falls during the rise makes no sound.
   */
  prizeSlipped(): void {
    clawSound('thud');
    this.hand.lookAfter();
  }

  clawRested(): void {
    this.hand.setgrabAble();
  }

  pileShaken(): void {
    this.shiver();
  }

  clawBegins(status: HandStatus): void {
    if (status === HandStatus.Close) this.shiver();
    // What is held was last counted in the step before, while the claw still rose, so the load is
    // already known here.
    if (status === HandStatus.Carry && this.cabinet.isLoaded) clawSound('creak');
  }

  /** The hooks have reached the pile. */
  private shiver(): void {
    clawSound('clack');
    SdkMgr.getInstance().shark();
    const { itemNode } = this;
    stopTweens(itemNode);
    // A shiver cut short may leave the pile aside, and the next one would start from there.
    itemNode.x = 0;
    // Three times to and fro and once back to the middle: 7 * 0.05 = 0.35 seconds.
    tween(itemNode)
      .repeat(SHIVER.times, tween<Node>().to(SHIVER.seconds, { x: SHIVER.far }).to(SHIVER.seconds, { x: -SHIVER.far }))
      .to(SHIVER.seconds, { x: 0 })
      .start();
  }
}
