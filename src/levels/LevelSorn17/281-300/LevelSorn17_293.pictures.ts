import {
  type Art,
  animal,
  bubble,
  draw,
  type Face,
  group,
  match,
  oval,
  placeCard,
  rect,
  sparkles,
  states,
} from '#draw';

const pumpkin = group(
  rect(16, 34, 'leaf', 5).turn(14).at(4, 54),
  oval(134, 100, '#E86F1C'),
  oval(96, 104, 'orange'),
  oval(40, 106, '#FF9D4D'),
);
const shell = draw('🐚', 116).tint('pink');
const stick = match(190).scale(1.5, 1);

/** The hollow in the tray that a thing fits. */
const hollow = (thing: Art) => thing.ink().shape('bark');

/** The cat behind the table, as far as its forepaws, and without its tail. */
function cat(face: Face) {
  const whole = animal('cat', 290, { pose: 'sit', face });
  const { left, top } = whole.box;
  const right = whole.box.right - 50;
  return whole.crop(right - left, 205, (left + right) / 2, top - 102.5).endsAt('bottom');
}

export const pictures = {
  table: placeCard(
    'tableTop',
    { ground: 0.66, colouring: 'mint' },
    group(rect(440, 250, 'wood', 26), rect(414, 224, 'tan', 18)).at(0, -20),
  ),
  ...states({
    cat: cat('smile'),
    catPuzzled: cat('puzzled'),
    catStartled: cat('shock'),
  }),
  ...states({
    napper: animal('cat', 215, { face: 'happy', pose: 'walk' }),
    napperSettled: animal('cat', 215, { face: 'happy', pose: 'sit' }).flip(),
  }),
  match1: stick.ink().pad(24, 0),
  match2: hollow(stick.turn(-90)).pad(0, 10),
  pumpkin1: pumpkin.pad(20),
  pumpkin2: hollow(pumpkin),
  shell1: shell.pad(15),
  shell2: hollow(shell),
  /** "It totters, but it won't fall." */
  tottering: bubble('它摇摇晃晃，\n就是不倒', 'left'),
  /** "Whoa, is the table moving?" */
  quake: bubble('哎呀，\n桌子动了！', 'left'),
  /** "All tidy!" */
  tidy: bubble('整整齐齐！', 'left'),
  sparkles: sparkles(100),
};
