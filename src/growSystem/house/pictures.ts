/** The recipes of the hero's houses, from the hut with holes in its roof to the palace. */
import {
  type Art,
  type Bay,
  cityWall,
  draw,
  drum,
  flatRoof,
  gableRoof,
  group,
  type HallOptions,
  hall,
  lantern,
  person,
  plaque,
  rect,
  smoke,
  stacked,
  steppedWall,
  stoneLion,
  strawRoof,
  terrace,
  tiledRoof,
  tree,
} from '#draw';
import {
  chillies,
  deliveries,
  inkBrush,
  leakyHut,
  littleDragon,
  lookingOut,
  pairAt,
  paperPlane,
  pumpkin,
  robe,
  sail,
  scribble,
  shirt,
  standing,
  trousers,
  washing,
} from './details';

const papered: readonly Bay[] = ['lattice', 'lattice', 'lattice'];
const three: readonly Bay[] = ['lattice', 'gate', 'lattice'];
const five: readonly Bay[] = ['lattice', 'lattice', 'gate', 'lattice', 'lattice'];

const boards: HallOptions = { walls: '#F0B668', surface: 'planks', joinery: 'wood' };
const office: HallOptions = { columns: '#D8453B', beam: '#2F7F7A', walls: '#FFF3DC' };
const mansion: HallOptions = { columns: '#D8453B', beam: '#2B6CB0', walls: '#C63A35' };
const golden = { tiles: '#F8B62D', trim: '#D98A1B' } as const;

/**
 * The houses by id, from the first. Each stands on the lower edge of its picture. On the start scene the hero covers
 * its lower right corner, so the jokes are elsewhere.
 */
