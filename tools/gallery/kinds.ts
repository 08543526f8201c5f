import * as api from '@/engine';
import {
  type Asset,
  type AssetClass,
  AudioClip,
  AudioSource,
  type Bundle,
  Button,
  Component,
  type ComponentClass,
  engine,
  Graphics,
  instantiate,
  Node,
  type NodeDesc,
  Prefab,
  Skeleton,
  SkeletonData,
  Sprite,
  SpriteFrame,
  VirtualList,
} from '@/engine';
import { TranstaLabel, TranstanImg } from '@/framework';
import { type Cell, caption, sheet } from './sheet';

interface Kind {
  list(bundle: Bundle): string[];
  /** Its place among all of the bundle. */
  cell(bundle: Bundle, path: string): Promise<Cell>;
  /** Alone. */
  one(bundle: Bundle, path: string, run: boolean): Promise<Node>;
}

export function loadAsset<T extends Asset>(bundle: Bundle, path: string, type: AssetClass<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    bundle.load(path, type, (error, asset) => (asset ? resolve(asset) : reject(error)));
  });
}

/** Shrinks a node to fit; small things keep their size. */
function shrink(node: Node, width: number, height: number): Node {
  const scale = Math.min(1, width / node.width, height / node.height);
  const frame = new Node('shrunk');
  node.setPosition(0, 0);
  frame.addChild(node);
  frame.scale = scale;
  return frame;
}

const picture = (frame: SpriteFrame): Node => {
  const node = new Node(frame.name);
  const sprite = node.addComponent(Sprite);
  sprite.sizeMode = 'raw';
  sprite.frame = frame;
  node.setSize(frame.width, frame.height);
  return node;
};

const puppet = (data: SkeletonData, clip: string, skin = ''): Node => {
  const node = new Node(clip);
  const skeleton = node.addComponent(Skeleton);
  skeleton.data = data;
  skeleton.skin = skin;
  skeleton.setAnimation(0, clip, true);
  return node;
};

const names = (data: SkeletonData) => Object.keys(data.clips);
const preferred = (data: SkeletonData) => names(data).find((name) => /idle|move|walk/.test(name)) ?? names(data)[0]!;

/** Every animation of a figure in every skin. */
function allAnimations(data: SkeletonData): Node {
  const skins = Object.keys(data.skins ?? {});
  const size = Math.max(180, data.height * 1.5);
  const cells = names(data).flatMap((clip) =>
    (skins.length ? skins : ['']).map((skin) => ({
      name: [clip, skin].filter(Boolean).join(', '),
      width: Math.min(750, Math.max(size, 250)),
      height: size + 40,
      make: () => {
        const node = puppet(data, clip, skin);
        node.setPosition(0, -data.height / 2);
        return node;
      },
    })),
  );
  return sheet(cells);
}

const engineClasses = new Set<unknown>(Object.values(api));

/** What only shows, without the game behind it. */
function isShown(type: ComponentClass): boolean {
  if (type === TranstaLabel || type === TranstanImg) return true;
  if (type === VirtualList || type.prototype instanceof VirtualList) return false;
  for (let each = type; each !== Component; each = Object.getPrototypeOf(each))
    if (engineClasses.has(each)) return true;
  return false;
}

const still = (desc: NodeDesc): NodeDesc => ({
  ...desc,
  parts: desc.parts.filter(({ type }) => isShown(type)),
  children: desc.children.map(still),
});

function waveform(clip: AudioClip): Node {
  const node = new Node('waveform');
  const graphics = node.addComponent(Graphics);
  const samples = clip.sound instanceof AudioBuffer ? clip.sound.getChannelData(0) : new Float32Array(1);
  const bars = 130;
  const step = Math.max(1, Math.floor(samples.length / bars));
  for (let i = 0; i < bars; i++) {
    const loudest = samples
      .subarray(i * step, (i + 1) * step)
      .reduce((max, value) => Math.max(max, Math.abs(value)), 0);
    graphics.rect(i * 2.4 - bars * 1.2, -loudest * 40, 1.6, loudest * 80 + 1);
  }
  graphics.fill(0xffc933);
  node.setSize(bars * 2.4, 90);
  return node;
}

function player(clip: AudioClip): Node {
  const source = new AudioSource();
  source.clip = clip;
  const node = waveform(clip);
  node.addComponent(Button);
  node.on('click', () => (source.playing ? source.stop() : source.play()));
  return node;
}

const seconds = ({ name, duration }: AudioClip) => `${name}, ${duration.toFixed(1)} s`;

export const kinds = {
  picture: {
    list: (bundle) => bundle.list(SpriteFrame),
    async cell(bundle, path) {
      const frame = await loadAsset(bundle, path, SpriteFrame);
      const width = frame.width > 300 ? 375 : 150;
      return { name: path, width, height: width + 10, make: () => shrink(picture(frame), width - 20, width - 40) };
    },
    async one(bundle, path) {
      return shrink(picture(await loadAsset(bundle, path, SpriteFrame)), 750, engine.view.height);
    },
  },
  skeleton: {
    list: (bundle) => bundle.list(SkeletonData),
    async cell(bundle, path) {
      const data = await loadAsset(bundle, path, SkeletonData);
      const width = data.height > 250 ? 375 : 187;
      const scale = Math.min(0.9, (width - 30) / data.height);
      const make = () => {
        const node = puppet(data, preferred(data));
        node.scale = scale;
        node.setPosition(0, (-data.height / 2) * scale);
        return node;
      };
      return { name: path, width, height: width + 30, make };
    },
    async one(bundle, path) {
      return allAnimations(await loadAsset(bundle, path, SkeletonData));
    },
  },
  prefab: {
    list: (bundle) => bundle.list(Prefab),
    async cell(bundle, path) {
      const { root } = await loadAsset(bundle, path, Prefab);
      // Scenes have no size of their own: they fill the window.
      const { w: wide = 750, h: high = 1334 } = root.props;
      const width = 250;
      const height = high > 900 ? 480 : 280;
      const make = () => {
        const node = instantiate(still(root));
        node.active = true;
        node.setSize(wide, high);
        return shrink(node, width - 12, height - 44);
      };
      return { name: path, width, height, make };
    },
    async one(bundle, path, run) {
      const prefab = await loadAsset(bundle, path, Prefab);
      const node = instantiate(run ? prefab : still(prefab.root));
      node.active = true;
      return node;
    },
  },
  sound: {
    list: (bundle) => bundle.list(AudioClip),
    async cell(bundle, path) {
      const clip = await loadAsset(bundle, path, AudioClip);
      return { name: seconds(clip), width: 375, height: 140, make: () => player(clip) };
    },
    async one(bundle, path) {
      const clip = await loadAsset(bundle, path, AudioClip);
      const node = player(clip);
      node.addChild(caption(seconds(clip), 700, -90, 28));
      return node;
    },
  },
} satisfies Record<string, Kind>;
