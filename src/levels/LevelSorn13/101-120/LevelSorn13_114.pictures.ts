import { type Art, animal, bubble, draw, type Face, group, oval, person, placeCard, states } from '#draw';

/** A big dog that keeps staring at the ground, unless its pupils are elsewhere in its eyes. */
function staring(face: Face, pupil = { x: 0, y: -14 }): Art {
  const dog = person('dog', 620, { pose: 'sit', face, without: ['eyes'] });
  const eye = group(
    oval(62, 66, 'white').ink(),
    oval(34, 34, 'ink').plain().at(pupil.x, pupil.y),
    oval(10, 10, 'white')
      .plain()
      .at(pupil.x + 7, pupil.y + 6),
  );
  return group(dog.ink(), eye.at(...dog.spot('leftEye')), eye.at(...dog.spot('rightEye')));
}

export const pictures = {
  park: placeCard('park', { ground: 0.4 }),
  ...states({
    dog: staring('calm'),
    dogGlancing: staring('calm', { x: 14, y: -4 }),
    dogSneezing: person('dog', 620, { pose: 'sit', face: 'sneeze' }),
    dogWhining: staring('shock'),
    dogHappy: staring('happy'),
  }),
  butterfly: animal('butterfly', 90),
  /** "Ouch, my stiff neck!" */
  stiffNeck: bubble('哎哟，脖子抽筋！', 'left'),
  /** "Its shadow is enough for me!" */
  shadow: bubble('我看影子就行！', 'left'),
  /** "My secret bones!" This and `sky` are for a reader whose phone is upside down. */
  myBones: bubble('我的私房骨头！', 'top').turn(180),
  bones: group(
    ...[-110, 0, 110].map((x, i) =>
      draw('🦴', 100)
        .ink()
        .turn(70 * i)
        .at(x, 0),
    ),
  ),
  /** "Wow, the sky is so high!" */
  sky: bubble('哇，天空好高！', 'top').turn(180),
};
