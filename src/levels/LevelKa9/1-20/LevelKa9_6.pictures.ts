import { box, draw, type Face, melt, oval, person, placeCard, sparkles, states } from '#draw';

const sackThief = (face: Face, loot = draw('💰', 125)) =>
  person('thief', 370, { face, pose: 'carry', hold: loot.ink() });
const boxThief = (face: Face, parcel = box(135)) =>
  person('thief', 370, { face, pose: 'carry', extra: ['moustache'], hold: parcel });
const wigThief = (face: Face, pose: 'shrug' | 'cheer') =>
  person('thief', 400, { face, pose, without: ['hair', 'hat'] });

const curls = [
  [-62, -42],
  [-64, -8],
  [-50, 24],
  [-20, 42],
  [20, 42],
  [50, 24],
  [64, -8],
  [62, -42],
  [-24, -28],
  [24, -28],
] as const;

export const pictures = {
  yard: placeCard('brickYard', { colouring: 'evening', ground: 0.4 }),
  ...states({
    role_1: sackThief('worry'),
    sackShown: sackThief('smug', draw('🥔', 115)),
    sackThiefCaught: sackThief('shock'),
  }),
  ...states({
    role_2: wigThief('whistle', 'shrug'),
    wigThiefSweating: wigThief('worry', 'shrug'),
    wigThiefCaught: wigThief('cry', 'cheer'),
  }),
  ...states({
    role_3: boxThief('sly'),
    boxShown: boxThief('smug', box(135, { open: true, content: draw('🧦', 80) })),
    boxThiefCaught: boxThief('shock'),
  }),
  role_hair: melt(oval(130, 100, 'amber'), ...curls.map(([x, y]) => oval(54, 54, 'amber').ink('orange', 2).at(x, y))),
  role_hat: draw('🎩', 125),
  role_ring: draw('💍', 70),
  glitter: sparkles(150),
};
