import { Component, Label, RichText } from '@/engine';
import { LanguageMgr } from '../manager/LanguageMgr';

/** Shows the authored text of its node's label in the player's language. */
export class TranstaLabel extends Component {
  override onLoad(): void {
    this.refresh();
  }

  refresh(): void {
    const label = this.getComponent(Label) ?? this.getComponent(RichText);
    if (label) label.text = LanguageMgr.getInstance().T(label.text);
  }
}
