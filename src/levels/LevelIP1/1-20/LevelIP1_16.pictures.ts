import {
  type Art,
  animal,
  bubble,
  card,
  egg,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  ring,
  states,
} from '#draw';
import { eggWords } from './eggWords';

const astronaut = (options: PersonOptions) => person('astronaut', 370, options);

/** A small crater, with a thing in it. */
const inCrater = (thing: Art) =>
  group(
    oval(270, 84, 'silver').ink(),
    oval(218, 52, 'stone').plain(),
    thing,
    fill('M-135 0Q-135 46 0 46Q135 46 135 0L109 0Q109 27 0 27Q-109 27 -109 0Z', 'silver').ink(),
  );

/** A chick in its own glass helmet. */
const spaceChick = group(
  animal('chick', 160, { face: 'happy' }).ink(),
  oval(216, 216, 'ice').plain().fade(0.16).at(0, 6),
  ring(216, 216, 5, 'white').plain().at(0, 6),
  oval(24, 60, 'white').plain().fade(0.8).turn(38).at(-72, 62),
);

export const pictures = {
  bg1: card(place('moon', 510, 820, { ground: 0.5 }), 0),
  /** A flag. */
  bg2: group(rect(10, 270, 'silver', 5), fill('M5 -128H150L118 -84L150 -40H5Z', 'cyan')),
  ...states({ egg1: inCrater(egg(165, { colour: 'lemon' }).at(0, 62)), egg2: inCrater(spaceChick.at(0, 84)) }),
  ...states({
    girl1: astronaut({ face: 'sad', pose: 'bow' }),
    girl2: astronaut({ face: 'blink', pose: 'sit' }).at(0, 75),
    girlStartled: astronaut({ face: 'shock', pose: 'startle' }),
    girlGlad: astronaut({ face: 'shy', pose: 'hug' }),
  }),
  ...eggWords,
  /** The chick: "Mum!" */
  hello: bubble('妈妈！', 'middle'),
  /** "The stars never answer." */
  sigh: bubble('星星都不理我', 'middle'),
};
