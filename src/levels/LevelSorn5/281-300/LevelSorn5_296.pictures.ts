import {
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

export const pictures = {
  artRoom: placeCard(
    'room',
    { colouring: 'pink', ground: 0.3 },
    portrait(150, 120, { content: draw('⛵', 76) }).at(-160, 270),
    portrait(130, 150, { content: draw('🌻', 90) }).at(165, 260),
  ),
  ...states({
    girl: painter({ face: 'happy', pose: 'give' }),
    painterGiggling: painter({ face: 'shy', pose: 'coverMouth' }),
    painterAmazed: painter({ face: 'wow', pose: 'lift' }),
  }),
  /** Her uncle, who is shy and hides behind her. */
  man: person('uncle', 370, { face: 'shy', pose: 'wave' }),
  table: group(
    rect(480, 210, 'tan', 20),
    rect(480, 60, 'sand', 18).at(0, 75),
    ...[-116, 116].map((x) => group(rect(200, 96, 'amber', 12), oval(24, 24, 'bark').at(0, 6)).at(x, -28)),
  ),
  pen: draw('🖌️', 110),
  ...states({
    cover: wallet,
    walletConfessing: group(wallet.ink(), bubble('我也是画的……', 'right').at(-60, 95)),
  }),
  money: banknote(176, 100),
};
