import type { SerpentBox } from './SerpentBox';
import type { SerpentPiece } from './SerpentPiece';

/** What there is to see of the serpent; this one shows nothing. */
export class SerpentView {
  pieceAdded(_piece: SerpentPiece): void {}
  boxAdded(_box: SerpentBox): void {}
  /** `isForced`: its number shows however many there are. */
  boxHurt(_box: SerpentBox, _damage: number, _x: number, _y: number, _crit: boolean, _isForced: boolean): void {}
  boxGone(_box: SerpentBox): void {}
  burst(_piece: SerpentPiece): void {}
  tornBack(): void {}
}
