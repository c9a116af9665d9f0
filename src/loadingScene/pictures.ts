import { type Art, card, draw, group, person, place } from '#draw';

export const pictures: Record<string, Record<string, Art>> = {
  LoadingScene: {
    page: group(
      card(place('hills', 510, 600, 0.3)),
      person('grandpa', 290).at(0, -110),
      person('girl', 250, { pose: 'wave', face: 'happy' }).at(-150, -200),
      person('boy', 270, { pose: 'cheer', face: 'happy' }).at(140, -200),
    ),
    question: draw('❓', 130),
    rabbit: person('rabbit', 110, { pose: 'run', face: 'happy' }),
    dog: person('dog', 110, { pose: 'run', face: 'happy' }),
  },
};
