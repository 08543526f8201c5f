import { type EditBox, Label, type Node, type Slider } from '@/engine';
import { AudioMgr, BaseEventName, BaseUI, CacheUtils, LanguageMgr, LanguageType, services } from '@/framework';
import { mayDebug, Platform, PlatformSetting, runsOn, SdkMgr, ServerDataCfg } from '@/platform';
import { PlayerMgr } from '@/player';
import { redeemGift } from './redeemGift';
import type { SettingsWorld } from './SettingsWorld';
import { wipeSave } from './wipeSave';

/** Each language in its own words. */
export const LANGUAGE_NAMES: Partial<Record<LanguageType, string>> = {
  [LanguageType.zh]: '简体中文',
  [LanguageType.zh_tw]: '繁體中文',
  [LanguageType.en]: 'English',
};
/** Places of the effect slider at which one hears how loud it is. */
const NOTCHES = 10;
/** Of the vibration switch's knob, to the left when it is on. */
const KNOB = 35;
/** Height of the rows when no other follows. */
const ALONE = -44;

/** Volumes, vibration, and what else the host lets a player set. All of it counts at once. */
export abstract class GameSettings extends BaseUI {
  musicSlider!: Slider;
  effectSlider!: Slider;
  btnClose!: Node;
  editInput!: EditBox;
  btnExchange!: Node;
  version!: Label;
  btnCleardata!: Node;
  /** "qx_sz_k" lights it up while vibration is on; "qx_sz_hd" is its knob. */
  btnShark!: Node;
  btnChangeLang: Node | null = null;
  /** Opens the testers' panel. */
  title!: Node;
  /** The settings, and the question that takes their place before everything is deleted. */
  ndPage!: Node;
  /** Sound, music and vibration. */
  ndRows!: Node;
  ndWipe!: Node;
  btnWipe!: Node;
  btnKeep!: Node;

  private exchangeCode = '';
  private exit: (() => void) | null = null;
  private isLeft = false;
  private notch = 0;

  protected abstract readonly world: SettingsWorld;

  /** A gift code to begin with, and what goes on when the player has closed the screen. */
  override init(exchangeCode = '', exit: (() => void) | null = null): void {
    super.init();
    Object.assign(this, { exchangeCode, exit });
  }

  override onEnable(): void {
    const audio = AudioMgr.getInstance();
    this.musicSlider.progress = audio.getMusicVolume();
    this.effectSlider.progress = audio.getEffectVolume();
    this.notch = notchOf(this.effectSlider);
  }

  override start(): void {
    const { btnChangeLang, btnExchange } = this;
    const { settings } = this.world;
    if (btnChangeLang) btnChangeLang.parent!.active = runsOn(...(settings.language?.hosts ?? []));
    btnExchange.parent!.active = runsOn(...settings.codeHosts);
    // The three rows that everybody has take the room of the fourth.
    if (!btnChangeLang?.parent?.active && !btnExchange.parent!.active) this.ndRows.y = ALONE;
    this.btnCleardata.active = this.canWipe;
    if (this.exchangeCode) this.editInput.text = this.exchangeCode;
    this.version.text = version(settings);
    this.bindControls();
    this.bindGMEvents();
    this.updateShake();
    this.showLanguage();
    this.ask(false);
  }

  override onClose(): void {
    if (this.isLeft) this.exit?.();
  }

  private bindControls(): void {
    const audio = AudioMgr.getInstance();
    this.musicSlider.node.on('slide', ({ progress }: Slider) => audio.setMusicVolume(progress), this);
    this.effectSlider.node.on('slide', this.setEffects, this);
    this.btnClose.on('click', this.leave, this);
    this.btnShark.on('click', this.turnShake, this);
    this.btnExchange.on('click', this.onExchangeCode, this);
    this.btnCleardata.on('click', this.askToWipe, this);
    this.btnKeep.on('click', () => this.ask(false), this);
    this.btnWipe.on('click', wipeSave, this);
    this.btnChangeLang?.on('click', () => this.openUI(this.world.settings.language!.screen), this);
    this.addEvent(BaseEventName.Language, this.showLanguage);
  }

  bindGMEvents(): void {
    const { testers } = this.world.settings;
    if (testers && mayDebug()) this.title.on('touchend', () => this.openUI(...testers), this);
  }

  private leave(): void {
    this.isLeft = true;
    this.closeUI();
  }

  private setEffects(slider: Slider): void {
    const audio = AudioMgr.getInstance();
    audio.setEffectVolume(slider.progress);
    if (this.notch === notchOf(slider)) return;
    this.notch = notchOf(slider);
    audio.playAudioButtonClicked();
  }

  private turnShake(): void {
    CacheUtils.setPlayShock(!CacheUtils.canPlayShock());
    SdkMgr.getInstance().shark();
    this.updateShake();
  }

  updateShake(): void {
    const isShaking = CacheUtils.canPlayShock();
    this.btnShark.getChildByName('qx_sz_k')!.active = isShaking;
    this.btnShark.getChildByName('qx_sz_hd')!.setPosition(isShaking ? -KNOB : KNOB, 0);
  }

  private showLanguage(): void {
    const name = LANGUAGE_NAMES[LanguageMgr.getInstance().getCurrentLanguage()];
    const label = this.btnChangeLang?.getChildByName('labName')?.getComponent(Label);
    if (label && name) label.text = name;
  }

  // ---------------------------------------------------------------------------------------------- gift codes

  onExchangeCode(): void {
    redeemGift(this.world, this.editInput.text, this.node.worldPosition);
  }

  // ---------------------------------------------------------------------------------------------- deleting the save

  private get canWipe(): boolean {
    const { wechatOpened, douyinOpened } = ServerDataCfg[PlatformSetting.currentApp] ?? {};
    return (
      (runsOn(Platform.WECHAT) && !!wechatOpened) ||
      (runsOn(Platform.BYTEDANCE) && !!douyinOpened) ||
      runsOn(...(this.world.settings.wipeHosts ?? []))
    );
  }

  /** Hosts with a copy of the save ask the player themselves. */
  private askToWipe(): void {
    if (services.cloud.needSave()) wipeSave();
    else this.ask(true);
  }

  private ask(isAsking: boolean): void {
    this.ndPage.active = !isAsking;
    this.ndWipe.active = isAsking;
  }
}

export function version({ namelessHosts = [] }: SettingsWorld['settings']): string {
  const player = PlayerMgr.getInstance();
  const track = player.getTrackData();
  const name = runsOn(...namelessHosts) ? [] : [track.getVersionName()];
  return [`lv${track.getVersionConf()}`, ...name, player.getAbType()].join('_');
}

const notchOf = ({ progress }: Slider): number => Math.round(progress * NOTCHES);
