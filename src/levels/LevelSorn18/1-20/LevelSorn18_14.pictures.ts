/*
 * Draws the rooster's moods, the farm, the nest, the alarm clock and the speech bubbles, under the
 * keys by which the level's scene picks them.
 */
import { animal, bubble, card, draw, type Face, nest, place, states } from '#draw';

/**
 * The options are spread last, so a face among them would replace the first argument.
 */
const rooster = (face: Face, options = {}) => animal('rooster', 330, { face, ...options });

export const pictures = {
  farm: card(place('farm', 510, 590, 0.4)),
  ...states({
    icon: rooster('smug'),
    roosterStraining: rooster('strain', { pose: 'sit' }),
    roosterCrowing: rooster('happy', { open: true }),
    roosterAmazed: rooster('shock'),
    roosterAlarmed: rooster('shock', { pose: 'fly', open: true }),
  }),
  nest: nest(210, 84),
  /** "Ring!" and "Cock-a-doodle-doo!" */
  ringing: bubble('叮铃铃！', 'middle'),
  alarmed: bubble('喔喔喔喔！', 'left'),
  alarmClock: draw('⏰', 100),
  /** "Hm… how come it's an alarm clock?" */
  strain: bubble('嗯……怎么是个闹钟？', 'left'),
  crow: bubble('喔喔喔！我是公的！', 'left'),
};
