/*
 * Lists the exhibits of animals and of other drawings that can have a face. A table holds the
 * search words and variants of each animal kind, and exhibitOf turns its rows into exhibits in the
 * order of the table; the entries after them are written by hand. The table is a Record over
 * AnimalKind, so a kind without a row fails the type check. Drawing waits until samples is called,
 * so searching by words costs no rendering.
 */
import { type AnimalKind, type AnimalOptions, animal, draw, ghost, moon, snowman, sun, withFace } from '#draw';
import { species } from '../kit/animals/animal';
import type { Exhibit } from './exhibit';

/** The words that find each kind, and the variants that are shown beside its usual look. */
const kinds: Record<AnimalKind, readonly [words: string, ...variants: AnimalOptions[]]> = {
  dog: ['狗 小狗 puppy', { pose: 'sit', face: 'happy' }, { pose: 'lie', face: 'sleep' }, { pose: 'walk' }],
  cat: ['猫 小猫 kitten', { pose: 'sit', face: 'sly' }],
  rabbit: ['兔 兔子 hare bunny', { pose: 'sit', face: 'shock' }],
  mouse: ['鼠 老鼠 rat', { pose: 'sit', face: 'worry' }],
  mole: ['鼹鼠 地鼠'],
  horse: ['马 驴 donkey', { pose: 'walk', face: 'happy' }, { pose: 'walk2', face: 'angry' }],
  pony: ['小马 马驹 foal', { pose: 'lie', blink: true }],
  cow: ['牛 奶牛 小牛 calf ox bull', { pose: 'lie', face: 'cry' }],
  pig: ['猪 小猪', { pose: 'sit', face: 'love' }],
  sheep: ['羊 绵羊 wool'],
  lamb: ['小羊 羊羔'],
  wolf: ['狼', { pose: 'sit', face: 'sly' }],
  fox: ['狐狸'],
  bear: ['熊', { pose: 'sit', face: 'wink' }],
  panda: ['熊猫', { pose: 'sit', face: 'sad' }],
  deer: ['鹿 驯鹿 reindeer'],
  bat: ['蝙蝠', { pose: 'fly', face: 'shock', colour: 'tan', second: 'bark' }, { pose: 'fly2' }],
  monkey: ['猴 猴子'],
  lion: ['狮 狮子', { pose: 'lie', open: true }],
  tiger: ['虎 老虎'],
  elephant: ['象 大象', { pose: 'sit', face: 'happy' }],
  giraffe: ['长颈鹿 脖子 neck', { neck: 0.2, face: 'shock' }],
  dinosaur: ['恐龙 怪兽 monster'],
  tortoise: ['龟 乌龟 turtle', { pose: 'hide', face: 'worry' }],
  snail: ['蜗牛', { pose: 'walk', face: 'strain' }],
  frog: ['蛙 青蛙 toad', { pose: 'jump', face: 'happy' }],
  crocodile: ['鳄鱼 alligator jaws', { open: true }, { face: 'cry' }],
  snake: ['蛇'],
  hen: ['鸡 母鸡 chicken', { pose: 'sit', face: 'sleep' }],
  rooster: ['鸡 公鸡 chicken', { open: true, blink: true }],
  chick: ['小鸡 chicken'],
  duck: ['鸭 鸭子 鹅 duckling goose', { pose: 'fly', face: 'happy' }],
  crow: ['乌鸦 raven', { open: true }, { pose: 'fly2' }],
  sparrow: ['鸟 小鸟 麻雀 bird', { pose: 'fly' }],
  ostrich: ['鸵鸟', { pose: 'walk', face: 'shock' }],
  owl: ['猫头鹰', { pose: 'fly', face: 'angry' }],
  eagle: [
    '鹰 老鹰 雕 hawk',
    { pose: 'sit', face: 'sleep' },
    { pose: 'fly', face: 'angry' },
    { pose: 'fly2', open: true },
  ],
  penguin: ['企鹅'],
  fish: ['鱼 金鱼 goldfish'],
  shark: ['鲨鱼', { open: true }],
  whale: ['鲸 鲸鱼'],
  bee: ['蜜蜂 wasp'],
  mosquito: ['蚊子 苍蝇 gnat'],
  ant: ['蚂蚁'],
  butterfly: ['蝴蝶'],
  spider: ['蜘蛛', { face: 'sly', colour: 'amber' }],
  corgi: ['狗 柯基 短腿狗', { pose: 'sit', face: 'yum' }],
  sheepdog: ['狗 牧羊犬 长毛狗', { pose: 'lie', face: 'sleep' }],
  phoenix: ['凤凰 金凤凰 神鸟', { pose: 'fly' }, { pose: 'fly2', face: 'happy' }],
  firebird: ['凤凰 火凤凰 朱雀 神鸟 phoenix', { pose: 'fly' }, { pose: 'fly2', open: true }],
  dragon: ['龙 青龙 小龙', { pose: 'fly' }, { pose: 'fly2', face: 'happy' }],
  worm: ['虫 虫子 蚯蚓 earthworm maggot', { pose: 'hide', face: 'happy', colour: 'lime' }],
};

