import { animal, bubble, bust, draw, type Face, frame, group, house, person, placeCard, rect, states } from '#draw';

const home = house(400);
const [windowX, windowY] = home.spot('window');

/** A runner in sportswear who is out of breath. */
export const runner = person('jogger', 290, { pose: 'run', face: 'hot' });

const dog = (face: Face, open = false) => animal('dog', 190, { pose: 'sit', face, open });

export const pictures = {
  garden: placeCard('garden', { ground: 0.56 }),
  ...states({
    house: home,
    /** She looks out of the window. */
    houseOccupied: group(
      home,
      frame(92, 92, rect(92, 92, 'sky').plain(), bust('jogger', 74, { face: 'happy' }).at(0, -22)).at(windowX, windowY),
    ),
  }),
  ...states({ dog: dog('happy'), dogBarking: dog('talk', true), dogPuzzled: dog('puzzled') }),
  bark: bubble('汪！汪！', 'right'),
  /** The dog thinks of its ball. */
  plea: bubble(draw('🥎', 60), 'right'),
  ...states({ girl: runner, girlTerrified: person('jogger', 290, { pose: 'coverMouth', face: 'scared' }) }),
};
