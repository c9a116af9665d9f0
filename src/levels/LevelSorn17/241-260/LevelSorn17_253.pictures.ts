/*
 * Draws a sleeping contest on a stage: the curtain and its beam, three sleepers on their beds, a
 * bat, a host and the speech bubbles. Small helpers take a face, a colour or a bed, so the looks
 * of one figure share everything else. The scene picks drawings by their keys in the exported
 * record, so a key renamed here has to change there too.
 */
import {
  type Art,
  animal,
  bubble,
  type Colour,
  card,
  curtain,
  type Face,
  group,
  melt,
  nightcap,
  oval,
  person,
  pillow,
  place,
  rect,
  row,
  sign,
  sketch,
  states,
  wearing,
  zzz,
} from '#draw';

/**
 * Drawn upright, because the scene turns it by 180 degrees to hang it head down.
 */
const bat = (face: Face) => animal('bat', 152, { pose: 'fly', face, colour: 'tan', second: 'bark' }).at(0, 4.5);

/**
 * Keys 22 wide at a pitch of 30 leave gaps of 8, and the outermost end at 131, inside the half
 * width of 145.
 */
const keyboard = melt(
  rect(290, 56, 'silver', 10),
  ...[-12, 12].flatMap((y) => [-120, -90, -60, -30, 0, 30, 60, 90, 120].map((x) => rect(22, 16, 'white', 4).at(x, y))),
).ink();

/** Somebody asleep, and safe, on this bed. */
const asleep = (sleeper: Art, bed: Art, raised = 0) =>
  group(bed.centre(), sleeper.centre().at(0, raised + sleeper.height / 2), zzz(70).at(70, 190));

/** A pair of slippers, seen from above. */
const slippers = (colour: Colour) =>
  group(
    ...[-15, 15].map((x) =>
      melt(oval(27, 54, 'paper'), oval(29, 32, colour).at(0, 12), oval(9, 9, 'white').at(0, 16))
        .ink()
        .at(x, 0),
    ),
  );

/**
 * The pose follows from the face: only 'shock' covers the eyes.
 */
const host = (face: Face) =>
  wearing(nightcap('blue'))(person('rabbit', 185, { face, pose: face === 'shock' ? 'coverEyes' : 'coverMouth' }));

/**
 * The curtain's halves, 170 wide at -80 and 80, overlap by 10, so no slit opens between them.
 */
export const pictures = {
  stage: card(place('stage', 510, 620, { ground: 0.22 })),
  banner: sign('大侠睡觉大赛'),
  beam: rect(330, 16, 'wood', 8),
  curtain: group(curtain(170, 380).at(-80, 0), curtain(170, 380).at(80, 0)),
  snores: zzz(100, { colour: 'white' }),
  ...states({
    loner: asleep(animal('wolf', 140, { pose: 'lie', face: 'sleep' }), pillow(260).scale(1, 0.45)),
    armoured: asleep(animal('tortoise', 120, { face: 'sleep' }), sketch('anvil', 230, 'stone').scale(1, 0.6), 45),
    typist: asleep(animal('cat', 140, { pose: 'lie', face: 'sleep' }), keyboard),
  }),
  cushion: pillow(260).scale(1, 0.45),
  ...states({ bat: bat('sleep'), batFedUp: bat('bored') }),
  /** What the sleepers have left before the curtain. One pair stands on its head. */
  slippers: row([slippers('green'), slippers('blue'), slippers('purple').turn(180), slippers('stone')], 20),
  ...states({ host: host('whistle'), hostStartled: host('shock') }),
  /** "Hush…", and "HUSH! You'll wake them all!" */
  ...states({ hush: bubble('嘘……', 'right'), hushLoud: bubble('嘘！别吵醒大侠！', 'right').at(-30, 0) }),
  /** "That's the third time tonight…" */
  thirdTime: bubble('今晚第三回了……', 'middle'),
};
