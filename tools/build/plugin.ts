/*
 * Brings the built content to the page, in two ways. The dev server reads `.build/content` on each
 * request, and a change to the sources starts a build in a child process, after which the pages
 * reload or show the fault. For a release, the HTML hook joins the bundles' indexes with the code
 * chunks they need into one list and preloads it; `closeBundle` then copies the content and writes
 * that list beside it.
 */
import { spawn } from 'node:child_process';
import { cpSync, createReadStream, existsSync, readdirSync, rmSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, posix, relative, resolve } from 'node:path';
import { normalizePath, type Plugin, type ViteDevServer, type WebSocketClient } from 'vite';
import { builtFiles, digest, HOME, readJson, write } from './files';
import { bundleFolders } from './sources';
import type { BundleIndex, Catalog, FontIndex } from './types';

const BUILT = join(HOME, '.build/content');
const TYPES: Record<string, string> = {
  '.json': 'application/json',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.m4a': 'audio/mp4',
};

/** Serves the built content under `/content`, rebuilds it when a source changes, and puts it into the release. */
export function contentPlugin(): Plugin {
  let outDir = '';
  // Made by the HTML hook and written by `closeBundle`; without it nothing is copied.
  let list: { file: string; text: string } | undefined;
  return {
    name: 'content',
    configResolved(config) {
      outDir = resolve(config.root, config.build.outDir);
    },
    configureServer(server) {
      server.middlewares.use('/content', serve);
      server.middlewares.use((request, _response, next) => {
        // Only the bare path is changed and a query is kept: `/gallery?a=1` becomes
        // `/tools/gallery/index.html?a=1`.
        request.url = request.url?.replace(/^\/gallery\/?(?=\?|$)/, '/tools/gallery/index.html');
        next();
      });
      rebuildOnChange(server);
    },
    transformIndexHtml: {
      order: 'post',
      handler(_html, { bundle }) {
        // The dev server has no bundle; `serve` makes the list there.
        if (!bundle) return;
        const chunks = Object.values(bundle).filter((item) => item.type === 'chunk');
        const text = JSON.stringify({ ...readCatalog(), code: codeByBundle(chunks) });
        // The name changes with the text, so an old copy in a cache is never taken for the new
        // list.
        list = { file: `content/index-${digest(text)}.json`, text };
        const shown = chunks.filter((chunk) =>
          prefabsIn(chunk).some(({ bundle, path }) => FIRST.has(`${bundle}/${path}`)),
        );
        // Chunks that the first prefabs import are named too, or the browser would find them only
        // after it has read the importing ones.
        const first = new Set(shown.flatMap((chunk) => needs(chunk, chunks)));
        const link = (attrs: Record<string, string | boolean>) => ({ tag: 'link', attrs });
        return [
          link({ rel: 'preload', as: 'fetch', crossorigin: true, href: `./${list.file}` }),
          ...[...first].map((file) => link({ rel: 'modulepreload', crossorigin: true, href: `./${file}` })),
        ];
      },
    },
    closeBundle() {
      if (!outDir || !list) return;
      // This has to come first: it empties the folder that the list is written to.
      copyContent(join(outDir, 'content'));
      write(join(outDir, list.file), list.text);
    },
  };
}

/** Prefabs that every start shows. */
const FIRST = new Set([
  'scenes/Loading',
  'scenes/Main',
  'prefabs/ui/UIHome',
  'prefabs/ui/UITop',
  'prefabs/ui/UITouch',
  'ventrelprefabs/gears/gear',
  'ventrelimgs/prefabs/gear_role',
]);

interface Chunk {
  fileName: string;
  imports: string[];
  moduleIds: string[];
}

const CONTENT = join(HOME, 'content');
/**
 * The slash at the end keeps a folder from matching another one whose name merely starts the same.
 */
const folders = [...bundleFolders(CONTENT)].map(([bundle, folder]) => ({ bundle, home: `${folder}/prefabs/` }));

/** Small prefabs share a piece of code. */
function prefabsIn({ moduleIds }: Chunk): { bundle: string; path: string }[] {
  return moduleIds.flatMap((id) => {
    const file = relative(CONTENT, id).replaceAll('\\', '/');
    const folder = file.endsWith('.ts') && folders.find(({ home }) => file.startsWith(home));
    // With the home `a/prefabs/`, the file `a/prefabs/ui/B.ts` gives the path `ui/B`.
    return folder ? [{ bundle: folder.bundle, path: file.slice(folder.home.length, -3) }] : [];
  });
}

/** A piece of code and everything that it can't run without. */
function needs(chunk: Chunk, chunks: Chunk[], found = new Set<string>()): string[] {
  // `found` is shared by all the calls, so chunks that import each other don't recurse for ever
  // and a shared one is listed once.
  if (!found.has(chunk.fileName)) {
    found.add(chunk.fileName);
    for (const file of chunk.imports) {
      const next = chunks.find(({ fileName }) => fileName === file);
      if (next) needs(next, chunks, found);
    }
  }
  return [...found];
}

