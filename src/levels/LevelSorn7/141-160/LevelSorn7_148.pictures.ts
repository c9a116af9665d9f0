import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  glow,
  group,
  melt,
  type Pose,
  person,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  zzz,
} from '#draw';
import { seeThroughGlass } from '../81-100/LevelSorn7_84.pictures';

const canvas = fill('M-160 120L0 -136L160 120Z', 'amber', 10);
/**
 * A tent. While it is open, the wind blows in at its door; when it is shut, a lamp glows in it and shows the bird's
 * shadow.
 */
const tent = (open: boolean) =>
  group(
    stroke('M-160 120L-172 132M160 120L172 132M-12 -154L0 -134L12 -154', 8, 'wood'),
    canvas,
    open
      ? fill('M0 -98C-36 -50 -84 48 -96 120H96C84 48 36 -50 0 -98Z', 'night', 4)
      : stroke('M0 -98V120', 10, 'silver', { dash: [8, 5] }),
    ...(open
      ? [stroke('M0 -98C-36 -50 -84 48 -96 120M0 -98C36 -50 84 48 96 120', 8, 'silver', { dash: [8, 5] }).plain()]
      : [
          glow(200).at(0, -32),
          animal('sparrow', 112, { pose: 'sit' }).flip().shape('bark').plain().fade(0.6).at(0, -58),
          zzz(76).at(80, 100),
        ]),
  );
const camper = (face: Face, pose: Pose) => person('neighbour', 330, { face, pose, hat: 'cap' });
const bird = (face: Face) => animal('sparrow', 112, { face, colour: 'lime' }).flip();

export const pictures = {
  station: placeCard('meadow', { ground: 0.44, colouring: 'evening' }),
  campNight: placeCard('meadow', { ground: 0.44, colouring: 'night' }),
  ...states({ boy1: tent(true), boy2: tent(false) }),
  ...states({
    girl: camper('worry', 'fold'),
    camperHelpless: camper('puzzled', 'shrug').at(-18, 0),
    camperLeft: camper('shock', 'shrug').at(-18, 0),
  }),
  camperLies: camper('wow', 'lie'),
  ...states({ bird: bird('freeze'), birdSneezing: bird('sneeze') }),
  /** The slider, and the tab that hangs from it on a ring. */
  zipper: group(
    fill('M-22 -30H-9L0 -16L9 -30H22L14 4H-14Z', 'gold', 4),
    ring(20, 26, 5, 'grey').at(0, -8),
    rect(20, 46, 'orange', 8).at(0, -36),
  ).pad(24, 10),
  lining: canvas.tint('ice'),
  lunch: draw('🍙', 52),
  poems: draw('📕', 52),
  mirror: seeThroughGlass(52, 'purple'),
  disturb: draw('🎧', 92),
  /** The camper's own. */
  scarf: group(
    rect(30, 84, 'red', 8).turn(-6).at(24, -44).ink(),
    rect(98, 32, 'red', 15).ink(),
    ...[-28, 0, 28].map((x) => rect(9, 30, 'white').plain().at(x, 0)),
    rect(26, 9, 'white').turn(-6).plain().at(26, -66),
  ),
  key: draw('🔑', 90),
  clip: melt(
    fill('M-12 -44H-2L2 0L-4 44H-16Z', 'tan', 4),
    fill('M12 -44H2L-2 0L4 44H16Z', 'wood', 4),
    rect(34, 10, 'silver', 4).at(0, 6),
  ).pad(26, 4),
  wind: stroke('M100 30H-40Q-80 30 -76 4T-44 -10M110 0H0M100 -30H-20Q-56 -32 -52 -54T-26 -64', 9, 'white').plain(),
  ...states({
    /** "Brr, so cold! If only I had a scarf!" */
    cold: bubble('好冷！有围巾就好了！', 'left'),
    /** "Brr, there's a draught!" */
    draught: bubble('阿嚏！风往里钻！', 'left'),
    /** "There goes the scarf! What a draught!" */
    blown: bubble('围巾都吹跑啦！', 'left'),
    /** "Now my ears are warm, but my feet aren't!" */
    colder: bubble('耳朵暖了，脚还冷！', 'left'),
    /** "It's too small for the door, the wind still gets in!" */
    tooSmall: bubble('太小了，门还敞着！', 'left'),
    /** "Lovely and warm. Good night!" */
    goodNight: bubble('真暖和，晚安～', 'left'),
  }),
  /** "Ninety-eight, ninety-nine…" */
  counting: bubble('九十八，九十九……', 'left'),
  /** "And where do I sleep?" */
  outside: bubble('那我睡哪儿？', 'middle'),
};
