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
  oval,
  person,
  phone,
  placeCard,
  rect,
  sofa,
  table,
} from '#draw';

const HEIGHT = 500;

/** A figure without a mouth, whose eyes are white, with room for the pupils to roll. */
function staring(who: 'man' | 'lady') {
  const figure = person(who, HEIGHT, { face: 'calm', pose: 'stand', without: ['eyes', 'brows', 'mouth'] }).ink();
  const eye = oval(50, 58, 'white').ink();
  return group(figure, eye.at(...figure.spot('leftEye')), eye.at(...figure.spot('rightEye')));
}
const inPlace = (man: Art, lady: Art) => frame(490, 560, man.at(-110, 0), lady.at(110, 0));
const mouth = (who: 'man' | 'lady', face: Face) => person(who, HEIGHT, { face, pose: 'stand', only: 'mouth' });
const mouths = (man: Face, lady: Face) => inPlace(mouth('man', man), mouth('lady', lady));

/** Both pupils of a face, as far apart as its eyes. */
function pupils(who: 'man' | 'lady') {
  const figure = person(who, HEIGHT);
  const pupil = group(oval(25, 32, 'ink'), oval(9, 11, 'white').at(4, 7)).plain();
  return group(pupil.at(...figure.spot('leftEye')), pupil.at(...figure.spot('rightEye')));
}

/** The couple's one phone, with a funny cat on it. */
const sharedPhone = (content: Art) => frame(230, 500, phone(220, { content }).at(0, 54));

export const pictures = {
  livingRoom: placeCard('livingRoom', { colouring: 'lilac' }, sofa(500, { colour: 'purple' }).at(0, -84)),
  people: inPlace(staring('man'), staring('lady')),
  bored: mouths('calm', 'calm'),
  sheGrumbles: mouths('calm', 'angry'),
  heLaughs: mouths('happy', 'calm'),
  sheLaughs: mouths('calm', 'happy'),
  laughing: mouths('happy', 'happy'),
  eyeBoy: pupils('man'),
  eyeGirl: pupils('lady'),
  hands: sharedPhone(draw('😹', 88)),
  handsEmpty: sharedPhone(draw('🐾', 80)),
  /** It has a phone of its own. */
  cat: person('cat', 250, { pose: 'sit', face: 'happy', colour: 'amber', hold: draw('📱', 84) }),
  /** The blanket over the couple's knees, with a little table and the phone's stand on it. */
  shoulder: cardLayer(
    fill('M-290 96Q-250 60 -200 50Q-110 30 -50 66Q0 92 50 66Q110 30 200 50Q250 60 290 96V480H-290Z', 'cyan'),
    ...[-225, -125, 125, 225].map((x) => oval(34, 34, 'ice').plain().at(x, -130)),
    ...[-190, 190].map((x) => oval(34, 34, 'ice').plain().at(x, -215)),
    ...[-225, -75, 75, 225].map((x) => oval(34, 34, 'ice').plain().at(x, -320)),
    table(330, 96, 'tan').at(0, -234),
    rect(150, 30, 'wood', 8).at(0, -171),
  ),
  /** "Why turn it? I'm not even looking!" */
  complaint: bubble('转它干嘛？\n我又没在看', 'right'),
  /** "Pff, a cat!" */
  heSees: bubble('噗，有只猫！', 'middle'),
  /** "Where am I looking?" */
  whereHe: bubble('咦，我在看哪儿？', 'left'),
  whereShe: bubble('咦，我在看哪儿？', 'right'),
  hearts: hearts(120),
};