/**
 * Strings are shown by their value, numbers and flags by the name of the option: { pose: 'lie',
 * blink: true } becomes "lie blink", and { neck: 0.2, face: 'shock' } becomes "neck shock". Two
 * variants that differ only in a number would thus get the same caption, and a flag set to false
 * would read as if it were set.
 */
const captionOf = (options: AnimalOptions): string =>
  Object.entries(options)
    .map(([name, value]) => (typeof value === 'string' ? value : name))
    .join(' ');

function exhibitOf(kind: AnimalKind): Exhibit {
  // The first element is the string of words; whatever follows it is a variant, and there may be
  // none, as for the mole.
  const [words, ...variants] = kinds[kind];
  // The species lists the poses beyond standing, which is put in front here. A species that listed
  // stand itself would show it twice in the call.
  const poses = ['stand', ...species[kind].poses].join(' | ');
  return {
    call: `animal('${kind}', height, { face, blink, open, pose: ${poses} })`,
    words: `${words} ${kind} 动物 animal`,
    // The usual look comes first, then the variants in the order of the table: the dog gives "dog
    // stand", "dog sit happy", "dog lie sleep" and "dog walk". Captions are the keys of one
    // object, so a variant whose caption repeats an earlier one would replace that drawing. The
    // kind in front keeps captions distinct between animals.
    samples: () => ({
      [`${kind} stand`]: animal(kind, 200),
      ...Object.fromEntries(variants.map((options) => [`${kind} ${captionOf(options)}`, animal(kind, 200, options)])),
    }),
  };
}

/** The animals, the ghost, and things with a face. */
export const animals: readonly Exhibit[] = [
  ...(Object.keys(kinds) as AnimalKind[]).map(exhibitOf),
  {
    call: 'snowman(height, { face, colour })',
    words: '雪人 snowman',
    samples: () => ({ snowman: snowman(200), 'snowman hot': snowman(200, { face: 'hot', colour: 'blue' }) }),
  },
  {
    call: 'ghost(height, { face, pose })',
    words: '鬼 幽灵 偷看 ghost spook peep',
    // One sample for each special pose, each with another face, after the plain ghost. A pose
    // added to the ghost needs a line here to be seen, since these entries aren't derived from a
    // table as those of the animals are.
    samples: () => ({
      ghost: ghost(200),
      'ghost boo': ghost(200, { pose: 'boo', face: 'happy' }),
      'ghost peep': ghost(200, { pose: 'peep', face: 'sly' }),
      'ghost peepOver': ghost(200, { pose: 'peepOver', face: 'worry' }),
    }),
  },
  {
    call: 'withFace(thing, face, { width, at })',
    words: '脸 表情 拟人 face mood expression',
    // The things have their features in different places, so each sample passes its own offset for
    // the face: -45 for the flame, but -12 for the egg and the cloud. The width is left to its
    // default.
    samples: () => ({
      egg: withFace(draw('🥚', 160), 'worry', { at: [0, -12] }),
      flame: withFace(draw('🔥', 200), 'angry', { at: [0, -45] }),
      cloud: withFace(draw('☁️', 200), 'sleep', { at: [0, -12] }),
    }),
  },
  {
    call: 'sun(size, face)',
    words: '太阳 日 sun sunshine',
    // The face is a plain second argument here and for the moon, not a field of an options object
    // as for the animals.
    samples: () => ({ sun: sun(200), 'sun happy': sun(200, 'happy') }),
  },
  {
    call: 'moon(size, face)',
    words: '月亮 月 满月 moon',
    samples: () => ({ moon: moon(160), 'moon sleep': moon(160, 'sleep') }),
  },
];
