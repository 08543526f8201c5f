/*
 * Builds node trees for simple panels out of coloured rectangles, labels, buttons, scroll views
 * and edit boxes. The larger pieces start from createBackColorNode and get their texts and
 * behaviour as children and components on top of it. Nothing is attached to a scene here: the
 * caller gets the root node back and adds it where it belongs.
 */
import { Button, EditBox, Graphics, Label, Layout, Mask, Node, ScrollView, Widget } from '@/engine';

const BLUE_GREY = 0x648196;
const MAGENTA = 0xff00ff;
const CYAN = 0x00ffff;
const DARK = 0x303030;
const WHITE = 0xffffff;

/** Simple panels built by code, for debugging. */
export class OVCMUIGenerate {
  static setNodeSize(node: Node | null, width: number, height: number): void {
    node?.setSize(width, height);
  }

  /**
   * Without a node the answer is 100 by 100, not zero.
   */
  static getNodeSize(node: Node | null): { width: number; height: number } {
    return node ? { width: node.width, height: node.height } : { width: 100, height: 100 };
  }

  static getNode(): Node {
    return new Node();
  }

  static createBackColorNode(width: number, height: number, color: number): Node {
    const node = sized('back', width, height);
    // The rectangle starts at minus half the size, so it is centred on the node's origin: 300 by
    // 100 is drawn from (-150, -50).
    node
      .addComponent(Graphics)
      .rect(-width / 2, -height / 2, width, height)
      .fill(color);
    return node;
  }

  static createLabel(text: string, width: number, height: number, size: number, color = WHITE): Node {
    const node = sized('label', width, height);
    Object.assign(node.addComponent(Label), { overflow: 'shrink', text, size, color, align: 'left' });
    return node;
  }

  static createButton(text: string, width: number, height: number, clicked: () => void): Node {
    const button = OVCMUIGenerate.createBackColorNode(width, height, DARK);
    // createLabel aligns to the left, so the caption is centred afterwards; the label component is
    // there because createLabel adds it.
    button.addChild(OVCMUIGenerate.createLabel(text, width, height, 30)).getComponent(Label)!.align = 'center';
    button.addComponent(Button);
    button.on('click', clicked);
    return button;
  }

  /** A list that scrolls in one direction; put its entries under the scroll view's content. */
  static createScrollView(width: number, height: number, isVertical: boolean, color = BLUE_GREY): Node {
    const panel = OVCMUIGenerate.createBackColorNode(width, height, color);
    // The names 'view' and 'content' form the path by which the list can be found from the panel.
    const view = panel.addChild(sized('view', width, height));
    view.addComponent(Mask);
    const content = view.addChild(sized('content', width, height));
    // The anchor lies on the edge where the list starts, and the position puts that edge on the
    // view's own edge. In a vertical view 600 high the content's top sits at y = 300, so entries
    // fill it downwards from there.
    if (isVertical) content.setAnchor(0.5, 1);
    else content.setAnchor(0, 0.5);
    content.setPosition(isVertical ? 0 : -width / 2, isVertical ? height / 2 : 0);
    Object.assign(content.addComponent(Layout), {
      type: isVertical ? 'vertical' : 'horizontal',
      resize: 'container',
      spacingX: 10,
      spacingY: 10,
      padLeft: 5,
      padTop: 5,
    });
    const scroll = panel.addComponent(ScrollView);
    Object.assign(scroll, { content, vertical: isVertical, horizontal: !isVertical, inertia: false });
    return panel;
  }

  static createEditBox(width: number, height: number, placeholder: string, value?: string | number): Node {
    const box = OVCMUIGenerate.createBackColorNode(width, height, DARK);
    box.name = 'edit_box';
    const stretched = (name: string, color: number): Label => {
      const node = box.addChild(OVCMUIGenerate.createLabel('', width, height, 30, color));
      node.name = name;
      Object.assign(node.addComponent(Widget), { left: 0, right: 0, top: 0, bottom: 0 });
      return node.getComponent(Label)!;
    };
    const labels = { textLabel: stretched('text', WHITE), placeholderLabel: stretched('holder', CYAN) };
    // Only null and undefined become an empty text; a value of 0 is shown as "0".
    Object.assign(box.addComponent(EditBox), { ...labels, placeholder, text: String(value ?? '') });
    return box;
  }

  /** A field to type into, below its title if it has one. */
  static createInputItem(name: string, placeholder: string, title: string | null, width: number, height: number): Node {
    const row = OVCMUIGenerate.createBackColorNode(width, height, MAGENTA);
    row.name = name;
    // An empty title counts as none, and the field then takes the whole height.
    const fieldHeight = title ? height * 0.7 : height;
    const field = row.addChild(OVCMUIGenerate.createEditBox(width, fieldHeight, placeholder));
    // With a title and a height of 100 the field is 70 high and moves down by 15, so it covers -50
    // to 20 in the row.
    field.y = -(height - fieldHeight) / 2;
    if (!title) return row;
    const label = field.addChild(OVCMUIGenerate.createLabel(title, width, height - fieldHeight, 40));
    label.name = 'title';
    // The title is a child of the field, so this y counts from the field's centre. For a height of
    // 100 it is 50, which is 35 in the row, and the title's 30 units fill 20 to 50.
    label.y = height / 2;
    return row;
  }
}

function sized(name: string, width: number, height: number): Node {
  const node = OVCMUIGenerate.getNode();
  node.name = name;
  node.setSize(width, height);
  return node;
}
