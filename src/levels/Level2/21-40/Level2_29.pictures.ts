import { bust, card, type Face, group, melt, mirror, place, rect, type Who, word } from '#draw';

/** A wall of the choir, by its upper edge. */
const wall = (top: number, height: number) =>
  melt(rect(500, height, 'crimson', 10).at(0, -height / 2), rect(500, 20, 'gold', 8).at(0, -7))
    .at(0, top)
    .ink();

/** Three singers behind a wall, and two before it who have a low one of their own. */
const faces = (face: Face) => {
  const singer = (who: Who, x: number, bottom: number) => {
    const art = bust(who, 128, { face }).centre();
    return art.at(x, bottom + art.height / 2).ink();
  };
  return group(
    singer('auntie', -158, 0),
    singer('farmer', 0, 14),
    singer('singer', 158, 0),
    wall(30, 150),
    singer('rabbit', -140, -200),
    singer('bear', 140, -200),
    wall(-186, 51),
  );
};

export const pictures = {
  stage: card(place('stage', 510, 590)),
  face: faces('smile'),
  facesPuzzled: faces('puzzled'),
  facesHappy: faces('happy'),
  /** Two faint streaks: the dark screen shines like a mirror. */
  gleam: group(rect(120, 2200, 'white').at(-40, 0), rect(36, 2200, 'white').at(80, 0))
    .turn(38)
    .plain()
    .fade(0.09),
  /** The sixth face: "you". */
  mirror: mirror(150, 210, { content: word('你', 84) }),
};
