import { textCfg } from '@content/texts';
import type { Language } from '@tools/build/types';
import { assets, type Bundle, engine, instantiate, type Node, type NodeDesc } from '@/engine';
import { PixiRenderer } from '@/engine/render/PixiRenderer';
import { LanguageMgr, type LanguageType } from '@/framework';
import { BrowserHost } from '@/host/BrowserHost';
import { prefabs } from '../../.build/content/prefabs';
import { kinds } from './kinds';
import { parts } from './parts';
import { sheet } from './sheet';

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
  if (kind === 'part') {
    await load('interface');
    const list = Object.entries(parts).filter(([name]) => !bundleName || name === bundleName);
    show(
      sheet(
        list.map(([name, make]) => ({
          name,
          width: 750,
          height: heightOf(make()) + 90,
          make: () => instantiate(make()),
        })),
      ),
    );
  } else {
    const bundle = await load(bundleName);
    const { list, cell, one } = kinds[kind as keyof typeof kinds];
    const path = rest.join(':');
    if (path) show(await one(bundle, path, query.has('run')));
    else show(sheet(await Promise.all(list(bundle).map((each) => cell(bundle, each)))));
  }
  document.title = entry;
  // For whoever takes a picture.
  document.body.dataset.ready = 'true';
}

const heightOf = (desc: NodeDesc): number => desc.props.h ?? 200;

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
