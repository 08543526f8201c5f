import { textCfg } from '@content/texts';
import type { Language } from '@tools/build/types';
import { assets, type Bundle, engine, Graphics, instantiate, Node, type NodeDesc, prefab, SpriteFrame } from '@/engine';
import { PixiRenderer } from '@/engine/render/PixiRenderer';
import { LanguageMgr, type LanguageType } from '@/framework';
import { BrowserHost } from '@/host/BrowserHost';
import { prefabs } from '../../.build/content/prefabs';
import { kinds, loadAsset } from './kinds';
import { parts } from './parts';
import { broken, type Cell, sheet } from './sheet';

const GROUND = 0x8fb4c9;

/**
 * One entry on the real engine: `part`, `part:buttons`, `prefab:ui`, `prefab:ui:shop/Row`, and so on. Without a path all
 * entries of the bundle are shown.
 */
export async function showEntry(entry: string): Promise<void> {
  const query = new URLSearchParams(location.search);
  const page = document.body.appendChild(document.createElement('div'));
  page.id = 'game';
  const host = new BrowserHost(page, 'content', prefabs);
  const renderer = await PixiRenderer.create(host.window.canvas);
  host.fonts.onChange = (families) => renderer.useFonts(families);
  const language = (query.get('language') ?? 'en') as Language;
  LanguageMgr.getInstance().setCurrentLanguage(language as LanguageType);
  LanguageMgr.getInstance().addTexts(textCfg());
  await host.useLanguage(language);
  slowDown(host, Number(query.get('speed') ?? 1));
  engine.start(host, { renderer });

  const [kind = '', bundleName = '', ...rest] = entry.split(':');
  const show = (node: Node) => engine.canvas.addChild(node);
  show(new Node('ground')).addComponent(Graphics).rect(-375, -1000, 750, 2000).fill(GROUND);
  if (kind === 'part') {
    const wanted = Object.entries(parts).filter(([name]) => !bundleName || name === bundleName);
    show(await all(wanted, ([name]) => name, partCell));
  } else {
    const bundle = await load(bundleName);
    const { list, cell, one } = kinds[kind as keyof typeof kinds];
    const path = rest.join(':');
    if (path) show(await one(bundle, path, query.has('run')));
    else
      show(
        await all(
          list(bundle),
          (each) => each,
          (each) => cell(bundle, each),
        ),
      );
  }
  document.title = entry;
  // For whoever takes a picture.
  document.body.dataset.ready = 'true';
}

/** A sheet of everything; what is broken says so in its place. */
async function all<T>(entries: T[], name: (entry: T) => string, cell: (entry: T) => Promise<Cell>): Promise<Node> {
  return sheet(await Promise.all(entries.map((entry) => cell(entry).catch((error) => broken(name(entry), error)))));
}

async function partCell([name, make]: [string, () => NodeDesc]): Promise<Cell> {
  const desc = prefab(make);
  for (const ref of desc.refs()) ref.asset = await loadAsset(await load(ref.bundle), ref.path, SpriteFrame);
  return { name, width: 750, height: (desc.root.props.h ?? 200) + 90, make: () => instantiate(desc) };
}

function load(name: string): Promise<Bundle> {
  return new Promise((resolve, reject) => {
    assets.loadBundle(name, (error, bundle) => (bundle ? resolve(bundle) : reject(error)));
  });
}

/** Faster in whole frames; slower by stretching the time between them. */
function slowDown(host: BrowserHost, speed: number): void {
  if (speed >= 1) {
    host.speed = speed;
    return;
  }
  const frames = host.frames.bind(host);
  host.frames = (tick) => frames((time) => tick(time * speed));
}
