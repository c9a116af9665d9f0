import {
  animal,
  bubble,
  button,
  type Colour,
  cardLayer,
  darker,
  dizzyStars,
  draw,
  type Face,
  fill,
  group,
  lighter,
  placeCard,
  rect,
  states,
} from '#draw';

const monster = (face: Face) => {
  const beast = animal('dinosaur', 390, { face, colour: 'purple' });
  const [x, y] = beast.spot('eyes');
  return group(
    beast.ink(),
    draw('👑', 100)
      .turn(-14)
      .at(x - 8, y + 92)
      .ink(),
  );
};

/** A button like a piece of a jigsaw: the tab on its right fits into the notch on the left of the next one. */
const piece = (colour: Colour) =>
  group(
    fill('M-66 -46H46V-9A12 12 0 1 1 46 9V46H-66V15A18 18 0 1 0 -66 -15Z', colour, 4).ink(),
    rect(88, 6, lighter(colour, 0.55), 3).plain().at(-10, 37),
    rect(108, 8, darker(colour, 0.3), 3).plain().at(-10, -42),
  );

export const pictures = {
  cave: placeCard('cave', { ground: 0.5 }),
  ...states({
    monster: monster('smug'),
    monsterWorried: monster('worry'),
    monsterLaughing: monster('happy'),
    monsterBeaten: monster('dizzy'),
  }),
  processbar1: rect(352, 34, 'leaf', 12).plain(),
  processbar2: rect(372, 54, 'night', 22),
  ...states({ blue: piece('blue'), yellow: piece('amber'), red: button(270, 116, 'red') }),
  /** An even larger dinosaur, who looks in from the right. */
  mum: cardLayer(animal('dinosaur', 560, { face: 'angry', colour: 'rose' }).at(282, -45)),
  /** "Dinner is ready, come home!" */
  dinner: bubble('玩够没？回家吃饭！', 'right'),
  stars: dizzyStars(160),
  /** "Only one piece? That tickles." */
  tickled: bubble('就一块？挠痒痒呢！', 'middle'),
  laugh: bubble('就这？一秒回满！', 'middle'),
  surrender: bubble('服了服了…', 'middle'),
};
