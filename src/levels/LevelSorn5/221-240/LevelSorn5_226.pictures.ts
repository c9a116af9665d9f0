import {
  type Art,
  bubble,
  bust,
  type Colour,
  draw,
  type Face,
  group,
  musicNotes,
  type PersonOptions,
  type Pose,
  panel,
  person,
  pillow,
  placeCard,
  row,
  states,
  tree,
  type Who,
  withFace,
  word,
} from '#draw';

/** Two who learn the trumpet, side by side. */
const players = (options: PersonOptions, more: (player: Art) => Art = (player) => player) => {
  const player = (who: Who, colour: Colour) =>
    more(person(who, 220, { ...options, clothes: 'shirt', colour, second: 'navy' }).ink());
  return group(player('monkey', 'red').flip().at(-60, 0), player('fox', 'blue').at(60, 0));
};
const blowing = (pose: Pose) =>
  players({ face: 'whistle', pose, reach: { right: [54, 22] } }, (player) => {
    const [x, y] = player.spot('mouth');
    return group(
      player,
      draw('🎺', 84)
        .ink()
        .at(x + 42, y + 22),
    );
  });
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
    couple1: group(blowing('stand'), musicNotes(50).at(0, 84)),
    couple2: blowing('walk'),
    coupleDeafened: players({ face: 'worry', pose: 'coverEars' }),
    coupleLicking: players({
      face: 'yum',
      hold: draw('🍦', 60)
        .ink()
        .withSpots({ grip: [0, -24] }),
      reach: { right: [27, -20] },
    }),
  }),
  ...states({ tree: tree(220), treeTickled: withFace(tree(220), 'happy', { width: 84, at: [0, 42] }) }),
  /** Louder than a trumpet. */
  snore: word('呼噜——！', 62, { colour: 'red', rim: 'white' }).turn(-8),
  ...states({
    man1: group(pillow(120).at(-100, -96), sleeper('bored', 'lie')),
    manFedUp: sleeper('bored', 'coverEars'),
    man2: group(pillow(120).at(-100, -96), sleeper('sleep', 'lie')),
  }),
  /** "One of them is too far away!" */
  tooFar: bubble('有一个太远，够不着！', 'middle'),
  /** "Just one? Then I'll play on!" and "Smells lovely! Are you calling us?" */
  onlyOne: bubble('就一个？那我接着吹！', 'middle'),
  smellsSweet: bubble('好香呀！叫我们吗？', 'middle'),
  /** "One isn't enough for two. Press and hold me!" */
  holdMe: bubble('一个不够分，长按我！', 'left'),
  /** "I have roots! Pull me up high!" */
  rooted: bubble('有根呢，往高处拔！', 'left'),
};
