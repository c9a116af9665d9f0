import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  oval,
  person,
  placeCard,
  states,
  sweat,
  umbrella,
  water,
  withFace,
} from '#draw';

const rabbit = (face: Face) => animal('rabbit', 190, { pose: 'sit', face });

const shadow = rabbit('none').shape('navy').plain().fade(0.38).scale(1, -0.72);

/** The ripple round a thing that floats. */
const ripple = (width: number, y: number) =>
  oval(width, width / 5, 'white')
    .plain()
    .fade(0.6)
    .at(0, y);

/** A cat that feels dry under his umbrella, up to the belly in water. */
function cat(face: Face) {
  const figure = person('cat', 190, {
    face,
    clothes: 'jumper',
    colour: 'lime',
    without: ['tail'],
    reach: { right: [45, -12] },
    hold: umbrella(184, 186, { colour: 'crimson' }).pin('grip'),
  });
  return group(figure.ink().crop(200, 220, 40, 62), ripple(150, -46));
}

export const pictures = {
  river: placeCard(
    'meadow',
    { ground: 0.6 },
    water(510, 400).at(0, -190),
    fill('M-260 -30H260V-4Q130 16 0 2T-260 0Z', 'sandDeep').plain(),
    fill('M-260 420V372Q-100 350 40 378T260 366V420Z', 'meadowDeep').plain(),
  ),
  ...states({
    rabbit: rabbit('puzzled'),
    rabbitSplashed: rabbit('strain'),
    rabbitProud: rabbit('happy'),
    rabbitShocked: rabbit('shock'),
    rabbitWet: group(rabbit('happy').ink().crop(200, 170, 0, 40), ripple(170, -45)),
  }),
  /** The rabbit's shadow, upside down on the water. */
  ...states({
    shadow,
    shadowSwimming: withFace(rabbit('none').shape('navy').plain().fade(0.6).scale(0.85), 'happy', {
      at: [0, 20],
      width: 60,
    }),
  }),
  ball: group(ripple(170, -48), draw('⚽️', 130).ink()),
  ...states({
    duck: group(ripple(200, -68), animal('duck', 160, { pose: 'sit', colour: 'yellow' })),
    duckSneezing: group(ripple(200, -68), animal('duck', 160, { pose: 'sit', colour: 'yellow', face: 'sneeze' })),
  }),
  ...states({ cat: cat('smug'), catSoaked: cat('freeze') }),
  splash: group(...[-80, -58, 58, 80].map((angle) => sweat(22).at(0, 80).turn(angle))),
  /** "My feet are soaking!" */
  wetFeet: bubble('我的脚早湿透啦！', 'right'),
  /** "It only keeps off the water from above!" */
  wetBelow: bubble('伞只挡得住\n上面的水！', 'right'),
  /** "My shadow is quite dry!" */
  dry: bubble('我的影子一点没湿！', 'left'),
  /** The shadow: "You're wet, I'm not!" */
  stillDry: bubble('你湿了，我没湿！', 'middle'),
  /** "Hey, shadow, don't swim away!" */
  runaway: bubble('喂！影子别游走呀！', 'left'),
};