const houses: readonly Art[] = [
  // 破草屋: the roof leaks, and a bucket stands under the hole
  leakyHut(),
  // 茅草屋: a hen takes the roof for its nest
  group(
    stacked(hall(132, 56, { bays: ['door', 'window'], walls: '#F7E3BE', joinery: 'wood' }), strawRoof(176, 82)),
    standing('hen', 44, { pose: 'sit' }).at(10, 130),
  ),
  // 土坯房: pumpkins and chillies dry in the sun
  group(
    smoke(44).at(54, 154),
    rect(24, 40, '#C97840', 3).at(54, 112),
    stacked(
      hall(174, 90, { bays: ['blank', 'door', 'window'], walls: '#EBA566', joinery: '#2E8C8A' }),
      flatRoof(188, '#D98A4B'),
    ),
    pumpkin(32).at(-62, 108),
    pumpkin(24).at(-34, 108),
    ...[-70, -44].map((x) => chillies().at(x, 76)),
  ),
  // 小木屋: a bear has moved in
  group(
    stacked(
      hall(154, 74, { bays: ['blank', 'door'], walls: '#A8693F', surface: 'logs', joinery: 'bark' }),
      gableRoof(202, 92, '#5E8F4A', '#C08350'),
    ),
    lookingOut('bear', 44).at(-38, 38),
  ),
  // 两室木屋: two rooms, and washing between their gables
  group(
    hall(120, 84, { ...boards, bays: ['blank'] }),
    ...[-51, 51].map((x, i) =>
      stacked(hall(90, 92, { ...boards, bays: [i ? 'window' : 'door'] }), gableRoof(118, 72, '#D9553F', '#F7CC8B')).at(
        x,
        0,
      ),
    ),
    washing([-51, 172], [51, 172], [shirt(34, 'cyan'), trousers(34, 'lime'), shirt(30, 'pink')]),
  ),
  // 青砖瓦房: the cat sleeps on the ridge
  group(
    stacked(hall(184, 86, { bays: ['window', 'door', 'window'], surface: 'bricks' }), tiledRoof(230, 64)),
    standing('cat', 52, { pose: 'lie', face: 'sleep' }).at(0, 154),
  ),
  // 两室瓦房: somebody has lost a kite
  group(
    stacked(hall(104, 72, { bays: ['moon'], walls: 'white' }), tiledRoof(130, 46, { tiles: '#4F8CC0' })).at(60, 0),
    stacked(
      hall(120, 100, { bays: ['door', 'window'], surface: 'bricks' }),
      tiledRoof(150, 64, { tiles: '#4F8CC0' }),
    ).at(-48, 0),
    draw('🪁', 58).at(84, 140),
  ),
  // 三室瓦房: a lodger in each side room
  group(
    pairAt(
      78,
      0,
      stacked(hall(84, 76, { bays: ['blank'], surface: 'bricks' }), tiledRoof(108, 46, { tiles: '#C0694C' })),
    ),
    stacked(hall(100, 106, { surface: 'bricks' }), tiledRoof(138, 68, { tiles: '#C0694C' })),
    lookingOut('dog', 38).at(-84, 38),
    lookingOut('pig', 38).at(84, 38),
  ),
  // 小四合院: a duck keeps watch on the wall
  group(
    tree(150, { fruit: 'orange' }).at(88, 110),
    stacked(hall(130, 114, { bays: papered }), tiledRoof(170, 60, { tiles: '#6F7F76' })).at(-26, 0),
    stacked(
      hall(270, 56, { bays: ['window', 'window', 'blank'], walls: 'white', joinery: '#4C8C6A' }),
      tiledRoof(276, 12, { tiles: '#6F7F76', ridge: 0.96, curl: 3, skirt: true }),
    ),
    stacked(hall(62, 70, { bays: ['gate'] }), tiledRoof(94, 32, { tiles: '#6F7F76' })).at(66, 0),
    standing('duck', 42).at(-90, 66),
  ),
  // 县衙: one may beat the drum, but the stone lion sleeps
  group(
    stacked(hall(206, 92, { ...office, bays: three }), tiledRoof(276, 86, { tiles: '#3E4668' })),
    plaque('县衙', 22).at(0, 106),
    stoneLion(60, 'sleep').flip().at(-112, 0),
    stoneLion(60).at(112, 0),
    drum(56).at(-58, 4),
  ),
  // 府衙: a chick has chosen a lion
  group(
    stacked(
      terrace(290),
      hall(216, 68, { ...office, bays: five }),
      tiledRoof(280, 36, { tiles: '#2F9480', ridge: 0.7, skirt: true }),
      hall(170, 22, { bays: ['blank'], walls: '#D8453B' }),
      tiledRoof(222, 54, { tiles: '#2F9480' }),
    ),
    plaque('府衙', 22).at(0, 106),
    pairAt(116, 0, stoneLion(62)),
    standing('chick', 24).at(-114, 60),
  ),
  // 国子监: a student sends a paper plane
  group(
    stacked(
      terrace(296),
      hall(196, 70, { ...office, bays: three }),
      tiledRoof(268, 38, { tiles: '#3D7DD8', trim: 'gold', skirt: true }),
      hall(130, 26, { bays: ['window', 'window', 'window'], walls: '#FFF3DC' }),
      tiledRoof(190, 56, { tiles: '#3D7DD8', trim: 'gold', ridge: 0 }),
    ),
    plaque('国子监', 19).at(0, 108),
    paperPlane().at(124, 190),
  ),
  // 开封府: a thief escapes over the wall
  group(
    stacked(cityWall(300, 108), hall(160, 48, { ...office, bays: papered }), tiledRoof(212, 64, { tiles: '#4B4358' })),
    plaque('开封府', 20).at(0, 112),
    person('thief', 66, { pose: 'sneak' }).at(116, 142),
  ),
  // 顺天府: a rooster for the morning, an owl for the night
  group(
    pairAt(
      104,
      0,
      stacked(hall(70, 146, { bays: ['moon'], walls: '#D8453B' }), tiledRoof(98, 46, { tiles: '#58A05A', ridge: 0 })),
    ),
    stacked(hall(144, 88, { ...office, bays: three }), tiledRoof(184, 66, { tiles: '#58A05A' })),
    plaque('顺天府', 20).at(0, 102),
    standing('rooster', 40).at(-104, 202),
    standing('owl', 36, { face: 'sleep' }).at(104, 202),
  ),
  // 内务府: the parcels have come
  group(
    stacked(
      hall(220, 108, { bays: ['moon', 'gate', 'moon'], walls: '#F6B3BF', columns: '#8D4FA8' }),
      tiledRoof(284, 100, { tiles: '#8D65C5', trim: 'gold' }),
    ).at(12, 0),
    plaque('内务府', 22).at(12, 124),
    deliveries().at(-122, 0),
  ),
  // 太傅府: the tutor's pupil paints
  group(
    steppedWall(292, 214),
    stacked(
      hall(90, 92, { bays: ['gate'], walls: '#8FC9A0', joinery: '#2F7A5A' }),
      tiledRoof(136, 50, { tiles: '#4C9A6A' }),
    ),
    plaque('太傅府', 20).at(0, 106),
    scribble().scale(0.82).at(106, 74),
    person('kid', 76, { clothes: 'robe', colour: 'amber', second: 'red', hold: inkBrush(), face: 'sly' }).at(-98, 38),
  ),
  // 相府: a chancellor has room for a boat inside him, says the proverb
  group(
    sail(140).at(70, 118),
    stacked(
      terrace(306),
      hall(236, 76, { ...mansion, bays: three }),
      tiledRoof(304, 82, { tiles: '#4A5A8C', trim: 'gold' }),
    ),
    plaque('相府', 24).at(0, 112),
    pairAt(126, 94, lantern(44)),
  ),
  // 侯爵府: 侯, the marquis, sounds like 猴, the monkey
  group(
    pairAt(102, 0, tree(150, { leaves: '#F79BB8', fruit: 'white' }).at(0, 75)),
    stacked(
      terrace(190),
      hall(140, 84, { ...mansion, bays: three }),
      tiledRoof(190, 36, { tiles: '#2FA59A', trim: 'gold', skirt: true }),
      hall(110, 36, { ...mansion, bays: ['window', 'window'] }),
      tiledRoof(160, 60, { tiles: '#2FA59A', trim: 'gold' }),
    ),
    plaque('侯爵府', 20).at(0, 120),
    standing('monkey', 60, { pose: 'sit' }).at(-106, 136),
  ),
  // 郡王府: elephants in place of lions
  group(
    pairAt(
      108,
      0,
      stacked(
        hall(70, 126, { ...mansion, bays: ['lattice'] }),
        tiledRoof(100, 62, { tiles: '#3D7DD8', trim: 'gold', ridge: 0 }),
      ),
    ),
    stacked(
      terrace(170),
      hall(130, 126, { ...mansion, bays: ['gate'] }),
      tiledRoof(190, 94, { tiles: '#3D7DD8', trim: 'gold' }),
    ),
    plaque('郡王府', 22).at(0, 158),
    pairAt(46, 128, lantern(38)),
    pairAt(100, 0, standing('elephant', 60)),
  ),
  // 恭王府: 福 (luck) hangs upside down, which sounds like "has arrived", and bats sound like luck
  group(
    stacked(
      terrace(316),
      hall(260, 76, { ...mansion, bays: five }),
      tiledRoof(316, 26, { tiles: '#3BA05A', trim: 'gold', ridge: 0.9, skirt: true }),
      hall(240, 58, { ...mansion, bays: ['window', 'window', 'blank', 'window', 'window'] }),
      tiledRoof(304, 72, { tiles: '#3BA05A', trim: 'gold', ridge: 0.75 }),
    ),
    pairAt(142, 96, lantern(44)),
    plaque('福', 34, 'crimson').turn(180).at(0, 170),
    pairAt(84, 170, standing('bat', 32, { face: 'sleep' }).turn(180)),
  ),
  // 金銮殿: a dragon lives on the roof
  group(
    stacked(
      terrace(320, 3),
      hall(236, 72, { ...mansion, bays: five }),
      tiledRoof(296, 36, { ...golden, ridge: 0.76, skirt: true }),
      hall(196, 20, { bays: ['blank'], walls: '#D8453B' }),
      tiledRoof(266, 78, golden),
    ),
    littleDragon(64).at(104, 168),
  ),
  // 乾清宫: the emperor's washing
  group(
    pairAt(
      114,
      0,
      stacked(
        terrace(92, 2),
        hall(58, 170, { ...mansion, bays: ['lattice'] }),
        tiledRoof(90, 52, { ...golden, ridge: 0 }),
      ),
    ),
    stacked(terrace(190, 2), hall(140, 84, { ...mansion, bays: three }), tiledRoof(184, 72, golden)),
    washing([-100, 262], [100, 262], [robe(52), robe(52)]),
  ),
  // 宁寿宫: the old hut has come along
  group(
    stacked(
      terrace(322, 2),
      hall(216, 56, { ...mansion, bays: five }),
      tiledRoof(276, 32, { ...golden, ridge: 0.7, skirt: true }),
      hall(156, 36, { ...mansion, bays: ['window', 'window', 'window'] }),
      tiledRoof(212, 30, { ...golden, ridge: 0.6, skirt: true }),
      hall(100, 32, { ...mansion, bays: ['window', 'window'] }),
      tiledRoof(152, 52, { ...golden, ridge: 0 }),
    ),
    leakyHut().scale(0.48).at(-116, 34),
  ),
];

export const pictures: Readonly<Record<string, Readonly<Record<string, Art>>>> = {
  'common/GrowSystem/house': Object.fromEntries(houses.map((house, i) => [`house_${i + 1}`, house])),
};
