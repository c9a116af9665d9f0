import {
  type AnimalOptions,
  animal,
  bubble,
  burst,
  bush,
  draw,
  group,
  magnifier,
  placeCard,
  states,
  word,
} from '#draw';

const pony = (options: AnimalOptions) => animal('horse', 430, { colour: 'tan', second: 'bark', ...options });
const blind = pony({ face: 'smile' });

export const pictures = {
  farm: placeCard('farm', { ground: 0.42, colouring: 'morning' }),
  ...states({
    twilightsparkle: pony({ face: 'worry' }),
    ponyStraining: pony({ face: 'strain' }),
    ponyPouting: pony({ face: 'pout' }),
    ponyRelieved: pony({ face: 'smug' }),
    /** The crown has slipped over his eyes. */
    ponyBlind: group(blind.ink(), draw('👑', 165).at(...blind.spot('eyes'))),
  }),
  crown: draw('👑', 150),
  ...states({
    bush: bush(180),
    /** The chick searches for it: "Strange, where's the crown?" */
    bushSearching: group(
      animal('chick', 170, { face: 'puzzled' }).at(0, 92).ink(),
      magnifier(120).at(-92, 96),
      bush(180),
      bubble('咦，皇冠呢？', 'right').at(-70, 226),
    ),
    /** A chick looks out of the bush, with the crown on its head. */
    bushCrowned: group(animal('chick', 120, { face: 'smug' }).at(0, 62), draw('👑', 84).at(-10, 142), bush(180)),
  }),
  /** "You and I can both see it!" */
  inView: bubble('你我都看得见！', 'left'),
  /** "Now only you can see it!" */
  onlyYou: bubble('只剩你看得见啦！', 'left'),
  /** "A bit of it still sticks out!" */
  sticksOut: bubble('还露着一截呢！', 'left'),
  /** "It was coming loose! Faster, don't stop!" */
  almost: bubble('刚松了点！\n再快些，别停！', 'left'),
  /** "Ouch! It sits tight, knock it loose first!" */
  stuck: bubble('哎哟！卡得太紧，\n得先敲松！', 'left'),
  /** "I don't wear straw hats!" */
  strawHat: bubble('我不戴草帽！', 'left'),
  /** "Hush! Only you know where it is!" */
  secret: bubble('嘘，只有你\n知道在哪儿！', 'left'),
  /** The crown gives way: "Crack!" */
  crack: burst(100, { content: word('咔', 42) }),
};
