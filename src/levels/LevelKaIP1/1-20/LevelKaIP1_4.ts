import { twoHoles } from './twoHoles';

/** The mole, without the empty upper half of its picture, in which it speaks at the end. */
const MOLE = [
  [-100, -120],
  [100, -120],
  [100, -30],
  [36, 62],
  [-36, 62],
  [-100, -30],
] as const;

/**
 * "Playing tag with the mole, who keeps changing holes: what now?" Block the free hole with the box, then tap the mole.
 * It bumps its head on the box, and gives up, until it sees what the box is good for.
 */
export class LevelKaIP1_4 extends twoHoles(
  '和鼹鼠玩捉人，它老换洞怎么办？',
  {
    cheeky: 'man',
    caught: 'manCaught',
    bumped: 'manBumped',
    housed: 'manHoused',
  },
  MOLE,
) {}
