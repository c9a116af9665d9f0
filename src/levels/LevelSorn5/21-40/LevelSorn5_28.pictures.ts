import {
  animal,
  banana,
  bubble,
  dizzyStars,
  draw,
  type Face,
  group,
  line,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const snake = (face: Face) => animal('snake', 290, { face }).flip().ink();

/** A leg with a sneaker, which ends at y = 0. */
const leg = () => group(stroke('M0 -64V-26', 20, 'leaf'), draw('👟', 92).tint('rose').flip().at(12, 26));

const [goalWidth, goalHeight] = [190, 150];

export const pictures = {
  playground: placeCard('playground', { ground: 0.5 }),
  goal: group(
    ...[-60, -20, 20, 60].map((x) =>
      line(
        [
          [x, -70],
          [x, 70],
        ],
        3,
        'white',
      ).plain(),
    ),
    ...[-40, -5, 30].map((y) =>
      line(
        [
          [-90, y],
          [90, y],
        ],
        3,
        'white',
      ).plain(),
    ),
    group(
      rect(12, goalHeight, 'white', 5).at(-goalWidth / 2, 0),
      rect(12, goalHeight, 'white', 5).at(goalWidth / 2, 0),
      rect(goalWidth + 12, 12, 'white', 5).at(0, goalHeight / 2),
    ).ink(),
  ),
  ball: draw('⚽', 84),
  /** "Handball! That doesn't count." */
  handball: bubble('手球，不算！', 'left'),
  ...states({
    girl1: snake('worry'),
    /** It has headed the ball. */
    girl2: group(snake('dizzy'), dizzyStars(130).at(30, 140)),
    girlSlipping: group(snake('shock').turn(24), banana(90).turn(150).at(-60, -132)).at(24, 0),
    girlChewing: snake('chew'),
    girlKicking: group(leg().at(-40, -150), leg().turn(-40).at(60, -120), snake('happy').at(0, 50)),
  }),
  banana: banana(140),
  hotdog: draw('🌭', 130),
  // The question "脚都没有，小蛇怎么踢球？"
  title1: word('脚', 40).pad(20, 22),
  title2: word('都没有，小蛇怎么踢球？', 40),
  /** A worm that stands in a sneaker. */
  worm: group(animal('worm', 165, { face: 'puzzled' }).ink(), draw('👟', 100).turn(-42).ink().at(8, -70)),
  /** "I've got the shoe. Where's the foot?" */
  whereIsMyFoot: bubble('鞋有了，脚呢？', 'left'),
};
