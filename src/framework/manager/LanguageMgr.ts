import { engine } from '@/engine';
import { BaseEventName, LanguageType } from '../Appcfg';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';
import { services } from '../services';
import { frameworkTexts } from '../texts';
import { EventMgr } from './EventMgr';

/** A row of the text table: the text in every language. Its key is the Chinese text, which `zh` may correct. */
export type TextRow = { readonly [language in `${LanguageType}`]?: string };
export type TextCfg = Readonly<Record<string, TextRow>>;

/** The current language, and every text of the game in it. */
export class LanguageMgr extends OVCMSingleBase {
  private language = LanguageType.zh;
  private readonly rows = new Map<string, TextRow>();
  /** What the present world puts in its own way. */
  private words: TextCfg = {};
  private readonly missing = new Set<string>();

  constructor() {
    super();
    this.addTexts(frameworkTexts);
  }

  getCurrentLanguage(): LanguageType {
    return this.language;
  }

  setCurrentLanguage(language: LanguageType): void {
    if (language === this.language) return;
    this.language = language;
    services.languageChanged(language);
    EventMgr.getInstance().emit(BaseEventName.Language);
  }

  /** Adds the rows of a text table; a later row replaces an earlier one of the same text. */
  addTexts(table: TextCfg): void {
    for (const [text, row] of Object.entries(table)) this.rows.set(text, row);
  }

  /** Rows that count before all others, until other ones take their place. */
  setWords(words: TextCfg): void {
    this.words = words;
    EventMgr.getInstance().emit(BaseEventName.Language);
  }

  /** The text in the current language; the Chinese text is the key. */
  T(text: string): string {
    return this.translate(text, this.language);
  }

  translate(text: string, language: LanguageType): string {
    if (!text) return text;
    const row = Object.hasOwn(this.words, text) ? this.words[text] : this.rows.get(text);
    if (!row && language !== LanguageType.zh) this.warnOnce(text);
    return row?.[`${language}` as const] || text;
  }

  private warnOnce(text: string): void {
    if (this.missing.has(text)) return;
    this.missing.add(text);
    engine.log.warn('没有找到翻译', `+${text}+`);
  }
}
