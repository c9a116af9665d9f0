import { place } from '#draw';
import { signRecipes } from '../../LevelIP1/1-20/LevelIP1_19.pictures';

export const pictures = signRecipes(place('hills', 852, 820, { ground: 0.56 }), {});
