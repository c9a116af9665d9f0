/*
 * Lists the exhibits for old Chinese buildings: whole fronts put together from parts, the walls,
 * roofs and terraces themselves, and things that stand near them. Each entry pairs the call to
 * copy into a recipe with the words that find it and a function that draws examples. The examples
 * mostly keep to default colours, and pass options where these change the shape or the material.
 * Drawing happens only when samples is called.
 */
import {
  cityWall,
  drum,
  flatRoof,
  gableRoof,
  hall,
  lantern,
  moonGate,
  place,
  plaque,
  stacked,
  steppedWall,
  stoneLion,
  strawRoof,
  terrace,
  tiledRoof,
  willow,
} from '#draw';
import type { Exhibit } from './exhibit';

/** The pieces of old Chinese buildings, and what stands round them. */
export const chineseBuildings: readonly Exhibit[] = [
  {
    call: 'stacked(terrace(300, 2), hall(220, 80), tiledRoof(290, 80))',
    words: '古代 房子 宫殿 府 寺庙 Chinese house palace temple',
    // The parts are given from the ground up: terrace, hall, roof. Their widths are chosen to fit
    // each other: the terrace, at 300, is wider than the hall, at 220, and the roof, at 290, is 70
    // wider than the hall so that its eaves overhang.
    samples: () => ({
      palace: stacked(
        terrace(300, 2),
        hall(220, 80, { bays: ['lattice', 'gate', 'lattice'], columns: 'red', beam: 'blue' }),
        tiledRoof(290, 80, { tiles: 'amber' }),
      ),
    }),
  },
  {
    call: 'hall(width, height, { bays, walls, surface, columns, beam, joinery })',
    words: '墙 古代 房子 木屋 门 窗 Chinese house wall front',
    // There is no argument for the number of bays: it follows from the length of the list, three
    // in the first and last samples and two in the middle one. Between them, the samples show each
    // kind of bay used in this file.
    samples: () => ({
      bricks: hall(220, 90, { bays: ['window', 'door', 'moon'], surface: 'bricks' }),
      logs: hall(220, 90, { bays: ['door', 'window'], surface: 'logs', walls: 'wood', joinery: 'bark' }),
      lattice: hall(220, 90, { bays: ['lattice', 'gate', 'lattice'], columns: 'red', beam: 'blue', walls: 'paper' }),
    }),
  },
  {
    call: 'tiledRoof(width, height, { tiles, trim, ridge, curl, skirt })',
    words: '屋顶 瓦 Chinese roof tiles',
    // A ridge of 0 leaves the roof no top edge, so it runs to a point like a pyramid. The skirt is
    // drawn lower than the others, 40 against 70.
    samples: () => ({
      tiledRoof: tiledRoof(260, 70),
      pyramid: tiledRoof(260, 70, { ridge: 0, tiles: 'blue', trim: 'gold' }),
      skirt: tiledRoof(260, 40, { skirt: true, tiles: 'amber' }),
    }),
  },
  {
    call: 'strawRoof(width, height, { straw, ridge })',
    words: '茅草 屋顶 稻草 thatch straw roof',
    samples: () => ({ strawRoof: strawRoof(240, 100) }),
  },
  {
    call: 'gableRoof(width, height, boards, gable)',
    words: '屋顶 木屋 gable roof cabin',
    samples: () => ({ gableRoof: gableRoof(240, 100, 'leaf', 'tan') }),
  },
  {
    call: 'flatRoof(width, clay)',
    words: '平顶 土房 flat roof clay adobe',
    samples: () => ({ flatRoof: flatRoof(240, 'tan') }),
  },
  {
    call: 'cityWall(width, height, stone)',
    words: '城墙 城门 城楼 city wall gate battlements',
    samples: () => ({ cityWall: cityWall(300, 120) }),
  },
  {
    call: 'steppedWall(width, height, tiles)',
    words: '马头墙 白墙 围墙 white wall',
    samples: () => ({ steppedWall: steppedWall(280, 200) }),
  },
  {
    call: 'terrace(width, tiers)',
    words: '台阶 石阶 汉白玉 terrace stairs marble',
    samples: () => ({ terrace: terrace(300, 3) }),
  },
  {
    call: 'moonGate(diameter, view)',
    words: '月亮门 拱门 园门 moon gate',
    // The view is itself a drawing, seen through the opening. It is made 200 by 200 to match the
    // diameter of 200; a smaller one might not fill the gate.
    samples: () => ({ moonGate: moonGate(200, place('pond', 200, 200)) }),
  },
  { call: 'willow(height, leaves)', words: '柳树 垂柳 willow tree', samples: () => ({ willow: willow(300) }) },
  { call: 'lantern(height, colour)', words: '灯笼 红灯笼 lantern', samples: () => ({ lantern: lantern(160) }) },
  {
    call: 'plaque(text, size, colour)',
    words: '匾 牌匾 招牌 plaque sign board',
    // The sample needs a real text, since the plaque has no default for what is written on it.
    samples: () => ({ plaque: plaque('衙门', 50) }),
  },
  {
    call: 'stoneLion(height, face)',
    words: '石狮子 狮子 雕像 stone lion statue',
    samples: () => ({ stoneLion: stoneLion(200) }),
  },
  { call: 'drum(width, colour)', words: '鼓 大鼓 drum', samples: () => ({ drum: drum(200) }) },
];
