import {
  type AnimalKind,
  animal,
  bubble,
  cardLayer,
  draw,
  type Face,
  fence,
  group,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

/** An animal that boasts, and the same one once the food comes. */
const beast = (kind: AnimalKind, height: number, key: string, face: Face) =>
  states({
    [key]: animal(kind, height, { face }),
    [`${kind}Begging`]: animal(kind, height, { face: 'love', pose: 'sit' }),
    [`${kind}Cowed`]: animal(kind, height, { face: 'shock', pose: 'lie' }),
  });

const gate = group(
  ...[-150, 150].map((x) => rect(22, 250, 'wood', 5).at(x, -110)),
  rect(340, 74, 'lemon', 24).ink(),
  word('动 物 园', 46),
);

export const pictures = {
  // "Who is the king of the beasts in the zoo? Go and tell …"
  title_1: group(word('谁是动物园里的百兽之王？', 38).at(0, 23), word('快去告诉', 38).at(-40, -23)),
  // "… the director." It is white, to be tinted.
  title_2: word('园长', 38, { colour: 'white' }).pad(12, 20),
  zoo: placeCard('savannah', 0.58),
  fence: cardLayer(fence(520, 80).at(0, 85), gate.at(0, 285)),
  ...beast('lion', 185, 'animal_1', 'smug'),
  ...beast('tiger', 170, 'animal_2', 'angry'),
  ...beast('elephant', 150, 'animal_3', 'calm'),
  ...beast('bear', 140, 'animal_4', 'sly'),
  ...beast('monkey', 130, 'animal_5', 'wink'),
  director: person('grandma', 190, { face: 'smug', pose: 'wave', clothes: 'dungarees', colour: 'green', hold: '🪣' }),
  /** She gets it once she has been told. */
  crown: draw('👑', 46),
  /** "Need you tell me? It's me!" */
  itsMe: bubble('还用告诉我？\n就是我呀！', 'right'),
  dinnerCall: bubble('都坐好，开饭！', 'right'),
  threat: bubble('谁称王，\n谁没饭吃！', 'right'),
};
