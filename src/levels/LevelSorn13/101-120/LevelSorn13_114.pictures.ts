import { type Art, animal, bubble, type Face, group, oval, person, placeCard, states } from '#draw';

/** A big dog that keeps staring at the ground. */
function staring(face: Face): Art {
  const dog = person('dog', 620, { pose: 'sit', face, without: ['eyes'] });
  const eye = group(
    oval(62, 66, 'white').ink(),
    oval(34, 34, 'ink').plain().at(0, -14),
    oval(10, 10, 'white').plain().at(7, -8),
  );
  return group(dog.ink(), eye.at(...dog.spot('leftEye')), eye.at(...dog.spot('rightEye')));
}

export const pictures = {
  park: placeCard('park', { ground: 0.4 }),
  ...states({ dog: staring('calm'), dogWhining: staring('pout'), dogHappy: staring('happy') }),
  butterfly: animal('butterfly', 90),
  /** "So that's the sky!", for a reader whose phone is upside down. */
  sky: bubble('哇，天空好高！').turn(180),
};
