import { banknote, group, placeCard } from '#draw';
import { walkRecipes } from '../../LevelIP1/1-20/LevelIP1_17.pictures';

export const pictures = walkRecipes(
  placeCard('palace', { ground: 0.5 }),
  {},
  group(banknote(110, 100).turn(-8).at(0, 12), banknote(110, 100).turn(6).at(4, -10)),
  '👜',
);
