/** The sun and the moon, which have a face in most of their levels. */
import type { Art } from '../art';
import type { Face } from '../person/options';
import { oval, poly } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { withFace } from './withFace';

/** The sun with twelve rays, `size` across and centred on the origin. Without a `face` it is blank. */
export function sun(size: number, face?: Face): Art {
  const ray = poly(
    [
      [-17, 64],
      [17, 64],
      [0, 96],
    ],
    'orange',
    8,
  );
  const body = melt(
    ...steps(0, 12).map((i) => ray.turn(30 * i)),
    oval(148, 148, 'amber'),
    oval(136, 136, 'yellow').at(0, 3),
    oval(30, 14, 'lemon').turn(-35).at(-34, 48),
  ).scale(size / 200);
  return face ? withFace(body, face, { width: size * 0.52, at: [0, 0] }) : body;
}

/** The full moon, `size` across and centred on the origin. Without a `face` it is blank. */
export function moon(size: number, face?: Face): Art {
  const crater = (x: number, y: number, width: number) => oval(width, width * 0.82, '#F3DC7A').at(x, y);
  const body = melt(
    oval(200, 200, '#F3DC7A'),
    oval(188, 188, '#FFF4B0').at(-4, 4),
    crater(-34, 66, 32),
    crater(56, 54, 20),
    crater(36, -68, 24),
  ).scale(size / 200);
  return face ? withFace(body, face, { width: size * 0.66, at: [0, 0] }) : body;
}
