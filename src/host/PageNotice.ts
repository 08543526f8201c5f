/**
 * Shows a message in plain page elements, independent of the engine. `showNotice` copies the
 * page's `notice` template, fills it from the table of texts and settles its promise by the button
 * pressed. The language is a key of that table, by default the one that `pageLanguage` derives
 * from the browser's tag.
 */
type Words = Record<'zh' | 'zh_tw' | 'en' | 'jp', string>;

/**
 * `satisfies` demands all four languages for each text, yet keeps the exact keys, from which
 * `NoticeText` is made.
 */
const TEXTS = {
  elsewhere: {
    zh: '游戏正在另一个页面中运行',
    zh_tw: '遊戲正在另一個頁面中執行',
    en: 'The game is open in another tab',
    jp: '別のタブでゲームが開いています',
  },
  playHere: { zh: '在这里玩', zh_tw: '在這裡玩', en: 'Play here', jp: 'ここで遊ぶ' },
  longerSave: {
    zh: '找到了你之前的游戏进度',
    zh_tw: '找到了你之前的遊戲進度',
    en: 'Your earlier progress was found',
    jp: '以前のセーブデータが見つかりました',
  },
  goOn: { zh: '继续', zh_tw: '繼續', en: 'Continue', jp: '続ける' },
  noGraphics: {
    zh: '此浏览器无法显示游戏画面',
    zh_tw: '此瀏覽器無法顯示遊戲畫面',
    en: 'This browser can’t show the game’s graphics',
    jp: 'このブラウザではゲームを表示できません',
  },
  newerSave: {
    zh: '你的进度来自更新的版本，请重新加载游戏',
    zh_tw: '你的進度來自更新的版本，請重新載入遊戲',
    en: 'Your progress comes from a newer version. Please load the game again.',
    jp: '新しいバージョンのセーブデータです。ゲームを読み込み直してください。',
  },
  noPicture: {
    zh: '画面中断了，你的进度已保存',
    zh_tw: '畫面中斷了，你的進度已儲存',
    en: 'The picture is gone. Your progress is safe.',
    jp: '画面が表示できなくなりました。進行状況は保存されています。',
  },
  notLoaded: {
    zh: '加载失败，请检查网络后重试',
    zh_tw: '載入失敗，請檢查網路後重試',
    en: 'Loading failed. Check your connection and try again.',
    jp: '読み込みに失敗しました。通信環境を確認してもう一度お試しください。',
  },
  newRelease: {
    zh: '游戏更新了，请重新启动。你的进度已保存。',
    zh_tw: '遊戲更新了，請重新啟動。你的進度已儲存。',
    en: 'There is a new version of the game. Restart to play on: your progress is safe.',
    jp: '新しいバージョンがあります。再起動すると続きから遊べます。進行状況は保存されています。',
  },
  restart: { zh: '重新启动', zh_tw: '重新啟動', en: 'Restart', jp: '再起動' },
  later: { zh: '稍后', zh_tw: '稍後', en: 'Later', jp: 'あとで' },
  tryAgain: { zh: '重试', zh_tw: '重試', en: 'Try again', jp: '再試行' },
} satisfies Record<string, Words>;

export type NoticeText = keyof typeof TEXTS;

/**
 * Covers the window with a sentence and a button while the game itself can't speak. True when the button was pressed, false
 * when it was the one that refuses.
 */
export function showNotice(
  page: HTMLElement,
  text: NoticeText,
  button: NoticeText,
  language: string = pageLanguage(),
  refusal?: NoticeText,
): Promise<boolean> {
  // The cast checks nothing: `language` has to be one of the four keys.
  const words = (one: NoticeText): string => TEXTS[one][language as keyof Words];
  return new Promise((resolve) => {
    // One notice at a time. The promise of a notice replaced here stays open, since its buttons
    // are gone.
    page.querySelector('.notice')?.remove();
    // The page must hold this template, and its first element needs a `p` and a `button`.
    const { content } = document.getElementById('notice') as HTMLTemplateElement;
    const cover = (content.cloneNode(true) as DocumentFragment).firstElementChild as HTMLElement;
    cover.style.fontFamily = `"Lilita One", "Noto ${language}", sans-serif`;
    cover.querySelector('p')!.textContent = words(text);
    const press = cover.querySelector('button')!;
    const offer = (place: HTMLButtonElement, name: NoticeText, answer: boolean): void => {
      place.textContent = words(name);
      place.onclick = () => {
        cover.remove();
        resolve(answer);
      };
    };
    offer(press, button, true);
    if (refusal) {
      // A shallow copy has neither the text nor the `onclick` of the first button; `offer` gives
      // it its own.
      const other = press.cloneNode() as HTMLButtonElement;
      other.className = 'refusal';
      press.after(other);
      offer(other, refusal, false);
    }
    page.append(cover);
  });
}

/** The browser's language, as one of those that the game speaks. */
export function pageLanguage(tag = navigator.language): keyof Words {
  // Tags vary in case and length: `ja-JP` gives `jp`, `zh-Hant-HK` gives `zh_tw`, `zh-CN` gives
  // `zh`, and `fr` falls back to `en`.
  const lower = tag.toLowerCase();
  if (lower.startsWith('ja')) return 'jp';
  if (!lower.startsWith('zh')) return 'en';
  // Only Chinese tags get this far, so the short region codes can't match inside another
  // language's tag.
  return /hant|tw|hk|mo/.test(lower) ? 'zh_tw' : 'zh';
}
