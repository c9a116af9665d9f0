import { type Art, animal, bubble, draw, type Face, fill, group, person, placeCard, rect, smoke, states } from '#draw';

const chefHat = person('cook', 420, { only: 'hat' }).centre();
const strawHat = person('farmer', 330, { only: 'hat' }).centre();

/** The panda at its full size. Without `dark` it is white with flour. */
const panda = (face: Face, dark: boolean) => {
  const bear = animal('panda', 330, { pose: 'sit', face, ...(!dark && { second: 'white' }) });
  const [x, y] = bear.spot('head');
  return group(bear.ink(), chefHat.ink().at(x, y + 108));
};
const whiteBear = (face: Face, size: number, ...things: readonly Art[]) =>
  group(animal('bear', size, { pose: 'sit', face, colour: 'white', second: 'smoke' }).ink(), ...things);

/** A stick of sugar cane, which looks like bamboo. */
const cane = () =>
  group(
    rect(20, 190, 'lime', 6),
    ...[-60, -10, 40].map((y) => rect(24, 8, 'leaf', 4).at(0, y)),
    fill('M0 0Q34 -34 66 -14Q34 -4 0 0Z', 'leaf').at(6, 62),
    fill('M0 0Q-30 -40 -58 -26Q-30 -6 0 0Z', 'leaf').at(-4, 82),
  ).turn(8);

/** The panda can't resist a stick of sugar cane. */
const munching = () => {
  const bear = panda('yum', true);
  const [x, y] = bear.spot('mouth');
  return group(
    bear,
    cane()
      .turn(66)
      .ink()
      .at(x, y - 16),
  );
};

const farmer = (face: Face) => whiteBear(face, 240, cane().flip().at(-92, 0), strawHat.ink().at(-36, 122));
const baby = (face: Face) => whiteBear(face, 200, draw('🍼', 66).turn(20).at(-64, -50));

export const pictures = {
  bakery: placeCard('restaurant', { ground: 0.45 }),
  ...states({
    farmer: farmer('smile'),
    /** The panda has taken his sugar cane. */
    farmerRobbed: group(whiteBear('shock', 240, strawHat.ink().at(-36, 122)), bubble('我的甘蔗！', 'left').at(30, 190)),
    farmerOffended: group(farmer('angry'), bubble('这是甘蔗！', 'left').at(30, 190)),
  }),
  ...states({ baby: baby('smile'), babyOffended: baby('cry') }),
  ...states({
    girl: panda('whistle', false),
    girlSmug: panda('smug', false),
    /** The panda without the flour on its dark patches. */
    face: panda('shock', true),
    faceMunching: munching(),
  }),
  flour: smoke(90, { colour: 'white' }),
};
