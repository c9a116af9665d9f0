import {
  type Art,
  bubble,
  bust,
  draw,
  type Face,
  group,
  musicNotes,
  type Pose,
  panel,
  person,
  pillow,
  placeCard,
  row,
  states,
  tree,
  withFace,
  word,
} from '#draw';

/** Two who learn the trumpet, side by side. */
const players = (face: Face, held: Art, pose: Pose = 'stand', hand: readonly [number, number] = [66, 4]) => {
  const options = { face, pose, hold: held, reach: { right: hand } };
  return group(
    person('monkey', 220, { ...options, clothes: 'shirt', colour: 'red', second: 'navy' })
      .flip()
      .ink()
      .at(-60, 0),
    person('fox', 220, { ...options, clothes: 'shirt', colour: 'blue', second: 'navy' })
      .ink()
      .at(60, 0),
  );
};
/** With the mouthpiece towards the player. */
const trumpet = draw('🎺', 84).flip();
const sleeper = (face: Face, pose: Pose) => person('grandpa', 250, { face, pose });

export const pictures = {
  customIcon: row([bust('monkey', 90), bust('fox', 90), bust('grandpa', 90)], 24),
  park: placeCard('park', { ground: 0.6 }),
  shit: draw('🍦', 96),
  /** The cold that rises from the ice cream. */
  chill: group(draw('❄️', 50).plain().at(-16, -14), draw('❄️', 34).plain().at(22, 20)),
  /** "Copy", as in the menu of a phone. */
  bubble: group(panel(110, 56, 'coal', 14), word('复制', 30, { colour: 'white' })),
  ...states({
    couple1: group(players('whistle', trumpet), musicNotes(50).at(0, 84)),
    couple2: players('chew', trumpet, 'walk'),
    coupleDeafened: group(
      person('monkey', 220, { face: 'worry', pose: 'coverEars', clothes: 'shirt', colour: 'red', second: 'navy' })
        .flip()
        .ink()
        .at(-60, 0),
      person('fox', 220, { face: 'worry', pose: 'coverEars', clothes: 'shirt', colour: 'blue', second: 'navy' })
        .ink()
        .at(60, 0),
    ),
    coupleLicking: players(
      'yum',
      draw('🍦', 60)
        .ink()
        .withSpots({ grip: [0, -24] }),
      'stand',
      [27, -20],
    ),
  }),
  ...states({ tree: tree(220), treeTickled: withFace(tree(220), 'happy', { width: 84, at: [0, 42] }) }),
  /** Louder than a trumpet. */
  snore: word('呼噜——！', 62, { colour: 'red', rim: 'white' }).turn(-8),
  ...states({
    man1: group(pillow(120).at(-100, -96), sleeper('bored', 'lie')),
    manFedUp: sleeper('bored', 'coverEars'),
    man2: group(pillow(120).at(-100, -96), sleeper('sleep', 'lie')),
  }),
  /** "Just one? Then I'll play on!" and "Toot-toot, let's visit him!" */
  onlyOne: bubble('就一个？那我接着吹！', 'middle'),
  tootToot: bubble('嘀嘀嗒，找他玩去', 'middle'),
  /** "One isn't enough for two. Press and hold me!" */
  holdMe: bubble('一个不够分，长按我！', 'left'),
  /** "I have roots! Upwards!" */
  rooted: bubble('有根呢，往上拔！', 'left'),
};
