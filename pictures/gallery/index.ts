import { animals } from './animals';
import { courtDress } from './courtDress';
import { fairyTales } from './fairyTales';
import { heroines } from './heroines';
import { moods, people } from './people';
import { places } from './places';
import { props } from './props';
import { screens } from './screens';

/** Every drawing of the kit, by theme. A new drawing gets an entry in its theme's file, or nobody will find it. */
export const gallery = {
  places,
  people,
  moods,
  costumes: [...heroines, ...courtDress, ...fairyTales],
  animals,
  props,
  screens,
};
