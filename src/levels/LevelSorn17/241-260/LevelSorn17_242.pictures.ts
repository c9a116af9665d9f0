/*
 * Draws a crying boy in the desert, the sun that plagues him, and the cloud, tears and tortoise
 * around them. The sun changes from a ring of flames to a steaming, sea-tinted disc without any,
 * but the disc stays 200 wide throughout.
 */
import {
  animal,
  bubble,
  cloud,
  type Face,
  flame,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  steam,
  sun,
  sweat,
  withFace,
} from '#draw';

/**
 * One size for all his states, so that he doesn't grow or shrink when the scene changes his
 * picture.
 */
const boy = (options: PersonOptions) => person('boy', 330, options);

/** The sun, with flames all round it: something that water could put out. */
const blaze = (face: Face, size: number) =>
  group(...[-90, -45, 0, 45, 90, 135, 180, 225].map((angle) => flame(size).at(0, 88).turn(angle)), sun(200, face));

/**
 * The flaring sun differs from the smug one by its face and by flames of 135 instead of 100.
 */
export const pictures = {
  desert: placeCard('desert'),
  ...states({
    boy1: boy({ face: 'cry' }),
    boyHot: boy({ face: 'hot', pose: 'shrug' }),
    boy2: boy({ face: 'happy', pose: 'cheer' }),
  }),
  ...states({
    sun1: blaze('smug', 100),
    sunFlaring: blaze('furious', 135),
    sun2: group(withFace(sun(200).tint('sea'), 'sneeze', { width: 96 }), steam(80).at(-120, 70), steam(80).at(120, 70)),
    sunSnug: withFace(sun(200).tint('sea'), 'love', { width: 96 }),
  }),
  /** The sun: "You're so nice and warm!" */
  cosy: bubble('还是你暖和！', 'middle'),
  /** "Tears can't be picked up!" */
  slippery: bubble('眼泪抓不住呀', 'left'),
  ...states({
    cloud: cloud(130),
    cloudBoiling: group(withFace(cloud(130), 'hot', { width: 60 }), steam(70).at(-40, 70), steam(70).at(40, 70)),
  }),
  tear: sweat(22),
  puddle: group(oval(330, 64, 'seaDeep'), oval(290, 46, 'sea').at(0, 3)).plain(),
  ...states({
    tortoiseHot: animal('tortoise', 64, { face: 'hot' }),
    tortoiseGlad: animal('tortoise', 64, { face: 'happy' }),
    tortoiseHidden: animal('tortoise', 64, { pose: 'hide' }),
  }),
};
