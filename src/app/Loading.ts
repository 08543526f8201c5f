import { assets, Component, engine, type Label, type Node, SkeletonData, type Sprite } from '@/engine';
import {
  AudioMgr,
  BaseEventName,
  CacheUtils,
  EventMgr,
  LanguageMgr,
  LanguageType,
  LoadingProcess,
  LogMgr,
  OrderLayer,
  patience,
  ResCacheMgr,
  ResourceMgr,
  services,
  UIMgr,
} from '@/framework';
import { deviceCountry, Platform, PlatformManager, runsOn, SdkMgr, ServerDataMgr } from '@/platform';
import {
  AudioCF,
  AudioId,
  DataMgr,
  EvoluBundelName,
  PlayerMgr,
  TextConfig,
  TrackId,
  UICF,
  UIID,
  UIVentrelCF,
  VentrelDataMgr,
} from '@/player';
import { editionLogo, editionRights } from './editions';
import { wantedLanguage } from './language';
import type { RetryOffer } from './RetryOffer';
import { VentrelApp } from './VentrelApp';
import { loadWorld, WorldId } from './worlds';

const FIGURES = ['foult', EvoluBundelName.EvoluTroopAni, EvoluBundelName.EvoluTroopAni1];
/** Whoever waits longer than this for one step hears about it; the step goes on meanwhile. */
const LONG = 20_000;
/** Set when the language of the first start was chosen; the language itself stands in the player's record. */
const CHOSEN = 'Lang';
const COUNTRIES: Record<string, LanguageType> = {
  CN: LanguageType.zh,
  TW: LanguageType.zh_tw,
  US: LanguageType.en,
};

/** Something to load; tells exactly one of both. */
type Job = (answer: { done(): void; fail(error: string): void }) => void;

/** Brings the game up, step by step; runs once in each start. */
export class Loading extends Component {
  /** Outlives this scene; every screen opens under it. */
  uiRoot!: Node;
  tips!: Label;
  progressBar!: Sprite;
  labPro!: Label;
  logo!: Sprite;
  soft!: Label;
  CNinfo!: Node;
  retry!: RetryOffer;
  sceneName = 'Main';
  private step = 0;
  /** Calls off what the player hears when a step takes long. */
  private callOff = (): void => {};

  override onLoad(): void {
    VentrelApp.getInstance().initUrlParams();
    engine.preloadScene(this.sceneName);
    const isSilent = runsOn(Platform.GOOGLE);
    this.CNinfo.active = !isSilent;
    this.tips.node.active = !isSilent;
    PlayerMgr.getInstance().initVideoFrencyEvent();
  }

  override start(): void {
    this.showProgress(0);
    this.say(TextConfig.Guide0);
    this.initLogo();
    engine.addPersistRoot(this.uiRoot);
    PlatformManager.getInstance().init();
    ResCacheMgr.getInstance().init();
    const screens = UIMgr.getInstance();
    screens.addUICnf(UICF);
    screens.addUICnf(UIVentrelCF);
    screens.Init(this.uiRoot);
    // Results and other great moments are seen one after the other.
    screens.addLayerShowOne(OrderLayer.pop);
    AudioMgr.getInstance().init(AudioCF);
    AudioMgr.getInstance().setButtonNomalAudio(AudioId.click);
    EventMgr.getInstance().on(BaseEventName.Loading, this, this.setProcessLoad);
    this.loadAhead();
    const begin = (): void => this.setProcessLoad(LoadingProcess.StartLoading);
    SdkMgr.getInstance().requestCheckVersion(() => ServerDataMgr.getInstance().init(begin));
  }

  override onDestroy(): void {
    this.callOff();
  }

  /** Comes while the server is asked; what fails is asked for again by its step. */
  private loadAhead(): void {
    for (const bundle of ['configs', VentrelDataMgr.getInstance().bundle()]) {
      ResourceMgr.getInstance().preload(bundle, ['GameJsonCfg']);
    }
    // The tip also has to say that there is no connection.
    for (const screen of [UIID.UIHome, UIID.UITop, UIID.UITouch, UIID.UITips]) UIMgr.getInstance().preLoadUI(screen);
  }

  /** Also hears the event "Loading", with which other parts move the walk on, perhaps after this scene is gone. */
  setProcessLoad(step: LoadingProcess): void {
    if (!this.isValid || !this.progressBar.isValid || step <= this.step) return;
    this.step = step;
    performance.mark(LoadingProcess[step]);
    this.showProgress(step);
    this.retry.hide();
    this.callOff();
    this.callOff = patience(LONG, () => this.retry.show(services.platform.restart));
    this.walk(step);
  }

  /** Logo and rights line of the edition. */
  initLogo(): void {
    const language = LanguageMgr.getInstance().getCurrentLanguage();
    this.soft.text = editionRights();
    const path = editionLogo(language);
    if (!path) return;
    ResourceMgr.getInstance().loadSpriteframe('load', path, (frame) => {
      if (this.logo.isValid && path === editionLogo(LanguageMgr.getInstance().getCurrentLanguage())) {
        this.logo.frame = frame;
      }
    });
  }

