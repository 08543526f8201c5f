import { Component, Label, RichText } from '@/engine';
import { BaseEventName } from '../Appcfg';
import { EventMgr } from '../manager/EventMgr';
import { LanguageMgr } from '../manager/LanguageMgr';

/** Shows the authored text of its node's label in the player's language, whenever that changes. */
export class TranstaLabel extends Component {
  static override readonly props: readonly string[] = ['key', 'shown'];
  private key = '';
  private shown = '';

  override onLoad(): void {
    EventMgr.getInstance().on(BaseEventName.Language, this, this.follow);
    this.refresh();
  }

  override onDestroy(): void {
    EventMgr.getInstance().offTarget(this);
  }

  refresh(): void {
    const { label } = this;
    if (!label) return;
    if (label.text !== this.shown) this.key = label.text;
    this.shown = label.text = LanguageMgr.getInstance().T(this.key);
  }

  /** A text that code has written since is for that code to translate. */
  private follow(): void {
    if (this.label?.text === this.shown) this.refresh();
  }

  private get label(): Label | RichText | null {
    return this.getComponent(Label) ?? this.getComponent(RichText);
  }
}
