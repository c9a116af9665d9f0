/*
 * Draws the pictures for a snowy night scene, each built once at load time and looked up by its
 * key in the exported object. Small helpers take a face, and some a pose or an open flag, so that
 * the variants of one figure share size and layout. Positions of added details, such as the wreath
 * or the key, come from named spots on the finished figures rather than from fixed numbers.
 */
import {
  animal,
  bubble,
  type Colour,
  draw,
  type Face,
  group,
  house,
  melt,
  moon,
  oval,
  type PersonOptions,
  person,
  placeCard,
  ring,
  smoke,
  states,
  stroke,
  zzz,
} from '#draw';

const SOOTY_RED: Colour = '#8E4A4A';

/**
 * Shut and open come from one call with one size, because the spots measured on the shut house
 * below also place the tree in the open one's window.
 */
const cottage = (open: boolean) => house(420, { open, lit: true, roof: 'white', walls: '#F7C9A0' });
const home = cottage(false);
const [doorX, doorY] = home.spot('door');
const [windowX, windowY] = home.spot('window');

const sack = melt(oval(96, 110, 'wood'), stroke('M-18 -56L18 -56', 9, 'gold'), draw('🎁', 50).at(-4, 72));
const santa = (face: Face) => group(sack.ink().at(-58, -30), person('santa', 250, { face, pose: 'wave' }));
/** Santa with soot on his hat, coat and trousers. */
function sootySanta(options: PersonOptions) {
  const sooty = { colour: SOOTY_RED, second: SOOTY_RED, ...options };
  // The hat is drawn once more by itself, with the same size and options, so that its faded ink
  // shape falls exactly on the hat of the full figure.
  const hat = person('santa', 150, { ...sooty, only: 'hat' });
  return group(person('santa', 150, sooty).ink(), hat.shape('ink').plain().fade(0.4));
}
const dog = (face: Face, open = false) => animal('dog', 115, { face, open, pose: open ? 'sit' : 'lie' });
/**
 * Kept as a constant because the key's place is worked out from the mouth of this very figure.
 */
const wakeDog = animal('dog', 115, { face: 'happy', pose: 'sit' });

export const pictures = {
  snow: placeCard('snow', { colouring: 'night', ground: 0.4 }),
  ...states({ moon: moon(110, 'sleep'), moonWinking: moon(110, 'wink') }),
  ...states({
    house: group(home.ink(), melt(ring(56, 56, 14, 'green'), draw('🎀', 30).at(0, -22)).at(doorX, doorY + 34)),
    // The present lies under the tree, behind the glazing bars.
    houseOpen: group(
      cottage(true).ink(),
      group(
        draw('🎄', 74).at(-14, 6),
        draw('🎁', 40).at(22, -10),
        stroke('M0 -38V34M-38 -4H38', 6, 'white').plain(),
      ).at(windowX, windowY),
    ),
  }),
  ...states({ santa: santa('smile'), santaStartled: santa('shock') }),
  ...states({
    santaSooty: group(smoke(104, { colour: 'grey' }).at(0, -30), sootySanta({ face: 'sneeze' })),
    santaBaffled: sootySanta({ face: 'shock', pose: 'startle' }),
  }),
  ...states({
    dog: dog('sleep'),
    dogBarking: dog('angry', true),
    dogWithKey: group(
      wakeDog.ink(),
      draw('🔑', 58)
        .ink()
        .at(wakeDog.spot('mouth')[0] - 6, wakeDog.spot('mouth')[1] - 20),
    ),
  }),
  snore: zzz(56),
  /** "Woof! The door is locked!" */
  bark: bubble('汪！门窗都锁啦！', 'right'),
  /** "Give me a lift!" */
  liftMe: bubble('够不着，帮帮我！', 'left'),
  /** "Cough! It needs sweeping!" */
  cough: bubble('咳咳，烟囱该扫了！', 'middle'),
};
