/*
 * Builds the exhibits that show people: whole figures, faces, busts, couples and hands. Each
 * exhibit pairs a call text with Chinese and English words and a samples function that returns
 * drawings keyed by label. Drawing waits until samples is called, while the words are put together
 * when the module loads. Where a list is long, the samples and words are taken from the keys of
 * cast, poses and faces, so an entry added there turns up here without an edit. The helpers each
 * and all turn such lists into labelled records.
 */
import {
  type Art,
  bigFace,
  bust,
  type Clothes,
  chilled,
  draw,
  type Face,
  inBed,
  inCar,
  openHand,
  type PersonOptions,
  type Pose,
  pair,
  person,
  phone,
  type Who,
} from '#draw';
import { cast } from '../kit/person/cast';
import { faces } from '../kit/person/face';
import { poses } from '../kit/person/poses';
import type { Exhibit } from './exhibit';

/**
 * Makes one drawing per name and labels it kind, space, name, so 'pose' and 'sit' would give 'pose
 * sit'. The Name parameter keeps literal types, which lets a callback hand the name straight on as
 * an option such as only. The index goes along for callers that vary the model or wearer. A
 * repeated name keeps its last drawing. Inside this function the draw parameter hides the imported
 * draw.
 */
const each = <Name extends string>(names: readonly Name[], kind: string, draw: (name: Name, i: number) => Art) =>
  Object.fromEntries(names.map((name, i) => [`${kind} ${name}`, draw(name, i)]));

/**
 * Taken in turn by model, so that a run of poses or faces is not shown on one person alone.
 */
const models: readonly Who[] = ['man', 'woman', 'boy', 'mum', 'girl'];
/**
 * Wraps round the five models: index 4 gives 'girl' and index 5 gives 'man' again. The remainder
 * stays inside the list for any whole index from 0 up, which is what the non-null assertion relies
 * on.
 */
const model = (i: number) => models[i % models.length]!;
/**
 * The order matters, because the clothes samples choose the wearer by position. Indexes 7 to 10,
 * 'dress' to 'robe', go on 'lady' and the rest on 'man'. A garment put in before 'robe' shifts
 * that range, whereas one added at the end goes on 'man'.
 */
const clothes: readonly Clothes[] = [
  'shirt',
  'jumper',
  'shorts',
  'vest',
  'trunks',
  'pyjamas',
  'dungarees',
  'dress',
  'skirt',
  'gown',
  'robe',
  'suit',
  'coat',
  'uniform',
  'furs',
  'spacesuit',
];

/** Every member of the cast in each of these looks. */
const all = (looks: Readonly<Record<string, PersonOptions>>) =>
  Object.assign(
    {},
    ...(Object.keys(cast) as Who[]).map((who) =>
      Object.fromEntries(Object.entries(looks).map(([name, look]) => [`${who} ${name}`, person(who, 300, look)])),
    ),
  ) as Record<string, Art>;

/** What each member of the cast does of its own accord. */
export const moods: readonly Exhibit[] = [
  {
    call: "person(who, height, { pose: 'cheer', face })",
    words: '高兴 开心 庆祝 欢呼 难过 伤心 惊讶 心情 mood joy cheer celebrate sorrow sad wonder surprise glad',
    // Three looks for each cast member, labelled with the member first and the look second. Only
    // joy sets a pose; the other two change just the face.
    samples: () => all({ joy: { pose: 'cheer', face: 'happy' }, sorrow: { face: 'sad' }, wonder: { face: 'shock' } }),
  },
];

