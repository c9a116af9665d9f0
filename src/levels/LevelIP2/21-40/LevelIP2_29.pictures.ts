import {
  type Art,
  bubble,
  card,
  draw,
  fill,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

const princess = (options: PersonOptions) => person('princess', 370, options);
const friend = (options: PersonOptions) =>
  person('princess', 340, { colour: 'purple', hair: 'updo', hairColour: 'wood', ...options });

const crown = draw('👑', 120);
/** The crown, heaped with shaved ice and syrup. */
const crownOfIce = group(
  melt(oval(84, 84, 'ice').at(-22, 26), oval(84, 84, 'ice').at(22, 26), oval(78, 78, 'ice').at(0, 58)).ink(),
  fill('M-40 -58Q-34 -100 0 -100T40 -58Q28 -40 18 -60Q8 -30 -4 -58Q-16 -34 -24 -60Q-32 -44 -40 -58Z', 'rose').plain(),
  draw('👑', 150).at(0, -40),
).scale(0.8);
const sceptre = group(
  rect(16, 130, 'gold', 6).ink().at(0, -30),
  oval(54, 54, 'rose').ink().at(0, 50),
  draw('⭐', 46).at(0, 94),
).withSpots({ grip: [0, -30] });
/** The thing in a block of ice. */
const frozen = (thing: Art, width: number, height: number) =>
  frame(
    width,
    height,
    thing,
    rect(width - 8, height - 8, 'sea', 26)
      .ink()
      .fade(0.55),
    stroke(`M${20 - width / 2} -20V${30 - height / 2}`, 9, 'white').plain(),
  );

/** The ice when somebody rubs it: it is ticklish. */
const tickled = (thing: Art, width: number, height: number) =>
  withFace(frozen(thing, width, height), 'happy', { width: 110 });

export const pictures = {
  /** An ice cave. From its ceiling hangs the ice round the sceptre. */
  bg: card(
    group(
      place('cave', 852, 820, { ground: 0.42, colouring: 'icy' }),
      fill(
        'M-150 0Q-96 24 -84 96L-74 300Q-66 262 -40 266Q-20 270 -4 334Q14 268 40 264Q66 262 76 292L86 90Q96 30 160 0Z',
        '#B5DDF3',
      )
        .plain()
        .at(45, 410),
    ).crop(852, 820),
    0,
  ).endsAt(),
  cracks: stroke('M-50 -40L-20 -10L-34 18L0 8L22 40M-20 -10L14 -30L48 -24M0 8L44 12', 6, 'white').plain(),
  crown1: frozen(crown, 180, 160),
  crownTickled: tickled(crown, 180, 160),
  crown2: frame(180, 160, crown),
  mace1: frozen(sceptre, 150, 240),
  maceTickled: tickled(sceptre, 150, 240),
  mace2: frame(150, 240, sceptre),
  ...states({
    role: princess({ face: 'sad', pose: 'wave', without: ['hat'] }),
    roleCrowned: princess({ face: 'happy', pose: 'cheer', hold: sceptre }),
  }),
  ...states({
    beier: friend({ face: 'freeze', pose: 'fold' }),
    friendStartled: friend({ face: 'wow', pose: 'fold' }),
    /** She eats the shaved ice out of her own crown. */
    friendDining: friend({ face: 'yum', hold: crownOfIce, pose: 'carry', without: ['hat'] }),
    friendGlad: friend({ face: 'yum', hold: draw('🍧', 84) }),
  }),
  /** "Brilliant! Off to the ball!" */
  bubble: bubble('太好啦，舞会走起！', 'left'),
  /** "A hairpin is no use. Knock with your finger!" */
  hairpin: bubble('发簪太细，用手敲！', 'right'),
  /** "Don't waste the crushed ice!" */
  waste: bubble('碎冰可别浪费！', 'right'),
  /** "Frozen solid. Knock at it!" */
  solid: bubble('冻牢了，得敲！', 'right'),
  /** "What a nice bowl!" */
  niceBowl: bubble('好碗！', 'right'),
  /** "One more block. Knock!" */
  oneMore: bubble('还有一块，敲！', 'right'),
  /** "You paused, and it froze again!" */
  refrozen: bubble('手一停，又冻上了！', 'right'),
};
