/*
 * Builds the art for a rainy room: a window made of separate sky, rain and bars, a hiker in
 * several moods, and a painting of sunny mountains. The level's scene looks these pictures up by
 * their exported keys, so a renamed key must change there too.
 */
import {
  bubble,
  cloud,
  draw,
  frame,
  group,
  numbered,
  type PersonOptions,
  person,
  place,
  placeCard,
  rect,
  ring,
  shade,
  shelf,
  shower,
  states,
  sun,
  umbrella,
} from '#draw';
import { mountain } from './LevelSorn5_159.pictures';

/**
 * The spread comes last, so a caller's options can replace the cap.
 */
const hiker = (options: PersonOptions) => person('kid', 320, { hat: 'cap', ...options });
/**
 * Kept as a constant because the rucksack is placed from this figure's chest spot and must follow
 * its pose.
 */
const walker = hiker({ face: 'happy', pose: 'sideWalk' });
/**
 * Sky and painting share this size, so one can cover the other; the rain shrinks to 260 by 180,
 * the painting's inner scene to 266 by 246, leaving a 7-unit border.
 */
const [WIDTH, HEIGHT] = [280, 260];

export const pictures = {
  bg: placeCard('room', { colouring: 'pink' }, shelf(130).at(-178, 45)),
  rainySky: frame(
    WIDTH,
    HEIGHT,
    shade(WIDTH, HEIGHT, 'grey', 'silver'),
    ...[-80, 70].map((x) => cloud(170, 'stone').plain().at(x, 95)),
  ),
  ...states(
    numbered(
      'rain',
      ([1, 2, 3] as const).map((frame) => shower(WIDTH - 20, HEIGHT - 80, frame)),
    ),
  ),
  /** Bars and sill, without glass. */
  windowSpr: group(
    ring(WIDTH + 26, HEIGHT + 26, 16, 'white', 14).at(0, 5),
    rect(10, HEIGHT, 'white').at(0, 5),
    rect(WIDTH, 10, 'white').at(0, 5),
    rect(WIDTH + 60, 22, 'white', 8).at(0, -HEIGHT / 2 - 8),
  ),
  plant: draw('🪴', 110),
  ...states({
    role: hiker({ face: 'pout' }),
    hikerSighing: hiker({ face: 'cry', pose: 'shrug' }),
    hikerCheering: hiker({ face: 'happy', pose: 'cheer' }),
    hikerSettingOff: group(
      draw('🎒', 120)
        .ink()
        .at(...walker.spot('chest'))
        .at(-48, 4),
      walker.ink(),
    ),
    /** It pours under the umbrella that he has opened. */
    hikerDrenched: group(
      hiker({ face: 'strain', hold: umbrella(210, 260, { colour: 'rose' }) }).ink(),
      shower(150, 170, 1).at(40, 30),
    ),
  }),
  umbrella: draw('🌂', 92),
  /** "It's still full of yesterday's rain!" */
  oldRain: bubble('昨天的雨还在伞里！', 'left'),
  /** "I don't fit into the painting!" */
  tooSmall: bubble('画里钻不进去呀！'),
  /** A painting of sunny mountains, as large as the window. */
  draw: frame(
    WIDTH,
    HEIGHT,
    rect(WIDTH, HEIGHT, 'white', 4),
    frame(
      WIDTH - 14,
      HEIGHT - 14,
      place('hills', WIDTH - 14, HEIGHT - 14, 0.4),
      mountain(210).ink().at(28, -6),
      sun(86, 'happy').at(-78, 72),
    ),
  ),
};
