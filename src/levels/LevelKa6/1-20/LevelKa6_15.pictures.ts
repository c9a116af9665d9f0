import {
  bubble,
  bubbles,
  draw,
  type Face,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  splash,
  states,
  table,
} from '#draw';

/** The host in his white shirt, with juice all over it. */
function host(options: PersonOptions, stain = 1) {
  const figure = person('dad', 500, { clothes: 'shirt', colour: 'white', ...options });
  return group(
    figure.ink(),
    splash(154 * stain, 'orange')
      .plain()
      .at(...figure.spot('chest')),
  );
}
const guest = (who: 'fox' | 'rabbit', face: Face) =>
  person(who, 300, { face, pose: face === 'puzzled' ? 'think' : 'coverMouth' });

/** A large napkin with dots, and a hole to look through. */
const napkin = group(
  rect(146, 126, 'paper', 14).ink(),
  ...[-48, -16, 16, 48].flatMap((x) => [-38, 0, 38].map((y) => oval(14, 14, 'rose').plain().at(x, y))),
  ring(146, 126, 9, 'rose', 14).plain(),
);
const peephole = group(oval(44, 38, 'white').ink(), oval(18, 20, 'ink').at(4, 0).plain());

export const pictures = {
  restaurant: placeCard('restaurant', { ground: 0.45 }),
  table: table(500, 150),
  ...states({ fox: guest('fox', 'happy'), foxPuzzled: guest('fox', 'puzzled') }),
  ...states({ rabbit: guest('rabbit', 'happy'), rabbitPuzzled: guest('rabbit', 'puzzled') }),
  ...states({
    boy: host({ face: 'shy', pose: 'carry' }),
    boyWorse: host({ face: 'cry', pose: 'carry' }, 1.55),
    boyCalm: host({ face: 'smile', pose: 'hips' }),
  }),
  basin: group(fill('M-66 -34H66L50 40H-50Z', 'blue', 10), rect(146, 18, 'cyan', 9).at(0, 34), bubbles(56).at(0, 62)),
  soap: group(rect(104, 60, 'pink', 26).ink(), rect(62, 26, '#FFC1DA', 12).plain(), bubbles(44).at(34, 44)),
  /** A clean shirt, much too small. */
  clothe2: draw('👕', 96),
  ...states({ clothe: napkin, clotheWorn: group(napkin, ...[-30, 30].map((x) => peephole.at(x, 6))) }),
  giggle: bubble('哟，瞧瞧他！', 'left'),
  worse: bubble('越弄越大了！', 'middle'),
  tiny: bubble('这是娃娃穿的吧？', 'left'),
  lost: bubble('咦，这位是谁呀？', 'left'),
};
