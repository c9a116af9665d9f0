import {
  animal,
  box,
  bubble,
  draw,
  type Face,
  frame,
  group,
  type PersonOptions,
  person,
  picnicCloth,
  placeCard,
  states,
  word,
} from '#draw';

// Three friends round a picnic, each on a sheet of one size whose middle is the figure's origin.
const girl = (face: Face) => frame(260, 300, person('girl', 280, { face, pose: 'sit' }).ink());
const boy = (face: Face, more: PersonOptions = {}) =>
  frame(220, 310, person('boy', 285, { face, pose: 'kneel', ...more }).ink());
const kid = (face: Face, more: PersonOptions = {}) =>
  frame(
    220,
    310,
    person('kid', 285, { face, pose: 'kneel', ...more })
      .flip()
      .ink(),
  );

export const pictures = {
  playground: placeCard('playground', { ground: 0.58 }, picnicCloth(330, 150, { slant: 50 }).at(0, -265)),
  icon: girl('talk'),
  girlStaring: girl('wow'),
  girlSly: girl('sly'),
  girlPuzzled: girl('puzzled'),
  boy: boy('smile'),
  boyStaring: boy('wow'),
  /** The boys look up: at the apple behind the girl, or as if they knew nothing. */
  boySly: boy('sly', { look: 'up' }),
  boyPuzzled: boy('puzzled'),
  kid: kid('smile'),
  kidStaring: kid('wow'),
  kidSly: kid('sly', { look: 'up' }),
  kidPuzzled: kid('puzzled'),
  ...states({
    apple: draw('🍎', 78),
    /** Its worm: "Psst!" */
    appleInhabited: group(
      animal('worm', 84, { face: 'wink' }).at(0, 50),
      draw('🍎', 78),
      word('嘘！', 32, { colour: 'red', rim: 'white' }).at(0, 126),
    ),
  }),
  boxOpen: box(96, { open: true }),
  boxShut: box(96),
  /** "None of us can see it!" */
  nobodySees: bubble('咦？谁都\n看不见啦！', 'left'),
  /** "Where has the apple gone?" */
  whereIsIt: bubble('苹果呢？', 'right'),
  whereIsItLeft: bubble('苹果呢？', 'left'),
};
