import { type AnimalOptions, animal, bubble, draw, type Face, group, placeCard, states } from '#draw';

const crocodile = (options: AnimalOptions) => animal('crocodile', 190, options);
const dog = (face: Face) => animal('dog', 190, { face, pose: 'sit' }).flip();

export const pictures = {
  savannah: placeCard('savannah', { ground: 0.5, colouring: 'evening' }),
  ...states({
    crocodile_body: crocodile({ open: true }),
    /** While somebody covers its eyes. */
    crocodileBlind: crocodile({ open: true, blink: true }),
    crocodileCrying: crocodile({ face: 'cry' }),
    crocodileBaffled: group(crocodile({ open: true, face: 'shock' }).ink(), bubble('是个玩具？', 'left').at(10, 150)),
    // The snap of its jaws.
    crocodile_mouth_1: crocodile({ open: true, face: 'angry' }),
    crocodile_mouth_2: crocodile({ face: 'angry' }),
    crocodile_mouth_3: crocodile({ open: true, face: 'sly' }),
    crocodile_mouth_4: crocodile({ face: 'smile' }),
  }),
  chicken_leg: draw('🍗', 120),
  ...states({
    dog: dog('worry'),
    dogGlad: dog('happy'),
  }),
  /** The drumstick, when the puppy squeezes it. */
  squeak: bubble('吱——吱！', 'left'),
  /** "I can see you!" */
  sees: bubble('我看见你了！', 'middle'),
};
