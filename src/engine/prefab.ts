/*
 * Turns nested descriptions into live node trees. `node` and `part` gather plain data, in which
 * `at` and the asset helpers leave placeholders where a field needs a node, component or asset.
 * `instantiate` first builds the whole tree and then fills the fields, replacing each placeholder
 * through `resolve`, so a path may lead to a node that is described later. `PrefabDesc` puts off
 * making a description until its root is read, and lists the assets that it names.
 */
import type { Asset, ClipAsset, Prefab, SkeletonData, SpriteFrame } from './assets';
import { bindTogether } from './binding';
import type { AnyClass, Component, ComponentClass } from './Component';
import { log } from './log';
import { Node } from './Node';
import { copyValue, isPlain } from './values';

export type AssetKind = 'frames' | 'tables' | 'sounds' | 'skeletons' | 'clips' | 'prefabs';

export interface NodeProps {
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  ax?: number;
  ay?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  angle?: number;
  opacity?: number;
  tint?: number;
  z?: number;
  active?: boolean;
  /** `swallowTouches` */
  touches?: boolean;
  group?: string;
  data?: Record<string, unknown>;
}

export interface PartDesc {
  readonly type: ComponentClass;
  /**
   * Name and value pairs as given; values may still hold placeholders at any depth of arrays and
   * plain objects.
   */
  readonly fields: readonly (readonly [string, unknown])[];
  readonly names: readonly string[];
}

export interface NodeDesc {
  readonly name: string;
  readonly props: NodeProps;
  readonly parts: readonly PartDesc[];
  readonly children: readonly NodeDesc[];
}

/**
 * The empty values let a description use `condition && node(...)`; `node` drops them.
 */
export type Item = NodeDesc | PartDesc | readonly Item[] | false | null | undefined | 0 | '';

/** The fields that a class adds to `Component`, and `enabled`. */
export type Fields<T> = { [K in Exclude<keyof T, keyof Component> | 'enabled']?: K extends keyof T ? T[K] : never };

/** Stands for a node or component of the same prefab. */
class PlaceRef {
  constructor(
    readonly path: string,
    readonly type: AnyClass | undefined,
  ) {}
}

/** Stands for an asset, which is loaded before the prefab. */
export class AssetRef {
  asset: Asset | null = null;
  constructor(
    readonly kind: AssetKind,
    readonly bundle: string,
    readonly path: string,
  ) {}
}

export function node(name: string, props: NodeProps = {}, ...items: Item[]): NodeDesc {
  const parts: PartDesc[] = [];
  const children: NodeDesc[] = [];
  const add = (item: Item): void => {
    if (!item) return;
    if (Array.isArray(item)) item.forEach(add);
    else if ('type' in item) parts.push(item);
    else children.push(item as NodeDesc);
  };
  items.forEach(add);
  return { name, props, parts, children };
}

export function part<T extends Component>(type: ComponentClass<T>, fields: Fields<T> = {}): PartDesc {
  const names = Object.keys(fields);
  return { type, fields: Object.entries(fields), names };
}

/** A node, or a component on it, by its path from the component's own node; '' is that node, '..' the one above. */
export function at(path: string): Node;
export function at<T extends Component>(path: string, type: AnyClass<T>): T;
/**
 * The overloads promise a Node or component so that the placeholder fits the field's type; the
 * real object takes its place when the tree is bound.
 */
export function at(path: string, type?: AnyClass): unknown {
  return new PlaceRef(path, type);
}

const asset = <T extends Asset>(kind: AssetKind, bundle: string, path: string): T =>
  new AssetRef(kind, bundle, path) as unknown as T;

export const pic = (bundle: string, path: string): SpriteFrame => asset('frames', bundle, path);
export const clip = (bundle: string, path: string): ClipAsset => asset('clips', bundle, path);
export const skel = (bundle: string, path: string): SkeletonData => asset('skeletons', bundle, path);
export const prefabRef = (bundle: string, path: string): Prefab => asset('prefabs', bundle, path);

/** A prefab's source; described when it is first needed, so that prefabs and components may name each other. */
export class PrefabDesc {
  private made: NodeDesc | null = null;

  constructor(private readonly make: () => NodeDesc) {}

