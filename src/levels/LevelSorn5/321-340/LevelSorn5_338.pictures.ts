import {
  animal,
  bubble,
  draw,
  fill,
  group,
  melt,
  oval,
  panel,
  person,
  place,
  rect,
  spray,
  states,
  steps,
  stroke,
  tears,
  towel,
} from '#draw';

const bath = towel(230, { colour: 'rose' });
/** Its wet coat is darker all over. */
const wetDog = person('dog', 400, { face: 'strain', pose: 'fold', skin: '#B8763A' });
const longingDog = person('dog', 400, { face: 'worry', look: 'up', pose: 'shrug', skin: '#B8763A' });
const driedDog = person('dog', 400, { face: 'happy', pose: 'carry', hold: bath.fit({ height: 150 }) });
/** Rubbed dry, its fur stands up all round its head like a lion's mane. */
const dryDog = group(
  melt(
    ...steps(0, 342, 18).map((angle) => fill('M-34 0Q-46 -130 4 -172Q40 -130 34 0Z', 'bark').turn(angle)),
    oval(250, 250, 'bark'),
  )
    .ink()
    .at(...driedDog.spot('head')),
  driedDog.ink(),
);

/** One of the posts that carry the washing line, with rungs for whoever hangs it up there. */
const post = melt(
  rect(18, 1100, 'tan', 6).at(0, 90),
  ...steps(-310, 600, 130).map((y) => rect(54, 12, 'tan', 5).at(0, y)),
);

export const pictures = {
  lion: animal('lion', 215, { face: 'shy' }),
  /** "Your Majesty!" */
  whichBarber: bubble('大王好！', 'right'),
  frame: panel(510, 820, 'white', 28),
  /** A garden with a washing line far above it. */
  garden: group(
    rect(510, 3100, '#C4EAFF').plain(),
    rect(510, 1400, 'meadow').at(0, -850).plain(),
    place('garden', 510, 820).plain(),
    ...[-222, 222].map((x) => post.at(x, 0).ink()),
    stroke('M-222 -620Q0 -600 222 -620', 6, 'bark'),
    draw('🧦', 84).at(-150, 570),
    draw('👕', 100).at(150, 568),
  ),
  towel: bath,
  splashes: spray(460, 360),
  sponge: group(draw('🧽', 120).ink(), tears(120).at(0, -44)),
  /** "Roar! I'm a lion now!" */
  roar: bubble('嗷！我成狮子啦！', 'middle'),
  ...states({
    /** "Your hand won't dry me!" */
    plea: bubble('手擦不干，我要毛巾！', 'middle'),
    /** "It's wetter than I am!" */
    pleaSponge: bubble('海绵比我还湿！', 'middle'),
  }),
  ...states({
    girl1: group(oval(230, 34, 'ice').plain().at(0, -200), wetDog, spray(230, 300).fade(0.8)),
    dogLonging: group(oval(230, 34, 'ice').plain().at(0, -200), longingDog, spray(230, 300).fade(0.8)),
    girl2: dryDog,
  }),
};
