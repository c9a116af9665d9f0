import { animal, bubble, bush, cardLayer, type Face, fill, frame, type Pose, person, placeCard, states } from '#draw';

const prince = (face: Face, pose: Pose) => person('prince', 310, { face, pose });

/** A fish down to the waist, and a lady from there on. */
const mermaid = (face: Face) =>
  frame(
    270,
    380,
    person('jogger', 600, {
      clothes: 'shorts',
      colour: 'pink',
      second: 'pink',
      skin: 'skin',
      without: ['head', 'leftArm', 'rightArm'],
    })
      .pin('feet', [0, -186])
      .ink()
      .crop(230, 240, 0, -70),
    animal('fish', 150, { face }).turn(12).at(8, 78).ink(),
  );

export const pictures = {
  bg: placeCard(
    'beach',
    { ground: 0.42, colouring: 'evening' },
    fill('M-26 -240H40V240H-56Q-26 200 -26 -240Z', 'wood').ink().at(222, -60),
  ),
  mermaid: mermaid('shock'),
  mermaidShy: mermaid('shy'),
  crown: cardLayer(bush(380).at(160, 320).ink(), bush(330).at(0, 250).ink(), bush(400).at(120, 165).ink()),
  ...states({
    prince: prince('love', 'wave'),
    princeSad: prince('pout', 'bow'),
    princeStunned: prince('shock', 'coverEars'),
  }),
  plea: bubble('别躲啦！', 'middle'),
  refusal: bubble('我不下去！', 'right'),
  confession: bubble('魔法只变了一半……', 'right'),
};
