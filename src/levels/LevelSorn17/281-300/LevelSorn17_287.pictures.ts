import { beam, bubble, bulb, bust, card, type Face, fill, group, oval, place, rect, ring, states } from '#draw';

const cucumber = group(oval(46, 46, 'leaf'), oval(36, 36, '#E4F7C0'), ring(18, 18, 3, 'lime')).ink();
const curler = group(rect(56, 30, 'pink', 12), rect(6, 30, 'white').at(-10, 0), rect(6, 30, 'white').at(10, 0)).ink();

/** She is in the middle of her beauty treatment: green mud, cucumber and curlers. */
const lady = (face: Face) =>
  group(
    bust('auntie', 200, { face, skin: '#A9DB7A', clothes: 'pyjamas', colour: 'pink' }).ink(),
    cucumber.at(-68, -52),
    cucumber.at(68, -52),
    curler.turn(-35).at(-86, 96),
    curler.at(0, 128),
    curler.turn(35).at(86, 96),
  );

const eye = group(oval(44, 52, 'white'), oval(20, 24, 'ink').at(-4, 6)).plain();

export const pictures = {
  bedroom: card(place('bedroom', 510, 620, { ground: 0.2, colouring: 'lilac' })),
  ...states({ girl: lady('smug'), girlCross: lady('angry') }),
  lamp: group(rect(8, 56, 'coal').at(0, 50), fill('M-70 26Q-64 -26 0 -28Q64 -26 70 26Z', 'teal', 6)),
  ...states({ bulb1: bulb(92, { on: true }).turn(180).pad(10), bulb2: bulb(92).turn(180).pad(10) }),
  light: beam(300, 420),
  black: rect(514, 624, 'night', 30).plain().fade(0.96),
  eyes: group(eye.at(-40, 0), eye.at(40, 0)),
  /** "It's bright in here. Take a good look!" */
  invitation: bubble('这么亮堂，\n看仔细喽！', 'right'),
  /** "You don't mean it!" */
  flattery: bubble('你都没敢\n正眼看我！', 'right'),
  /** "Say that again!" */
  insult: bubble('你再说\n一遍？！', 'right'),
  /** "Then keep looking!" */
  evasion: bubble('那就看到\n知道为止！', 'right'),
  /** "And what are you giggling at?" */
  politeness: bubble('那你偷偷\n笑什么？', 'right'),
  /** "Now I'm as lovely as you like!" */
  inTheDark: bubble('这下想多美，\n就有多美！', 'right'),
};
