import { animal, bubble, burst, card, type Face, glass, group, markerRing, oval, place, states, word } from '#draw';

const full = glass(130, { level: 0.65, liquid: 'white' });
const cat = (face: Face) => animal('cat', 230, { face, pose: 'sit' }).flip();

export const pictures = {
  picture: card(place('livingRoom', 506, 396, 0.4)),
  ...states({
    cat: cat('smile'),
    catLonging: cat('pout'),
    catLapping: cat('yum'),
    catPuzzled: cat('puzzled'),
    catGlad: cat('happy'),
  }),
  /** "So thirsty!" and "So tasty!", which differ in a single stroke or two. */
  text_1: bubble(word('好渴啊！', 44).plain()),
  text_2: bubble(word('好喝啊！', 44).plain()),
  /** Its dark edge tells the white milk from the empty glass. */
  milk_1: group(
    full.ink(),
    oval(66, 12, 'white')
      .ink()
      .at(...full.spot('surface')),
  ),
  milk_2: glass(130),
  circle: markerRing(200, 156),
  /** "Burp!" */
  burp: burst(150, { content: word('嗝', 60) }),
};
