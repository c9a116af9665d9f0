import { type Art, blackboard, bubble, bust, desk, draw, type Face, group, placeCard, stroke, word } from '#draw';

/** His picture ends just above his head, since the blackboard begins there. */
const teacher = (face: Face, ...worn: Art[]) =>
  group(
    bust('grandpa', 180, { face, without: ['glasses'] })
      .pin('eyes')
      .ink(),
    ...worn,
  ).crop(240, 330, 0, -55);
const chalk = (text: string, x: number, y: number) => word(text, 74, { colour: 'white' }).plain().at(x, y);

export const pictures = {
  classroom: placeCard('room', { ground: 0.3, colouring: 'blue' }),
  figure: group(
    blackboard(470, 330).ink(),
    chalk('3.142', -105, 100),
    chalk('e', 150, 100),
    chalk('π', -150, -85),
    chalk('10/3', 120, -85),
  ),
  role: teacher('smile'),
  teacherSmug: teacher('sly'),
  teacherBlind: teacher('dizzy'),
  /** With a pretzel for spectacles. */
  teacherSalted: teacher('happy', draw('🥨', 170).ink()),
  /** "Now I can see!" */
  seesAgain: bubble('这下看清了！', 'right'),
  desk: desk(440, 90),
  /** His spectacles. */
  eight: stroke('M0 0C25 -48 84 -48 84 0C84 48 25 48 0 0C-25 -48 -84 -48 -84 0C-84 48 -25 48 0 0Z', 9, 'orange').pad(
    12,
  ),
};
