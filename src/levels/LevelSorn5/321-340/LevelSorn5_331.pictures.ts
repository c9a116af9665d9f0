import {
  bubble,
  card,
  draw,
  type Face,
  group,
  oval,
  person,
  phone,
  place,
  plug,
  rect,
  socket,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const PHONE = 380;
/** A phone whose screen shows a face, and an icon above it. */
const withScreen = (icon: '🪫' | '🔋', face: Face, colour: 'plum' | 'cyan') =>
  phone(PHONE, {
    content: group(withFace(rect(180, 310, colour), face, { width: 110, at: [0, -40] }), draw(icon, 80).at(0, 80)),
  });
/** A lunch box that looks like a power bank. */
const lunchBox = group(rect(170, 84, 'white', 18), word('充电饱', 38).at(-14, 0), draw('⚡', 44).at(62, 0));
const cable = (d: string) => stroke(d, 12, 'blue');

export const pictures = {
  office: card(place('office', 2556, 820)),
  ...states({
    iphone: withScreen('🪫', 'sleep', 'plum'),
    /** "The boss is calling". */
    bossCalls: phone(PHONE, {
      content: group(
        withFace(rect(180, 310, 'rose'), 'talk', { width: 110, at: [0, -65] }),
        oval(80, 80, 'white').at(0, 98),
        draw('📞', 52).at(0, 98),
        word('老板来电', 40, { colour: 'white' }).at(0, 24),
      ),
    }),
    screen2: withScreen('🔋', 'happy', 'cyan'),
  }),
  /** The cable on the floor, pulled tight, and in the socket on the wall. */
  ...states({
    line1: cable('M-320 -20V0Q-320 40 -260 40Q-180 40 -120 10T20 20T160 20T300 20'),
    line2: cable('M-320 -20V0Q-20 110 300 20'),
    line3: cable('M-170 -20V0Q-170 44 -110 44Q-20 44 60 24T170 -60V-290'),
  }),
  /** As soon as the phone is fed, she eats. */
  ...states({
    clerk: person('clerk', 400, { face: 'worry', pose: 'wring', look: 'left' }),
    clerkAlarmed: person('clerk', 400, { face: 'shock', pose: 'cheeks' }),
    clerkGlad: person('clerk', 400, { face: 'yum', pose: 'give', hold: draw('🥟', 80) }),
  }),
  /** "Wait till I'm charged too!" */
  meToo: bubble('等我也充饱！', 'middle'),
  /** "Burp! I'm full!" */
  ringing: bubble('嗝！充饱啦！', 'left'),
  ...states({
    powerBank: lunchBox,
    lunch: group(...[-48, 0, 48].map((x) => draw('🥟', 74).at(x, 52)), lunchBox.ink()),
  }),
  /** "That's my lunch!" */
  myLunch: bubble('那是我的午饭！', 'middle'),
  plug: plug(150).turn(90),
  ...states({ socket: socket(130), socketUsed: socket(130, { plugged: true }) }),
  /** The phone up close: "Ouch! Don't pull my cable!" */
  screen1: phone(800, {
    content: group(
      withFace(rect(380, 660, 'rose'), 'cry', { width: 230, at: [0, -60] }),
      word('哎哟！\n别扯我的线', 52, { colour: 'white' }).at(0, 170),
    ),
  }),
};
