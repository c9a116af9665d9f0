import {
  animal,
  bubble,
  bucket,
  type Colour,
  crack,
  draw,
  type Face,
  frame,
  group,
  hammer,
  house,
  lastWord,
  oval,
  placeCard,
  row,
  signpost,
  sparkles,
  splash,
  states,
  withFace,
  word,
} from '#draw';

/** A house with a face in place of its gable window. */
const moody = (walls: Colour, roof: Colour, face: Face) =>
  withFace(group(house(400, { walls, roof }), oval(104, 104, walls).plain().at(0, 64)).ink(), face, {
    at: [0, 62],
    width: 128,
  });
const old = (face: Face) => group(moody('tan', 'stone', face), crack(90).at(-90, -40));

/** A mouse that looks for a home, with its suitcase. */
const tenant = (face: Face, height = 92) => {
  const mouse = animal('mouse', height, { face }).flip();
  const [x, y] = mouse.spot('back');
  return group(
    mouse,
    draw('🧳', height * 0.5)
      .tint('wood')
      .at(x - height * 0.16, y + height * 0.06),
  );
};

export const pictures = {
  hills: placeCard('hills', { ground: 0.5 }),
  ...states({
    home: old('sad'),
    homeDented: group(old('dizzy'), crack(150).at(60, -10), crack(110).at(-20, -100)),
    homeSmeared: group(old('sick'), splash(150, 'purple').at(66, -66)),
    homeSmug: group(moody('#FFE7B8', '#F0604D', 'smug'), sparkles(120).at(-170, 150), sparkles(100).at(180, 80)),
    homeNew: group(moody('#FFE7B8', '#F0604D', 'happy'), sparkles(120).at(-170, 150), sparkles(100).at(180, 80)),
  }),
  board: signpost(230, 170, word('', 40)),
  ...states({
    tips: frame(210, 90, word('旧家', 44)),
    /** Half of the character for "new" is another: now it reads "in-laws". */
    tipsHalfWritten: frame(210, 90, row([word('亲', 44, { colour: 'purple' }), word('家', 44)], 0)),
    tipsRubbed: frame(210, 90, word('家', 44).at(22, 0)),
  }),
  title1: word('怎样让旧家快速变成', 40),
  title2: lastWord(96, 76, '新家', 40, 'ink'),
  ...states({ tenant: tenant('bored'), tenantAppalled: tenant('shock') }),
  ...states({ tenantHappy: tenant('happy', 140), tenantStunned: tenant('shock', 140) }),
  /** "An old home? Not for me!" */
  refusal: bubble('旧家？我不住！', 'left'),
  /** "In-laws? Half a character is missing!" */
  halfWritten: bubble('亲家？还差半个字！', 'left'),
  /** "Whose home?" */
  whoseHome: bubble('谁的家呀？', 'left'),
  /** "New home, new rent!" */
  rent: bubble('新家，房租翻倍！', 'left'),
  /** "I'll take it!" */
  moveIn: bubble('我租了！', 'right'),
  hammer: hammer(130),
  paint: group(bucket(110, { colour: 'purple' }), draw('🖌️', 80).at(20, 60)),
};
