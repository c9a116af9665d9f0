/** The recipes of the imperial garden, where the hero's wives walk in the evening. */
import {
  type Art,
  button,
  type Colour,
  fill,
  frame,
  group,
  hall,
  lantern,
  lilyPad,
  melt,
  moonGate,
  mound,
  oval,
  plaque,
  rect,
  shade,
  stacked,
  stroke,
  tiledRoof,
  willow,
} from '#draw';
import type { Recipes } from '../../../pictures/recipes';

/**
 * Shapes are placed from the middle of the screen with y upwards, so the screen runs from -568 to
 * 568 in y. Inside path strings y runs downwards instead.
 */
const [W, H] = [852, 1136];

/** The y at which the garden's lawn begins. Above it are the wall and the sky. */
const LAWN = 130;
/**
 * The wall's height. Its top is at 130 + 226 = 356.
 */
const WALL = 226;

/**
 * The outermost petals come first and are darker (`i < 2`); the upright one comes last.
 */
const lotus = (size: number): Art =>
  melt(
    ...[-58, 58, -30, 30, 0].map((angle, i) =>
      fill('M0 0Q-13 -16 0 -34Q13 -16 0 0Z', i < 2 ? '#F08DB0' : '#FFC1D4').turn(angle),
    ),
  ).scale(size / 50);

/**
 * The rim shows 13 units at the sides and 11 above and below. The lighter water sits slightly low,
 * which leaves a broader dark band along the far bank.
 */
const pond = (width: number, height: number): Art =>
  group(
    oval(width + 26, height + 22, '#D9CFC6'),
    oval(width, height, '#7C8FD0'),
    oval(width * 0.92, height * 0.84, '#93A8E2').at(0, -height * 0.03),
    stroke('M-20 0q10 6 20 0t20 0', 4, '#C3D0F6').at(-width * 0.2, height * 0.16),
    stroke('M-20 0q10 6 20 0t20 0', 4, '#C3D0F6').at(width * 0.22, -height * 0.2),
  );

/** A lantern on a string, in its own light. */
const lit = (height: number): Art =>
  group(
    ...[1.9, 1.3].map((size) =>
      oval(height * size, height * size, '#FFE08A')
        .plain()
        .fade(0.22)
        .at(0, -height * 0.42),
    ),
    lantern(height).plain(),
  );

/** What is seen through the moon gate: the moon over a lake with a bridge. */
const view = (size: number): Art =>
  group(
    shade(100, 100, '#7C6EC0', '#FFC9A0'),
    oval(26, 26, '#FFF4CF').at(14, 24),
    mound(80, 28, '#9A88C4').at(-30, 6),
    rect(100, 46, '#8FA3E0').at(0, -31),
    ...[20, 12].map((width, i) => rect(width, 3.5, '#FFF4CF', 1.5).at(14, -32 - i * 7)),
    stroke('M-60 32Q0 -10 60 32', 7, '#D8453B'),
    stroke('M-60 18Q0 -24 60 18M-36 6V20M-12 -2V12M12 -2V12M36 6V20', 3, '#D8453B'),
  )
    .plain()
    .scale(size / 100);

