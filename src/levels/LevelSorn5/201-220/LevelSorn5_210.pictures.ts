import {
  beam,
  bubble,
  cardShade,
  cloud,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  type Pose,
  panel,
  person,
  placeCard,
  rect,
  states,
  torch,
  withFace,
  zzz,
} from '#draw';

const rabbit = (face: Face, pose: Pose) => person('rabbit', 290, { face, pose, clothes: 'dungarees', colour: 'green' });
const cloudWith = (face: Face) => withFace(cloud(210, 'stone'), face, { width: 90 });
/** A nightcap of blue cloth, tilted over the cloud's brow. */
const nightcap = melt(fill('M-44 0Q-20 -64 50 -40Q20 -20 42 2Z', 'blue'), oval(22, 22, 'white').at(52, 38));
const inBed = (face: Face) => group(cloudWith(face), nightcap.at(-8, 44));

/** A friend in an enormous red hat with white dots, whose outline is that of a mushroom. */
const inHat = (face: Face, pose: Pose) =>
  group(
    person('pig', 330, { face, pose, clothes: 'jumper', colour: 'white', second: 'tan' }),
    melt(
      fill('M-140 40C-140 -60 -86 -118 0 -118S140 -60 140 40Q94 8 47 40Q0 8 -47 40Q-94 8 -140 40Z', 'red', 6),
      oval(44, 38, 'white').at(-78, 22),
      oval(54, 46, 'white').at(4, 56),
      oval(40, 36, 'white').at(84, 16),
    ).at(0, 170),
  );

export const pictures = {
  street: placeCard('garden', { colouring: 'night' }),
  ...states({
    cloudAsleep: group(inBed('sleep'), zzz(56).at(78, 66)),
    cloudGrumbling: inBed('pout'),
    cloudAwake: inBed('shock'),
  }),
  ...states({
    cloud: cloudWith('smile'),
    cloudSorry: cloudWith('shy'),
    /** Small sparks, too weak to light anything up. */
    cloudCrackling: group(
      cloudWith('sneeze'),
      draw('⚡️', 54).tint('lemon').turn(20).at(-66, -36),
      draw('⚡️', 54).tint('lemon').turn(-20).at(66, -36),
    ),
  }),
  /** What the lightning lights up. */
  light: group(beam(330, 520, 'lemon').at(0, -40), oval(330, 50, 'lemon').plain().fade(0.5).at(0, -300)),
  flashLight: cardShade('white', 0.6),
  bolt: draw('⚡️', 130).tint('lemon'),
  torch: torch(130),
  /** "No power!" */
  noPower: bubble('没电啦！', 'middle'),
  /** "A photo? Cheese!" */
  cheese: bubble('拍照呀？茄子！', 'left'),
  /** "My eyes are shut! Once more!" */
  again: bubble('闭眼了！重拍！', 'left'),
  /** The photo that the lightning took. */
  photo: group(
    panel(214, 236, 'white', 8),
    frame(186, 170, rect(186, 170, 'blue').plain(), inHat('sleep', 'wave').scale(0.9).at(0, -80)).at(0, 20),
  ).hovering(),
  ...states({
    girl: rabbit('happy', 'clasp'),
    friendPuzzled: rabbit('puzzled', 'shrug'),
    friendLaughing: rabbit('happy', 'coverMouth'),
  }),
  /** "Never get wet again!" */
  shelter: bubble('下雨不用带伞啦！', 'right'),
  /** "Hee hee, that tickles!" */
  giggle: bubble('嘻嘻，痒！', 'middle'),
  ...states({
    man1: inHat('smile', 'stand').shape('night'),
    man2: inHat('happy', 'jump').shape('night'),
    man3: inHat('wink', 'wave'),
    manAghast: inHat('shock', 'startle'),
  }),
};