  get root(): NodeDesc {
    // Made once and kept: `refs` and `instantiate` must meet the same AssetRef objects, or an
    // asset stored in a ref from `refs` would not be seen by `resolve`.
    this.made ??= this.make();
    return this.made;
  }

  /** Every asset that the description names. */
  refs(): AssetRef[] {
    // An asset that is named by two separate refs is listed twice.
    const found: AssetRef[] = [];
    const look = (value: unknown): void => {
      if (value instanceof AssetRef) found.push(value);
      else if (Array.isArray(value)) value.forEach(look);
      else if (isPlain(value)) Object.values(value).forEach(look);
    };
    const walk = (desc: NodeDesc): void => {
      // Looks through component fields alone; a ref inside a node's `data` is not found.
      for (const { fields } of desc.parts) for (const [, value] of fields) look(value);
      desc.children.forEach(walk);
    };
    walk(this.root);
    return found;
  }
}

export const prefab = (make: () => NodeDesc): PrefabDesc => new PrefabDesc(make);

/**
 * Adds each component to `parts` with its description, a node's own before those of its children.
 * Fields are left unset here, because their paths may lead to parts of the tree that don't exist
 * yet.
 */
function build(desc: NodeDesc, parts: [Component, PartDesc][]): Node {
  const made = new Node(desc.name);
  const { props } = desc;
  made.setPosition(props.x ?? 0, props.y ?? 0);
  made.setSize(props.w ?? 0, props.h ?? 0);
  made.setAnchor(props.ax ?? 0.5, props.ay ?? 0.5);
  // The value for one axis wins over `scale`: `{ scale: 2, scaleX: 3 }` gives 3 across and 2 up.
  made.setScale(props.scaleX ?? props.scale ?? 1, props.scaleY ?? props.scale ?? 1);
  made.angle = props.angle ?? 0;
  made.opacity = props.opacity ?? 255;
  made.tint = props.tint ?? 0xffffff;
  made.zIndex = props.z ?? 0;
  made.active = props.active ?? true;
  made.swallowTouches = props.touches ?? true;
  if (props.group) made.group = props.group;
  // Copied, so that instances don't write into the description's own object.
  if (props.data) made.data = copyValue(props.data, (value) => value) as Record<string, unknown>;
  for (const partDesc of desc.parts) parts.push([made.makeComponent(partDesc.type), partDesc]);
  for (const child of desc.children) made.addChild(build(child, parts));
  return made;
}

/**
 * Gives what a field receives in place of `ref`. An object that is no placeholder comes back as it
 * is, so instances share it. A missing asset or place is logged rather than thrown, and the
 * remaining fields are still bound.
 */
function resolve(ref: object, { node }: Component): unknown {
  if (ref instanceof AssetRef) {
    if (!ref.asset) log.warn(`'${node.path()}' was made before its ${ref.kind} '${ref.bundle}:${ref.path}' was loaded`);
    return ref.asset;
  }
  if (!(ref instanceof PlaceRef)) return ref;
  const place = node.getChildByPath(ref.path);
  // Without a type the node itself is the answer; with one, a node that lacks such a component
  // counts as not found.
  const found = ref.type && place ? place.getComponent(ref.type) : place;
  if (!found) log.error(`'${node.path()}' has no ${ref.type?.name ?? 'node'} at '${ref.path}'`);
  return found;
}

/** A new tree with all fields bound. None of its hooks runs until it is active under an active parent. */
export function instantiate(source: Prefab | PrefabDesc | NodeDesc | Node): Node {
  // A live node has no description to build from, so it is copied in its present state.
  if (source instanceof Node) return source.clone();
  const parts: [Component, PartDesc][] = [];
  const root = build('root' in source ? source.root : source, parts);
  const components = parts.map(([component]) => component);
  bindTogether(components, () => {
    for (const [component, { fields, names }] of parts) {
      // Remembers which fields the description set, apart from those the class lists itself.
      component._life.bound = names;
      const target = component as unknown as Record<string, unknown>;
      // Paths are resolved from this component's node. For `slots: [at('a', Slot), at('b', Slot)]`
      // each entry is resolved by itself and the field gets a new array.
      for (const [name, value] of fields) target[name] = copyValue(value, (ref) => resolve(ref, component));
    }
  });
  return root;
}
