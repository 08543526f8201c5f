/*
 * At start, swaps the node's own picture for the node assigned to the current language, if there
 * is one; a later change of language has no effect here.
 */
import { Component, type Node, Sprite } from '@/engine';
import { LanguageType } from '../Appcfg';
import { LanguageMgr } from '../manager/LanguageMgr';

/** Shows a node of its own for a language whose picture differs. */
export class TranstanImg extends Component {
  static override readonly props: readonly string[] = ['en', 'jp', 'fz'];
  en: Node | null = null;
  jp: Node | null = null;
  /** Traditional Chinese. */
  fz: Node | null = null;

  override start(): void {
    for (const each of [this.en, this.jp, this.fz]) if (each) each.active = false;
    const variant = this.variant;
    if (!variant) return;
    variant.active = true;
    const sprite = this.getComponent(Sprite);
    // Both pictures would show otherwise; without a variant the method has returned before, so the
    // own frame stays.
    if (sprite) sprite.frame = null;
  }

  private get variant(): Node | null {
    const { zh, zh_tw, en, jp } = LanguageType;
    return { [zh]: null, [zh_tw]: this.fz, [en]: this.en, [jp]: this.jp }[
      LanguageMgr.getInstance().getCurrentLanguage()
    ];
  }
}
