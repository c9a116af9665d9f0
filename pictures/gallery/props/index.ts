import type { Exhibit } from '../exhibit';
import { containers } from './containers';
import { cupboards } from './cupboards';
import { devices } from './devices';
import { effects } from './effects';
import { electrics } from './electrics';
import { fire } from './fire';
import { flowers } from './flowers';
import { fumes } from './fumes';
import { furniture } from './furniture';
import { games } from './games';
import { household } from './household';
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
  ...fire,
  ...flowers,
  ...fumes,
  ...furniture,
  ...games,
  ...household,
  ...kitchen,
  ...money,
  ...seats,
  ...signs,
  ...tools,
  ...vehicles,
  ...water,
  ...weights,
];
