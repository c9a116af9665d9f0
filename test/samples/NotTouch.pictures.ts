import { type Art, animal, bush, draw, fill, group, person, placeCard, spray, states } from '#draw';

/** Two steps of the dog on its way to the right. */
const [dog1, dog2] = [0, 2].map((step) => person('dog', 210, { pose: 'sideWalk', face: 'yum', step })) as [Art, Art];
const [dogBack1, dogBack2] = [dog1.flip(), dog2.flip()];

export const pictures = {
  garden: placeCard('garden', { ground: 0.62 }),
  ...states({
    dog1,
    dog2,
    dogBack1,
    dogBack2,
    /** Nobody gets hurt: the dog is wet, and rather cross. */
    dogDie: group(person('dog', 210, { pose: 'hips', face: 'furious' }), spray(190, 210, 'blue').at(0, 20)),
  }),
  food: group(draw('🥣', 120), draw('🍖', 80).at(0, 34)),
  bush: bush(190),
  gun: draw('🔫', 110).flip(),
  drop: fill('M34 0C10 -6 0 -16 -12 -16A16 16 0 0 0 -12 16C0 16 10 6 34 0Z', 'cyan'),
  mosquito: animal('mosquito', 70, { pose: 'fly', face: 'smug' }),
};
