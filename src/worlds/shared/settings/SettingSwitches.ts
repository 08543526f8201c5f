/*
 * Fills the controls for sound, music and vibration with the stored choices and writes each change
 * straight back. All wiring happens in start, and init has to run before it, because start puts
 * the gift code kept by init into the input box. Gift codes and wiping are left to shared
 * functions, while the hidden areas pass numbered taps on to sequences. What testers see depends
 * on the build and on a remote switch.
 */
import type { EditBox, Label, Node, Slider, Toggle } from '@/engine';
import { AudioMgr, BaseUI, CacheUtils, LanguageMgr } from '@/framework';
import { isForTests, runsOn, SdkMgr, SwitchID } from '@/platform';
import { edition } from '@/player';
import { LANGUAGE_NAMES, version } from './GameSettings';
import { redeemGift } from './redeemGift';
import type { SettingsWorld } from './SettingsWorld';
import type { TapSequences } from './TapSequences';
import { wipeSave } from './wipeSave';

const RICHES = 100_000_000;

/** Switches for music, effects and vibration, and what testers need. */
export abstract class SettingSwitches extends BaseUI {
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
  /** Areas that nobody sees, by their numbers in the secret sequences. */
  secrets: Node[] = [];
  private code = '';

  /**
   * Both are read in start, so a subclass must have them ready by then.
   */
  protected abstract readonly world: SettingsWorld;
  protected abstract readonly sequences: TapSequences;

  /** A gift code to begin with. */
  override init(code = ''): void {
    super.init();
    this.code = code;
  }

  override start(): void {
    this.bind(this.togMusic, CacheUtils.canPlayMusin(), (on) => CacheUtils.setPlayMusic(on));
    this.bind(this.togEffect, CacheUtils.canPlayEffect(), (on) => CacheUtils.setPlayEffect(on));
    this.bind(this.togShock, CacheUtils.canPlayShock(), (on) => CacheUtils.setPlayShock(on));
    this.version.text = version(this.world.settings);
    this.btnClose.on('click', this.closeUI, this);
    this.btnCleardata.on('click', wipeSave, this);
    this.btnExchange.on('click', () => redeemGift(this.world, this.editInput.text, this.node.worldPosition), this);
    if (this.code) this.editInput.text = this.code;
    this.bindLanguage();
    // Just the visibility hangs on this; the sliders below are filled and bound either way.
    this.slideNode.active = edition.isWebLink();
    const audio = AudioMgr.getInstance();
    this.musicSlider.progress = audio.getMusicVolume();
    this.effectSlider.progress = audio.getEffectVolume();
    this.musicSlider.node.on('slide', ({ progress }: Slider) => audio.setMusicVolume(progress), this);
    this.effectSlider.node.on('slide', ({ progress }: Slider) => audio.setEffectVolume(progress), this);
    this.bindTests(isForTests());
    // Tags count from 1: secrets[0] taps as 1, secrets[2] as 3.
    for (const [i, area] of this.secrets.entries()) area.on('touchend', () => this.sequences.tap(i + 1), this);
  }

  private bindLanguage(): void {
    const { language } = this.world.settings;
    this.btnChangeLang.parent!.active = runsOn(...(language?.hosts ?? []));
    if (language) this.btnChangeLang.on('click', () => this.openUI(language.screen), this);
    // A language without an entry in LANGUAGE_NAMES leaves the label's text as it is.
    this.labLang.text = LANGUAGE_NAMES[LanguageMgr.getInstance().getCurrentLanguage()] ?? this.labLang.text;
  }

  /**
   * The toggle takes the stored state before it gets its listener, so `set` is there for later
   * changes, not for the starting value.
   */
  private bind(toggle: Toggle, isOn: boolean, set: (isOn: boolean) => void): void {
    toggle.isChecked = isOn;
    toggle.node.on('toggle', () => set(toggle.isChecked), this);
  }

  private bindTests(isTester: boolean): void {
    const isTested = SdkMgr.getInstance().getCheckVersion(SwitchID.ShenHe_ABD);
    // Either reason shows ndTest, and each adds its own listener below. Where both hold and
    // `testers` is given, one touch passes the level and opens that screen.
    this.ndTest.active = isTested || isTester;
    this.ndTest1.active = isTested;
    if (isTested) {
      this.ndTest.on('touchend', () => this.world.player.getUserData().passLevel(), this);
      this.ndTest1.on('touchend', this.enrich, this);
    }
    const { testers } = this.world.settings;
    if (isTester && testers) this.ndTest.on('touchend', () => this.openUI(...testers), this);
  }

  protected enrich(): void {
    const user = this.world.player.getUserData();
    user.addGoldNum(RICHES);
    user.addDiamondNum(RICHES);
  }
}
