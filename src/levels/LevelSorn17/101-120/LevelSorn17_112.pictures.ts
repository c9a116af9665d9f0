import { animal, bubble, draw, type Face, fill, group, oval, placeCard, plate, states, stroke } from '#draw';

/** The mosquito with a napkin round its neck, bent over its plate. */
function diner(face: Face) {
  const insect = animal('mosquito', 270, { face, pose: 'fly' });
  const napkin = fill('M-30 0H34L6 56Z', 'white', 6)
    .at(...insect.spot('mouth'))
    .at(34, -26);
  return group(insect, napkin).turn(-20);
}

export const pictures = {
  table: placeCard('tableTop', { ground: 0.45, colouring: 'blue' }),
  // Somebody has left a fingerprint on it.
  plate: group(
    plate(220, 120),
    stroke('M-4 8Q0 -12 8 6M-16 12Q-2 -32 20 10M-28 12Q-4 -54 32 8', 3, 'blush').plain(),
  ).crop(230, 340),
  cutlery: draw('🍴', 90).turn(70),
  ...states({
    mosquito: diner('worry'),
    mosquitoSipping: diner('blink'),
    mosquitoCross: diner('angry'),
    mosquitoFull: diner('happy'),
  }),
  body: group(
    oval(200, 190, 'rose'),
    stroke('M-30 -88Q-6 0 -30 88M26 -90Q54 0 26 90', 12, 'crimson'),
    oval(30, 18, 'pink').turn(-40).at(-58, 48),
  ),
  /** "Where's my dinner?" */
  waiter: bubble('我的菜怎么还不上？'),
  /** "I've brought my own straw!" */
  straw: bubble('不用，我自带吸管！'),
  /** "Slurp, slurp…" */
  more: bubble('咕嘟咕嘟……'),
  /** "Burp! I'm full. You may go." */
  enough: bubble('嗝！饱啦，你走吧'),
  /** "Don't go, I'm not full yet!" */
  comeBack: bubble('别走呀，还没饱呢！'),
  /** "Don't poke me. My plate is still empty!" */
  noPoking: bubble('别戳我，盘子还空着！'),
  /** "I can't fly. Call me a taxi!" */
  tooHeavy: bubble('飞不动，帮我叫个车！'),
};
