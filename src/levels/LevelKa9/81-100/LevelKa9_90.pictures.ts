import {
  type Art,
  bubble,
  bust,
  curtain,
  type Face,
  fill,
  frame,
  group,
  inBed,
  melt,
  oval,
  type PersonOptions,
  person,
  place,
  placeCard,
  rect,
  ring,
  states,
  type Who,
  withFace,
  word,
  zzz,
} from '#draw';

const sash = ring(122, 118, 8, 'white', 12).ink();
const atWindow = (inside: Art) => group(frame(116, 112, rect(130, 130, 'lemon').plain(), inside), sash);
const atHome = (who: Who, face: Face) => atWindow(bust(who, 68, { face }).at(0, -8));

/** A busy helper, before and while he sneezes. */
const helper = (who: Who, look: PersonOptions) => ({
  well: person(who, 255, { face: 'happy', ...look }),
  sneezing: person(who, 255, { ...look, face: 'sneeze' }),
});
const crier = helper('auntie', { pose: 'wave', hold: '📢', face: 'talk' });
const visitor = helper('boss', { pose: 'carry', hold: '🎁' });
const fan = helper('singer', { pose: 'wave', hold: '🎉' });

function germ(face: Face) {
  const knob = melt(rect(10, 26, 'green').at(0, 39), oval(19, 19, 'green').at(0, 51));
  const knobs = [0, 45, 90, 135, 180, 225, 270, 315].map((degrees) => knob.turn(degrees));
  return withFace(melt(...knobs, oval(78, 78, 'lime')), face, { width: 66 });
}

export const pictures = {
  /** A house whose bedroom is open to view, above its windows and the street. */
  street: placeCard(
    'street',
    { ground: 0.27 },
    rect(494, 560, 'wallPink').ink().at(0, 118),
    place('room', 466, 300, { ground: 0.2, colouring: 'blue' }).at(0, 243),
    rect(494, 16, 'wood', 4).ink().at(0, 90),
  ),
  role_2: inBed('dad', 380),
  sleeperHonoured: inBed('dad', 380, { face: 'wow' }),
  snore: zzz(80),
  pennant: group(
    fill('M-62 -62H62V42L0 70L-62 42Z', 'red', 4),
    rect(148, 10, 'gold', 5).at(0, 64),
    word('躺着\n立功', 38, { colour: 'yellow' }).at(0, 8),
  ),
  windowShut: atWindow(group(...[-29, 29].map((x) => curtain(58, 112, 'sea').at(x, 0))).fade(0.6)),
  crierAtHome: atHome('auntie', 'wink'),
  visitorAtHome: atHome('boss', 'happy'),
  fanAtHome: atHome('singer', 'yum'),
  ...states({ role_1: crier.well, crierSneezing: crier.sneezing }),
  ...states({ role_3: visitor.well, visitorSneezing: visitor.sneezing }),
  ...states({ role_4: fan.well, fanSneezing: fan.sneezing }),
  ...states({ germ: germ('sly'), germDelighted: germ('love'), germLonely: germ('cry') }),
  // "Thanks for the free ride!"
  thanks: bubble('搭个便车，谢啦！', 'middle'),
  // "Where is everybody? I'm bored to death!"
  lament: bubble('人呢？闷死我了！', 'left'),
};
