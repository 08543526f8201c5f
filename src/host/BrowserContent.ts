import type { Catalog } from '@tools/build/types';
import type { BundleIndex, ContentSource } from '@/engine';
import type { TextureFile } from '@/engine/render/Pictures';
import type { BrowserAudio } from './BrowserAudio';
import type { BrowserSound } from './BrowserSound';
import { download, downloadWhole, Refusal } from './download';
import { line } from './Line';

/** A loaded prefab module. */
type Module = Awaited<ReturnType<ContentSource['module']>>;
export type PrefabModules = Record<string, Record<string, () => Promise<Module>>>;

/** Milliseconds in which the page has to come, when something is missing and the player waits for a word. */
const PAGE_PATIENCE = 4000;
const LIST = /content\/index-\w+\.json/;
/** The line is free for what may be needed later when nothing was asked for this long. */
const QUIET = 3000;

/** Built content from the page's own server. */
export class BrowserContent implements ContentSource {
  readonly line = line;
  /** Brings a texture to where it is drawn from, before anybody needs it there. */
  prepare: (file: TextureFile) => Promise<void> = () => Promise.resolve();
  private list: Promise<Catalog> | null = null;
  private readonly opened = new Set<string>();
  private readonly brought = new Set<string>();
  private asked = 0;

  constructor(
    private readonly base: string,
    private readonly prefabs: PrefabModules,
    private readonly audioOut: BrowserAudio,
  ) {}

  /** What there is. One list for the whole run: a newer release must not mix with this one. */
  catalog(): Promise<Catalog> {
    this.list ??= this.readCatalog().catch((error) => {
      this.list = null;
      throw error;
    });
    return this.list;
  }

  async index(bundle: string): Promise<BundleIndex> {
    const index = (await this.catalog()).bundles[bundle];
    if (!index) throw new Error(`there is no bundle '${bundle}'`);
    this.opened.add(bundle);
    return index;
  }

  json(bundle: string, file: string): Promise<unknown> {
    return this.fetch(bundle, file, parse);
  }

  module(bundle: string, path: string): Promise<Module> {
    const load = this.prefabs[bundle]?.[path];
    if (!load) return Promise.reject(new Error(`bundle '${bundle}' has no prefab '${path}'`));
    return line.carry(load(), path);
  }

  texture(bundle: string, file: string): Promise<TextureFile> {
    return this.fetch(bundle, file, (picture) => this.decoded(picture));
  }

  async remote(url: string): Promise<TextureFile> {
    return this.decoded(await download(url));
  }

  private async decoded(picture: Blob): Promise<TextureFile> {
    const decode = () => createImageBitmap(picture, { premultiplyAlpha: 'premultiply' });
    const bitmap = await decode();
    const texture: TextureFile = { width: bitmap.width, height: bitmap.height, bitmap, decode };
    await this.prepare(texture);
    return texture;
  }

  audio(bundle: string, file: string): Promise<BrowserSound> {
    return this.audioOut.provide((unpack) => this.fetch(bundle, file, unpack));
  }

  /**
   * Brings the rest of every bundle in use into the browser's own store, one file after the other while nobody waits for
   * anything: then the game goes on without a line, and when the server gets a new release.
   */
  async keepOpened(): Promise<never> {
    for (;;) {
      const isFree = !line.jobs && performance.now() - this.asked > QUIET;
      const next = isFree ? await this.nextToKeep() : undefined;
      if (next) await next().catch(() => line.back());
      else await pause(QUIET / 3);
    }
  }

  private async nextToKeep(): Promise<(() => Promise<unknown>) | undefined> {
    const { bundles, code } = await this.catalog();
    for (const name of this.opened) {
      const { textures, skeletons, tables, sounds, clips } = bundles[name]!;
      const files = [textures, ...[skeletons, tables, clips, sounds].map((record) => Object.values(record))].flat();
      for (const { file } of files) {
        const url = `${this.base}/${name}/${file}`;
        if (this.brought.has(url)) continue;
        return () => this.keep(url);
      }
      const piece = code[name]?.find((url) => !this.brought.has(url));
      if (piece) return () => this.keep(piece, preloadCode);
    }
    return undefined;
  }

  /** What the server refuses is gone with its release, and not asked for again. */
  private async keep(url: string, use = (_: string): void => {}): Promise<void> {
    try {
      await download(url, { priority: 'low' });
      use(url);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
    }
    this.brought.add(url);
  }

  private async fetch<T>(bundle: string, file: string, unpack: (file: Blob) => Promise<T>): Promise<T> {
    const url = `${this.base}/${bundle}/${file}`;
    this.asked = performance.now();
    const content = await downloadWhole(url, unpack);
    this.asked = performance.now();
    this.brought.add(url);
    return content;
  }

  /** The server has another release by now; what this one has not loaded yet may be gone. */
  async isReplaced(): Promise<boolean> {
    const own = LIST.exec(ownList()?.href ?? '')?.[0];
    if (!own) return false;
    const page = await fetch(location.pathname, { cache: 'no-cache', signal: AbortSignal.timeout(PAGE_PATIENCE) });
    const present = LIST.exec(await page.text())?.[0];
    return page.ok && present !== undefined && present !== own;
  }

  private async readCatalog(): Promise<Catalog> {
    const link = ownList();
    if (link) return (await downloadWhole(link.href, parse)) as Catalog;
    return (await parse(await download(`${this.base}/index.json`, { cache: 'no-cache' }))) as Catalog;
  }
}

const parse = async (file: Blob): Promise<unknown> => JSON.parse(await file.text());

/** A release names its list, which is on its way before any code runs. */
const ownList = (): HTMLLinkElement | null => document.querySelector('link[rel=preload][as=fetch]');

const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));

/** Takes in a piece of code that has been brought, without running it. */
function preloadCode(href: string): void {
  document.head.append(Object.assign(document.createElement('link'), { rel: 'modulepreload', href }));
}
