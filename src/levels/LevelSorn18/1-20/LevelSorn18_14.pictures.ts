import { animal, bubble, card, draw, egg, type Face, group, nest, place, states } from '#draw';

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
  /** Who really lays the eggs. One is an alarm clock, like its father. */
  ...states({
    hen: group(
      animal('hen', 190, { face: 'happy', open: true }),
      ...[-66, 62].map((x) => egg(56).at(x, -92)),
      draw('⏰', 70).ink().at(-2, -88),
    ),
    henAlarmed: group(
      animal('hen', 190, { face: 'shock', open: true, pose: 'fly' }).at(0, 34),
      ...[-78, 78].map((x) => egg(56).at(x, -92)),
      draw('⏰', 120).ink().at(0, -72),
    ),
  }),
  /** "Ring!" and "Cock-a-doodle-doo!" */
  ringing: bubble('叮铃铃！', 'middle'),
  alarmed: bubble('喔喔喔喔！', 'left'),
  /** "This one takes after you!" */
  takesAfter: bubble('这个随你！', 'middle'),
  alarmClock: draw('⏰', 100),
  /** "Hm… how come it's an alarm clock?" */
  strain: bubble('嗯……怎么是个闹钟？', 'left'),
  crow: bubble('喔喔喔！我是公的！', 'left'),
};
