/*
 * Loads the goose world and swaps the sounds and words that all worlds share. The tables and the
 * player have to be loaded before `onEnter`, which reads the words from them; `onExit` puts the
 * main world's settings back.
 */
import { type Answer, AudioMgr, answerDone, answerVia, LanguageMgr } from '@/framework';
import { AudioCF, AudioId } from '@/player';
import { type WorldDoor, WorldEntry } from '../shared/WorldEntry';
import { QQAudioCF, QQAudioId, QQUICF, QQUIID } from './config/QQConfig';
import { QQUIVentrelCF } from './config/QQVentrelConfig';
import { gooseProfile } from './gooseProfile';
import { QQDataMgr } from './QQDataMgr';
import { QQPlayerMgr } from './QQPlayerMgr';
import { QQVentrelDataMgr } from './QQVentrelDataMgr';

/** The way into the goose world and out of it. */
export class QQWorldApp extends WorldEntry {
  protected readonly world = gooseProfile;
  protected readonly door: WorldDoor = {
    screens: [QQUICF, QQUIVentrelCF],
    home: QQUIID.UIHome,
    top: QQUIID.UITop,
    loading: QQUIID.Load,
    arrival: ['entered', 'top bar', 'age report'],
    clock: 'goose',
  };

  /**
   * Reads from bottom to top: the gear board's tables come first, then the remaining tables, then
   * the player. Success is answered only after the player's data is there.
   */
  protected load(answer: Answer<void>): void {
    const loadPlayer = (): void => QQPlayerMgr.getInstance().preloadData(() => answerDone(answer, undefined));
    const loadRest = (): void => QQDataMgr.getInstance().preload(answerVia(answer, loadPlayer));
    QQVentrelDataMgr.getInstance().loadCfg(answerVia(answer, loadRest));
  }

  /** The sounds have the main world's names: the table in force decides whose are heard. */
  protected override onEnter(): void {
    QQPlayerMgr.getInstance().initUnlocks();
    AudioMgr.getInstance().init(QQAudioCF);
    AudioMgr.getInstance().setButtonNomalAudio(QQAudioId.click);
    LanguageMgr.getInstance().setWords(QQVentrelDataMgr.getInstance().getData().WordsCfg);
  }

  /**
   * Whatever `onEnter` replaces in the shared managers has to be put back here, or the goose
   * world's sounds and words would stay on in the main world.
   */
  protected override onExit(): void {
    AudioMgr.getInstance().init(AudioCF);
    AudioMgr.getInstance().setButtonNomalAudio(AudioId.click);
    LanguageMgr.getInstance().setWords({});
  }
}
