/** What things measure in the game; the pictures on the screen are made to fit. */
export const SIZES = {
  /** A cell of the wood, and the tree in it. */
  cell: 120,
  tree: { node: 96, box: 68 },
  child: { x: 40, y: 52 },
  /** Swords begin at scale 2 on a smaller ring. Longer ones would let a child wait in the middle for the dragon. */
  ring: 0.44,
  sword: { from: 69, w: 28, h: 96 },
  /** One of nine segments carries the box of all; thinner than the cloth, so that nobody is touched without a warning. */
  piece: { long: 200, thick: 58 },
  head: { x: 120, y: 88 },
  wall: 20,
} as const;
