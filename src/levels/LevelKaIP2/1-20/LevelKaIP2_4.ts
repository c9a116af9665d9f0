import { twoHoles } from '../../LevelKaIP1/1-20/twoHoles';

/**
 * "The magic rabbit keeps changing hats: how do you catch it?" Cover the free hat with the box, then tap the rabbit. It
 * had a twin.
 */
export class LevelKaIP2_4 extends twoHoles('魔术兔老换帽子，怎样抓住它？', {
  cheeky: 'man_1',
  caught: 'man_2',
  twin: 'twin',
}) {}
