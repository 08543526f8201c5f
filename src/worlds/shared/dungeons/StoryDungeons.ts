/*
 * Lists the story dungeons and starts the one that comes right after the last win. passID drives
 * it all: upView() reads it from the player's data and redraws the list, initListItem() derives
 * each row's look from it, and onSelect() checks it again before sending the start event.
 */
import type { Node, VirtualList } from '@/engine';
import { BaseCtrl, labelOf, Utils } from '@/framework';
import type { CampaignUserData, CopyLevelRow } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

/** The older dungeons, one below the other; each opens with the one before. */
export abstract class StoryDungeons extends BaseCtrl {
  ndList!: VirtualList;
  cfgList: readonly CopyLevelRow[] = [];
  /** Those that are won. */
  passID = 0;

  protected abstract readonly world: PlayedWorld;

  override start(): void {
    this.cfgList = this.world.tables.getCopyLevelCfgList();
    this.addEvent(this.world.events.DungeonsEnd, this.upView);
    // The renderer has to be in place before numItems gives the list rows to draw.
    this.ndList.renderItem = (item, index) => this.initListItem(item, index);
    this.ndList.numItems = this.cfgList.length;
    this.upView();
  }

  override onEnable(): void {
    this.scheduleOnce(() => this.ndList.scrollToIndex(this.passID));
  }

  upView(): void {
    this.passID = (this.world.player.getUserData() as CampaignUserData).getDungeon();
    this.ndList.updateAll();
    // passID is an id but serves here as an index: with ids counted from 1, index 3 is level 4,
    // the next one to play after three wins.
    this.ndList.scrollToIndex(this.passID);
  }

  initListItem(item: Node, index: number): void {
    const { id, name, luck } = this.cfgList[index];
    // With passID 3, ids up to 3 are won, 4 can be played, and 5 and above show the lock.
    const isWon = id <= this.passID;
    const show = (path: string, isShown: boolean): Node => {
      const node = item.getChildByPath(path)!;
      node.active = isShown;
      return node;
    };
    labelOf(item, 'labName').text = this.T(name);
    labelOf(item, 'ndIcon/labNum').text = `x${Utils.numberFomat(luck)}`;
    show('ndIcon/ndGet', isWon);
    show('ndPass', isWon);
    show('ndLock', id > this.passID + 1);
    const button = show('btnChange', !isWon);
    // A row is rendered again on each update; the old listener must go, or one click would select
    // several times, perhaps with an outdated index.
    button.off('click');
    button.on('click', () => this.onSelect(index), this);
  }

  onSelect(index: number): void {
    if (this.cfgList[index].id === this.passID + 1)
      this.sendEvent(this.world.events.DungeonsStart, this.cfgList[index].id);
  }
}