  private walk(step: LoadingProcess): void {
    if (step === LoadingProcess.StartLoading) this.loadTables();
    else if (step === LoadingProcess.ExcelCfg) this.loadPlayer();
    else if (step === LoadingProcess.PlayerCfg) this.loadFigures();
    else if (step === LoadingProcess.OtherCfg) this.loadMap();
    else this.loadHub();
  }

  private loadTables(): void {
    const gears: Job = (answer) => VentrelDataMgr.getInstance().loadCfg(answer);
    const main: Job = (answer) => DataMgr.getInstance().preload(answer);
    this.work([gears, main], () => {
      this.say(TextConfig.Guide1);
      if (!runsOn(Platform.GOOGLE)) this.preloadWorlds();
      EventMgr.getInstance().emit(BaseEventName.Loading, LoadingProcess.ExcelCfg);
    });
  }

  /** They go on by themselves while the game starts. */
  private preloadWorlds(): void {
    const { block, card, goose } = WorldId;
    for (const id of [goose, block, card] as const) loadWorld(id, (world) => world.preloadData());
  }

  /** The player hub sends the next step when the tables of the player's test group are in place. */
  private loadPlayer(): void {
    this.say(TextConfig.Guide2);
    PlayerMgr.getInstance().preload();
  }

  private loadFigures(): void {
    this.say(TextConfig.Guide3);
    PlayerMgr.getInstance().getTrackData().youmengTrack(TrackId.dau);
    this.chooseLanguage();
    this.initLogo();
    this.work(FIGURES.map(bundle), () => this.setProcessLoad(LoadingProcess.OtherCfg));
  }

  private loadMap(): void {
    this.work([bundle(EvoluBundelName.EvoluMap)], () => this.setProcessLoad(LoadingProcess.EndLoading));
  }

  private loadHub(): void {
    this.say(TextConfig.Guide4);
    // Without the cover a switch of worlds is less pretty, but works.
    ResourceMgr.getInstance().preload('prefabs', ['ui/UIWorldLoading']);
    const hub: Job = (answer) => UIMgr.getInstance().preLoadUI(UIID.UIHome, answer);
    const scene: Job = ({ done, fail }) =>
      engine.loadScene(this.sceneName, (error) => (error ? fail(String(error)) : done()));
    this.work([hub, landscape, scene], () => {});
  }

  /** Does one job after the other. A job that fails waits for the player to try it again. */
  private work([job, ...rest]: Job[], next: () => void, isRepeated = false): void {
    const done = (): void => {
      if (!this.isValid) return;
      if (rest.length) this.work(rest, next);
      else next();
    };
    const again = (): void => this.work([job!, ...rest], next, true);
    const fail = (error: string): void => {
      LogMgr.getInstance().error('the start waits:', error);
      // Some browsers never ask twice for a piece of code that once failed to come.
      if (this.isValid) this.retry.show(isRepeated ? services.platform.restart : again);
    };
    job!({ done, fail });
  }

  private showProgress(percent: number): void {
    this.progressBar.fillRange = percent / 100;
    this.labPro.text = `${percent}%`;
  }

  private say(text: string): void {
    if (this.step && runsOn(Platform.GOOGLE)) return;
    this.tips.text = LanguageMgr.getInstance().T(text);
  }

  private chooseLanguage(): void {
    if (!runsOn(Platform.GOOGLE, Platform.EDITOR)) return;
    const user = PlayerMgr.getInstance().getUserData();
    if (CacheUtils.getData(CHOSEN) !== '1') {
      const country = deviceCountry();
      LogMgr.getInstance().info('country', country);
      user.setLanguage(COUNTRIES[country] ?? LanguageType.zh);
      // Never one without the other, whenever the program ends.
      user.saveNow();
      CacheUtils.saveData(CHOSEN, '1');
    }
    const language = wantedLanguage(engine.host) ?? user.getLanguage();
    LanguageMgr.getInstance().setCurrentLanguage(language);
    this.CNinfo.active = language === LanguageType.zh_tw;
  }
}

const bundle =
  (name: string): Job =>
  (answer) =>
    ResourceMgr.getInstance().loadBundle(name, answer);

/** The hub begins with its landscape and the buildings of both sides; without them it is playable too. */
const landscape: Job = ({ done }) => {
  const user = PlayerMgr.getInstance().getUserData();
  const age = VentrelDataMgr.getInstance().getLevelCfgById(user.getLevel())?.base;
  const [own, foe] = [user.getTimeLineAgeCfg(), user.getLandscapeCfg(age)];
  fetchBuilding('base', own?.sprDown);
  fetchBuilding('baseEnemy', foe?.sprDown);
  ResourceMgr.getInstance().preload(EvoluBundelName.EvoluMap, foe ? [foe.bg] : [], { done, fail: done });
};

function fetchBuilding(puppet: string, skin = ''): void {
  const building = assets.getBundle(EvoluBundelName.EvoluMap)?.get(puppet, SkeletonData);
  building?.fetchSkin(skin)?.catch((error) => LogMgr.getInstance().info('a building comes later:', error));
}
