import { animal, bubble, cloud, draw, group, type PersonOptions, person, placeCard, states } from '#draw';

const HEIGHT = 330;
const fairy = (options: PersonOptions) => person('fairy', HEIGHT, options);
/** The fairy without her floating ribbon. */
const passerBy = (options: PersonOptions) =>
  person('woman', HEIGHT, { clothes: 'robe', colour: 'pink', hair: 'updo', extra: ['flower'], ...options });

export const pictures = {
  hills: placeCard('hills', { ground: 0.3, colouring: 'morning' }),
  ...states({
    girl1: passerBy({ face: 'smile' }),
    fairyShrugging: passerBy({ face: 'puzzled' }),
    girl2: fairy({ face: 'smile' }),
    girl3: fairy({ face: 'happy', pose: 'cheer' }),
  }),
  /** Her everyday coat. */
  clothes: person('woman', HEIGHT, { only: 'top', clothes: 'coat', colour: 'tan', second: 'rose' }),
  cloud1: cloud(300),
  cloud2: cloud(300),
  stick1: draw('🪄', 120),
  stick2: draw('🪄', 120).flip(),
  rabbit: animal('rabbit', 130, { face: 'wow' }),
  /** "I can't rise in this heavy coat." */
  heavy: bubble('大衣太沉啦', 'left'),
  /** "I'm about to float!" */
  light: bubble('要飘起来啦', 'left'),
  /** "That's only conjuring!" */
  conjuring: bubble('这是变戏法', 'left'),
  /** The rabbit on its own little ladder. */
  ladder: group(draw('🪜', 120).at(0, -60), animal('rabbit', 120, { face: 'happy' }).at(0, 50)),
  /** "Wait for me!" */
  waitForMe: bubble('等等我！', 'right'),
};
