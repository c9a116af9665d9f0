import {
  type Art,
  basket,
  bubble,
  cardLayer,
  cloud,
  draw,
  type Face,
  group,
  person,
  placeCard,
  quilt,
  rain,
  rect,
  sign,
  states,
  stroke,
  sun,
  word,
} from '#draw';
import { gladMonkey } from './LevelSorn5_23.pictures';

const peg = () => rect(9, 26, 'amber', 3);
/** A thing that hangs from the washing line by two pegs. */
const hung = (thing: Art, gap: number) =>
  group(thing.ink(), peg().at(-gap, thing.height / 2 - 4), peg().at(gap, thing.height / 2 - 4));

const auntie = (face: Face, washing: Art = draw('👚', 70)) =>
  group(
    person('auntie', 330, { face, pose: 'carry' }).ink(),
    basket(190, { handle: false, content: washing }).at(0, -70),
  );

/** All that was on the line, and the word "clothes". */
const allOfIt = group(
  draw('👗', 90).ink().turn(-16).at(-50, 40),
  draw('👖', 90).ink().turn(16).at(54, 40),
  draw('👕', 96).ink().at(0, 34),
  sign('衣服').fit({ height: 34 }).ink().turn(-8).at(36, 46),
);

export const pictures = {
  village: placeCard('village', { ground: 0.5 }),
  cloud: cloud(230, 'grey'),
  washingLine: group(
    rect(14, 250, 'wood', 5).at(-154, 0),
    rect(14, 250, 'wood', 5).at(154, 0),
    stroke('M-154 -106Q0 -98 154 -106', 5, 'bark'),
  ),
  /** A weather board that stands on the grass: "Rain today". */
  clothing1: group(
    rect(14, 290, 'bark', 4).at(-66, -20),
    rect(14, 290, 'bark', 4).at(66, -20),
    rect(184, 236, 'wood', 12),
    rect(160, 212, 'lemon', 8),
    draw('☔', 110).at(0, 28),
    word('今日有雨', 36).at(0, -68),
  ),
  clothing3: hung(draw('👕', 114), 30),
  clothing4: hung(draw('👗', 110), 18),
  clothing5: hung(draw('👖', 100), 16),
  quilt: hung(quilt(250, 140, 'pink'), 96),
  /** The monkey that hid behind the board is glad to be found. */
  conceal: gladMonkey,
  ...states({
    girl: auntie('worry'),
    girlPuzzled: auntie('puzzled'),
    /** "One is still missing!" and "Just right for airing my quilt!" */
    girlCounting: group(auntie('puzzled').ink(), bubble('还差一件！', 'left').ink().at(90, 205)),
    girlAiring: group(auntie('happy', allOfIt).ink(), bubble('正好晒被子！', 'right').ink().at(-140, 135)),
    girlLaughing: auntie('happy', allOfIt),
    girlSneezing: auntie('sneeze'),
  }),
  sun: sun(170, 'happy'),
  rain: cardLayer(rain(500, 800)),
};
