/*
 * Plays effects and music through AudioMgr on a headless host with a fake speaker, and checks what
 * is heard, when and how loud. Each sound that begins adds a voice to one list, where its state
 * changes as the manager or the timer says. A clip needs a moment to load at first, so cases let
 * some time pass before they look; once loaded, it plays at once.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { resetInstances } from '../ovcm/OVCMSingleBase';
import { CacheUtils } from '../utils/CacheUtils';
import { AudioMgr } from './AudioMgr';

/** What the speaker does: clips of different lengths tell the sounds apart. */
let heard: { length: number; volume: number; state: string }[];
let audio: AudioMgr;
const sounds = { hit: 1, bang: 2, song: 100 };
const table = Object.fromEntries(Object.keys(sounds).map((path) => [path, { path, bundle: 'test' }]));
const playing = (): number[] => heard.filter(({ state }) => state === 'playing').map(({ length }) => length);

beforeEach(() => {
  engine.reset();
  resetInstances();
  engine.log.level = 'off';
  const host = new HeadlessHost({ content: { test: { sounds } } });
  heard = [];
  host.audio.play = (_sound, { duration, volume }, onEnded) => {
    const voice = {
      length: duration,
      volume,
      state: 'playing',
      pause: () => turn('paused'),
      resume: () => turn('playing'),
      stop: () => turn('over'),
    };
    const turn = (state: string): void => void Object.assign(voice, { state });
    // Counted from the start of the sound; a voice that is paused or stopped at that moment
    // reports no end.
    host.setTimeout(() => {
      if (voice.state !== 'playing') return;
      voice.state = 'over';
      onEnded();
    }, duration * 1000);
    heard.push(voice);
    return voice;
  };
  engine.start(host);
  audio = AudioMgr.getInstance();
  audio.init(table);
});

describe('effects', () => {
  it('cuts the effect before it on the shared source, and plays beside others on free ones', async () => {
    audio.playEffect('hit');
    audio.playEffect('bang');
    await runHeadless(0.1);
    // Both clips were still on their way: hit holds number 1, the counter is at 2, so only bang
    // gets the shared source.
    expect(playing()).toEqual([2]);
    for (let i = 0; i < 4; i++) audio.playEffectFree('hit', 1, 3);
    await runHeadless(0.1);
    // Three sources at most: the fourth hit finds them all busy and is dropped.
    expect(playing()).toEqual([2, 1, 1, 1]);
    await runHeadless(1.2);
    // The hits of 1 second are over, bang of 2 is not, so a source is free again.
    audio.playEffectFree('hit', 1, 3);
    expect(playing()).toEqual([2, 1]);
  });

  it('is silent, and loads nothing, while the switch is off; an unknown id is only logged', async () => {
    audio.playEffect('unknown');
    expect(engine.errors).toHaveLength(1);
    CacheUtils.setPlayEffect(false);
    audio.setButtonNomalAudio('hit');
    audio.playAudioButtonClicked();
    audio.playEffectFree('bang');
    await runHeadless(0.1);
    expect(heard).toEqual([]);
  });

  it('drops an effect whose clip comes when everything is over', async () => {
    let arrive = (): void => {};
    engine.host.content.audio = () =>
      new Promise((resolve) => {
        arrive = () => resolve(null);
      });
    audio.playEffect('hit');
    await runHeadless(1);
    // A second is past the limit of 500 ms, so the clip is stored but not played; the next request
    // finds it there.
    arrive();
    await runHeadless(0.1);
    expect(heard).toEqual([]);
    audio.playEffect('hit');
    expect(playing()).toEqual([1]);
  });

  // A volume of 0 or more that was set wins; a negative one lets the asked one through, which is 0
  // if left out.
  it.each([
    [0.8, 0.3, 0.8],
    [-1, 0.3, 0.3],
    [-1, undefined, 0],
  ])('with a volume of %d and %d asked for plays at %d', (volume, asked, expected) => {
    audio.setEffectVolume(volume);
    expect(audio.getPlayEffectVolume(asked)).toBe(expected);
  });
});

describe('music', () => {
  it('follows its switch, pauses for a video, and keeps its volume over a restart', async () => {
    CacheUtils.setPlayMusic(false);
    audio.playMusic('song', 'bg');
    await runHeadless(0.1);
    expect(playing()).toEqual([]);
    // The channel already holds its clip in state 'new', so the switch alone makes it begin.
    CacheUtils.setPlayMusic(true);
    expect(playing()).toEqual([100]);
    audio.pauseAllMusic();
    expect(playing()).toEqual([]);
    audio.setMusicVolume(0.4);
    audio.resumeAllMusic();
    expect([playing(), heard[0].volume]).toEqual([[100], 0.4]);
    resetInstances();
    expect(AudioMgr.getInstance().getMusicVolume()).toBe(0.4);
  });

  it('begins as soon as the network that kept it back is there again', async () => {
    const { content } = engine.host;
    const { audio: load } = content;
    content.audio = () => Promise.reject(new Error('no network'));
    audio.playMusic('song', 'bg');
    await runHeadless(1);
    content.audio = load;
    // The channel still stands under 'bg', so the failed request remains wanted and is made again.
    await runHeadless(3);
    expect(playing()).toEqual([100]);
  });

  it('plays one clip per channel, and none that was stopped before it arrived', async () => {
    audio.playMusic('song', 'bg');
    // Removing the channel makes the request unwanted, but the clip is stored when it comes, which
    // lets the next playMusic begin at once.
    audio.stopMusic('bg');
    await runHeadless(0.1);
    expect(heard).toEqual([]);
    audio.playMusic('song', 'bg');
    expect(playing()).toEqual([100]);
    audio.playMusic('bang', 'bg');
    audio.playMusic('hit', 'other', false);
    await runHeadless(0.1);
    expect(playing()).toEqual([2, 1]);
  });
});
