import { Label, type Node, Sprite, type SpriteFrame } from '@/engine';
import { BaseCtrl } from '@/framework';
import { type Door, type DoorSide, valueText } from '../rules/Door';

const LIT = 0xffffff;
const DIM = 0xcbbba3;

/** The gate that comes down, with what lies behind each half. */
export class DoorLook extends BaseCtrl {
  node1!: Node;
  node2!: Node;
  /** Behind a boost of the first hero, and behind everything else. */
  sp: SpriteFrame[] = [];
  private door!: Door;

  /** `pictures`: the bundle with the heroes' portraits. */
  initNode(door: Door, pictures: string): void {
    this.door = door;
    this.node.active = false;
    this.fill(this.node1, door.sides[0], pictures);
    this.fill(this.node2, door.sides[1], pictures);
    this.sync(true);
  }

  /** The half that the heroes stand under is lit. */
  sync(isLeft: boolean): void {
    this.node.y = this.door.y;
    this.node1.tint = isLeft ? LIT : DIM;
    this.node2.tint = isLeft ? DIM : LIT;
  }

  private fill(node: Node, side: DoorSide, pictures: string): void {
    const { hero, newcomer, word } = side;
    const row = newcomer ?? hero!.row;
    const name = this.T(row.characterName);
    node.getComponent(Sprite)!.frame = this.sp[hero?.place === 0 ? 0 : 1] ?? null;
    const texts = {
      newName: newcomer && name,
      property: hero && name + this.T(word),
      propertyNum: hero && valueText(side),
    };
    for (const [label, text] of Object.entries(texts)) {
      const item = node.getChildByPath(`item/${label}`)!;
      item.active = text !== undefined;
      item.getComponent(Label)!.text = text ?? '';
    }
    node.getChildByName('isNew')!.active = newcomer !== undefined;
    const show = (): void => {
      this.node.active = true;
      this.door.lock = false;
    };
    const paint = (frame: SpriteFrame): void => {
      node.getChildByName('icon')!.getComponent(Sprite)!.frame = frame;
      show();
    };
    this.loadSpriteFrame(pictures, `js_b/${row.image}`, { done: paint, fail: show });
  }
}
