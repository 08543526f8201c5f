/*
 * Adds one monster each time its timer fires, at a random place outside the camera's bounds, and
 * sends it after the player's body. The player is looked up once in start, so RoleCtrl's instance
 * has to be there by then. Each new monster goes into both the list and the quad tree.
 */
import { engine, instantiate, type Node, type Prefab, type Vec2 } from '@/engine';
import { BaseCtrl } from '@/framework';
import { CameraCtrl } from '../CameraCtrl';
import { RoleCtrl } from '../RoleCtrl';
import { Enemy } from './Enemy';
import { QuadTree } from './QuadTree';

const EVERY = 1;

/** Monsters come from just outside of what the camera sees. */
export class EnemyCtrl extends BaseCtrl {
  static override readonly props = ['spawnDistance'];
  static instance: EnemyCtrl;
  monsterPrefab!: Prefab;
  /** How far outside, at most. */
  spawnDistance = 300;
  readonly monsters: Node[] = [];
  private readonly quadTree = new QuadTree<Node>({ x: -1000, y: -1000, width: 2000, height: 2000 });
  private player!: Node;

  override start(): void {
    EnemyCtrl.instance = this;
    this.player = RoleCtrl.instance.body;
    this.schedule(() => this.spawnMonsterInCameraView(), EVERY);
  }

  getMonsterLayer(): readonly Node[] {
    return this.monsters;
  }

  spawnMonsterInCameraView(): void {
    const monster = instantiate(this.monsterPrefab);
    monster.setPosition(this.node.toLocal(this.drawPlace()));
    this.node.addChild(monster);
    monster.getComponent(Enemy)!.setTarget(this.player);
    this.monsters.push(monster);
    this.quadTree.insert(monster);
  }

  private drawPlace(): Vec2 {
    const { min, max } = CameraCtrl.instance.getCameraBounds();
    const { spawnDistance: rim } = this;
    // With bounds from 0 to 750 and a rim of 300 this gives -300 up to 1050.
    const draw = (from: number, to: number): number => from - rim + engine.random() * (to - from + 2 * rim);
    // Draws again until the place lies outside on at least one axis. spawnDistance has to be above
    // 0, or no draw could leave the view and the loop would not end.
    for (;;) {
      const [x, y] = [draw(min.x, max.x), draw(min.y, max.y)];
      if (x < min.x || x > max.x || y < min.y || y > max.y) return { x, y };
    }
  }
}
