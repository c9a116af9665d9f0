import { banknote, bubble, cabinet, chair, type Face, pan, person, placeCard, states } from '#draw';

const man = (face: Face, pose: 'back' | 'shrug' | 'coverMouth') =>
  person('cook', 480, { face, pose, without: ['hat'] });

export const pictures = {
  room: placeCard('restaurant'),
  cabinet: cabinet(152, { colour: 'teal' }),
  cabinetOpen: cabinet(152, { open: true, colour: 'teal' }),
  chainsaw: pan(150),
  chair: chair(170),
  ...states({
    man: man('whistle', 'back'),
    manDenying: man('talk', 'shrug'),
    manWorried: man('worry', 'coverMouth'),
    manCaught: man('shy', 'shrug'),
  }),
  money: banknote(76, 100),
  hat: person('cook', 480, { only: 'hat' }).centre(),
  /** "Search as long as you like!" */
  notMe: bubble('随便搜！', 'right'),
};
