/*
 * Draws the park, the boy, the warden and one bicycle in three forms: upright, fallen and painted
 * on the ground.
 */
import { bubble, draw, type Face, group, type Pose, person, placeCard, poly, states, stroke } from '#draw';

const bicycle = draw('🚲', 250);
/**
 * Both the fallen and the painted bicycle come from this one, 250 × 0.42 = 105 high, so they match
 * when one is laid on the other.
 */
const flat = bicycle.scale(1.25, 0.42);
const boy = (face: Face, pose: Pose) => person('boy', 240, { face, pose });
const warden = (face: Face, pose: Pose) => person('police', 340, { face, pose });

/**
 * The fallen bicycle is drawn 45 below its middle, and the level adds 45 when it puts it on the
 * marking: -350 + 45 - 45 = -350. Change both together.
 */
export const pictures = {
  park: placeCard('park', 0.58),
  bicycle_box: group(
    poly(
      [
        [-225, -75],
        [225, -75],
        [185, 75],
        [-185, 75],
      ],
      'roadDeep',
      8,
    ).plain(),
    stroke('M-208 64H208L176 -64H-176Z', 6, 'white').plain(),
  ),
  /** The bicycle that is painted on the ground. */
  bicycle_2: flat.shape('white').plain(),
  ...states({ bicycle_3: bicycle, bicycle_1: flat.at(0, -45) }),
  ...states({ boy: boy('puzzled', 'think'), boyShaken: boy('dizzy', 'fall'), boyProud: boy('happy', 'cheer') }),
  boyParked: boy('smug', 'lie'),
  ...states({
    warden: warden('calm', 'hips'),
    wardenWhistling: warden('angry', 'fold'),
    wardenPleased: warden('happy', 'salute'),
  }),
  /** The boy: "I'm parked, too!" */
  alsoParked: bubble('我也停好了！', 'left'),
  order: bubble('要和地上\n画的一样！', 'right'),
  objection: bubble('画上的车\n可没站着！', 'right'),
  approval: bubble('一模一样，满分！', 'right'),
  boast: bubble('手推不倒它，\n除非地动山摇', 'middle'),
};
