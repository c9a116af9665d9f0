import { type AnimalKind, animal, badge, bubble, type Face, fill, group, oval, placeCard, rect, states } from '#draw';

const lion = (face: Face) => animal('lion', 300, { face, pose: 'sit' });
/** An animal with its weight on a badge. */
const weighed = (kind: AnimalKind, height: number, weight: number, face?: Face) => {
  const body = animal(kind, height, { pose: 'sit', ...(face && { face }) });
  return group(body.ink(), badge(44, weight).at(26, -height / 2 + 22)).centre();
};
const dish = (x: number) => [
  rect(12, 34, 'stone').at(x, 14),
  fill('M-66 -46Q-52 -20 0 -20T66 -46Z', 'silver', 6).at(x, 0),
];

export const pictures = {
  savannah: placeCard('savannah', { ground: 0.66 }),
  ...states({ lion: lion('angry'), lionPleased: lion('happy') }),
  scales_1: group(fill('M0 -64L60 64H-60Z', 'navy', 10), rect(220, 24, 'navy', 10).at(0, -66)),
  scales_2: group(...dish(-150), ...dish(150), rect(340, 16, 'amber', 8), oval(36, 36, 'red')).crop(460, 120),
  animal_1: weighed('dog', 125, 13),
  animal_2: weighed('mouse', 88, 2),
  animal_3: weighed('pig', 135, 18),
  animal_4: weighed('rabbit', 118, 9),
  dogBreathless: weighed('dog', 125, 13, 'strain'),
  mouseBreathless: weighed('mouse', 88, 2, 'strain'),
  pigBreathless: weighed('pig', 135, 18, 'strain'),
  rabbitBreathless: weighed('rabbit', 118, 9, 'strain'),
  /** "Nobody breathes!" */
  order: bubble('都不许\n喘气！', 'right'),
};
