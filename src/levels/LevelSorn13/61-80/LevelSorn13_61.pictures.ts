import { bubble, button, door, group, person, placeCard, states } from '#draw';

export const pictures = {
  cellar: placeCard('cellar', { ground: 0.42 }),
  gate: door(230, 330, { colour: 'amber' }),
  /** Behind the door is the next door. */
  gateOpen: group(door(230, 330, { colour: 'amber', open: true }), door(110, 170, { colour: 'teal' }).at(0, -60)),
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
  /** "Turned over, 上 is a 下!" */
  turned: bubble('上倒过来就是下！'),
  /** "Behind the door is another door?" */
  another: bubble('门后面还有门？'),
  bt1: button(270, 88, 'green', '下一关'),
  /** Hangs a little askew: it isn't fixed. */
  bt2: button(310, 102, 'rose', '上一关').turn(-3),
};
