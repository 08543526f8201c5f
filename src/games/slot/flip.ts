/** Turns about the horizontal axis through the anchor, or the vertical one. */
export enum RotationAxis {
  X = 0,
  Y = 1,
}

export interface Box {
  readonly width: number;
  readonly height: number;
  readonly anchorX: number;
  readonly anchorY: number;
}

/** Practically no perspective. */
const FAR = 1e8;

/** Distance of the eye: 1 is that of the farther edge, 0 is far away. */
export function eyeDistance({ width, height, anchorX, anchorY }: Box, axis: RotationAxis, ratio: number): number {
  const edge =
    axis === RotationAxis.Y ? width * Math.max(anchorX, 1 - anchorX) : height * Math.max(anchorY, 1 - anchorY);
  return edge * (ratio === 0 ? FAR : 2 ** (3 * (1 - ratio)));
}

/** Points of a grid over the box, row by row from below: x, y of each. */
export function gridPoints({ width, height, anchorX, anchorY }: Box, columns: number, rows: number): Float32Array {
  const points = new Float32Array(2 * (columns + 1) * (rows + 1));
  for (let j = 0, n = 0; j <= rows; j++) {
    for (let i = 0; i <= columns; i++) {
      points[n++] = width * (i / columns - anchorX);
      points[n++] = height * (j / rows - anchorY);
    }
  }
  return points;
}

/** The points as seen when their plane is turned by some degrees. */
export function turn(points: Float32Array, degrees: number, axis: RotationAxis, eye: number, out: Float32Array): void {
  const cos = Math.cos((degrees * Math.PI) / 180);
  const sin = Math.sin((degrees * Math.PI) / 180);
  const [along, up] = axis === RotationAxis.Y ? [cos, 1] : [1, cos];
  for (let n = 0; n < points.length; n += 2) {
    const x = points[n]!;
    const y = points[n + 1]!;
    const depth = axis === RotationAxis.Y ? x * sin : -y * sin;
    const size = eye / (eye + depth);
    out[n] = x * along * size;
    out[n + 1] = y * up * size;
  }
}

export function gridUvs(columns: number, rows: number): Float32Array {
  const uvs = new Float32Array(2 * (columns + 1) * (rows + 1));
  for (let j = 0, n = 0; j <= rows; j++) {
    for (let i = 0; i <= columns; i++) {
      uvs[n++] = i / columns;
      uvs[n++] = 1 - j / rows;
    }
  }
  return uvs;
}

/** Two triangles for each cell, from the bottom row up. */
export function gridIndices(columns: number, rows: number): Uint16Array {
  const indices: number[] = [];
  const next = columns + 1;
  for (let j = 0; j < rows; j++) {
    for (let i = 0; i < columns; i++) {
      const v = j * next + i;
      indices.push(v, v + 1, v + next, v + next, v + 1, v + next + 1);
    }
  }
  return new Uint16Array(indices);
}
