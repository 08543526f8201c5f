import { expect, test } from 'vitest';
import { eyeDistance, gridPoints, RotationAxis, turn } from './flip';

const box = { width: 100, height: 60, anchorX: 0.5, anchorY: 0.5 };

function turned(degrees: number, axis: RotationAxis, ratio: number): number[] {
  const points = gridPoints(box, 1, 1);
  const out = new Float32Array(points.length);
  turn(points, degrees, axis, eyeDistance(box, axis, ratio), out);
  return [...out].map((value) => Math.round(value));
}

test('a picture turns about its axis; what comes nearer grows', () => {
  const flat = [-50, -30, 50, -30, -50, 30, 50, 30];
  expect(turned(0, RotationAxis.Y, 0.5)).toEqual(flat);
  expect(turned(60, RotationAxis.Y, 0)).toEqual(flat.map((value, i) => (i % 2 ? value : value / 2)));
  expect(turned(60, RotationAxis.X, 0)).toEqual(flat.map((value, i) => (i % 2 ? value / 2 : value)));
  const [left, leftLow, right, rightLow] = turned(30, RotationAxis.Y, 1);
  expect([left! < -43, leftLow! < -30, right! < 43, rightLow! > -30]).toEqual([true, true, true, true]);
});
