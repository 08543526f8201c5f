import type { EditBox, Label, Node, Slider, Toggle } from '@/engine';
import { AudioMgr, BaseUI, CacheUtils, LanguageMgr } from '@/framework';
import { Platform, PlatformManager, SdkMgr, SwitchID } from '@/platform';
import { emVentrelUIID, PlayerMgr, UIID } from '@/player';
import { LANGUAGE_NAMES, version } from '../../shared/settings/GameSettings';
import { redeemGift } from '../../shared/settings/redeemGift';
import { wipeSave } from '../../shared/settings/wipeSave';
import { mainProfile } from '../mainProfile';
import { TapSequences } from './TapSequences';

const RICHES = 100_000_000;

/** Switches for music, effects and vibration, and what testers need. */
export class UISetting extends BaseUI {
  togMusic!: Toggle;
  togEffect!: Toggle;
  togShock!: Toggle;
  btnClose!: Node;
  btnCleardata!: Node;
  btnExchange!: Node;
  editInput!: EditBox;
  version!: Label;
  btnChangeLang!: Node;
  labLang!: Label;
  /** "SlideNode": volumes on the testers' build. */
  slideNode!: Node;
  musicSlider!: Slider;
  effectSlider!: Slider;
  ndTest!: Node;
  ndTest1!: Node;
  private readonly sequences = new TapSequences([
    { taps: [1, 1, 2, 2, 1, 2], run: () => this.enrich() },
    { taps: [2, 1, 2], run: () => this.openUI(UIID.UIGM1) },
  ]);

  override start(): void {
    const platform = PlatformManager.currentPlatform;
    const isWebLink = platform === Platform.WEB_LINK;
    this.bind(this.togMusic, CacheUtils.canPlayMusin(), (on) => CacheUtils.setPlayMusic(on));
    this.bind(this.togEffect, CacheUtils.canPlayEffect(), (on) => CacheUtils.setPlayEffect(on));
    this.bind(this.togShock, CacheUtils.canPlayShock(), (on) => CacheUtils.setPlayShock(on));
    this.version.text = version();
    this.btnClose.on('click', this.closeUI, this);
    this.btnCleardata.on('click', wipeSave, this);
    this.btnExchange.on('click', () => redeemGift(mainProfile, this.editInput.text, this.node.worldPosition), this);
    this.btnChangeLang.parent!.active = platform === Platform.GOOGLE;
    this.btnChangeLang.on('click', () => this.openUI(UIID.UIselectLang), this);
    this.labLang.text = LANGUAGE_NAMES[LanguageMgr.getInstance().getCurrentLanguage()] ?? this.labLang.text;
    this.slideNode.active = isWebLink;
    const audio = AudioMgr.getInstance();
    this.musicSlider.progress = audio.getMusicVolume();
    this.effectSlider.progress = audio.getEffectVolume();
    this.musicSlider.node.on('slide', ({ progress }: Slider) => audio.setMusicVolume(progress), this);
    this.effectSlider.node.on('slide', ({ progress }: Slider) => audio.setEffectVolume(progress), this);
    this.bindTests(isWebLink || platform === Platform.EDITOR);
  }

  private bind(toggle: Toggle, isOn: boolean, set: (isOn: boolean) => void): void {
    toggle.isChecked = isOn;
    toggle.node.on('toggle', () => set(toggle.isChecked), this);
  }

  private bindTests(isTester: boolean): void {
    const isTested = SdkMgr.getInstance().getCheckVersion(SwitchID.ShenHe_ABD);
    this.ndTest.active = isTested || isTester;
    this.ndTest1.active = isTested;
    if (isTested) {
      this.ndTest.on('touchend', () => PlayerMgr.getInstance().getUserData().passLevel(), this);
      this.ndTest1.on('touchend', this.enrich, this);
    }
    if (isTester) this.ndTest.on('touchend', () => this.openUI(emVentrelUIID.UIGMVentrel, 0), this);
  }

  private enrich(): void {
    const user = PlayerMgr.getInstance().getUserData();
    user.addGoldNum(RICHES);
    user.addDiamondNum(RICHES);
  }

  /** One tap of a hidden sequence. */
  onSecretTap(tag: number): void {
    this.sequences.tap(tag);
  }
}
