import { animals } from './animals';
import { costumes } from './costumes';
import { courtDress } from './courtDress';
import { heroines } from './heroines';
import { people } from './people';
import { places } from './places';
import { props } from './props';
import { screens } from './screens';

/** Every drawing of the kit, by theme. A new drawing gets an entry in its theme's file, or nobody will find it. */
export const gallery = { places, people, heroines, costumes, courtDress, animals, props, screens };
