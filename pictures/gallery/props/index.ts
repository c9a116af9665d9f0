import type { Exhibit } from '../exhibit';
import { containers } from './containers';
import { cupboards } from './cupboards';
import { devices } from './devices';
import { effects } from './effects';
import { electrics } from './electrics';
import { flowers } from './flowers';
import { furniture } from './furniture';
import { kitchen } from './kitchen';
import { money } from './money';
import { seats } from './seats';
import { signs } from './signs';
import { tools } from './tools';
import { vehicles } from './vehicles';
import { water } from './water';
import { weights } from './weights';

/** The things, in files named like those of pictures/kit/props. */
export const props: readonly Exhibit[] = [
  ...containers,
  ...cupboards,
  ...devices,
  ...effects,
  ...electrics,
  ...flowers,
  ...furniture,
  ...kitchen,
  ...money,
  ...seats,
  ...signs,
  ...tools,
  ...vehicles,
  ...water,
  ...weights,
];
