import { bubble, draw, group, person, pit, placeCard, rect, signpost, states, stroke } from '#draw';

/** A bale of hay, bound twice. */
const bale = (width: number, height: number) =>
  group(
    rect(width, height, 'gold', 16),
    stroke(
      `M${-width / 2 + 20} -20H-30M10 -34H${width / 2 - 20}M${-width / 2 + 30} 16H-10M20 8H${width / 2 - 30}M-40 38H30`,
      5,
      'amber',
    ).plain(),
    ...[-0.28, 0.28].map((x) =>
      rect(10, height, 'wood')
        .plain()
        .at(width * x, 0),
    ),
  );

export const pictures = {
  setting: placeCard('farm', { ground: 0.62 }, pit(250, 425).at(105, -190)),
  /** A friend who waits with open arms. */
  hug: person('farmer', 280, { face: 'worry', pose: 'hug' }),
  ...states({
    girl: person('girl', 200, { face: 'worry' }),
    girlReaching: person('girl', 200, { face: 'strain', pose: 'lift' }),
    girlOut: person('girl', 200, { face: 'happy', pose: 'cheer' }),
  }),
  warn: signpost(150, 190, draw('⚠️', 90)),
  block_1: bale(200, 128),
  block_2: bale(180, 116),
  /** "I can't reach the edge!" */
  tooHigh: bubble('够不着！', 'middle'),
};