function codeByBundle(chunks: Chunk[]): Catalog['code'] {
  const code: Record<string, Set<string>> = {};
  for (const chunk of chunks) {
    for (const { bundle } of prefabsIn(chunk)) {
      // A bundle's prefabs may be spread over several chunks, so the sets are joined.
      code[bundle] = new Set([...(code[bundle] ?? []), ...needs(chunk, chunks)]);
    }
  }
  return Object.fromEntries(Object.entries(code).map(([bundle, files]) => [bundle, [...files]]));
}

function readCatalog(): Catalog {
  const entries = readdirSync(BUILT).map((name) => [name, readJson(join(BUILT, name, 'index.json'))] as const);
  // Folders without an index are left out, and the fonts' index is kept apart from those of the
  // bundles. `code` stays empty here; the release fills it in.
  const { fonts, ...bundles } = Object.fromEntries(entries.filter(([, index]) => index));
  return { fonts: fonts as FontIndex, bundles: bundles as Catalog['bundles'], code: {} };
}

function serve(request: IncomingMessage, response: ServerResponse, next: () => void): void {
  // The server has already cut `/content` off the address.
  const path = posix.normalize(decodeURIComponent(new URL(request.url!, 'http://page').pathname));
  if (path === '/index.json') {
    response.writeHead(200, { 'Content-Type': 'application/json', 'Cache-Control': 'no-cache' });
    response.end(JSON.stringify(readCatalog()));
    return;
  }
  const file = join(BUILT, path);
  const type = TYPES[extname(path)];
  // Unknown types, folders and missing files are left to the next handler.
  if (!type || !file.startsWith(BUILT) || !statSync(file, { throwIfNoEntry: false })?.isFile()) {
    next();
    return;
  }
  // All names but the index's change with the content.
  const age = path.endsWith('/index.json') ? 'no-cache' : 'max-age=31536000, immutable';
  response.writeHead(200, { 'Content-Type': type, 'Cache-Control': age, 'Content-Length': statSync(file).size });
  createReadStream(file).pipe(response);
}

/** Builds in a process of its own, which sees the sources as they are now, and reloads the page when it's done. */
function rebuildOnChange(server: ViteDevServer): void {
  const { logger } = server.config;
  let timer: NodeJS.Timeout | undefined;
  // One build runs at a time. Changes during it only set `again`, so however many there are, one
  // more build follows.
  let running = false;
  let again = false;
  /** Of the last build. Pages show it, also those that are opened before it is mended. */
  let fault = '';
  const show = (page: WebSocketClient): void => {
    if (fault) page.send({ type: 'error', err: { message: fault, stack: '' } });
  };
  server.ws.on('vite:client:connect', (_, page) => show(page));

  const build = (): void => {
    if (running) {
      again = true;
      return;
    }
    running = true;
    const child = spawn(process.execPath, ['--import', 'tsx', join(HOME, 'tools/build/main.ts'), '--quick'], {
      cwd: HOME,
    });
    let [output, faults] = ['', ''];
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (faults += text));
    child.on('close', (code) => {
      running = false;
      // Must be read before `fault` is replaced. A mended source may leave the content "up to
      // date", yet the pages have to reload to lose the error.
      const wasBroken = fault !== '';
      fault = code ? faults : '';
      if (code) {
        logger.error(faults);
        server.ws.clients.forEach(show);
      } else if (wasBroken || !output.includes('up to date')) {
        logger.info(output.trim());
        // Its list of prefabs lies where nobody watches.
        server.moduleGraph.onFileChange(normalizePath(join(HOME, '.build/content/prefabs.ts')));
        server.ws.send({ type: 'full-reload' });
      }
      // The check waits for the last build in a row, and is left out if that one failed.
      if (again) {
        again = false;
        build();
      } else if (!code) check();
    });
  };

  /** Names untranslated texts, missing nodes and pictures while the page reloads. */
  const check = (): void => {
    const script = join(HOME, 'tools/check/main.ts');
    // Only what the check writes to stderr reaches the terminal.
    spawn(process.execPath, ['--import', 'tsx', script], { cwd: HOME, stdio: ['ignore', 'ignore', 'inherit'] });
  };

  server.watcher.on('all', (_event, file) => {
    const path = relative(HOME, file);
    if (!/^(content|tools[\\/]build)[\\/]/.test(path)) return;
    // Files saved together start a single build, 100 ms after the last change.
    clearTimeout(timer);
    timer = setTimeout(build, 100);
  });
}

/** Only what an index names: the folder may still hold files of earlier builds. */
function copyContent(target: string): void {
  rmSync(target, { recursive: true, force: true });
  for (const bundle of readdirSync(BUILT)) {
    const index = readJson<BundleIndex | FontIndex>(join(BUILT, bundle, 'index.json'));
    if (!index) continue;
    // Only the index of the fonts has `languages`, which tells the two kinds apart.
    const files = 'languages' in index ? Object.values(index.files).map(({ file }) => file) : builtFiles(index);
    for (const file of files) {
      if (existsSync(join(BUILT, bundle, file))) cpSync(join(BUILT, bundle, file), join(target, bundle, file));
    }
  }
}
