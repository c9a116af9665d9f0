import {
  animal,
  bubble,
  draw,
  fill,
  frame,
  glow,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  sofa,
  states,
  stroke,
  withFace,
} from '#draw';
import { seekers } from '../../LevelKaIP1/1-20/suspects';

const monkey = (options: PersonOptions) =>
  person('monkey', 280, { clothes: 'shorts', colour: 'rose', second: 'navy', ...options });
const HEAD = monkey({}).spot('head');
/** A lampshade, large enough for a head. */
const shade = melt(
  fill('M-52 -66H52L100 66H-100Z', 'amber', 8),
  stroke('M-94 52H94', 10, 'orange'),
  stroke('M-20 -56L-38 40M20 -56L38 40', 5, 'gold'),
).ink();

/** As high as the lampshade behind it. */
const seat = frame(300, 346, sofa(290, { colour: 'teal' }).at(0, -50));

export const pictures = {
  land: placeCard('livingRoom', { ground: 0.5, colouring: 'blue' }),
  ...states({
    tree: group(stroke('M40 84Q84 104 88 70Q92 40 112 52', 8, 'pink').ink(), draw('🪴', 230).ink()),
    /** A mouse: "I'm not playing, I live here!" */
    treeFound: group(
      draw('🪴', 230).ink(),
      animal('mouse', 100, { pose: 'sit', face: 'angry' }).ink().at(64, -64),
      bubble('我不玩，\n我住这儿！', 'middle').at(40, 50),
    ),
  }),
  ...states({
    man: group(monkey({ pose: 'back' }).ink(), shade.at(HEAD[0], HEAD[1] + 4)),
    manFound: group(
      glow(330).at(HEAD[0], HEAD[1]),
      monkey({ pose: 'cheer', face: 'happy' }).ink(),
      shade.at(HEAD[0], HEAD[1] + 116),
    ),
  }),
  ...states({
    stone: seat,
    /** The mouse from behind the plant has come round to look. */
    stoneLaughing: group(
      animal('mouse', 96, { pose: 'sit', face: 'happy' }).ink().at(58, 62),
      withFace(seat, 'happy', { at: [0, -20], width: 96 }),
    ),
  }),
  /** "And me!" */
  meToo: bubble('还有我呢！', 'middle'),
  /** "I'm a floor lamp…" */
  whisper: bubble('我是一盏落地灯……', 'middle'),
  /** "There's a sofa in the way, that doesn't count!" */
  covered: bubble('隔着沙发，不算！', 'middle'),
  /** "Lamps aren't pulled, they are switched on!" */
  pulled: bubble('灯是用来点的，\n不是用来拽的！', 'middle'),
  ...seekers(
    { who: 'dog', height: 275, face: 'puzzled', pose: 'think', clothes: 'jumper', colour: 'blue', second: 'navy' },
    { who: 'pig', height: 230, face: 'smile', pose: 'salute', clothes: 'dress', colour: 'lemon' },
    34,
  ),
};
