import {
  type Art,
  bubble,
  cardLayer,
  draw,
  type Face,
  fill,
  frame,
  group,
  hearts,
  line,
  oval,
  person,
  phone,
  placeCard,
  sofa,
} from '#draw';

const HEIGHT = 500;

/** A figure whose eyes are white, with room for the pupils to roll. The arm next to the partner holds the phone. */
function staring(who: 'man' | 'lady', face: Face) {
  const without = ['eyes', 'brows', who === 'man' ? 'rightArm' : 'leftArm'] as const;
  const figure = person(who, HEIGHT, { face, pose: 'back', without }).ink();
  const eye = oval(50, 58, 'white').ink();
  return group(figure, eye.at(...figure.spot('leftEye')), eye.at(...figure.spot('rightEye')));
}
const couple = (man: Face, lady: Face) =>
  frame(490, 560, staring('man', man).at(-110, 0), staring('lady', lady).at(110, 0));

/** Both pupils of a face, as far apart as its eyes. */
function pupils(who: 'man' | 'lady') {
  const figure = person(who, HEIGHT);
  const pupil = group(oval(25, 32, 'ink'), oval(9, 11, 'white').at(4, 7)).plain();
  return group(pupil.at(...figure.spot('leftEye')), pupil.at(...figure.spot('rightEye')));
}

const arm = (side: -1 | 1, sleeve: 'teal' | 'skin') =>
  group(
    line(
      [
        [side * 70, -260],
        [side * 56, -10],
      ],
      46,
      sleeve,
    ).ink(),
    oval(50, 50, 'skin')
      .ink()
      .at(side * 54, 8),
  );

/** The couple's one phone, with a funny cat on it. */
const sharedPhone = (content: Art) =>
  frame(230, 500, phone(220, { content }).at(0, 60), arm(-1, 'teal'), arm(1, 'skin')).endsAt('bottom');

export const pictures = {
  livingRoom: placeCard('livingRoom', { colouring: 'lilac' }, sofa(500, { colour: 'purple' }).at(0, -150)),
  people: couple('calm', 'calm'),
  peopleGrumbling: couple('calm', 'angry'),
  peopleLaughing: couple('happy', 'happy'),
  eyeBoy: pupils('man'),
  eyeGirl: pupils('lady'),
  hands: sharedPhone(draw('😹', 88)),
  /** The blanket that the couple share. */
  shoulder: cardLayer(
    fill('M-290 170Q-200 120 -110 155Q0 195 110 155Q200 120 290 170V480H-290Z', 'cyan'),
    ...[-190, -65, 65, 190].flatMap((x) => [oval(34, 34, 'ice').at(x, -225), oval(34, 34, 'ice').at(x - 60, -310)]),
  ),
  /** "I can't see a thing!" */
  complaint: bubble('我看不见啦！', 'right'),
  hearts: hearts(120),
};
