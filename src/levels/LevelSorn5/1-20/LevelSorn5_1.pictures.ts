import {
  animal,
  bubble,
  bust,
  draw,
  type Face,
  frame,
  group,
  house,
  oval,
  person,
  placeCard,
  rect,
  states,
} from '#draw';

const home = house(400);
const [windowX, windowY] = home.spot('window');
const [chimneyX, chimneyY] = home.spot('chimney');

/** A runner in sportswear who is out of breath. */
export const runner = person('jogger', 290, { pose: 'run', face: 'hot' });

const dog = (face: Face, open = false) => animal('dog', 190, { pose: 'sit', face, open });

/** Her head, with soot on both cheeks. */
const sootyHead = group(
  person('jogger', 270, { face: 'dizzy', only: 'head' }).centre().ink(),
  ...[-28, 38].map((x) => oval(22, 14, 'coal').fade(0.6).plain().at(x, -22)),
);

export const pictures = {
  garden: placeCard('garden', { ground: 0.56 }),
  ...states({
    house: home,
    /** She looks out of the chimney, with soot on her face. */
    houseChimney: group(sootyHead.at(chimneyX, chimneyY + 40), home.ink()),
    /** Her legs kick out of the window. */
    houseSqueezing: group(
      home.ink(),
      person('jogger', 290, { pose: 'run', without: ['head'] })
        .centre()
        .crop(200, 92, 0, -60)
        .turn(180)
        .ink()
        .at(windowX, windowY + 10),
    ),
    /** She looks out of the window. */
    houseOccupied: group(
      home,
      frame(92, 92, rect(92, 92, 'sky').plain(), bust('jogger', 74, { face: 'happy' }).at(0, -22)).at(windowX, windowY),
    ),
  }),
  ...states({ dog: dog('happy'), dogBarking: dog('talk', true), dogPuzzled: dog('puzzled') }),
  bark: bubble('汪！汪！', 'right'),
  /** The dog thinks of its ball. */
  ball: draw('🥎', 60),
  plea: bubble(draw('🥎', 60), 'right'),
  ...states({ girl: runner, girlTerrified: person('jogger', 290, { pose: 'coverMouth', face: 'scared' }) }),
};
