import {
  type Art,
  card,
  type Face,
  fill,
  frame,
  group,
  inBed,
  melt,
  oval,
  person,
  place,
  rect,
  states,
  withFace,
  word,
  zzz,
} from '#draw';

/** One of the four choices: a small card with a caption. */
const choice = (ground: Art, caption: string, ...figures: readonly Art[]) =>
  card(
    frame(244, 350, ground, ...figures, rect(250, 62, 'white').ink().at(0, -148), word(caption, 34).at(0, -146)),
    22,
  );

const crier = (face: Face) =>
  choice(
    place('street', 244, 350, 0.4),
    '上街宣传',
    person('auntie', 240, { face, pose: 'wave', hold: '📢' }).at(-12, 10),
  );

const visitor = (face: Face) =>
  choice(
    place('village', 244, 350, 0.4),
    '挨家慰问',
    person('boss', 240, { face, pose: 'carry', hold: '🎁' }).at(0, 10),
  );

const fans = (face: Face) =>
  choice(
    place('park', 244, 350, 0.4),
    '聚会加油',
    person('jogger', 215, { face, pose: 'cheer' }).ink().at(-52, 0),
    person('neighbour', 215, { face, pose: 'cheer' }).ink().at(52, -4),
  );

const sleeper = (face: Face, ...honours: readonly Art[]) =>
  choice(
    place('room', 244, 350, { ground: 0.4, colouring: 'blue' }),
    '在家躺着',
    inBed('dad', 236, { face }).at(0, -42),
    ...honours,
  );

function germ(face: Face) {
  const knob = melt(rect(8, 24, 'green').at(0, 36), oval(17, 17, 'green').at(0, 48));
  const knobs = [0, 45, 90, 135, 180, 225, 270, 315].map((degrees) => knob.turn(degrees));
  return withFace(melt(...knobs, oval(72, 72, 'lime')), face, { width: 60 });
}

const pennant = group(
  fill('M-62 -62H62V42L0 70L-62 42Z', 'red', 4),
  rect(148, 10, 'gold', 5).at(0, 64),
  word('躺着\n立功', 36, { colour: 'yellow' }).at(0, 8),
);

export const pictures = {
  role_1: crier('talk'),
  crierSneezing: crier('sneeze'),
  role_2: sleeper('sleep', zzz(80).at(-20, 70)),
  sleeperHonoured: sleeper('wow', pennant.at(28, 95)),
  role_3: visitor('happy'),
  visitorSneezing: visitor('sneeze'),
  role_4: fans('happy'),
  fansSneezing: fans('sneeze'),
  ...states({ germ: germ('sly'), germDelighted: germ('love'), germBored: germ('cry') }),
  lament: word('“都不出门，闷死我了！”', 32),
};
