import {
  type Art,
  animal,
  bubble,
  bust,
  cabinet,
  card,
  draw,
  type Face,
  fill,
  group,
  melt,
  person,
  place,
  rect,
  remote,
  states,
  type TvOptions,
  tv,
  word,
} from '#draw';

/** A television on its cabinet. */
function tvSet(options: TvOptions) {
  const stand = cabinet(250, { colour: 'wood' });
  const [x, y] = stand.spot('top');
  return group(stand, tv(290, options).at(x - 17, y + 112));
}

/** What a television of this size shows on its screen. */
const onScreen = (...parts: readonly Art[]) => group(rect(209, 151, 'sky'), ...parts).crop(209, 151);
/** A boy who sits in an empty television and reads the news. */
const newsreader = (face: Face) =>
  onScreen(
    bust('boy', 96, { face }).at(0, -10),
    rect(209, 34, 'crimson').at(0, -60).plain(),
    word('新闻联播中', 24, { colour: 'white' }).at(0, -60),
  );

const feaster = animal('dog', 190, { pose: 'sit', face: 'yum' });

export const pictures = {
  livingRoom: card(place('livingRoom', 2556, 820)),
  ...states({
    tv: tvSet({ on: false }),
    program: tvSet({ content: group(rect(210, 152, 'lime'), draw('🦴', 100)) }),
    /** "The End." */
    /** "The bone is stolen!" */
    programNews: tvSet({
      content: group(
        rect(210, 152, 'sky'),
        bust('boy', 80, { face: 'shock' }).at(0, 24),
        rect(210, 46, 'crimson').at(0, -52).plain(),
        word('骨头被偷了！', 33, { colour: 'white' }).at(0, -52),
      ),
    }),
    programOver: tvSet({ content: group(rect(210, 152, 'lime'), word('剧终', 64, { colour: 'white' })) }),
  }),
  ...states({
    boy1: newsreader('talk'),
    boy2: newsreader('shock'),
    boy3: person('boy', 190, { pose: 'run', face: 'scared' }).flip(),
  }),
  bone: draw('🦴', 100),
  remote: remote(150).turn(80),
  /** A wooden table with a cloth that hangs down to the floor in front. */
  table: group(
    ...[-150, 150].map((x) => rect(24, 140, 'bark', 4).ink().at(x, -12)),
    fill('M-140 -130H140L172 -71V-53H-172V-71Z', 'wood', 4).ink(),
    melt(
      fill('M-104 -130H104L126 -71H-126Z', 'pink'),
      fill('M-126 -71H126V82Q105 98 84 82T42 82T0 82T-42 82T-84 82T-126 82Z', 'rose'),
    ).ink(),
  ),
  /** A tablet with an empty battery. */
  ipad: group(rect(160, 112, 'coal', 16), rect(134, 90, 'plum', 6).plain(), draw('🪫', 56)),
  newspaper: draw('📰', 180),
  ...states({
    dog: animal('dog', 190, { pose: 'sit', face: 'bored' }),
    dogHoping: animal('dog', 190, { pose: 'sit', face: 'wow' }),
    dogHappy: animal('dog', 190, { pose: 'sit', face: 'happy' }),
    dogSuspect: group(
      animal('dog', 190, { pose: 'sit', face: 'shock' }).ink(),
      draw('🦴', 92)
        .turn(45)
        .at(...feaster.spot('mouth')),
    ),
    dogFeasting: group(
      feaster.ink(),
      draw('🦴', 92)
        .turn(45)
        .at(...feaster.spot('mouth')),
    ),
  }),
  /** "The button is broken!" */
  noButton: bubble('按键早坏啦', 'left'),
  /** The cabinet: "The key is locked in!" */
  lockedIn: bubble('钥匙锁里头了！', 'left'),
  /** "'The Bone': the last episode!" */
  finale: bubble('《骨头》大结局！', 'right'),
  /** "Don't carry me about, press me!" */
  pressMe: bubble('别搬，按我呀！', 'middle'),
};
