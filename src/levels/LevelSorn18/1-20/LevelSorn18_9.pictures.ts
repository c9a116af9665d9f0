import { animal, bed, card, draw, type Face, group, melt, oval, person, quilt, rect, states, steps, zzz } from '#draw';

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
    husbandTicklish: husband('happy'),
    husbandAsleep: husband('sleep'),
  }),
  quilt: quilt(300, 215),
  ...states({
    cat: animal('cat', 130, { pose: 'lie', face: 'sleep' }),
    catPlaying: animal('cat', 130, { pose: 'lie', face: 'sly' }),
  }),
  slippers: group(draw('🥿', 90), draw('🥿', 90).at(14, -40)),
  snore: zzz(100),
};
