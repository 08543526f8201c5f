import { type Label, type Node, type Sprite, type SpriteFrame, stopTweens, tween } from '@/engine';
import { AudioMgr, BaseUI, labelOf } from '@/framework';
import { AudioId, type StoryRow } from '@/player';
import type { StoryWorld } from './StoryWorld';

/** `Position` of a line that holds the dialogue for a moment. */
const WEIGHTY = 2;
const LEFT = 1;
/** Typed letters for each sound. */
const BEAT = 3;
const ASIDE = 128;
const STEP = 12;

/** A chapter of the story, line by line. A tap completes the line, the next one goes on. */
export abstract class StoryTalk extends BaseUI {
  /** By number of the speaker. */
  sprList: SpriteFrame[] = [];
  sprLeft!: Sprite;
  sprRight!: Sprite;
  ndLeft!: Node;
  ndRight!: Node;
  labTalk!: Label;
  /** The whole screen. */
  btnClose!: Node;
  /** The lines from the present one on. */
  talkList: StoryRow[] = [];
  /** Letters in a second. */
  typingSpeed = 28;
  private text = '';
  private typed = 0;
  /** A line has ended, and the next one is on its way. */
  private isTurning = false;

  protected abstract readonly world: StoryWorld;

  override init(chapter: number): void {
    super.init();
    this.talkList = this.world.tables.getStoryCfgByChapter(chapter);
  }

  override start(): void {
    this.ndLeft.active = this.ndRight.active = false;
    this.world.player.getUserData().tellChapter();
    this.btnClose.on('touchend', this.onTap, this);
    if (this.talkList.length) this.showLine();
    else this.end();
  }

  override update(dt: number): void {
    if (this.isTurning || this.typed >= this.text.length) return;
    const before = Math.floor(this.typed);
    this.typed = Math.min(this.text.length, this.typed + dt * this.typingSpeed);
    const now = Math.floor(this.typed);
    if (now === before) return;
    // The line ends to come keep the first lines in their place.
    this.labTalk.text = this.text.slice(0, now) + this.text.slice(now).replaceAll(/[^\n]/g, '');
    if (Math.floor(now / BEAT) > Math.floor(before / BEAT)) AudioMgr.getInstance().playEffect(AudioId.daziji);
  }

  private onTap(): void {
    if (this.isTurning) return;
    if (this.typed >= this.text.length) {
      this.doNext();
      return;
    }
    this.typed = this.text.length;
    this.labTalk.text = this.text;
  }

  private showLine(): void {
    const [{ Side, Speaker, Name, Text }] = this.talkList;
    const isLeft = Side === LEFT;
    const [here, there] = isLeft ? [this.ndLeft, this.ndRight] : [this.ndRight, this.ndLeft];
    this.isTurning = false;
    this.labTalk.text = this.T(Text);
    // With its line ends: no word jumps down while it is written.
    this.text = this.labTalk
      .layoutRuns()
      .map((run) => run.text)
      .join('\n');
    this.typed = 0;
    this.labTalk.text = '';
    (isLeft ? this.sprLeft : this.sprRight).frame = this.sprList[Speaker];
    labelOf(here, 'name/labName').text = this.T(Name);
    here.active = true;
    here.getChildByName('name')!.active = true;
    there.getChildByName('name')!.active = false;
    stopTweens(there);
    tween(there).to(0.15, { opacity: ASIDE }).start();
    stopTweens(here);
    const portrait = (isLeft ? this.sprLeft : this.sprRight).node;
    tween(here).to(0.1, { opacity: 255 }).start();
    stopTweens(portrait);
    tween(portrait).set({ y: 0 }).to(0.1, { y: STEP }, { easing: 'quadOut' }).to(0.12, { y: 0 }).start();
  }

  /** On to the next line, or to the mission that the chapter is about. */
  doNext(): void {
    if (this.isTurning) return;
    this.isTurning = true;
    AudioMgr.getInstance().stopEffect();
    const step = (): void => {
      this.talkList.shift();
      if (this.talkList.length) this.scheduleOnce(() => this.showLine(), 1 / this.typingSpeed);
      else this.end();
    };
    if (this.talkList[0]?.Position === WEIGHTY) this.scheduleOnce(step, this.world.story.pause);
    else step();
  }

  private end(): void {
    const { mission } = this.world.screens;
    if (mission !== undefined) this.openUI(mission);
    this.closeUI();
  }
}
