import { banknote, bubble, cabinet, chair, type Face, person, placeCard, sketch, states } from '#draw';

const man = (face: Face, pose: 'back' | 'shrug' | 'coverMouth') =>
  person('worker', 480, { face, pose, without: ['hat'] });

export const pictures = {
  room: placeCard('cellar'),
  cabinet: cabinet(152),
  cabinetOpen: cabinet(152, { open: true }),
  chainsaw: sketch('hand-saw', 130, 'silver'),
  chair: chair(170),
  ...states({
    man: man('whistle', 'back'),
    manDenying: man('talk', 'shrug'),
    manWorried: man('worry', 'coverMouth'),
    manCaught: man('shy', 'shrug'),
  }),
  money: banknote(76, 100),
  hat: person('worker', 480, { only: 'hat' }).centre(),
  /** "Search as long as you like!" */
  notMe: bubble('随便搜！', 'right'),
};
