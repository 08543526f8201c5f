import type { BundleIndex, ContentSource } from '@/engine';
import type { TextureFile } from '@/engine/render/Pictures';
import type { BrowserAudio, BrowserSound } from './BrowserAudio';

/** A loaded prefab module. */
type Module = Awaited<ReturnType<ContentSource['module']>>;
export type PrefabModules = Record<string, Record<string, () => Promise<Module>>>;

const ATTEMPTS = 3;
const PAUSE = 400;

/** Built content from the page's own server. */
export class BrowserContent implements ContentSource {
  constructor(
    private readonly base: string,
    private readonly prefabs: PrefabModules,
    private readonly audioOut: BrowserAudio,
  ) {}

  async index(bundle: string): Promise<BundleIndex> {
    return (await this.fetch(bundle, 'index.json', 'no-cache')).json();
  }

  async json(bundle: string, file: string): Promise<unknown> {
    return (await this.fetch(bundle, file)).json();
  }

  module(bundle: string, path: string): Promise<Module> {
    const load = this.prefabs[bundle]?.[path];
    return load ? load() : Promise.reject(new Error(`bundle '${bundle}' has no prefab '${path}'`));
  }

  async texture(bundle: string, file: string): Promise<TextureFile> {
    const picture = await (await this.fetch(bundle, file)).blob();
    const decode = () => createImageBitmap(picture, { premultiplyAlpha: 'premultiply' });
    const bitmap = await decode();
    return { width: bitmap.width, height: bitmap.height, bitmap, decode };
  }

  audio(bundle: string, file: string): Promise<BrowserSound> {
    return this.audioOut.provide(async () => (await this.fetch(bundle, file)).arrayBuffer());
  }

  /** Phones lose their connection for moments: what fails on the way is asked for again, a refusal is not. */
  private async fetch(bundle: string, file: string, cache: RequestCache = 'default'): Promise<Response> {
    const url = `${this.base}/${bundle}/${file}`;
    for (let attempt = 1; ; attempt++) {
      const answer = await fetch(url, { cache }).catch((error: Error) => error);
      if (answer instanceof Response && isFile(answer)) return answer;
      const fault =
        answer instanceof Response ? new Error(`${url}: ${answer.ok ? 'not there' : answer.status}`) : answer;
      const refused = answer instanceof Response && answer.status < 500;
      if (refused || attempt === ATTEMPTS) throw fault;
      await new Promise((resolve) => setTimeout(resolve, PAUSE * attempt));
    }
  }
}

/** Hotel networks, and servers of single-page programs, answer anything with a page of theirs. */
function isFile(answer: Response): boolean {
  return answer.ok && !answer.headers.get('Content-Type')?.startsWith('text/html');
}
