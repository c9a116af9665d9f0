/** The recipes of the pictures of the cash red packet. */
import { type Art, button, coin, fill, glow, group, panel, poly, rect, ribbon, sparkles, stroke } from '#draw';

/** A slip of paper that comes out of an open red packet. The game writes the amount on it. */
function packet(): Art {
  const flap = poly(
    [
      [-150, 20],
      [-96, 96],
      [96, 96],
      [150, 20],
    ],
    'crimson',
    12,
  );
  const slip = rect(262, 210, 'paper', 16).at(0, 56);
  const front = fill('M-160 -18Q0 62 160 -18V120Q160 142 138 142H-138Q-160 142 -160 120Z', 'red');
  const trim = stroke('M-146 6Q0 76 146 6', 5, 'gold').plain();
  return group(glow(420), flap, slip.ink(), front.ink(), trim, coin(76).at(0, -58), sparkles(60).at(116, -96));
}

/** A small closed packet for the button. */
const small = group(
  rect(34, 37, 'red', 6),
  fill('M-17 -11V-10Q0 8 17 -10V-12.5Q17 -18.5 11 -18.5H-11Q-17 -18.5 -17 -12.5Z', 'crimson').plain(),
  coin(15).at(0, 2),
).ink();

/** The recipes, by table and key. */
export const pictures: Record<string, Record<string, Art>> = {
  PresentMoney: { title: ribbon('现金红包', 'red'), packet: packet(), balance: panel(396, 100, 'white', 20) },
  PresentMoneyButton: {
    face: group(button(76, 78, 'white'), small.at(0, 13)),
    track: rect(62, 20, 'sandDeep', 10).ink('ink', 2.5),
    share: rect(60, 18, 'amber', 9).plain(),
  },
};
