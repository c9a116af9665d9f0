import { bubble, bucket, draw, type Face, fill, group, oval, person, placeCard, plaque, rect, states } from '#draw';

const judge = (face: Face, pose: 'hips' | 'carry' | 'coverMouth' = 'hips') =>
  person('bear', 450, { clothes: 'robe', colour: 'purple', face, pose });

export const pictures = {
  court: placeCard('palace', { ground: 0.42 }, plaque('公正无私', 62).at(0, 290)),
  ...states({
    dravik: judge('calm'),
    dravikNervous: judge('worry'),
    dravikCaught: judge('shy', 'coverMouth'),
    dravikHired: person('bear', 450, { clothes: 'robe', colour: 'purple', face: 'wow', hold: draw('🖌️', 130) }),
    dravikProud: judge('happy'),
  }),
  moon: fill('M8 -32A33 33 0 1 0 8 32A24 32 0 1 1 8 -32Z', 'lemon').turn(-25),
  /** The paint, and the brush that was dipped into it. */
  paint: group(
    bucket(84).ink(),
    group(rect(12, 70, 'wood', 5), oval(24, 34, 'lemon').at(0, -42))
      .turn(-35)
      .ink()
      .at(56, 14),
    oval(40, 14, 'lemon').plain().at(-2, 36),
  ),
  objection: bubble('证据还不够！', 'middle'),
  /** "I was born with it, it doesn't rub off." */
  genuine: bubble('天生的，擦不掉', 'middle'),
  plea: bubble('别、别擦呀！', 'middle'),
  /** "Phew, I was nearly found out." */
  phew: bubble('好险，差点露馅！', 'middle'),
  /** "Well painted! Touch mine up too." */
  touchUp: bubble('画得真好，\n给我也补补！', 'middle'),
  confession: bubble('我画的…', 'middle'),
};
