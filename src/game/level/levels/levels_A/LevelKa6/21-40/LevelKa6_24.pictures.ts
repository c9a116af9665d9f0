import { animal, bubble, button, dizzyStars, draw, type Face, group, placeCard, rect, states } from '#draw';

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

export const pictures = {
  cave: placeCard('cave', { ground: 0.5 }),
  ...states({ monster: monster('smug'), monsterLaughing: monster('happy'), monsterBeaten: monster('dizzy') }),
  processbar1: rect(352, 34, 'leaf', 12).plain(),
  processbar2: rect(372, 54, 'night', 22),
  blue: button(146, 104, 'blue'),
  yellow: button(146, 104, 'amber'),
  red: button(146, 104, 'red'),
  stars: dizzyStars(160),
  laugh: bubble('就这？一秒回满！', 'middle'),
  surrender: bubble('服了服了…', 'middle'),
};
