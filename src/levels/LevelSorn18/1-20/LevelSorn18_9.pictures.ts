import {
  animal,
  bed,
  bubble,
  card,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  quilt,
  rect,
  states,
  steps,
  stroke,
  word,
  zzz,
} from '#draw';

const foot = melt(oval(34, 50, 'skin'), ...[-13, -4, 5, 13].map((x, i) => oval(11, 13, 'skin').at(x, -22 + i)));
const husband = (face: Face) => {
  const man = person('dad', 452, { clothes: 'pyjamas', colour: 'lime', second: 'lime', face, without: ['shoes'] });
  return group(foot.at(-34, -201), foot.flip().at(34, -201), man);
};

export const pictures = {
  floor: card(
    group(
      rect(510, 820, 'floor'),
      ...steps(-380, 400, 82).map((y) => rect(510, 4, 'floorDeep').at(0, y)),
      oval(480, 560, 'wallPink').at(0, -120),
    ).plain(),
  ),
  bed: bed(330, 600),
  ...states({
    husband: husband('sad'),
    husbandSneezing: husband('sneeze'),
    husbandAged: husband('freeze'),
    husbandTicklish: husband('happy'),
    husbandAsleep: husband('sleep'),
  }),
  quilt: quilt(300, 215),
  ...states({
    cat: animal('cat', 130, { pose: 'lie', face: 'sleep' }),
    catPlaying: animal('cat', 130, { pose: 'lie', face: 'sly' }),
  }),
  /** "Noodles for a long life" */
  noodles: group(
    draw('🍜', 140).ink(),
    group(rect(150, 44, 'red', 8), word('长寿面', 36, { colour: 'white' }))
      .ink()
      .at(0, -62),
  ),
  /** It grows from his chin down to the end of the quilt. */
  beard: melt(
    fill('M-62 -128Q0 -96 62 -128Q74 -40 44 30Q34 90 0 128Q-34 90 -44 30Q-74 -40 -62 -128Z', 'white'),
    stroke('M-26 -84Q-34 0 -12 74M26 -84Q34 0 12 74M0 -70V60', 6, 'silver'),
  ),
  /** "My beard is long now, but my feet are still cold!" */
  stillCold: bubble('胡子长了，脚还是冷！', 'middle'),
  snore: zzz(100),
};
