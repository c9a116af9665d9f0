import { bubble, type Face, fill, group, melt, oval, person, placeCard, rect, states, stroke, word } from '#draw';

const kid = (face: Face) => person('kid', 390, { face, clothes: 'jumper', colour: 'orange' }).pin('nose');
const note = melt(
  fill('M-55 -52H55V34L36 52H-55Z', 'lemon', 4),
  fill('M55 34H36V52Z', 'gold'),
  word('记得\n买纸巾', 28),
);
const sticky = group(
  note.ink(),
  fill('M-26 -58Q0 -72 26 -58Q34 -44 16 -44Q12 -26 2 -44Q-34 -38 -26 -58Z', '#C9EE9A').ink(),
);

export const pictures = {
  kitchen: placeCard('kitchen', { colouring: 'cream', ground: 0.38 }),
  icebox: melt(
    rect(30, 20, 'stone', 5).at(-65, -212),
    rect(30, 20, 'stone', 5).at(65, -212),
    rect(215, 420, 'seaDeep', 24),
    rect(200, 270, 'sea', 22).at(-7, -68),
    rect(200, 132, 'sea', 22).at(-7, 144),
    stroke('M-105 -72H105', 4, 'ink'),
    rect(14, 56, 'white', 7).at(-80, 120),
    rect(14, 76, 'white', 7).at(-80, 10),
    word('冰箱', 26, { colour: 'white' }).at(40, 175),
  ),
  ...states({ paper: note, paperSticky: sticky }),
  ...states({ role: kid('worry'), kidSneezing: kid('sneeze'), kidRelieved: kid('wow'), kidHappy: kid('happy') }),
  snot: melt(
    fill('M-5 0H6Q5 22 13 40Q16 60 0 60Q-15 60 -12 42Q-4 22 -5 0Z', '#C9EE9A'),
    oval(6, 11, 'white').at(-3, -46),
  ).pad(22),
  sneeze: bubble('阿嚏！', 'middle'),
  stuck: bubble('拽不下来，\n得用纸擦！', 'middle'),
  tacky: bubble('这下够黏了，\n快去贴吧！', 'middle'),
  boast: bubble('纸巾都省了！', 'middle'),
};
