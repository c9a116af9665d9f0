import {
  bubble,
  bucket,
  curtain,
  draw,
  type Face,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  quilt,
  rod,
  states,
} from '#draw';

/** A sheep whose wool has been dyed and cut into a wild crest. */
function sheep(face: Face, pose: Pose) {
  const body = person('sheep', 370, { face, pose });
  const [x, y] = body.spot('top');
  const crest = melt(
    ...[-64, -34, 0, 34, 64].map((dx, i) =>
      oval(46, 120 - Math.abs(dx) * 0.7, i % 2 ? 'lime' : 'rose')
        .turn(dx * 0.5)
        .at(dx, -Math.abs(dx) * 0.35),
    ),
  );
  return group(crest.ink().at(x, y + 12), body.ink());
}

export const pictures = {
  salon: placeCard('shop', { colouring: 'pink' }, rod(190).at(-150, 312)),
  ...states({
    girl: sheep('cry', 'stand'),
    girlStares: sheep('angry', 'hips'),
    girlCalm: sheep('happy', 'hips'),
  }),
  /** A nosy fox who peeps out beside the curtain. */
  role: person('fox', 300, { face: 'happy', pose: 'coverMouth' }),
  curtain: curtain(170, 430, 'purple'),
  scissor: draw('✂️', 130),
  quilt: quilt(170, 150, 'blue'),
  water: bucket(130, { level: 0.9 }),
  /** "Somebody is still looking!" */
  stillSeen: bubble('还有人在看！', 'left'),
  /** "Phew, nobody can see me." */
  unseen: bubble('呼，没人看见了', 'left'),
};
