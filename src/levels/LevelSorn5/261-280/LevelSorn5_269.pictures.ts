/*
 * Draws a conjuring show: the lit stage, the magic box, the magician, two spectators, a chair and
 * the speech bubbles. The box and the magician have a picture for before and one for after the
 * trick, and the two are meant to change together.
 */
import { box, bubble, bust, chair, draw, group, oval, type PersonOptions, person, placeCard, states } from '#draw';

const magician = (options: PersonOptions) =>
  person('man', 290, { clothes: 'suit', colour: 'purple', hat: '🎩', ...options });

/**
 * Spreading false adds nothing, so the closed box gets no content. The man inside wears the
 * magician's purple suit but no hat, since the rabbit holds that.
 */
const magicBox = (open: boolean) =>
  group(
    box(125, {
      colour: 'purple',
      open,
      ...(open && { content: bust('man', 92, { face: 'wow', clothes: 'suit', colour: 'purple' }) }),
    }).ink(),
    draw('⭐', 44).at(0, -14),
  );

export const pictures = {
  stage: placeCard('stage', { ground: 0.55 }, oval(392, 176, 'lemon').plain().fade(0.8).at(0, -150)),
  /** The magic box, and who is in it after the trick. */
  ...states({ box: magicBox(false), boxOpen: magicBox(true) }),
  ...states({
    man2: magician({ pose: 'wave' }),
    magicianSwapped: person('rabbit', 270, {
      clothes: 'suit',
      colour: 'purple',
      holdLeft: '🎩',
      hold: '🪄',
      pose: 'lift',
      face: 'smug',
    }),
  }),
  ...states({
    girl: person('woman', 210, { pose: 'back' }),
    womanCheering: person('woman', 210, { pose: 'seated', face: 'wow' }),
  }),
  ...states({
    man1: person('uncle', 210, { pose: 'back' }),
    manCheering: person('uncle', 210, { pose: 'seated', face: 'happy' }),
  }),
  chair: chair(120, { colour: 'red' }),
  /** "Where is my magic box?" */
  whereIsBox: bubble('我的魔术箱呢？', 'middle'),
  /** "And where is the magician?" */
  whereIsHe: bubble('魔术师呢？', 'middle'),
  /** "I'm here to watch!" */
  spectator: bubble('我是来看表演的！'),
};
