import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  nest,
  type PersonOptions,
  panel,
  person,
  placeCard,
  rect,
  row,
  states,
  word,
} from '#draw';

const witch = (options: PersonOptions) =>
  person('woman', 380, { ...options, hair: 'long', clothes: 'gown', colour: 'plum', second: 'amber' });
/** The other twin has a nest with two chicks on her head. */
const nestWitch = (face: Face, chick: Face) => {
  const figure = witch({ face, pose: 'stand' });
  const sitting = animal('chick', 52, { face: chick });
  return group(
    figure.ink(),
    nest(104, 46, { content: row([sitting, sitting.flip()], 2) })
      .ink()
      .at(0, figure.spot('top')[1] + 14),
  );
};
/** The first twin, with a sign on her bare head: "Vacancy". */
const vacantWitch = () => {
  const figure = witch({ face: 'shy', pose: 'stand' });
  const sign = group(rect(10, 60, 'wood').at(0, -30), panel(104, 50, 'lemon', 8).at(0, 16), word('空房', 32).at(0, 16));
  return group(figure.ink(), sign.ink().at(0, figure.spot('top')[1] + 34));
};

export const pictures = {
  cave: placeCard('cave', { ground: 0.4 }),
  cauldron: draw('🫕', 130),
  ...states({
    girl1: witch({ face: 'smile', pose: 'stand' }),
    witchWinking: witch({ face: 'wink', pose: 'stand' }),
    witchStartled: witch({ face: 'shock', pose: 'stand' }),
    witchVacant: vacantWitch(),
    girl2: nestWitch('smile', 'sleep'),
    nestWinking: nestWitch('wink', 'sleep'),
    nestWitchProud: nestWitch('shy', 'happy'),
  }),
  /** A witch's hat, roomy enough for a nest. */
  hat: melt(
    fill(
      'M-66 24C-78 -40 -66 -104 -22 -142C0 -164 44 -176 70 -152C52 -148 48 -132 56 -108C70 -70 74 -30 66 24Z',
      'night',
      6,
    ),
    fill('M-104 30Q0 -6 104 30Q0 66 -104 30Z', 'night', 8),
    fill('M-66 16Q0 -6 66 16L70 -10Q0 -30 -70 -10Z', 'amber'),
    rect(26, 24, 'yellow', 4).at(0, 4),
  ),
  bird: animal('sparrow', 84, { pose: 'fly', face: 'happy' }),
  feather: draw('🪶', 76).turn(-30),
  magic: draw('🪄', 110),
  /** "The babies are awake!" */
  awake: bubble('宝宝醒啦！', 'middle'),
  /** "We are exactly alike!" */
  alike: bubble('我们一模一样～', 'middle'),
  /** "There's one more hat!" */
  oneMore: bubble('还有一顶帽子呢！', 'middle'),
  /** "So where's the difference? Point at it!" */
  pointAtIt: bubble('哪儿不一样？你指指！', 'middle'),
  /** "The wand's battery is flat!" */
  flat: bubble('魔杖没电啦！', 'middle'),
  /** "Oh dear, you've found us out!" */
  foundOut: bubble('哎呀，露馅了！', 'middle'),
};