/** The whole screen. Nothing below the wall draws the eye, since figures walk there. */
function garden(): Art {
  // 568 - 130 = 438. The sky starts behind the wall, so only its upper 212 units stay in view.
  const sky = H / 2 - LAWN;
  // Whatever its height, a hill's foot lies 20 below the wall's top, at 336, so no gap can show
  // between them.
  const far = (width: number, height: number, x: number, colour: Colour) =>
    mound(width, height, colour).at(x, LAWN + WALL + height / 2 - 20);
  const tuft = (x: number, y: number) => stroke('M-9 -8L-4 0M0 -12V0M9 -8L4 0', 4, '#93BC8B').at(x, y);
  // 60 wider than the screen, so that both ends lie beyond its edges.
  const roof = tiledRoof(W + 60, 24, { tiles: '#6C6A96', trim: '#57557E', ridge: 0.98, curl: 0, skirt: true });
  const pavilion = stacked(
    hall(130, 46, { bays: ['window', 'window', 'window'], walls: '#9A82BC', joinery: '#7F6DAC' }).plain(),
    tiledRoof(190, 52, { tiles: '#8574B4', trim: '#6F62A4' }).plain(),
  );
  // The sizes 4, 5 and 6 take turns. The star nearest the moon, at [60, 480], is 74 from its
  // centre, outside the glow's radius of 64.
  const stars = [
    [-230, 520],
    [-120, 470],
    [-20, 530],
    [60, 480],
    [236, 536],
    [270, 430],
    [-330, 470],
    [380, 500],
  ].map(([x, y], i) => oval(4 + (i % 3), 4 + (i % 3), '#FFF1C4').at(x!, y!));
  // From back to front: the order decides what covers what. The wall must follow the hills and the
  // pavilion to hide their feet, and the gate must follow wall and lawn, since it stands across
  // their seam. The path starts at y 144, inside the gate, and ends at 130 - 710 = -580, just past
  // the lower edge.
  const things = [
    shade(W, sky, '#5E5AA8', '#FFC9A0').at(0, LAWN + sky / 2),
    oval(128, 128, '#FFF1C4').at(130, 456).plain().fade(0.22),
    oval(88, 88, '#FFF1C4').at(130, 456),
    far(560, 130, -260, '#B295CB'),
    far(560, 96, 260, '#C4A4CC'),
    pavilion.at(-60, LAWN + WALL + 8),
    ...stars,
    rect(W, WALL, '#F3DFDC').at(0, LAWN + WALL / 2),
    rect(W, 24, '#D3BCCB').at(0, LAWN + 12),
    roof.at(0, LAWN + WALL - 4),
    shade(W, LAWN + H / 2, '#B9D3A2', '#8FBF95').at(0, (LAWN - H / 2) / 2),
    moonGate(206, view(206)).at(0, LAWN + 104),
    fill('M-62 -14H62Q40 90 84 180Q170 330 110 710H-190Q-70 330 -96 190Q-110 80 -62 -14Z', '#E9DCC2').at(0, LAWN),
    willow(400, '#86B48C').at(-322, 96),
    willow(360, '#96BE90').flip().at(330, 84),
    pond(340, 104).at(-352, 14),
    pond(340, 104).at(356, -14),
    lilyPad(56, 18).at(-272, 2),
    lilyPad(46, 14).at(290, -32),
    lotus(44).at(-282, 6),
    lotus(36).at(296, -28),
    ...[
      [-190, -130],
      [230, -200],
      [-270, -280],
      [290, -350],
      [-240, -440],
      [240, -500],
      [-370, -360],
      [385, -250],
    ].map(([x, y]) => tuft(x!, y!)),
    ...[-128, 128].map((x) => lit(74).at(x, LAWN + WALL - 8)),
  ];
  return frame(W, H, ...things.map((thing) => thing.plain()));
}

/**
 * Points left, as the way out of the garden.
 */
const arrow = stroke('M20 0H-18M-3 -17L-20 0L-3 17', 11, 'white').ink();

/** A piece of the garden's wall with its gate. */
const entrance = (): Art =>
  group(
    rect(102, 84, '#FFF3E4').ink(),
    moonGate(70, view(70)).at(0, 3),
    tiledRoof(114, 15, { ridge: 0.9, curl: 3, skirt: true }).at(0, 39).ink(),
    plaque('御花园', 26, 'crimson').at(0, -33).ink(),
  );

/**
 * The three inner keys are the ones that `Garden` looks up for its parts, so rename them in both
 * places.
 */
export const pictures: Readonly<Record<string, Recipes>> = {
  startSceneGrowSystem: {
    wifeLayerOther: { showBtn: entrance(), hideBtn: button(88, 84, 'rose', arrow), background: garden() },
  },
};
