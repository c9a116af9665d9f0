import { bubble, button, cardLayer, door, group, oval, person, placeCard, states } from '#draw';

/** The hero as he stands before the next door, seen from behind. */
const fromBehind = person('archer', 170, { pose: 'shrug', face: 'none' });
const onlooker = person('archer', 500, { pose: 'stand', face: 'none' });
const gateOpen = (size: number) => door(size, size * 1.43, { colour: 'amber', open: true });

export const pictures = {
  cellar: placeCard('cellar', { ground: 0.42 }),
  gate: door(230, 330, { colour: 'amber' }),
  /** Behind the door stands the hero himself, before the next door. */
  gateOpen: group(
    door(230, 330, { colour: 'amber', open: true }),
    gateOpen(84).at(62, -30),
    group(
      fromBehind.ink(),
      oval(58, 54, 'hair')
        .plain()
        .at(...fromBehind.spot('head')),
    ).at(2, -76),
  ),
  /** The hero once more, who sees all this from his own door. */
  behind: cardLayer(
    group(
      onlooker.ink(),
      oval(172, 160, 'hair')
        .plain()
        .at(...onlooker.spot('head')),
    ).at(212, -330),
  ),
  ...states({
    hero: person('archer', 330, { pose: 'think', face: 'calm' }),
    heroPuzzled: person('archer', 330, { pose: 'shrug', face: 'puzzled' }),
  }),
  /** "But I've just come from there!" */
  complaint: bubble('我刚从那儿来！'),
  /** "Those are only words!" */
  onlyWords: bubble('那是字，不是按钮'),
  /** "Oh, is there something beneath it?" */
  glimpse: bubble('咦，底下有东西？'),
  /** "Behind the door is another me?" */
  another: bubble('门后面还有一个我？'),
  /** Both buttons are narrow enough for one to be pushed clear of the other to the side. */
  bt1: button(206, 88, 'green', '下一关'),
  /** Hangs a little askew: it isn't fixed. */
  bt2: button(234, 102, 'rose', '上一关').turn(-3),
};
