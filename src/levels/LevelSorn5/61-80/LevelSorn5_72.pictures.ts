import {
  type Art,
  bubble,
  doorLeaf,
  draw,
  fill,
  foam,
  frame,
  group,
  hammer,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  word,
} from '#draw';

/** Mud that covers a hand and drips from it. */
const mud = melt(
  oval(34, 32, 'wood'),
  oval(11, 26, 'wood').at(-9, -16),
  oval(9, 18, 'wood').at(7, -18),
  oval(10, 5, 'tan').turn(-20).at(-4, 8),
).ink();

/** A woman with mud all over her hands, and some on her apron. */
function painter(options: PersonOptions) {
  const woman = person('clerk', 350, { extra: ['apron'], ...options });
  return group(
    woman.ink(),
    stroke('M-20 -14Q-18 4 -22 18M-6 -20Q-4 4 -8 24M9 -18Q10 4 6 20', 9, 'wood')
      .plain()
      .fade(0.8)
      .at(...woman.spot('belly')),
    ...(['leftHand', 'rightHand'] as const).map((hand) => mud.at(...woman.spot(hand))),
  );
}

const washed = person('clerk', 350, { extra: ['apron'], face: 'happy', pose: 'shrug' });

/** A drawing as if by chalk: gone over twice, and not quite on the same line. */
const chalk = (drawing: Art) => [drawing.plain().fade(0.75), drawing.plain().fade(0.4).turn(3).at(3, -3)];

/** A hammer that any level may use; it is drawn upright. */
export const toolHammer = hammer(150);

export const pictures = {
  restaurant: placeCard('restaurant', { colouring: 'mint' }),
  /** The doorway, with a washbasin and a mirror behind it. */
  wc: group(
    rect(252, 428, 'bark', 8),
    frame(
      216,
      406,
      rect(216, 406, 'wallBlue').plain(),
      rect(216, 90, 'ice').plain().at(0, -160),
      melt(oval(116, 140, 'white'), oval(92, 116, 'sky'))
        .ink()
        .at(10, 90),
      melt(
        rect(26, 110, 'smoke').at(0, -60),
        fill('M-74 -14H74Q64 40 0 40Q-64 40 -74 -14Z', 'white'),
        rect(160, 20, 'white', 8).at(0, 14),
      )
        .ink()
        .at(10, -50),
      melt(rect(14, 40, 'silver', 6), rect(40, 14, 'silver', 6).at(-12, 18))
        .ink()
        .at(20, -10),
    ).at(0, -8),
  ),
  simon: person('bear', 330, { face: 'angry', pose: 'point', clothes: 'uniform' }),
  ...states({
    door1: group(
      rect(216, 406, 'navy', 4),
      rect(168, 100, 'blue', 8).at(0, -134),
      oval(24, 24, 'gold').at(88, -56),
      word('洗手间', 40, { colour: 'white' }).at(0, 168),
    ).at(0, -8),
    door2: doorLeaf(216, 406, 'navy').at(0, -8),
  }),
  ...states({
    /** A ban, written in chalk. */
    icon1: group(
      ...chalk(ring(124, 124, 9, 'white').at(0, 46)),
      ...chalk(
        line(
          [
            [-36, 42],
            [36, 48],
          ],
          12,
          'white',
        ),
      ),
      ...chalk(word('不准进', 50, { colour: 'white' }).at(0, -54)),
      ...[-16, 6].map((y) =>
        rect(60, 10, 'white', 5)
          .turn(-12)
          .plain()
          .fade(0.3)
          .at(78, y - 70),
      ),
    ),
    icon2: group(
      ...[-50, -20, 12, 44].map((y, i) =>
        line(
          [
            [-80 + i * 8, y],
            [-10, y + 16],
            [76 - i * 6, y - 4],
          ],
          20,
          'white',
          { curve: true },
        )
          .plain()
          .fade(0.4),
      ),
    ),
  }),
  /** The line at which one waits. */
  line: group(rect(230, 32, 'amber', 6).plain(), word('请排队', 24, { colour: 'bark' })),
  ...states({
    girl: painter({ face: 'worry', pose: 'shrug' }),
    painterStartled: painter({ face: 'shock', pose: 'cheer' }),
    /** She stands at the basin, and her hands are clean. */
    painterCheeky: group(
      washed.ink(),
      foam(70).at(...washed.spot('leftHand')),
      foam(70).at(...washed.spot('rightHand')),
    ),
  }),
  /** The doorman can hardly wait. */
  queuing: person('bear', 310, { face: 'strain', clothes: 'uniform', pose: 'clasp' }),
  meToo: bubble('快点，\n我也憋好久了！', 'right'),
  hammer: toolHammer,
  horn: draw('📣', 140),
  reminder: bubble('门上写着呢！', 'left'),
  excuse: bubble('没写不准进呀', 'right'),
};
