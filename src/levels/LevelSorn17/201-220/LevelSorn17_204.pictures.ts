import {
  bubble,
  type Face,
  fill,
  frame,
  group,
  melt,
  musicNotes,
  oval,
  panel,
  person,
  placeCard,
  rect,
  row,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

/** A toy robot that sings with its whole body. Its loudspeaker is a picture of its own. */
function robot(face: Face, arms: 'out' | 'up') {
  const hands = arms === 'up' ? [-108, 108, 60] : [-114, 114, -40];
  const [left = 0, right = 0, y = 0] = hands;
  return group(
    melt(stroke(`M-70 20Q${left} 20 ${left} ${-y}M70 20Q${right} 20 ${right} ${-y}`, 22, 'stone')).ink(),
    ...[left, right].map((x) => oval(46, 46, 'orange').at(x, y).ink()),
    ...[-44, 44].map((x) =>
      group(rect(30, 60, 'stone', 6), rect(74, 30, 'orange', 14).at(0, -34))
        .ink()
        .at(x, -166),
    ),
    rect(190, 180, 'cyan', 30).ink().at(0, -60),
    ...[-74, 74].map((x) => oval(14, 14, 'ice').plain().at(x, 12)),
    rect(50, 26, 'stone').ink().at(0, 38),
    stroke('M0 0V-34', 8, 'stone').ink().at(0, 176),
    oval(30, 30, 'rose').ink().at(0, 216),
    ...[-98, 98].map((x) => rect(22, 48, 'orange', 8).ink().at(x, 112)),
    withFace(rect(190, 134, 'ice', 34), face, { width: 120 })
      .ink()
      .at(0, 112),
  ).standing();
}

const neighbour = (face: Face, pose: 'coverEars' | 'bow' | 'clasp') =>
  person('neighbour', 370, { face, pose, clothes: 'pyjamas', colour: 'blue', second: 'blue' });

const speaker = fill('M-16 -9H-4L14 -24V24L-4 9H-16Z', 'plum', 4);
const plaster = rect(84, 26, 'red', 9);
/** An end of the tape that has come loose. */
const loose = fill('M14 -13H42V0L30 13Z', 'blush', 3);

export const pictures = {
  bedroom: placeCard('bedroom', { colouring: 'mint', ground: 0.4 }),
  /** The volume control: loud at the top, mute at the bottom. */
  bar: group(
    panel(104, 660).ink(),
    group(speaker.at(-12, 0), stroke('M12 -10Q20 0 12 10M22 -20Q38 0 22 20', 5, 'plum'))
      .plain()
      .at(0, 288),
    rect(18, 410, 'lilac', 9).plain().at(0, 30),
    speaker.plain().at(0, -222),
  ),
  bt: melt(oval(64, 64, 'blue'), stroke('M-12 -8H12M-12 8H12', 5, 'white')).pad(10),
  /** The cross of the mute sign: two strips of sticky tape. */
  wrong: group(plaster.turn(45).ink(), melt(plaster, rect(22, 16, 'blush', 4), loose).turn(-45)).pad(6),
  ...states({ girl: robot('happy', 'out'), robotLouder: robot('strain', 'up'), robotMuted: robot('happy', 'up') }),
  mouth: melt(oval(122, 122, 'stone'), oval(98, 98, 'coal'), oval(44, 44, 'silver'), oval(20, 20, 'white').at(-6, 6)),
  gorssip: bubble(row([word('啦啦啦', 46), frame(56, 54, musicNotes(43))], 8), 'left'),
  /** "Quieter? I brought my own loudspeaker!" */
  louder: bubble('调小？我自带大喇叭！', 'middle'),
  /** Its song without a sound. */
  silence: bubble('……', 'middle'),
  /** "I'm not the noisy one!" */
  notMe: bubble('吵的又\n不是我！', 'right'),
  /** "The words are covered, the voice isn't!" */
  onlyWords: bubble('歌词没了，\n嗓门还在！', 'right'),
  /** "This is your best song!" */
  praise: bubble('这首\n最好听！', 'right'),
  /** "Encore!" */
  encore: bubble('再来\n一首！', 'right'),
  ...states({
    neighbour: neighbour('strain', 'coverEars'),
    neighbourStartled: neighbour('shock', 'coverEars'),
    neighbourThrilled: neighbour('love', 'clasp'),
    neighbourRelieved: neighbour('blink', 'bow'),
  }),
};
