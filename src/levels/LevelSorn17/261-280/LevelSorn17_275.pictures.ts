import {
  type Art,
  bubble,
  card,
  draw,
  type Face,
  frame,
  group,
  oval,
  phone,
  place,
  rect,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const fullBattery = (width: number) =>
  group(
    rect(width * 0.1, width * 0.22, 'ink', 2).at(width * 0.54, 0),
    rect(width, width * 0.5, 'ink', width * 0.1),
    rect(width * 0.86, width * 0.36, 'green', width * 0.06),
  ).plain();

const statusBar = group(word('9:00', 20).at(-76, 0), word('100%', 20).at(32, 0), fullBattery(34).at(80, 0)).at(0, 170);
const screen = (face: Face) => withFace(oval(170, 170, 'yellow'), face);
const handset = (content: Art) => phone(470, { content: frame(216, 376, statusBar, content) });

export const pictures = {
  table: card(place('tableTop', 510, 590, { ground: 0.25, colouring: 'blue' })),
  cable: stroke('M-110 72Q-110 122 -10 112Q130 120 130 -20', 9, 'white').ink(),
  ...states({
    icon: handset(screen('yum')),
    phoneSick: handset(screen('sick')),
    /** So full that its battery no longer fits into it. */
    phoneFull: group(
      handset(group()),
      rect(96, 40, 'ink', 12).at(0, 128).ink(),
      withFace(rect(296, 260, 'green', 104).ink(), 'yum'),
      word('100%', 62, { colour: 'white', rim: 'ink' }).at(0, -74),
    ),
  }),
  ...states({
    charger: group(
      rect(170, 190, 'white', 22).ink(),
      draw('⚡', 70).at(0, 48),
      word('20%', 58, { colour: 'red' }).at(0, -16),
      word('每小时', 28).at(0, -64),
    ),
    /** "Off duty." */
    chargerOffDuty: group(
      withFace(rect(170, 190, 'white', 22).ink(), 'sleep', { at: [0, 24] }),
      word('下班啦', 40, { colour: 'red' }).at(0, -60),
    ).turn(7),
  }),
  /** "Burp!" */
  burp: bubble('嗝～', 'left'),
};
