import { bubble, cabinet, chair, draw, type Face, group, type PersonOptions, person, placeCard, states } from '#draw';

/** He has baked the cake, so nobody wonders at his hat. */
const boy = (face: Face, options: PersonOptions) => person('boy', 440, { face, extra: ['apron'], ...options });

export const pictures = {
  room: placeCard('livingRoom', { colouring: 'mint' }),
  /** The bow in the gap of its doors looks like that of a present. */
  cabinet: group(cabinet(152).ink(), draw('🎀', 54).ink().at(4, -12)),
  cabinetOpen: cabinet(152, { open: true }),
  /** She has been in the cupboard. */
  ...states({
    mum: person('mum', 370, { face: 'whistle', pose: 'back' }),
    mumGlad: person('mum', 370, { face: 'love', pose: 'carry', hold: draw('🎂', 100) }),
  }),
  chainsaw: draw('🎂', 110),
  chair: chair(170),
  ...states({
    man: boy('whistle', { pose: 'back' }),
    manDenying: boy('talk', { pose: 'shrug' }),
    manWorried: boy('worry', { pose: 'coverMouth' }),
    manCaught: boy('shy', { pose: 'coverMouth' }),
  }),
  money: draw('🎁', 92),
  hat: person('boy', 440, { hat: 'chef', only: 'hat' }).centre(),
  /** Her present for him: "I've hidden one too!" */
  second: draw('🎁', 92),
  meToo: bubble('我也藏了一个！', 'left'),
  /** "I'm not peeping!" */
  notPeeping: bubble('我可没偷看！', 'left'),
  /** "Search as long as you like!" */
  notHere: bubble('随便找！', 'right'),
};
