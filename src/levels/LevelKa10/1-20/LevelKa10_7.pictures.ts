import {
  type AnimalOptions,
  animal,
  draw,
  group,
  hoop,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

const player = (options: PersonOptions) => person('jogger', 380, { pose: 'carry', ...options });
const penguin = (options: AnimalOptions) => animal('penguin', 175, options);
const points = (text: string) => group(rect(128, 86, 'ink', 10).ink(), word(text, 66, { colour: 'amber' }));

export const pictures = {
  gym: placeCard('gym', { ground: 0.3 }, rect(22, 300, 'stone').ink().at(-25, 300)),
  /** The gym's scoreboard, lit up for the first two points. */
  score: points('02'),
  scoreFour: points('04'),
  ball: draw('🏀', 88),
  ball_box: hoop(300, { only: 'back' }).pad(30),
  hoopFront: hoop(300, { only: 'front' }),
  ...states({
    player: player({ face: 'puzzled', tilt: 14 }),
    playerSure: player({ face: 'smug' }),
    playerThrowing: player({ face: 'strain', pose: 'lift' }),
    playerAshamed: player({ pose: 'coverEyes', face: 'sad' }),
    playerCheering: player({ face: 'happy', pose: 'lift' }).at(-13, 0),
  }),
  ...states({
    penguin: penguin({ face: 'bored' }),
    penguinLaughing: penguin({ face: 'happy', pose: 'fly' }),
    penguinDunked: penguin({ face: 'happy', pose: 'fly' }),
    penguinBalancing: penguin({ face: 'shock', pose: 'fly' }),
  }),
};
