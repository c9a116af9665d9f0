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
    ponyPuzzled: pony({ face: 'puzzled' }),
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
  /** "I can still see it!" */
  inView: bubble('我还看得见它！', 'left'),
  /** "I can't see a thing! But you can!" */
  onlyMe: bubble('我是看不见了，\n可你们看得见！', 'left'),
  /** "It was coming loose! Faster, don't stop!" */
  almost: bubble('刚松了点！\n再快些，别停！', 'left'),
  /** "Ouch! It sits tight, knock it loose first!" */
  stuck: bubble('哎哟！卡得太紧，\n得先敲松！', 'left'),
  /** "I don't wear straw hats!" */
  strawHat: bubble('我不戴草帽！', 'left'),
  /** "Well hidden… Oh dear, I can't find it either!" */
  lost: bubble('藏得真好……\n糟了，我也找不到了！', 'left'),
  /** The crown gives way: "Crack!" */
  crack: burst(100, { content: word('咔', 42) }),
};
