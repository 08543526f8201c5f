import type { BundleIndex } from '@tools/build/types';
import { bundles } from '../../.build/content/prefabs';
import { parts } from './parts';

const SIZES = { 'phone 9:16': [750, 1334], 'tall phone': [750, 1650], tablet: [1000, 1334] } as const;
const LANGUAGES = ['en', 'zh', 'zh_tw', 'jp'];
const SPEEDS = ['1', '0.25', '0', '2', '4'];
const ZOOMS = ['50', '75', '100', '150', '200'];
const KINDS = {
  prefabs: 'prefab',
  skeletons: 'skeleton',
  frames: 'picture',
  sounds: 'sound',
} as const;

/** All entries on the left, the chosen one on a phone on the right. */
export async function showList(): Promise<void> {
  document.body.innerHTML = `
    <div id="gallery">
      <nav><input type="search" placeholder="Search" autofocus /><div id="entries"></div></nav>
      <main><div id="tools"></div><div id="place"><iframe allow="autoplay"></iframe></div></main>
    </div>`;
  const find = <T extends Element>(selector: string) => document.querySelector<T>(selector)!;
  const entries = find<HTMLElement>('#entries');
  const frame = find<HTMLIFrameElement>('iframe');

  const choice = (name: string, values: string[]) => {
    const label = find('#tools').appendChild(document.createElement('label'));
    const select = document.createElement('select');
    select.append(...values.map((value) => new Option(value)));
    label.append(name, select);
    select.value = localStorage.getItem(`gallery:${name}`) ?? values[0]!;
    select.onchange = () => {
      localStorage.setItem(`gallery:${name}`, select.value);
      show();
    };
    return select;
  };
  const size = choice('size', Object.keys(SIZES));
  const zoom = choice('zoom %', ZOOMS);
  const language = choice('language', LANGUAGES);
  const speed = choice('speed', SPEEDS);
  const run = choice('components', ['off', 'running']);
  const alone = find('#tools').appendChild(document.createElement('a'));
  alone.textContent = 'open alone';
  alone.target = '_blank';

  function show(): void {
    const entry = decodeURIComponent(location.hash.slice(1)) || 'part';
    const [width, height] = SIZES[size.value as keyof typeof SIZES] ?? SIZES['phone 9:16'];
    const query = new URLSearchParams({ entry, language: language.value, speed: speed.value });
    if (run.value === 'running') query.set('run', '1');
    alone.href = `/gallery?${query}`;
    if (frame.src !== alone.href) frame.src = alone.href;
    frame.width = String(width);
    frame.height = String(height);
    frame.style.transform = `scale(${Number(zoom.value) / 100})`;
    for (const link of entries.querySelectorAll('a')) link.classList.toggle('shown', link.dataset.entry === entry);
  }

  function group(title: string, all: string, list: string[]): void {
    if (!list.length) return;
    const box = entries.appendChild(document.createElement('details'));
    box.appendChild(document.createElement('summary')).textContent = `${title} (${list.length})`;
    for (const [name, entry] of [['all', all], ...list.map((path) => [path, `${all}:${path}`])] as [string, string][]) {
      const link = box.appendChild(document.createElement('a'));
      link.textContent = name;
      link.dataset.entry = entry;
      link.href = `#${encodeURIComponent(entry)}`;
    }
  }

  group('interface parts', 'part', Object.keys(parts));
  const indexes = await Promise.all(
    bundles.map(async (name) => (await (await fetch(`content/${name}/index.json`)).json()) as BundleIndex),
  );
  for (const [kind, word] of Object.entries(KINDS) as [keyof typeof KINDS, string][]) {
    for (const index of indexes) {
      const list = index[kind];
      group(`${word}s: ${index.name}`, `${word}:${index.name}`, Array.isArray(list) ? list : Object.keys(list));
    }
  }

  find<HTMLInputElement>('input').oninput = ({ target }) => {
    const wanted = (target as HTMLInputElement).value.toLowerCase();
    for (const box of entries.querySelectorAll('details')) {
      const links = [...box.querySelectorAll('a')];
      for (const link of links) link.hidden = !link.dataset.entry!.toLowerCase().includes(wanted);
      box.hidden = links.every((link) => link.hidden);
      box.open = wanted !== '' && !box.hidden;
    }
  };
  addEventListener('hashchange', show);
  show();
}
