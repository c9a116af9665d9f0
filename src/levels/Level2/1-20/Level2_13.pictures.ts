import {
  bubble,
  card,
  type Face,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  steps,
  withFace,
} from '#draw';

const boy = (options: PersonOptions) => person('boy', 360, options);

/** The paper, seen from above its front edge. Each fold makes it smaller and thicker. */
function paper(folds: number) {
  const width = 330 * 0.8 ** folds;
  const depth = 130 * 0.88 ** folds;
  const thickness = 5 * 1.42 ** folds;
  const slant = depth * 0.25;
  const layers = steps(1, Math.min(9, folds * 1.3)).map((i, _, all) =>
    rect(width - 6, 2, 'stone').at(0, -thickness / 2 + (thickness * i) / (all.length + 1)),
  );
  return melt(
    rect(width, thickness + 4, 'smoke', 3),
    ...layers,
    fill(`M${-width / 2} 0H${width / 2}L${width / 2 - slant} ${-depth}H${slant - width / 2}Z`, 'white').at(
      0,
      thickness / 2,
    ),
  );
}

export const pictures = {
  classroom: card(place('classroom', 510, 564)),
  ...states({
    boy: boy({ pose: 'carry' }),
    boyStraining: boy({ pose: 'carry', face: 'strain' satisfies Face }),
    boyProud: boy({ pose: 'cheer', face: 'happy' }),
    boySprung: person('boy', 260, { pose: 'cheer', face: 'shock' }).hovering(),
  }),
  desk: melt(rect(500, 136, 'amber', 18), rect(500, 40, 'tan', 14).at(0, -48)),
  paper: paper(0),
  ...Object.fromEntries(steps(1, 9).map((folds) => [`paper${folds}`, paper(folds)])),
  /** All its folds at once, and very pleased with itself. */
  paperSpring: group(
    melt(
      fill(
        'M-66 -96L66 -96L92 -72L66 -48L92 -24L66 0L92 24L66 48L92 72L66 96L-66 96L-92 72L-66 48L-92 24L-66 0L-92 -24L-66 -48L-92 -72Z',
        'white',
      ),
      ...[-72, -24, 24, 72].map((y) => rect(178, 5, 'lilac').at(0, y)),
    ).ink(),
    withFace(oval(120, 92, 'white'), 'sly')
      .ink()
      .at(0, 4),
  ),
  /** The boy counts the folds aloud; the level writes the number. */
  count: bubble(rect(40, 44, 'white').plain()),
  sigh: bubble('折不动了！'),
};
