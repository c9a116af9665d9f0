import {
  type Art,
  animal,
  bubble,
  card,
  column,
  confetti,
  fill,
  group,
  oval,
  panel,
  person,
  place,
  rect,
  smoke,
  states,
  wheel,
  word,
} from '#draw';

/** A brass cannon that points up to the right. What it fires lies behind its muzzle. */
const cannon = (...fired: Art[]) =>
  group(
    ...fired,
    group(
      fill('M-90 -44H90V44H-90Q-124 30 -124 0Q-124 -30 -90 -44Z', 'gold', 6),
      rect(26, 108, 'amber', 8).at(96, 0),
      rect(18, 96, 'amber', 6).at(-40, 0),
      oval(26, 26, 'amber').at(-134, 0),
    ).turn(-32),
    rect(150, 26, 'wood', 10).at(-30, -62),
    wheel(120, { colour: 'red' }).at(-10, -66),
  );

export const pictures = {
  park: card(place('park', 510, 590, 0.4)),
  /** "12:00: the firing begins. 12:10: it is over." */
  board: group(
    rect(14, 220, 'wood').at(0, -160),
    panel(270, 140, 'lemon'),
    column([word('12:00 开始放', 34), word('12:10 放完', 34)], 14)
      .centre()
      .plain(),
  ),
  ...states({
    artillery: cannon(),
    artilleryFiring: cannon(smoke(120).at(120, 85), confetti(170, 150).at(120, 110)),
  }),
  /** He lives in the cannon, and hasn't slept a wink. */
  lodger: animal('mouse', 130, { face: 'angry' }),
  /** "That's number eleven! Can't a mouse get any sleep?" */
  complaint: bubble('第十一声了！\n还让不让鼠睡觉？', 'right'),
  bang: word('砰！', 64, { colour: 'red', rim: 'white' }),
  ...states({
    gunner: person('soldier', 290, { face: 'smile', pose: 'salute' }),
    gunnerStartled: person('soldier', 290, { face: 'shock', pose: 'coverEars' }),
    gunnerCheering: person('soldier', 290, { face: 'happy', pose: 'wave' }),
  }),
};
