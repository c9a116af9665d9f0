/*
 * Draws a phone in three states, a grandmother with a pot of electricity, and their speech
 * bubbles. `handset` puts the same status bar on every phone, so the clue of 100% stays in view
 * whichever state is shown.
 */
import {
  type Art,
  bubble,
  card,
  draw,
  type Face,
  frame,
  group,
  oval,
  type PersonOptions,
  person,
  phone,
  place,
  rect,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

/**
 * All sizes scale with the width. At 34 the body is 34 by 17, and the knob spans x 16.66 to 20.06,
 * which overlaps the body's edge at 17 and leaves no gap.
 */
const fullBattery = (width: number) =>
  group(
    rect(width * 0.1, width * 0.22, 'ink', 2).at(width * 0.54, 0),
    rect(width, width * 0.5, 'ink', width * 0.1),
    rect(width * 0.86, width * 0.36, 'green', width * 0.06),
  ).plain();

/**
 * The screen is 376 high, so its top edge is at 188 and the bar sits 18 below it.
 */
const statusBar = group(word('9:00', 20).at(-76, 0), word('100%', 20).at(32, 0), fullBattery(34).at(80, 0)).at(0, 170);
const screen = (face: Face) => withFace(oval(170, 170, 'yellow'), face);
const handset = (content: Art) => phone(470, { content: frame(216, 376, statusBar, content) });

/** A pot full of electricity, which holds the charger's figures. */
const pot = group(
  ...[-46, 0, 46].map((x, i) => draw('⚡', 62).at(x, i === 1 ? 62 : 50)),
  rect(196, 30, 'red', 12).ink(),
  rect(164, 104, 'red', 26).at(0, -30).ink(),
  rect(136, 72, 'white', 12).at(0, -34),
  word('20%', 42, { colour: 'red' }).at(0, -20),
  word('每小时', 24).at(0, -52),
);

const grandma = (options: PersonOptions) => person('grandma', 400, options);

/**
 * In `phoneFull` the battery is 270 wide against a screen of 216, so it bulges out by 27 on each
 * side. Its cap ends at 148, below the status bar at 170. Grandma holds the pot in two of her
 * states, and in `grandmaContent` her hands are free.
 */
export const pictures = {
  kitchen: card(place('kitchen', 510, 590, 0.3)),
  cable: stroke('M-110 20Q-110 66 0 62Q110 70 110 -10', 9, 'white').ink(),
  ...states({
    icon: handset(screen('yum')),
    phoneSick: handset(screen('sick')),
    /** So full that its battery no longer fits into it. */
    phoneFull: group(
      handset(group()),
      rect(96, 40, 'ink', 12).at(0, 128).ink(),
      withFace(rect(270, 250, 'green', 104).ink(), 'yum'),
      word('100%', 62, { colour: 'white', rim: 'ink' }).at(0, -74),
    ),
  }),
  ...states({
    grandma: grandma({ face: 'smile', pose: 'carry', hold: pot }),
    grandmaInsisting: grandma({ face: 'love', pose: 'carry', hold: pot }),
    grandmaContent: grandma({ face: 'happy', pose: 'clasp' }),
  }),
  /** "Look how hungry you are, eat up!" */
  eatUp: bubble('瞧你饿的，\n快多充点！', 'middle'),
  /** "One more helping?" */
  another: bubble('再来一碗？', 'middle'),
  /** "Burp!" */
  burp: bubble('嗝～', 'left'),
};
