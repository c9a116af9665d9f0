import { expect, test } from 'vitest';
import type { Point } from './geometry';
import { Sketch } from './sketch';

const [a, b, c, d] = [0, 1, 2, 3].map((x) => ({ x, y: -x })) as [Point, Point, Point, Point];

const drawn = (sketch: Sketch) => sketch.strokes.map((stroke) => ('line' in stroke ? stroke.line : stroke.area));

test('a path is drawn whole, and the next line goes on from its end', () => {
  const sketch = new Sketch();
  sketch.moveTo(a);
  sketch.stroke();
  for (const point of [b, c]) sketch.lineTo(point);
  sketch.fill();
  sketch.stroke();
  sketch.lineTo(d);
  sketch.stroke();
  expect(drawn(sketch)).toEqual([
    [a, b, c],
    [a, b, c],
    [c, d],
  ]);
});

test('what is drawn keeps the pen that it was drawn with, and a copy has it too', () => {
  const sketch = Object.assign(new Sketch(), { lineWidth: 4 });
  for (const point of [a, b]) sketch.lineTo(point);
  sketch.stroke();
  sketch.lineWidth = 20;
  const copy = sketch.copy();
  sketch.clear();
  sketch.lineTo(c);
  sketch.stroke();
  expect(copy.lineWidth).toBe(20);
  expect([copy.strokes, sketch.strokes]).toMatchObject([[{ line: [a, b], pen: { lineWidth: 4 } }], []]);
});
