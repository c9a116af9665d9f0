import {
  animal,
  bubble,
  bush,
  draw,
  type Face,
  group,
  magnifier,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  sparkles,
  states,
  withFace,
  word,
} from '#draw';

const pig = (options: PersonOptions) => person('pig', 390, options);

/** The professor of mushrooms: a mouse with a scholar's cap and spectacles. */
function professor(height: number, face: Face, pose: 'stand' | 'sit') {
  const mouse = animal('mouse', height, { face, pose });
  const [x, y] = mouse.spot('eyes');
  const lens = ring(height * 0.24, height * 0.24, 4, 'navy');
  return group(
    mouse.ink(),
    lens.at(x - height * 0.13, y).plain(),
    lens.at(x + height * 0.13, y).plain(),
    draw('🎓', height * 0.52)
      .ink()
      .at(x, y + height * 0.37),
  );
}

const expert = professor(160, 'calm', 'sit');
const [eyeX, eyeY] = expert.spot('eyes');

export const pictures = {
  forest: placeCard('forest', { ground: 0.42, colouring: 'morning' }),
  ...states({
    boy: pig({ pose: 'clasp', face: 'yum' }),
    boyGaping: pig({ pose: 'clasp', face: 'love' }),
    boyTesting: pig({ pose: 'think', face: 'puzzled' }),
    boyWarned: pig({ pose: 'coverMouth', face: 'shock' }),
  }),
  ...states({
    mouse1: group(professor(115, 'puzzled', 'stand'), magnifier(52).flip().at(-72, -24)),
    /** Under her magnifying glass the cap of the mushroom turns out to be labelled: "poisonous". */
    mouse2: group(
      expert,
      magnifier(190, {
        content: group(
          rect(200, 200, 'red'),
          oval(60, 44, 'rose').at(-34, 44),
          oval(50, 40, 'rose').at(40, -42),
          word('有毒', 44, { colour: 'white' }),
        ),
      }).at(eyeX - 76, eyeY + 6),
    ),
  }),
  /** She has lowered her glass. */
  mouseAmazed: professor(175, 'shock', 'sit'),
  bush: bush(165),
  ...states({ mushroom: draw('🍄', 150), mushroomTalking: withFace(draw('🍄', 150), 'talk', { width: 118 }) }),
  /** "I'm poisonous! Why didn't you ask me?" */
  confession: bubble('有毒！\n咋不\n问我？', 'rightSide'),
  /** "First the evidence!" */
  noProof: bubble('先拿证据来！', 'right'),
  /** "I don't lend my glass!" */
  notLent: bubble('放大镜不外借！', 'right'),
  /** It shines like silver, which is said to turn black on poison. */
  spoon: group(draw('🥄', 112).turn(55).ink(), sparkles(56).at(-44, 30)),
  /** "So pretty, it must be tasty!" */
  hungry: bubble('这么好看，肯定好吃', 'left'),
  /** "For me? Then I'll really eat it!" */
  eager: bubble('给我？那我真吃啦！', 'left'),
  /** "But this is stainless steel!" */
  steel: bubble('这是不锈钢的！', 'left'),
  /** "Never again anything wild!" */
  cured: bubble('差点吃了！好险！', 'left'),
};
