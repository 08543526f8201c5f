import { Component, type Node } from '@/engine';
import { VudUzQiuShengMountainMain } from './VudUzQiuShengMountainMain';

/** The clothes of an age hang here until she wears them. */
export class Rack extends Component {
  clothes!: Node;
  skin = 0;

  override lateUpdate(): void {
    this.clothes.active = (VudUzQiuShengMountainMain.instance?.skinIndex ?? 0) < this.skin;
  }
}
