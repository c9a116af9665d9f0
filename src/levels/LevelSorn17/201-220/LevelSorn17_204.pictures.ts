import {
  bubble,
  draw,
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
  word,
} from '#draw';

/** The singer, whose mouth is a picture of its own. */
const singer = (face: Face, without: readonly 'mouth'[] = ['mouth']) =>
  person('singer', 490, {
    face,
    reach: { right: [62, -20] },
    hold: draw('🎤', 120).flip().at(-18, 30),
    without,
  });

const boyfriend = (face: Face, pose: 'coverEars' | 'bow') => person('dad', 420, { face, pose });

const speaker = fill('M-16 -9H-4L14 -24V24L-4 9H-16Z', 'plum', 4);
const plaster = rect(84, 26, 'red', 9);

export const pictures = {
  park: placeCard('park', { colouring: 'evening' }),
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
  wrong: group(plaster.turn(45).ink(), melt(plaster, rect(22, 16, 'blush', 4)).turn(-45)).pad(6),
  ...states({ girl: singer('blink'), singerLouder: singer('strain'), singerMuted: singer('happy', []) }),
  mouth: melt(oval(46, 44, '#8E2340'), oval(26, 14, 'blush').at(0, -11)).pad(24),
  gorssip: bubble(row([word('啦啦啦', 46), frame(56, 54, musicNotes(43))], 8), 'left'),
  /** "I don't need a microphone!" */
  louder: bubble('没话筒我唱得更响！', 'middle'),
  silence: bubble('……', 'middle'),
  /** "This is your best song!" */
  praise: bubble('这首最好听！', 'right'),
  ...states({
    boyfriend: boyfriend('strain', 'coverEars'),
    boyfriendDizzy: boyfriend('dizzy', 'coverEars'),
    boyfriendDelighted: boyfriend('love', 'bow'),
  }),
};
