/*
 * Draws the dance-hall level: a palace card, a banner, a striped barrier, and the guests in their
 * changing moods. Small helpers fix a guest's size and clothes, so the states of one guest differ
 * mainly in pose, face and what they hold. The scene in LevelKa9_65.ts looks these pictures up by
 * their keys as strings, so a key must change in both places.
 */
import {
  bubble,
  draw,
  group,
  hugPillow,
  musicNotes,
  type PersonOptions,
  panel,
  person,
  placeCard,
  rankBadge,
  rect,
  states,
  stewardCap,
  wearing,
  word,
} from '#draw';

const banner = (text: string) => group(panel(290, 84, 'red', 16).ink(), word(text, 52, { colour: 'lemon' }));

/**
 * The options are spread last, so a caller can override even the robe or its colours, but not the
 * size of 228.
 */
const dowager = (options: PersonOptions) =>
  person('grandma', 228, { clothes: 'robe', colour: 'gold', second: 'red', ...options });
/** A prince of the Qing court, in a round cap with a red knob. */
const prince = (colour: 'cyan' | 'navy', options: PersonOptions) =>
  wearing(
    stewardCap(colour === 'cyan' ? 'blue' : 'coal', 'gold'),
    rankBadge('red', '🐉'),
  )(person('man', 228, { clothes: 'robe', colour, second: 'gold', ...options }));
/**
 * Colour alone tells the two princes' outfits apart: cyan brings the blue cap, navy the coal one.
 */
const eighth = (options: PersonOptions) => prince('cyan', options);
const fifth = (options: PersonOptions) => prince('navy', options);

/**
 * The banner first reads "Idiom Ball" and later the idiom itself. On the barrier, red stripes 24
 * wide sit 48 apart, which leaves white gaps of 24 between them.
 */
export const pictures = {
  palace: placeCard('palace', { ground: 0.6 }),
  button: panel(190, 76, 'lemon', 22).ink(),
  ...states({ banner: banner('成语舞会'), bannerIdiom: banner('格格不入') }),
  ...states({
    dowager: dowager({ pose: 'fold', face: 'calm' }),
    dowagerDancing: dowager({ pose: 'cheer', face: 'happy', hold: '🎤' }),
  }),
  ...states({
    eighth: eighth({ face: 'yawn', hold: hugPillow('lemon').scale(0.5) }),
    eighthEnvious: eighth({ pose: 'stand', face: 'wow', look: 'down' }),
    eighthDancing: eighth({ pose: 'jump', face: 'wink' }),
  }),
  ...states({
    fifth: fifth({ face: 'whistle', hold: draw('🧹', 110) }),
    fifthEnvious: fifth({ pose: 'stand', face: 'shock', look: 'left' }),
    fifthDancing: fifth({ pose: 'cheer', face: 'happy', hold: '🎸' }),
  }),
  ...states({
    princess: person('empress', 228, { pose: 'wave', face: 'smug' }),
    princessPartying: group(
      person('empress', 208, { pose: 'dance', face: 'happy' }).ink().at(0, -10),
      musicNotes(64).at(-84, 70),
    ),
    princessBarred: person('empress', 228, { pose: 'shrug', face: 'shock' }),
  }),
  /** "Bar me too, please!" */
  barMeToo: bubble('也拦拦\n我呗！', 'right'),
  barrier: group(
    ...[-80, 80].map((x) => rect(14, 76, 'wood', 4).at(x, -14).ink()),
    rect(200, 34, 'white', 6).ink(),
    ...[-72, -24, 24, 72].map((x) => rect(24, 34, 'red').at(x, 0).plain()),
  ),
};
