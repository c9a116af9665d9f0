import { placeCard } from '#draw';
import { lampRecipes } from '../../LevelIP1/1-20/LevelIP1_20.pictures';

export const pictures = lampRecipes(placeCard('bedroom', { ground: 0.34, colouring: 'lilac' }), {}, 'rose');
