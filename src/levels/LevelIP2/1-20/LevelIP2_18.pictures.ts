import { placeCard } from '#draw';
import { presentRecipes } from '../../LevelIP1/1-20/LevelIP1_18.pictures';

export const pictures = presentRecipes(placeCard('bedroom', { ground: 0.36, colouring: 'pink' }), {}, 'purple');
