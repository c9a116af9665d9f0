import {
  animal,
  bubble,
  draw,
  egg,
  type Face,
  group,
  melt,
  nest,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
  sweat,
} from '#draw';

const plinth = melt(rect(230, 26, 'stone', 6).at(0, 38), rect(190, 66, 'silver'), rect(230, 26, 'stone', 6).at(0, -38));
/** A street artist who is painted like a statue. He sweats. */
const statue = (face: Face) =>
  group(
    plinth.ink().at(0, -225),
    person('groom', 390, { face, pose: 'hips', look: 'up' }).grey().ink().at(0, 18),
    sweat(44).at(78, 130),
  ).standing();
const visitor = (options: PersonOptions) => person('auntie', 360, { look: 'left', ...options });
const startled = visitor({ face: 'shock' });
/** The camera, hanging by its strap. Its origin is the chest. */
const camera = group(stroke('M-24 -26L-12 14M24 -26L12 14', 6, 'coal'), draw('📷', 66).ink().at(0, -28));

export const pictures = {
  park: placeCard('park', { ground: 0.4 }),
  ...states({
    boy: statue('smile'),
    /** His closed eyes, laid over him to blink. */
    eye: statue('blink'),
    statueTalking: statue('talk'),
    /** He is ticklish. */
    statueTickled: statue('happy'),
    /** With an egg on his head. */
    statueTrapped: statue('scared'),
  }),
  ...states({
    girl: visitor({ face: 'smile', hold: '📷' }),
    visitorCheering: visitor({ face: 'wow', hold: '📷' }),
    visitorStartled: group(startled.ink(), camera.at(...startled.spot('chest'))),
  }),
  ...states({
    pigeon: animal('sparrow', 84, { pose: 'sit', face: 'sleep', colour: 'silver' }),
    pigeonOffended: animal('sparrow', 84, { pose: 'fly', face: 'shock', colour: 'silver' }),
  }),
  bubble1: bubble('我是石头做的', 'left'),
  bubble2: bubble('真的是石头', 'left'),
  bubble3: bubble('石头也会说话', 'left'),
  bubble4: bubble('你看我眼睛……', 'left'),
  /** "Oh no, I've blinked!" */
  help: bubble('糟糕，眨眼了！', 'left', 'lemon'),
  /** The pigeon: "I sit on him every day: real stone!" */
  witness: bubble('我天天蹲，\n保证是石头！', 'left'),
  egg: egg(54),
  /** The pigeon's, on his crown. */
  nest: nest(120, 42, { only: 'front' }),
  /** "Don't move! My egg!" */
  freeze: bubble('别动！我的蛋！', 'left'),
};
