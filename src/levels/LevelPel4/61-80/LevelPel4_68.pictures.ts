import { bubble, coin, group, oval, type PersonOptions, person, placeCard, states } from '#draw';

const monk = (options: PersonOptions) =>
  group(oval(360, 90, 'amber').at(0, -245).ink(), person('monk', 560, { pose: 'sit', ...options }).ink());
const emperor = (options: PersonOptions) => person('emperor', 330, options);

export const pictures = {
  palace: placeCard('palace', { ground: 0.45 }),
  ...states({
    role: monk({ face: 'worry' }),
    rolePeeping: monk({ face: 'shock' }),
    roleShut: monk({ face: 'blink' }),
    roleCalm: monk({ face: 'calm' }),
  }),
  ...states({
    emperor: emperor({ pose: 'give', face: 'happy', hold: '💎' }),
    emperorPuzzled: emperor({ pose: 'shrug', face: 'puzzled' }).at(18, 0),
  }),
  money: coin(230),
  /** "It all glitters so!" */
  dazzled: bubble('到处金光闪闪！', 'middle'),
  /** "My eyelids are too thin: the light comes through!" */
  lidsTooThin: bubble('眼皮薄，还透光！', 'middle'),
  /** "There's plenty more!" */
  plenty: bubble('搬走还有！', 'left'),
};
