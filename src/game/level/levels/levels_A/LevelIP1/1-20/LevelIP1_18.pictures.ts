import { bubble, curtain, draw, group, oval, type PersonOptions, person, placeCard, rect, states } from '#draw';

const princess = (options: PersonOptions) =>
  person('princess', 330, { colour: 'teal', second: 'lemon', hairColour: 'hair', ...options });
const present = draw('🎁', 90);

export const pictures = {
  land: placeCard('library', { ground: 0.36 }),
  ...states({
    girl1: princess({ pose: 'carry', face: 'shy', hold: present }),
    princessAnnoyed: princess({ pose: 'carry', face: 'pout', hold: present }),
    girl2: princess({ pose: 'carry', face: 'angry', hold: present }),
    princessGiving: princess({ pose: 'carry', face: 'happy', hold: present }),
  }),
  /** A folding screen on wheels. */
  curtain: group(
    ...[-115, 115].map((x) => oval(26, 26, 'coal').ink().at(x, -226)),
    curtain(290, 430, 'amber').ink(),
    rect(312, 18, 'wood', 8).ink().at(0, 216),
    rect(312, 14, 'wood', 6).ink().at(0, -212),
  ),
  /** "I'm still in view!" */
  coverMe: bubble('哎呀，还看得见我！', 'left'),
  /** "You out there: no peeping either!" */
  youToo: bubble('屏幕外的你，也不许看！', 'left'),
  /** "Surprise! It's for you!" */
  forYou: bubble('惊喜！送给你的！', 'left'),
};
