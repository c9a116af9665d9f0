/** Things to work with. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, oval, rect, stroke } from '../shapes';
import { group } from '../together';

/** A watering can with its spout to the right, centred on the origin. `colour` defaults to `'green'`. */
export const wateringCan = (width: number, colour: Colour = 'green'): Art =>
  group(
    stroke('M-30 -30Q-78 -64 -87 -36Q-96 -8 -52 18', 12, darker(colour, 0.22)),
    fill('M40 10V34L98 -44L84 -52Z', darker(colour, 0.12), 6),
    fill('M74 -66L108 -36L98 -30L68 -56Z', lighter(colour, 0.3), 8),
    fill('M-50 46L-42 -46H42L50 46Q0 60 -50 46Z', colour),
    rect(96, 12, lighter(colour, 0.35), 6).at(0, 46),
    oval(30, 30, 'yellow').at(0, 2),
  )
    .scale(width / 206)
    .centre();
