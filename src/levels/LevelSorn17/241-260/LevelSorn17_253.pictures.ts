import {
  type Art,
  animal,
  bubble,
  card,
  curtain,
  dizzyStars,
  type Face,
  group,
  melt,
  pillow,
  place,
  rect,
  sign,
  sketch,
  states,
  zzz,
} from '#draw';

const bat = (face: Face) => animal('bat', 152, { pose: 'fly', face, colour: 'tan', second: 'bark' }).at(0, 4.5);

const keyboard = melt(
  rect(290, 56, 'silver', 10),
  ...[-12, 12].flatMap((y) => [-120, -90, -60, -30, 0, 30, 60, 90, 120].map((x) => rect(22, 16, 'white', 4).at(x, y))),
).ink();

/** Somebody asleep, and safe, on this bed. */
const asleep = (sleeper: Art, bed: Art, raised = 0) =>
  group(bed.centre(), sleeper.centre().at(0, raised + sleeper.height / 2), zzz(70).at(70, 190));

export const pictures = {
  stage: card(place('stage', 510, 620, { ground: 0.22 })),
  banner: sign('大侠睡觉大赛'),
  beam: rect(330, 16, 'wood', 8),
  curtain: group(curtain(170, 380).at(-80, 0), curtain(170, 380).at(80, 0)),
  snores: zzz(100, { colour: 'white' }),
  ...states({
    loner: asleep(animal('wolf', 140, { pose: 'lie', face: 'sleep' }), pillow(260).scale(1, 0.45)),
    ironclad: asleep(animal('tortoise', 120, { face: 'sleep' }), sketch('anvil', 230, 'stone').scale(1, 0.6), 45),
    typist: asleep(animal('cat', 140, { pose: 'lie', face: 'sleep' }), keyboard),
  }),
  cushion: pillow(260).scale(1, 0.45),
  ...states({ bat: bat('sleep'), batDizzy: group(bat('dizzy'), dizzyStars(130).at(0, -80)) }),
  /** "That's the third time tonight…" */
  thirdTime: bubble('今晚第三回了……', 'middle'),
};
