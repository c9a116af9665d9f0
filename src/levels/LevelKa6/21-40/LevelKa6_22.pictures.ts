import {
  type AnimalOptions,
  animal,
  bubble,
  draw,
  group,
  kennel,
  oval,
  placeCard,
  signpost,
  states,
  word,
  zzz,
} from '#draw';

const dog = (options: AnimalOptions) => animal('dog', 225, options).flip();

const guest = (kind: 'sheepdog' | 'corgi', height: number) => {
  const friend = animal(kind, height, { face: 'happy', pose: 'walk' });
  return group(friend, draw('🦴', 70).at(...friend.spot('mouth')));
};

const sitter = (kind: 'sheepdog' | 'corgi' | 'dog', x: number, y: number) =>
  animal(kind, 100, { face: 'happy', pose: 'sit' }).ink().pin('head', [x, y]);
const player = dog({ face: 'happy', pose: 'walk' });

export const pictures = {
  garden: placeCard(
    'garden',
    { ground: 0.62 },
    // The path to the kennel.
    ...[0, 1, 2, 3, 4].map((i) =>
      oval(96 + 16 * i, 34 + 7 * i, '#E8DDBD')
        .plain()
        .at(60 + 14 * (i % 2), 6 - 52 * i - 6 * i * i),
    ),
    ...[-222, -170, -118, -66].map((x, i) =>
      draw(i % 2 ? '🌼' : '🌷', 58)
        .ink()
        .at(x, -352 + 10 * (i % 2)),
    ),
  ),
  house: kennel(370),
  ...states({
    dog: player,
    dogStubborn: dog({ face: 'pout', pose: 'sit' }),
    dogChased: dog({ face: 'shock', pose: 'walk' }),
    dogFetching: group(player, draw('⚾', 56).at(...player.spot('mouth'))),
    dogHungry: dog({ face: 'yum', pose: 'sit' }),
    // Only its head and paws look out of the door.
    dogAsleep: animal('dog', 160, { face: 'sleep', pose: 'lie' })
      .flip()
      .pin('head', [0, 0])
      .ink()
      .crop(146, 190, 7, -25)
      .endsAt('left'),
  }),
  stone: draw('🪨', 110),
  baseball: draw('⚾', 92),
  bone: draw('🦴', 120),
  snore: zzz(70),
  /** Two friends who have smelt the bone, and bring their own. */
  sheepdog: guest('sheepdog', 175),
  corgi: guest('corgi', 150).flip(),
  /** All three look out of the door, each with a bone. */
  crowd: group(
    // The arch of the door hides the rest of them.
    group(sitter('sheepdog', -31, 104), sitter('corgi', 31, 103), sitter('dog', 0, 48))
      .crop(133, 232, 0, 50)
      .rounded(66),
    ...[-44, 0, 44].map((x) => draw('🦴', 50).ink().at(x, -4)),
  ),
  notice: signpost(250, 230, word('骨头时间\n请勿打扰', 34)),
  stubborn: bubble('不回不回，我还要玩！', 'left'),
  /** "Is my kennel chasing me?!" */
  chased: bubble('窝怎么追来了？！', 'left'),
  again: bubble('球！再扔一次！', 'left'),
  hungry: bubble('好香！躺着啃更香', 'left'),
};
