import {
  type Art,
  bubble,
  type Colour,
  darker,
  draw,
  type Face,
  fill,
  group,
  markerRing,
  melt,
  oval,
  placeCard,
  withFace,
} from '#draw';

/** A nesting doll, 300 high. `belly` lies on its apron. */
const doll = (colour: Colour, face: Face, belly: Art = draw('🌸', 74)) =>
  group(
    melt(
      fill(
        'M0 -150C66 -150 84 -96 70 -46C112 -10 122 60 104 120C96 150 -96 150 -104 120C-122 60 -112 -10 -70 -46C-84 -96 -66 -150 0 -150Z',
        colour,
      ),
      fill('M-104 118C-96 150 96 150 104 118C60 134 -60 134 -104 118Z', darker(colour, 0.25)),
      oval(128, 138, 'lemon').at(0, -48),
    ).ink(),
    withFace(oval(104, 100, 'skin'), face, { width: 80 })
      .plain()
      .at(0, 84),
    belly.at(0, -48),
  );

export const pictures = {
  tableTop: placeCard('tableTop', { ground: 0.5 }),
  girl1: doll('red', 'pout'),
  girl2: doll('blue', 'pout'),
  girl3: doll('green', 'pout'),
  girl4: doll('red', 'happy', doll('blue', 'happy', doll('green', 'happy').scale(0.3)).scale(0.42)),
  circle: markerRing(300),
  /** "What about me?" */
  plea: bubble('那我呢？', 'middle'),
};
