import { animal, bubble, draw, group, melt, oval, person, placeCard, rect, states, steps, zzz } from '#draw';

export const pictures = {
  /** A lamb that he was counting: "Number 99, present!" */
  counted: group(animal('lamb', 145, { face: 'happy' }).ink(), bubble('第99只，到！', 'middle').at(-30, 114)),
  /** The wolf in a sheep's fleece: "Number 100, present!" */
  hundredth: group(
    person('wolf', 250, { face: 'sly', pose: 'salute' }).ink(),
    melt(
      ...[
        [-52, 0],
        [-26, 22],
        [4, 28],
        [34, 20],
        [56, -2],
        [0, 4],
      ].map(([x = 0, y = 0]) => oval(58, 50, 'white').at(x, y + 92)),
    ).ink(),
    bubble('第100只，到！', 'middle').at(-10, 185),
  ),
  meadow: placeCard('meadow', { ground: 0.45, colouring: 'night' }),
  ...states({
    sheep1: animal('sheep', 330, { pose: 'lie', face: 'sleep' }),
    sheepDreaming: animal('sheep', 330, { pose: 'lie', face: 'yum' }),
    sheepSnoring: animal('sheep', 330, { pose: 'lie', face: 'yawn' }),
    sheep2: animal('sheep', 330, { face: 'shock' }),
  }),
  bed: group(rect(380, 74, 'lilac', 37).ink(), draw('⭐', 40).plain()),
  /** The bubble that sleepers have at their nose. */
  snore: group(oval(100, 100, 'sky'), oval(22, 14, 'white').turn(-35).at(-24, 24).plain())
    .fade(0.85)
    .pad(35),
  /** He talks in his sleep: "My nose had just got stuffy, and now it's free again…" */
  stuffed: bubble('鼻子刚堵上，又通了……', 'middle'),
  /** "What a swell…" */
  boat: bubble('这船好晃……', 'middle'),
  /** "Hands off my snore…" */
  mySnore: bubble('别抢我的呼噜……', 'middle'),
  /** "Not so loud, you're chasing my sheep away…" */
  quiet: bubble('小点声，羊都吓跑了……', 'middle'),
  /** "Another slice…" */
  moreCake: bubble('再来一块……', 'middle'),
  /** Somebody counts sheep, and he is awake: "How far had we counted?" */
  counting: bubble('数羊数到几了？', 'middle'),
  /** Drops of water, which fly in all directions. */
  pop: group(
    ...steps(0, 330, 30).map((angle, i) =>
      oval(i % 2 ? 16 : 24, i % 2 ? 30 : 40, 'sky')
        .at(0, i % 2 ? 92 : 74)
        .turn(angle)
        .ink(),
    ),
  ),
  zzz: zzz(130),
  cake: draw('🍰', 140),
  speaker: draw('📣', 150),
};
