import {
  bubble,
  button,
  glow,
  group,
  hearts,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  steps,
  withFace,
} from '#draw';

export const pictures = {
  clinic: placeCard('clinic', { ground: 0.4 }),
  ...states({
    nurse: person('nurse', 390, { pose: 'point', face: 'smile' }),
    nursePuzzled: person('nurse', 390, { pose: 'shrug', face: 'puzzled' }).at(23, 0),
    nurseAmazed: person('nurse', 390, { pose: 'cheer', face: 'wow' }),
  }),
  warmth: glow(290, { colour: 'orange' }),
  thermometer: group(
    melt(rect(96, 400, 'white', 48).at(0, 40), oval(136, 136, 'white').at(0, -170)).ink(),
    rect(34, 330, 'smoke', 17).plain().at(0, 50),
    ...steps(-80, 200, 40).map((y) => rect(18, 6, 'ink', 3).plain().at(32, y)),
    oval(96, 96, 'red').plain().at(0, -170),
  ),
  /** The thermometer's column. */
  redLine: rect(34, 350, 'red', 17).plain(),
  overflow: hearts(170),
  /** The thermometer itself. */
  blush: withFace(oval(160, 160, 'red'), 'shy', { width: 124 }),
  /** "Stop holding my hand!" */
  shy: bubble('别老牵着我嘛！', 'topRight'),
  bt: button(112, 84, 'amber'),
  /** "You haven't measured it yet!" */
  tooSoon: bubble('还没量，你怎么知道？'),
  /** "Not done yet!" */
  notDone: bubble('别急，还没量好呢！'),
  /** "Wow, 520 degrees!" The number sounds like "I love you". */
  full: bubble('哇，520度！'),
};
