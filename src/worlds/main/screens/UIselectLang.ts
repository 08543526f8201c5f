/*
 * Offers three languages and marks the current one. A tap switches the language manager, stores
 * the choice in the player's data, tells the other screens and moves the mark. The marks are read
 * back from the manager, not from the button tapped.
 */
import type { Node } from '@/engine';
import { BaseUI, LanguageMgr, LanguageType } from '@/framework';
import { EvoluEventName, PlayerMgr } from '@/player';

/** Lets the player choose a language. */
export class UIselectLang extends BaseUI {
  btnClose!: Node;
  btnZh!: Node;
  btnFz!: Node;
  btnEn!: Node;
  /** The marks of the chosen one. */
  btnZhTR!: Node;
  btnFzTR!: Node;
  btnEnTR!: Node;

  override onLoad(): void {
    this.btnClose.on('click', this.closeUI, this);
    this.btnZh.on('click', () => this.choose(LanguageType.zh), this);
    this.btnFz.on('click', () => this.choose(LanguageType.zh_tw), this);
    this.btnEn.on('click', () => this.choose(LanguageType.en), this);
  }

  override onEnable(): void {
    this.showChoice();
  }

  private choose(language: LanguageType): void {
    // Must come before the event below, or the screens would write their texts anew in the old
    // language.
    LanguageMgr.getInstance().setCurrentLanguage(language);
    PlayerMgr.getInstance().getUserData().setLanguage(language);
    // What the world's screens have put into words themselves they write anew.
    this.sendEvent(EvoluEventName.CleanData);
    this.showChoice();
  }

  private showChoice(): void {
    const language = LanguageMgr.getInstance().getCurrentLanguage();
    // At most one mark is lit; with a language other than these three, none is.
    this.btnZhTR.active = language === LanguageType.zh;
    this.btnFzTR.active = language === LanguageType.zh_tw;
    this.btnEnTR.active = language === LanguageType.en;
  }
}
