import { type AnimalOptions, animal, bubble, chequers, draw, frame, group, placeCard, rect, states, zzz } from '#draw';

const rabbit = (options: AnimalOptions) => animal('rabbit', 170, options).flip();
const tortoise = (options: AnimalOptions) => animal('tortoise', 100, options).flip();
const finish = (width: number, slant = 0, x = 0) => frame(width, 360, chequers(18, 2, 19).turn(slant).at(x, 0));

export const pictures = {
  playground: placeCard(
    'farm',
    { ground: 0.62 },
    rect(510, 360, '#F2C79A').at(0, -110).plain(),
    ...[70, -110, -290].map((y) => rect(510, 7, 'white').at(0, y).plain()),
  ),
  destination_1: finish(110),
  destination_2: finish(224, 25, -22),
  ...states({
    rabbit_1: rabbit({ face: 'sly' }),
    rabbit_2: rabbit({ face: 'sly', pose: 'walk' }).at(0, 14),
    rabbitGloating: rabbit({ face: 'happy', pose: 'sit' }),
    rabbitStunned: rabbit({ face: 'shock', pose: 'sit' }),
    rabbitFurious: rabbit({ face: 'furious' }),
  }),
  ...states({
    tortoise_1: tortoise({}),
    tortoise_2: tortoise({ face: 'strain', pose: 'walk' }),
    tortoiseSad: tortoise({ face: 'sad' }),
    tortoiseProud: tortoise({ face: 'happy' }),
    tortoiseHides: tortoise({ pose: 'hide' }),
    tortoiseSleeps: group(tortoise({ pose: 'hide', face: 'sleep' }).ink(), draw('🥇', 56).ink().at(-22, 6)),
  }),
  /** "Don't push! That would be cheating!" */
  plea: bubble('别推我，那是犯规！', 'left'),
  myTail: bubble('我的尾巴！', 'middle'),
  gloat: bubble('再跑一百次也是我赢', 'left'),
  /** "Wake up! Another race!" */
  rerun: bubble('醒醒！再比一次！', 'right'),
  snore: zzz(90),
  protest: bubble('终点线怎么歪了？！', 'middle'),
};
