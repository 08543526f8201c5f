import { Component, engine } from '@/engine';
import { VudUzQiuShengMountainMain } from './VudUzQiuShengMountainMain';

/** One sky goes over into the next within so many pixels of height. */
const CHANGE = 900;

/** What is far away: one sky for each land, as children of the node. It sinks a little while one climbs. */
export class MountainSky extends Component {
  /** Height at which each land begins, and of the pictures. */
  borders: number[] = [];
  height = 0;

  override lateUpdate(): void {
    const y = VudUzQiuShengMountainMain.instance?.playerNode?.y ?? 0;
    const { borders, height } = this;
    this.node.children.forEach((sky, i) => {
      const begin = borders[i]!;
      const end = borders[i + 1] ?? begin + (begin - borders[i - 1]!);
      const share = Math.min(Math.max((y - begin) / (end - begin), 0), 1);
      sky.y = (height - engine.view.height) * (0.5 - share);
      // The lower one stays until the one above covers it.
      sky.opacity = i === 0 ? 255 : Math.min(Math.max(((y - begin) / CHANGE) * 255, 0), 255);
      sky.active = sky.opacity > 0 && y < end + CHANGE;
    });
  }
}
