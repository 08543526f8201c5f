/*
 * Draws the layers that stand over the game: a video, a question box and a toast, all built by
 * `cover`. Video and box return a promise that ends with the player's choice, and the box waits
 * for it without limit. Times come from `outside`, so video and toast follow the clock that the
 * caller hands in.
 */
import { gearFriends, gearKeeper } from './gears';
import type { Outside } from './Stage';
import { STYLE } from './style';
import type { Say } from './texts';

const SECONDS = 5;
/**
 * Milliseconds that the closing words stay after a watched video; the promise has been resolved by
 * then.
 */
const FAREWELL = 900;
const CROSS =
  '<svg viewBox="-30 -30 60 60"><path d="M-18 -18L18 18M18 -18L-18 18" fill="none" stroke="#3a2618" stroke-width="22" ' +
  'stroke-linecap="round"/><path d="M-18 -18L18 18M18 -18L-18 18" fill="none" stroke="#fff" stroke-width="11" ' +
  'stroke-linecap="round"/></svg>';

/** A layer over the game; `html` is ours, everything from outside goes in as text. */
function cover(page: HTMLElement, say: Say, name: string, html: string): HTMLElement {
  const layer = document.createElement('div');
  layer.className = `standin ${name}`;
  layer.style.fontFamily = `"Lilita One", "${say('font')}", sans-serif`;
  layer.innerHTML = `<style>${STYLE}</style>${html}`;
  page.append(layer);
  return layer;
}

/**
 * The `!` holds only while the markup contains the selector; a class renamed in one place makes
 * the callers fail on null.
 */
const part = (layer: HTMLElement, selector: string): HTMLElement => layer.querySelector<HTMLElement>(selector)!;

/** A video of a few seconds; true when it was watched to the end. */
export function showVideo(page: HTMLElement, say: Say, outside: Outside): Promise<boolean> {
  const layer = cover(
    page,
    say,
    'video',
    `<div class="hill"></div>${gearFriends}<div class="bubble">${say('sponsor')}</div>
     <div class="timer">${say('rewardIn')} <b></b></div><button class="close red" aria-label="close">${CROSS}</button>
     <div class="warning">${say('closing')}</div><div class="bar"><i></i></div>`,
  );
  // A fixed end instead of counted ticks, so late ticks don't make the video longer.
  const end = outside.now() + SECONDS * 1000;
  return new Promise((resolve) => {
    const finish = (isWatched: boolean): void => {
      outside.clearInterval(clock);
      resolve(isWatched);
      // Takes the close button away too, so a watched video can't be closed during the closing
      // words.
      for (const gone of layer.querySelectorAll('.bubble, .timer, .close, .warning')) gone.remove();
      if (!isWatched) {
        layer.remove();
        return;
      }
      layer.insertAdjacentHTML('beforeend', `<div class="done white">${say('rewarded')}</div>`);
      outside.setTimeout(() => layer.remove(), FAREWELL);
    };
    const show = (): void => {
      // After 1.2 seconds `left` is 3.8: the timer shows 4 and the bar stands at 0.24. The maximum
      // stops a late tick at exactly 0, which the check below relies on.
      const left = Math.max(0, end - outside.now()) / 1000;
      part(layer, '.timer b').textContent = String(Math.ceil(left));
      part(layer, '.bar i').style.transform = `scaleX(${1 - left / SECONDS})`;
      if (left === 0) finish(true);
    };
    // Has to be set before `show` first runs, because `finish` reads it.
    const clock = outside.setInterval(show, 50);
    part(layer, '.close').onclick = () => finish(false);
    show();
  });
}

export interface Question {
  title: string;
  text: string;
  no?: string;
  yes: string;
}

/** A box with a sentence and one or two buttons; true for the green one. */
export function ask(page: HTMLElement, say: Say, { title, text, no, yes }: Question): Promise<boolean> {
  const layer = cover(
    page,
    say,
    'box',
    `<div class="panel"><div class="ribbon white"></div>${gearKeeper}<p></p><div class="buttons">
     ${no ? '<button class="no grey white"></button>' : ''}<button class="yes green white"></button></div></div>`,
  );
  // `.no` is filled only if the question has a `no`, the same condition that puts the button into
  // the markup; otherwise `part` would find nothing.
  const words = { '.ribbon': title, p: text, '.yes': yes, ...(no && { '.no': no }) };
  for (const [selector, word] of Object.entries(words)) part(layer, selector).textContent = word;
  return new Promise((resolve) => {
    for (const button of layer.querySelectorAll('button')) {
      button.onclick = () => {
        layer.remove();
        resolve(button.classList.contains('yes'));
      };
    }
  });
}

/** A line over the game, which lets every touch through; the answer takes it away early. */
export function showToast(
  page: HTMLElement,
  say: Say,
  outside: Outside,
  text: string,
  milliseconds: number,
): () => void {
  const layer = cover(page, say, 'toast', '<div class="line"></div>');
  part(layer, '.line').textContent = text;
  // Removing a layer twice does nothing, so the timer and the returned function may both run.
  outside.setTimeout(() => layer.remove(), milliseconds);
  return () => layer.remove();
}
