/*
 * Clones a node tree in two passes. The first makes a bare counterpart for each node and component
 * and notes both in one map; the second copies the fields and looks references up in that map. The
 * passes can't be merged, since a field may point to a node that comes later in the tree.
 */
import { bindTogether } from './binding';
import type { Component } from './Component';
import type { Node } from './Node';
import { copyValue } from './values';

const propsByClass = new WeakMap<object, readonly string[]>();

/** The `static props` of a class and of those it extends. */
function propsOf(component: Component): readonly string[] {
  const type = component.constructor;
  let props = propsByClass.get(type);
  if (!props) {
    const names = new Set<string>();
    // Climbs from class to class: a `CircleCollider` yields `offset` and `radius`, then the four
    // names of `Collider`. A class without its own `props` inherits the list of its base, so names
    // can come twice; the set drops them.
    for (let base = type; typeof base === 'function'; base = Object.getPrototypeOf(base)) {
      for (const name of (base as { props?: readonly string[] }).props ?? []) names.add(name);
    }
    props = [...names];
    propsByClass.set(type, props);
  }
  return props;
}

function copyNodes(source: Node, copies: Map<object, object>): Node {
  const copy = source.twin();
  copies.set(source, copy);
  for (const component of source.components) {
    copies.set(component, copy.makeComponent(component.constructor as new () => Component));
  }
  for (const child of source.children) copy.addChild(copyNodes(child, copies));
  return copy;
}

/** Copies a tree. What its fields say of places inside it points to the copy, what they say of others stays. */
export function copyTree(source: Node): Node {
  const copies = new Map<object, object>();
  const root = copyNodes(source, copies);
  const replace = (value: object): object => copies.get(value) ?? value;
  // Nodes are in the map too; only components go on. A map keeps insertion order, so parents stay
  // before children, as `bindTogether` expects.
  const pairs = [...copies].filter(([original]) => '_life' in original) as [Component, Component][];
  const bind = (original: Component, copy: Component): void => {
    const from = original as unknown as Record<string, unknown> & Component;
    const to = copy as unknown as Record<string, unknown> & Component;
    const names = new Set([...(from._life.bound ?? []), ...propsOf(from)]);
    to._life.bound = from._life.bound;
    for (const name of names) to[name] = copyValue(from[name], replace);
    to.enabled = from.enabled;
  };
  bindTogether(
    pairs.map(([, copy]) => copy),
    () => {
      for (const [original, copy] of pairs) bind(original, copy);
    },
  );
  return root;
}
