import { box, bubble, cloud, type Face, group, moon, type Pose, paperLantern, person, placeCard, states } from '#draw';
import { elixir } from './LevelSorn7_41.pictures';

const fairy = (face: Face, pose: Pose = 'give') => person('fairy', 390, { face, pose });
const thief = (face: Face, pose: Pose) => person('thief', 330, { face, pose });
const fullMoon = (face: Face) => moon(170, face);

export const pictures = {
  yard: placeCard('garden', { ground: 0.42, colouring: 'night' }),
  ...states({ girl: fairy('worry'), fairyStartled: fairy('shock') }),
  ...states({
    boy: thief('sly', 'sneak').flip(),
    thiefCheering: thief('happy', 'carry'),
    thiefShocked: thief('shock', 'coverMouth'),
  }),
  jewel: elixir(56),
  ...states({
    moon: fullMoon('smile'),
    moonHome: group(fullMoon('none'), person('fairy', 128, { face: 'happy', pose: 'wave' }).at(0, -6)),
  }),
  cloud: cloud(150),
  ...states({ box1: box(150), box2: box(150, { open: true }) }),
  glim: paperLantern('orange'),
  /** "Where is it safest?" */
  nmgv: bubble('藏哪儿好呢？', 'middle'),
  ...states({
    found: bubble('藏哪儿我\n都找得到！', 'right'),
    gone: bubble('怎么飞走了？！', 'right'),
  }),
  /** "It would only drop out of my sleeve." */
  sleeve: bubble('袖子会漏的！', 'middle'),
};
