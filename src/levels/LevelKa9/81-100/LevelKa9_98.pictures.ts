import {
  type Art,
  animal,
  bubble,
  cardLayer,
  cloud,
  type Face,
  flower,
  foam,
  group,
  melt,
  oval,
  placeCard,
  pond,
  rainbow,
  rect,
  spray,
  states,
  stroke,
  sweat,
  withFace,
} from '#draw';

// The looks of the hose are drawn from the middle of the card, so that they lie on it.
const hose = (...water: readonly Art[]) =>
  cardLayer(
    rect(26, 200, 'silver', 6).at(-205, -190),
    rect(60, 14, 'red', 6).at(-205, -84),
    stroke('M-78 310V150', 14, 'wood'),
    stroke('M-205 215Q-150 230 -120 180L-85 140', 24, 'green').ink(),
    melt(rect(54, 40, 'amber', 8), oval(18, 44, 'orange').at(27, 0))
      .ink()
      .turn(-42)
      .at(-72, -128),
    ...water,
  );

const stream = (path: string, width: number) => stroke(path, width, 'cyan').ink();
const tulip = (mood: 'wilts' | 'smiles' | 'beams', height: number) => flower(height, 'rose', { mood });

/** A frog with a head full of foam. */
const frog = (face: Face) => {
  const bather = animal('frog', 84, { face });
  return group(
    bather.ink(),
    foam(70)
      .at(...bather.spot('head'))
      .at(0, 34),
  );
};

export const pictures = {
  village: placeCard('village', 0.45, pond(170, 44).at(12, -332)),
  water_pipe_3: hose(stream('M-46 106Q-5 80 10 160T20 300', 12)),
  hoseSpurts: hose(stream('M-46 106Q30 -60 78 290', 14)),
  water_pipe_1: hose(sweat(22).at(-30, -140)),
  water_pipe_2: hose(stream('M-46 106Q40 -220 130 -60', 16), spray(130, 80).at(165, 20)),
  bulge: withFace(oval(92, 80, 'green'), 'strain', { width: 64 }),
  ...states({ flower_1: tulip('wilts', 230).flip(), flower_2: tulip('smiles', 260), flower_3: tulip('beams', 310) }),
  rainbow: group(rainbow(394).fade(0.6), ...[-164, 164].map((x) => cloud(112).plain().at(x, 0))),
  ...states({ frogShowers: frog('happy'), frogSoapy: frog('furious') }),
  /** "I haven't rinsed yet!" */
  complaint: bubble('我还没冲完！', 'left'),
  /** "Who turned off the water?" */
  whoWasThat: bubble('谁把水关了？', 'topRight'),
  plea: bubble('我够不着呀', 'right'),
};
