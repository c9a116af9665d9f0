import {
  type Art,
  animal,
  banknote,
  bubble,
  draw,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  portrait,
  rect,
  states,
} from '#draw';

const painter = (options: PersonOptions) => {
  const figure = person('lady', 400, { extra: ['apron'], ...options });
  const [x, y] = figure.spot('top');
  return group(
    figure.ink(),
    oval(130, 44, 'crimson')
      .turn(-8)
      .at(x + 6, y - 8),
    rect(10, 20, 'crimson', 4).at(x + 8, y + 18),
  );
};
const wallet = group(rect(130, 92, 'wood', 16), rect(130, 44, 'bark', 14).at(0, 24), oval(18, 18, 'gold').at(0, 4));

const drawer = group(rect(200, 96, 'amber', 12), oval(24, 24, 'bark').at(0, 6));
const table = (...drawers: readonly Art[]) =>
  group(rect(480, 210, 'tan', 20), rect(480, 60, 'sand', 18).at(0, 75), ...drawers);

export const pictures = {
  artRoom: placeCard(
    'room',
    { colouring: 'pink', ground: 0.3 },
    portrait(150, 120).at(-160, 270),
    portrait(130, 150).at(165, 260),
  ),
  boat: draw('⛵', 84),
  sunflower: draw('🌻', 90),
  ...states({
    girl: painter({ face: 'happy', pose: 'give' }),
    painterGiggling: painter({ face: 'shy', pose: 'coverMouth' }),
    painterAmazed: painter({ face: 'wow', pose: 'lift' }),
  }),
  /** Her uncle, who is shy and hides behind her. */
  man: person('uncle', 370, { face: 'shy', pose: 'wave' }),
  ...states({
    table: table(drawer.at(-116, -28), drawer.at(116, -28)),
    /** In the left drawer lives a mouse, which has no money either. */
    tableOpen: table(
      rect(200, 96, 'bark', 12).at(-116, -28),
      animal('mouse', 96, { face: 'shock' }).at(-116, -2),
      drawer.at(-116, -66),
      drawer.at(116, -28),
    ),
  }),
  pen: draw('🖌️', 110).turn(45),
  ...states({
    cover: wallet,
    walletConfessing: group(wallet.ink(), bubble('我也是画的……', 'right').at(-60, 95)),
  }),
  /** "It's still in the picture!" */
  stillHere: bubble('还在画里！', 'left'),
  /** "I painted the edge as well!" */
  paintedToo: bubble('外面这圈\n也是我画的！', 'left'),
  /** "Oh, you're out there!" */
  outThere: bubble('原来你\n在外面！', 'left'),
  money: banknote(176, 100),
  /** "If you need more, I'll paint another!" */
  another: bubble('不够花，\n我再画！', 'left'),
};