/** The cast. */
export const people: readonly Exhibit[] = [
  {
    call: 'person(who, height, options)',
    words: `人 人物 男孩 女孩 婴儿 男人 女人 妈妈 爸爸 阿姨 叔叔 邻居 爷爷 奶奶 老师 老板 医生 护士 歌手 职员 工人 农民 厨师 警察 士兵 宇航员 小偷 圣诞老人 矮人 皇帝 皇后 仙女 公主 王子 新娘 新郎 和尚 狗 猫 狼 狐狸 兔子 熊 猴子 猪 羊 person people mother father wife husband king queen general chef officer ${Object.keys(cast).join(' ')}`,
    // No options are passed, so each member appears with its own defaults.
    samples: () => each(Object.keys(cast) as Who[], 'cast', (who) => person(who, 300)),
  },
  {
    call: 'person(who, height, { pose, step, reach })',
    words: `姿势 坐 躺 走 跑 侧面 摔倒 游泳 踢 推 跪 敬礼 捂 pose sitting lying walking running falling swimming kicking profile ${Object.keys(poses).join(' ')}`,
    // The steps are listed as strings because each builds labels from them, and the unary plus
    // turns them back into numbers: '2' is labelled 'pose sideWalk 2' and passed as step 2. These
    // labels are longer than any plain 'pose sideWalk', so the spreads don't overwrite one another
    // there.
    samples: () => ({
      ...each(Object.keys(poses) as Pose[], 'pose', (pose, i) => person(model(i), 300, { pose })),
      ...each(['1', '2', '3'], 'pose sideWalk', (step) => person('woman', 300, { pose: 'sideWalk', step: +step })),
      ...each(['1', '2', '3'], 'pose sideRun', (step) => person('boy', 300, { pose: 'sideRun', step: +step })),
      'pose reach': person('man', 300, { reach: { left: [-80, 110], right: [90, 0] } }),
    }),
  },
  {
    call: 'person(who, height, { hold, holdLeft })',
    words: '拿 握 举 抱 手里 hold holding carry hand',
    // What is held may be an emoji string or a finished drawing, such as phone(54), and the two
    // hands may mix both kinds.
    samples: () => ({
      'hold a flower': person('man', 300, { pose: 'give', hold: '🌹' }),
      'hold a phone': person('lady', 300, { hold: phone(54) }),
      'hold a cake': person('cook', 300, { pose: 'carry', hold: '🎂' }),
      'hold two things': person('boy', 300, { pose: 'cheer', hold: '🍭', holdLeft: '⚽' }),
      'hold a bag': person('bear', 300, { hold: '🛍️', holdLeft: draw('📷', 80) }),
    }),
  },
  {
    call: "person(who, height, { clothes, only: 'clothes' })",
    words:
      '衣服 裙子 裤子 上衣 外套 鞋 泳衣 睡衣 clothes garment dress skirt trousers shirt coat shoes swimsuit pyjamas',
    // The bounds 6 and 11 are exclusive and tied to the order of clothes above. The garments and
    // the three parts share the 'clothes' prefix, so a garment named 'top', 'bottom' or 'shoes'
    // would be replaced by the later spread.
    samples: () => ({
      ...each(clothes, 'clothes', (kind, i) =>
        person(i > 6 && i < 11 ? 'lady' : 'man', 300, { clothes: kind, second: 'navy' }),
      ),
      'clothes alone': person('woman', 300, { only: 'clothes' }),
      ...each(['top', 'bottom', 'shoes'], 'clothes', (only) => person('man', 300, { only })),
    }),
  },
  {
    call: 'bigFace(who, width, { face, only, without })',
    words: `头 脸 表情 头发 假发 眼睛 嘴 眉毛 眼镜 胡子 head face mood hair wig eyes mouth brows glasses beard ${Object.keys(faces).join(' ')}`,
    // The number is a width here, not a height as for person. The four parts are all drawn from
    // the same talking face.
    samples: () => ({
      ...each(Object.keys(faces) as Face[], 'face', (face, i) => bigFace(model(i), 160, { face })),
      ...each(['hair', 'eyes', 'brows', 'mouth'], 'face', (only) => bigFace('lady', 160, { only, face: 'talk' })),
    }),
  },
  {
    call: 'bust(who, width, options)',
    words: '半身 头像 肖像 bust portrait shoulders',
    samples: () => ({
      'bust singer': bust('singer', 160),
      'bust dad': bust('dad', 160, { pose: 'think', face: 'puzzled' }),
    }),
  },
  {
    call: 'pair(left, right, height, { pose })',
    words: '情侣 夫妻 牵手 挽手 拥抱 亲 吻 pair couple hand arm hug kiss wedding',
    // The first two pass no pose and so show what pair does by default.
    samples: () => ({
      handInHand: pair('dad', 'mum', 300),
      'with a child': pair('mum', 'boy', 300),
      armInArm: pair('groom', 'bride', 300, { pose: 'armInArm' }),
      hug: pair('man', 'lady', 300, { pose: 'hug' }),
      kiss: pair('singer', 'man', 300, { pose: 'kiss' }),
    }),
  },
  {
    call: 'inBed(who, width, { face, feetOut, quilt })',
    words: '床 睡觉 被子 躺 脚 bed asleep sleeping quilt lying feet',
    samples: () => ({
      asleep: inBed('woman', 340),
      feetOut: inBed('grandpa', 340, { feetOut: true, face: 'freeze', quilt: 'orange' }),
    }),
  },
  {
    call: 'chilled(who, height, options)',
    words: '冷 发抖 冻 寒冷 哆嗦 cold freezing shiver',
    samples: () => ({ woman: chilled('woman', 300, { clothes: 'jumper' }), fox: chilled('fox', 300) }),
  },
  {
    call: 'inCar(who, length, { face, paint, faceWidth })',
    words: '司机 开车 汽车 驾驶 driver driving car',
    samples: () => ({
      driver: inCar('rabbit', 200),
      'driver dad': inCar('dad', 200, { paint: 'blue', face: 'happy' }),
    }),
  },
  {
    call: 'openHand(height, { folded, only })',
    words: '手 手指 手掌 拇指 拳头 hand finger palm thumb fist',
    // The folded option takes a list of fingers, while only names a single one.
    samples: () => ({
      'open hand': openHand(300),
      'two fingers': openHand(300, { folded: ['thumb', 'ring', 'little'] }),
      'one finger alone': openHand(300, { only: 'index' }),
    }),
  },
];
