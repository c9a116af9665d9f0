import type { Art } from '../art';
import type { Colour } from '../palette';
import { car } from '../props/vehicles';
import { group } from '../together';
import { bust } from './bust';
import type { Who } from './cast';
import type { PersonOptions } from './options';

export interface InCarOptions extends PersonOptions {
  /** The colour of the car. Default: `'red'`. */
  paint?: Colour;
  /** The width of the driver's face, in design units. Default: 0.47 of the car's length. */
  faceWidth?: number;
}

/**
 * Somebody with a large head who drives an open `car` of this `length` to the right. The car's middle is the origin. It
 * has the spots of both.
 *
 * @example inCar('rabbit', 200, { face: 'worry', paint: 'blue' })
 */
export function inCar(who: Who, length: number, options: InCarOptions = {}): Art {
  const { paint = 'red', faceWidth = 0.47 * length, ...driver } = options;
  return group(
    bust(who, faceWidth, driver)
      .pin('bottom', [-0.05 * length, -0.143 * length])
      .ink(),
    car(length, { open: true, colour: paint, only: 'front' }),
  ).standing();
}
