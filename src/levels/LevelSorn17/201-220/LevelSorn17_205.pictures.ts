import { bubble, card, diceCup, die, draw, type Face, frame, group, person, place, rect, row, states } from '#draw';

const grandpa = (face: Face) => person('grandpa', 520, { face, pose: 'fold' }).ink().crop(300, 380, 0, 80);

export const pictures = {
  room: card(place('livingRoom', 510, 730, { ground: 0.3, colouring: 'mint' })),
  table: card(frame(510, 190, rect(510, 190, 'tan').plain(), rect(510, 30, 'wood').plain().at(0, -80))),
  ...states({
    grandpa: grandpa('sly'),
    grandpaSmug: grandpa('smug'),
    grandpaShocked: grandpa('shock'),
    grandpaLaughing: grandpa('happy'),
  }),
  cup: diceCup(230),
  dices: row([die(52, 2), die(52, 5), die(52, 3)], 4),
  sweets: group(draw('🍬', 70).at(-36, 0), draw('🍭', 100).at(0, 34), draw('🍬', 70).turn(50).at(34, -4)),
  /** "A blind guess doesn't count!" */
  noGuessing: bubble('瞎蒙的可不算！', 'left'),
  /** "Count again!" */
  countAgain: bubble('再数一数？', 'left'),
  /** "I never said you couldn't look!" */
  beaten: bubble('忘了说\n不许看啦！', 'left'),
};
