import {
  type AnimalOptions,
  animal,
  bubble,
  chequers,
  draw,
  type Face,
  group,
  placeCard,
  states,
  track,
  zzz,
} from '#draw';

const rabbit = (options: AnimalOptions) => animal('rabbit', 200, options).flip();
const tortoise = (options: AnimalOptions) => animal('tortoise', 115, options).flip();
const ant = (face: Face) => animal('ant', 31, { face, pose: 'walk', colour: '#C98B66' }).flip();

export const pictures = {
  bg: placeCard('raceTrack', 0.58, track(520, 470, { lanes: 3, finish: 600 }).at(0, -175)),
  line: chequers(25.6, 2, 18),
  ...states({
    rabbit: rabbit({ pose: 'walk', face: 'smug' }),
    rabbitAsleep: rabbit({ pose: 'lie', face: 'sleep' }),
    rabbitShocked: rabbit({ face: 'shock' }),
  }),
  ...states({
    tortoise: tortoise({ pose: 'walk', face: 'strain' }),
    tortoiseSpent: tortoise({ pose: 'hide', face: 'dizzy' }),
    tortoiseShocked: tortoise({ face: 'shock' }),
  }),
  ant: ant('strain').pad(30),
  antChampion: group(ant('happy').ink(), draw('🏆', 120).at(0, 74)).crop(130, 280),
  snore: zzz(70),
  boast: bubble('我上周就出发了！', 'right'),
};
