import {
  animal,
  bubble,
  button,
  cabinet,
  closeButton,
  draw,
  type Face,
  frame,
  group,
  melt,
  mirror,
  oval,
  panel,
  person,
  placeCard,
  poly,
  rect,
  sign,
  states,
  stroke,
  sun,
  window,
  word,
} from '#draw';

const shutter = (x: number) =>
  group(
    rect(88, 200, 'teal', 4),
    stroke('M-30 -70H30M-30 -42H30M-30 -14H30M-30 14H30M-30 42H30M-30 70H30', 4, 'lemon'),
    oval(16, 16, 'gold').at(-Math.sign(x) * 34, 0),
  )
    .ink()
    .at(x, 0);
const clerk = (face: Face) => person('clerk', 330, { face, pose: 'think' });
const driedFish = draw('🐟', 74).tint('silver').ink();

const withCat = (face: Face) =>
  cabinet(260, {
    open: true,
    content: group(animal('cat', 150, { pose: 'sit', face }).ink(), driedFish.at(-78, -20), driedFish.at(-78, -64)),
  });

export const pictures = {
  bg: placeCard('room', { colouring: 'blue', ground: 0.3 }, sign('房间 1208').at(110, 0)),
  // Written on the pane, the code is the wrong way round: the mirror turns it.
  ...states({
    window_1: group(window(200, 220, 'lemon').ink(), shutter(-48), shutter(48)),
    window_2: group(
      ...[-98, 98].map((x) => rect(24, 206, 'teal', 4).ink().at(x, 0)),
      melt(
        rect(172, 220, 'white', 12),
        frame(
          148,
          196,
          rect(148, 196, 'sky').plain(),
          sun(122, 'happy').at(0, 24),
          word('7359', 42, { colour: 'crimson' }).plain().flip().at(0, -70),
        ),
        rect(196, 16, 'lilac', 6).at(0, -114),
      ).ink(),
    ),
  }),
  sunbeam: poly(
    [
      [-110, 90],
      [110, 70],
      [110, -80],
      [-110, -90],
    ],
    'lemon',
  )
    .plain()
    .fade(0.5),
  ...states({
    mirror_1: mirror(190, 230),
    mirror_2: mirror(190, 230, {
      content: group(rect(190, 230, 'lemon').plain(), word('7359', 56, { colour: 'crimson' }).at(0, -22)),
    }),
  }),
  desk_1: cabinet(260),
  desk_2: cabinet(260, { open: true }),
  cabinetOpen: withCat('yum'),
  cabinetProud: withCat('smug'),
  /** "It's too dark for a mirror!" */
  tooDark: bubble('屋里太暗，\n镜子照不清！', 'left'),
  /** "I've changed the code!" */
  mine: bubble('密码是我改的！', 'middle'),
  desk_3: melt(
    rect(92, 104, 'stone', 12),
    rect(70, 26, 'lime', 4).at(0, 30),
    word('密码', 20).at(0, 30),
    stroke('M-24 2H26M-24 20H26M-24 38H26', 13, 'white', { dash: [0.1, 24] }),
  ),
  secret_1: panel(440, 560, 'wallBlue'),
  secret_2: closeButton(),
  secret_3: button(127, 93, 'green'),
  secret_4: button(127, 93, 'white'),
  ...states({
    clerk: clerk('puzzled'),
    clerkDizzy: clerk('dizzy'),
    clerkPleased: person('clerk', 330, { face: 'love', hold: driedFish }),
  }),
  outcry: bubble('我的小鱼干！', 'left'),
};
