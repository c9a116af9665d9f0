import { animal, bubble, confetti, draw, placeCard, states } from '#draw';
import { handSign } from '../181-200/LevelSorn17_198.pictures';

export const pictures = {
  ...handSign,
  park: placeCard('park', { colouring: 'morning', ground: 0.68 }),
  ...states({
    sparrow: animal('sparrow', 105, { pose: 'fly', face: 'puzzled' }),
    sparrowDown: animal('sparrow', 105, { pose: 'fly2', face: 'puzzled' }),
    sparrowPerched: animal('sparrow', 105, { face: 'happy', open: true }),
  }),
  medal: draw('🏅', 95),
  confetti: confetti(260, 260),
  /** "Fifth? Well done!" */
  fifth: bubble('第五名？加油！', 'right'),
  /** "Fourth?" */
  fourth: bubble('第四名？', 'right'),
  /** "Third? Nearly!" */
  third: bubble('第三名？加油！', 'right'),
  /** "Thanks for the compliment!" */
  praise: bubble('谢谢你夸我！', 'right'),
  /** "Oh, second." */
  second: bubble('哦，第二名呀', 'right'),
  /** "First the sign, then the medal!" */
  notYet: bubble('先比手势，再领奖！', 'right'),
  /** "Oh, eighth." */
  eighth: bubble('哦，第八名呀', 'right'),
  /** "Tenth?" */
  tenth: bubble('第十名？', 'right'),
  /** "What a high podium!" */
  podium: bubble('这领奖台真高！', 'left'),
  /** "First from the back?" */
  last: bubble('倒数第一？', 'right'),
};
