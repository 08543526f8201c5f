/*
 * Builds one bundle: draws its pictures and puppet parts, packs them into textures, and writes the
 * rest as files named by their content. The index names all of them and is written after them, so
 * a reader does not find names without files. The state for the next build follows, so that a
 * build which breaks off earlier is not taken for done. Files that the index no longer names are
 * swept at the end.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { builtFiles, digest, readJson, sweep, write } from './files';
import { Drawing, type DrawnCache, type Packed, type Piece, pack } from './pictures';
import { buildSkeleton } from './puppets';
import { renderSounds } from './soundCache';
import type { BundleSource, Sources } from './sources';
import type { BuiltFile, BuiltFrame, BundleIndex, Puppet } from './types';
import type { Workers } from './Workers';

/** What the next build of a bundle wants to know of this one. */
interface State {
  /**
   * Digest of the builder's version, the sources and the prefab paths.
   */
  key: string;
  drawn: DrawnCache;
}

export interface Folders {
  /** Built bundles. */
  content: string;
  /**
   * What later builds can use again: states, pixels and sounds.
   */
  cache: string;
}

/** Builds one bundle unless it stands already; tells whether there was something to do. */
export async function buildBundle(
  source: BundleSource,
  to: Folders,
  version: string,
  workers: Workers,
): Promise<boolean> {
  const dir = join(to.content, source.name);
  const statePath = join(to.cache, 'bundles', `${source.name}.json`);
  const state = readJson<State>(statePath);
  const key = digest(version, source.key, ...source.prefabs);
  // The key alone is not enough: if the output was deleted while the cache stayed, the bundle must
  // be built again.
  if (state?.key === key && existsSync(join(dir, 'index.json'))) return false;

  const sources = await source.load();
  const pixels = join(to.cache, 'pixels');
  // The record of drawn pictures is of use only while the pixel folder is there. Without it
  // everything counts as not drawn.
  const drawing = new Drawing(workers, existsSync(pixels) ? (state?.drawn ?? {}) : {}, pixels);
  const { packed, pictures, puppets } = await drawAll(sources, drawing, workers, pixels, dir);

  const file = (data: unknown, name: string): BuiltFile => {
    const text = JSON.stringify(data);
    // The last part of the path and a digest: `arm/arm` becomes `arm-<digest>.json`. Changed
    // content thus gets a new name, and a cached file cannot be out of date. The size is in bytes,
    // not characters.
    const built = { file: `${name.split('/').pop()}-${digest(text)}.json`, bytes: Buffer.byteLength(text) };
    write(join(dir, built.file), text);
    return built;
  };
  const files = (assets: Record<string, unknown>) =>
    Object.fromEntries(Object.entries(assets).map(([path, asset]) => [path, file(asset, path)]));

  // Possible only after packing, which decides where a piece lies.
  const frames = (pieces: Record<string, Piece>): Record<string, BuiltFrame> =>
    Object.fromEntries(Object.entries(pieces).map(([path, piece]) => [path, packed.frame(piece)]));
  const skeletons = Object.entries(sources.puppets).map(([path, puppet]) => [
    path,
    buildSkeleton(path, puppet, frames(puppets[path]!)),
  ]);

  const index: BundleIndex = {
    name: source.name,
    hash: '',
    textures: packed.textures,
    frames: frames(pictures),
    skeletons: files(Object.fromEntries(skeletons)),
    tables: files(sources.tables),
    sounds: await renderSounds(sources.sounds, join(to.cache, 'sounds'), dir),
    clips: files(sources.clips),
    prefabs: source.prefabs,
  };
  // Covers the file names with their digests, so a changed table, for example, changes the hash
  // too.
  index.hash = digest(JSON.stringify(index));
  write(join(dir, 'index.json'), JSON.stringify(index));
  write(statePath, JSON.stringify({ key, drawn: drawing.used } satisfies State));
  sweep(dir, new Set(['index.json', ...builtFiles(index)]));
  return true;
}

async function drawAll(sources: Sources, drawing: Drawing, workers: Workers, pixels: string, dir: string) {
  // Makes a record with the same keys, all values at once; one failure fails the whole.
  const each = async <T, R>(record: Record<string, T>, make: (path: string, value: T) => Promise<R>) =>
    Object.fromEntries(
      await Promise.all(Object.entries(record).map(async ([path, value]) => [path, await make(path, value)] as const)),
    );
  const parts = (path: string, puppet: Puppet) => each(puppet.pictures, (name) => drawing.part(path, puppet, name));
  const [pictures, puppets] = await Promise.all([
    each(sources.pictures, (path, picture) => drawing.picture(path, picture)),
    each(sources.puppets, parts),
  ]);
  // Pictures and puppet parts are packed together, so they can share textures.
  const pieces = [...Object.values(pictures), ...Object.values(puppets).flatMap((record) => Object.values(record))];
  const packed: Packed = await pack(pieces, workers, pixels, dir);
  return { packed, pictures, puppets };
}
