import { animal, bubble, draw, type Face, group, melt, oval, person, placeCard, rect, states, word } from '#draw';

const clown = (face: Face) =>
  person('man', 600, {
    face,
    pose: 'shrug',
    hair: 'curly',
    hairColour: 'lime',
    clothes: 'dungarees',
    colour: 'yellow',
    second: 'blue',
  }).pin('nose', [0, 0]);

export const pictures = {
  stage: placeCard('stage'),
  ...states({ role: clown('smile'), clownGloating: clown('happy'), clownCaught: clown('sneeze') }),
  ball: melt(oval(46, 46, 'red'), oval(13, 10, 'white').at(-8, 10))
    .ink()
    .pad(20),
  desk: group(
    rect(450, 150, 'purple', 10).ink().at(0, -50),
    rect(480, 60, 'lilac', 18).ink().at(0, 45),
    word('★ 奇妙魔术 ★', 46, { colour: 'yellow' }).at(0, -58),
  ),
  hat: draw('🎩', 145),
  rabbit: animal('rabbit', 92, { pose: 'sit', face: 'shock' }),
  frog: animal('frog', 72, { face: 'happy' }),
  chick: animal('chick', 78, { face: 'wow' }),
  // "Atishoo!"
  sneeze: bubble('阿嚏！', 'left'),
  /** "Not even my cold could fool you!" */
  caught: bubble('装感冒都\n没瞒住你！', 'left'),
};
