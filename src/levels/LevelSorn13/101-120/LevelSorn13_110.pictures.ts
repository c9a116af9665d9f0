import { bubble, draw, drum, egg, group, oval, person, placeCard, sparkles, states, withFace } from '#draw';

/** A huge egg with spots. */
const spotted = (cracked: boolean) =>
  group(
    egg(250, { cracked, colour: 'lemon' }).ink(),
    ...[
      [-45, 50],
      [52, 20],
      [-50, -60],
      [40, -75],
    ].map(([x, y]) => oval(34, 40, 'amber').plain().fade(0.6).at(x!, y!)),
  );
const map = group(draw('🗺️', 190));

export const pictures = {
  beach: placeCard('beach', { ground: 0.48 }),
  ...states({
    explorer: person('neighbour', 350, { pose: 'think', face: 'puzzled', hat: 'straw' }),
    explorerWincing: person('neighbour', 350, { pose: 'shrug', face: 'pout', hat: 'straw' }),
    explorerCheers: person('neighbour', 350, { pose: 'cheer', face: 'wow', hat: 'straw' }),
  }),
  ball: withFace(draw('🏐', 130), 'smile'),
  beat: drum(140),
  duck: draw('🦆', 130),
  ...states({
    egg1: spotted(false),
    eggCracked: spotted(true),
    egg2: group(egg(250, { only: 'bottom', colour: 'lemon' }).ink(), map.ink().at(0, 35), sparkles(110).at(105, 115)),
  }),
  /** "Nothing in here." */
  nothing: bubble('这里面没有', 'left'),
  /** "The crack has closed again!" */
  healed: bubble('裂缝又合上了！', 'left'),
  /** "Much too heavy to carry!" */
  heavy: bubble('太沉了，搬不动！', 'left'),
};
