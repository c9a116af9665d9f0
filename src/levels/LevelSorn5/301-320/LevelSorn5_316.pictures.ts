import {
  animal,
  bubble,
  bust,
  draw,
  fill,
  frame,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
} from '#draw';

const man = (options: PersonOptions) => person('uncle', 330, options);
const hole = fill('M-55 65V0A55 60 0 0 1 55 0V65Z', 'night');
/** A little door on two hinges, with a knob. */
const hatch = group(
  rect(126, 140, 'wood', 10),
  rect(94, 108, 'amber', 8),
  ...[-40, 40].map((y) => rect(40, 18, 'stone', 6).at(-50, y)),
  oval(24, 24, 'gold').at(38, 0),
);

export const pictures = {
  room: placeCard('room', { ground: 0.32, colouring: 'mint' }),
  /** A door with a mouse hole, whose middle lies 100 below the door's. */
  door: group(
    rect(200, 350, 'bark', 8),
    rect(176, 338, 'wood', 6).at(0, -4),
    ...[-42, 42].map((x) => rect(64, 130, 'tan', 6).at(x, 75)),
    hole.at(0, -100),
  ),
  doorClose: frame(278, 150, hatch),
  /** Behind the hatch a cat is asleep. */
  doorOpen: frame(
    278,
    150,
    group(hole.ink(), animal('cat', 90, { pose: 'lie', face: 'sleep' }).at(0, -22), hatch.scale(0.8).at(-78, 0)),
  ),
  ...states({
    man: man({ face: 'puzzled', pose: 'think' }),
    manAnnoyed: man({ face: 'pout', pose: 'hips' }),
    manHappy: man({ face: 'happy', pose: 'cheer' }),
  }),
  ...states({ mouse: animal('mouse', 84, { face: 'sly' }), mouseLaughing: animal('mouse', 84, { face: 'happy' }) }),
  scissors: draw('✂️', 110),
  shield: group(draw('🛡️', 155), draw('🐱', 80).at(0, 12)),
  /** The cat behind the hatch, as long as it is shut. */
  snore: bubble('呼噜……', 'right'),
  /** The cat has woken up with the mouse on its head, and fills the hole from behind. */
  sleeper: group(
    hole.scale(1.35).ink(),
    bust('cat', 112, { face: 'smug' }).endsAt('bottom').at(0, -30),
    animal('mouse', 64, { face: 'shock' }).ink().at(0, 44),
  ),
  /** The mouse: "There's one here too!" */
  wrongDoor: bubble('这边也有猫！', 'middle'),
  /** The mouse, to the scissors: "Cut it a bit larger for me!" */
  larger: bubble('帮我把洞剪大点！', 'left'),
  /** "A cat? Run!" */
  flight: bubble('有猫！快跑！', 'left'),
};
