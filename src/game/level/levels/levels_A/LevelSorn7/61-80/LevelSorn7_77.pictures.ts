import { bubble, draw, type Face, group, type Pose, person, placeCard, rect, states } from '#draw';

const HEIGHT = 400;
const man = (face: Face, pose: Pose = 'back') => person('uncle', HEIGHT, { face, pose });
/** She sips her tea, with the cup at her mouth. */
const woman = (face: Face) =>
  group(person('lady', HEIGHT, { face, reach: { left: [-34, 26] } }).ink(), draw('🧋', 100).ink().at(-44, 30));
const straw = (length: number) =>
  group(
    rect(length, 18, 'white', 9),
    ...Array.from({ length: Math.floor(length / 34) }, (_, i) =>
      rect(12, 14, 'red')
        .plain()
        .at(34 * i - length / 2 + 26, 0),
    ),
  );

export const pictures = {
  cafe: placeCard('restaurant', { ground: 0.36, colouring: 'cream' }),
  ...states({
    man: man('yum'),
    manSlurping: man('kiss'),
    manHappy: man('happy', 'cheer'),
    manPuzzled: man('puzzled'),
  }),
  ...states({ girl: woman('chew'), womanShocked: woman('shock') }),
  /** "Slurp!" */
  mouth: bubble('吸溜～', 'left'),
  straw1: straw(110).pad(0, 14),
  straw2: straw(250).pad(0, 14),
  tooShort: bubble('够不着！', 'left'),
  menu: bubble('进口奶茶，真香！', 'right'),
};
