import { animal, bubble, draw, type Face, group, type PersonOptions, person, placeCard, states, type Who } from '#draw';

const viewer = (who: Who, options: PersonOptions = {}) => person(who, 270, options);
/** A child reaches a grown-up to the shoulder. */
const boy = (options: PersonOptions) => person('boy', 195, options);
/** The viewer in the way, under a sun hat as wide as a table. */
const lady = viewer('lady', { face: 'happy', pose: 'fold' });
const sunHat = draw('👒', 230);
/** The point so far above the lady's head. */
const above = (height: number) => [lady.spot('top')[0], lady.spot('top')[1] + height] as const;
const sister = (face: Face, options: PersonOptions = {}) => viewer('singer', { face, ...options });

export const pictures = {
  park: placeCard('park', { ground: 0.55, colouring: 'evening' }),
  ...states({
    boy_1: boy({ face: 'happy' }),
    boyShrugging: boy({ face: 'puzzled', pose: 'shrug' }).at(12, 0),
  }),
  ...states({
    boy_2: viewer('grandpa', { face: 'smile' }),
    grandpaDodging: viewer('grandpa', { face: 'shock', pose: 'coverMouth' }),
  }),
  ...states({
    girl_1: group(lady.ink(), sunHat.at(...above(44)).ink()),
    /** The hen has come out on top of the hat. */
    moved: group(
      lady.ink(),
      sunHat.at(...above(44)).ink(),
      animal('hen', 125, { face: 'angry' })
        .at(...above(130))
        .ink(),
    ),
    hatOff: group(
      viewer('lady', { face: 'shock', pose: 'fold' }).ink(),
      animal('hen', 125, { pose: 'sit', face: 'angry' })
        .at(...above(48))
        .ink(),
      sunHat.at(...above(165)).ink(),
    ),
  }),
  ...states({ girl_5: sister('sad'), girl_4: sister('wow', { pose: 'cheer' }) }),
  ...states({
    girl_3: viewer('auntie', { face: 'happy' }),
    girl_2: viewer('auntie', { face: 'shock', pose: 'coverMouth' }),
  }),
  /** A small viewer, who was behind the auntie. */
  boy_3: person('kid', 185, { face: 'happy', pose: 'wave' }),
  /** "I can't see a thing!" */
  plea: bubble('我什么也看不见！', 'middle'),
  /** "Now I can see!" */
  dialogue: bubble('看见啦！真好看！', 'middle', 'lemon'),
  /** "Who is moving my nest?" */
  moving: bubble('谁在挪我的窝？', 'middle'),
  /** "The hat stays on: she's brooding!" */
  nesting: bubble('帽子不能摘，它在孵蛋呢！', 'middle'),
  /** "Ouch, it's full here!" */
  full: bubble('这边挤不下啦！', 'middle'),
};
