import { type AnyClass, type Component, Label, type Node, RichText, Slider, Sprite } from '@/engine';

/** Looks for nodes and their components by name, at any depth. */
export class NodeLib {
  /** The node itself, or the first below it: child by child, each with everything that it holds. */
  static findChildByName(node: Node | null, name: string): Node | null {
    if (!node || !name) return null;
    if (node.name === name) return node;
    for (const child of node.children) {
      const found = NodeLib.findChildByName(child, name);
      if (found) return found;
    }
    return null;
  }

  static getChildLabel(node: Node | null, name: string): Label | null {
    return componentOf(node, name, Label);
  }

  static getChildSprite(node: Node | null, name: string): Sprite | null {
    return componentOf(node, name, Sprite);
  }

  static getChildRichText(node: Node | null, name: string): RichText | null {
    return componentOf(node, name, RichText);
  }

  static getChildSlider(node: Node | null, name: string): Slider | null {
    return componentOf(node, name, Slider);
  }
}

function componentOf<T extends Component>(node: Node | null, name: string, type: AnyClass<T>): T | null {
  return NodeLib.findChildByName(node, name)?.getComponent(type) ?? null;
}
