import {
  type Art,
  animal,
  bubble,
  bust,
  curtain,
  draw,
  type Face,
  fill,
  frame,
  group,
  inBed,
  type PersonOptions,
  person,
  place,
  placeCard,
  rect,
  ring,
  states,
  type Who,
  word,
  zzz,
} from '#draw';

const sash = ring(122, 118, 8, 'white', 12).ink();
const atWindow = (inside: Art) => group(frame(116, 112, rect(130, 130, 'dusk').plain(), inside), sash);
const atHome = (who: Who, face: Face) => atWindow(bust(who, 68, { face }).at(0, -8));

/** A helper who means well, before and while his machine is on. */
const helper = (who: Who, look: PersonOptions) => {
  const busy = person(who, 255, { ...look, face: 'strain' });
  return {
    well: person(who, 255, { face: 'happy', ...look }),
    busy: group(busy, ...[-76, 84].map((x) => draw('⚡️', 54).at(x, 96))),
  };
};
const crier = helper('auntie', { pose: 'wave', hold: '📢', face: 'talk' });
const printer = helper('boss', { pose: 'carry', hold: '🖨️' });
const singer = helper('singer', { pose: 'wave', hold: '🎤' });

/** The electricity tiger, with a plug for a tail. */
function tiger(face: Face, pose: 'sit' | 'lie') {
  const beast = animal('tiger', pose === 'sit' ? 120 : 84, { face, pose, tailless: true });
  const plug = draw('🔌', 62).ink();
  return group(plug.turn(30).at(pose === 'sit' ? 52 : 56, pose === 'sit' ? -8 : 6), beast.ink());
}

export const pictures = {
  /** A house whose bedroom is open to view, above its windows and the street. */
  street: placeCard(
    'street',
    { ground: 0.27 },
    rect(494, 610, 'wallPink').ink().at(0, 93),
    place('room', 466, 300, { ground: 0.2, colouring: 'blue' }).at(0, 243),
    ...[90, -132].map((y) => rect(494, 16, 'wood', 4).ink().at(0, y)),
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
  crierAtHome: atHome('auntie', 'sleep'),
  printerAtHome: atHome('boss', 'sleep'),
  singerAtHome: atHome('singer', 'sleep'),
  ...states({ role_1: crier.well, crierBusy: crier.busy.at(31, 0) }),
  ...states({ role_3: printer.well, printerBusy: printer.busy }),
  ...states({ role_4: singer.well, singerBusy: singer.busy }),
  ...states({ tiger: tiger('sly', 'sit'), tigerFed: tiger('yum', 'sit'), tigerAsleep: tiger('sleep', 'lie') }),
  // "More power to eat, thanks!"
  thanks: bubble('又有电吃，谢啦！', 'middle'),
  // "As long as somebody uses power, I stay!"
  loyal: bubble('有人用电，我就不走！', 'left'),
  // "No power left? Then I'll go to sleep too."
  lament: bubble('没电吃？那我也睡了', 'left'),
};
