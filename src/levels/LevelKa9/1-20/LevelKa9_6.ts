import { hopTo, KaLevel, levelScene, middleOf, type Node, picture, pulse } from '#kit';

const scene = levelScene('小偷把钻戒藏在哪儿了？', {
  yard: picture('yard', { y: -40 }),
  wigThief: picture({ innocent: 'role_2', sweating: 'wigThiefSweating', caught: 'wigThiefCaught' }, { y: -25 }),
  sackThief: picture(
    { shifty: 'role_1', cleared: 'sackShown', caught: 'sackThiefCaught' },
    { x: -160, y: -225, life: 'shiver' },
  ),
  boxThief: picture(
    { shifty: 'role_3', cleared: 'boxShown', caught: 'boxThiefCaught' },
    { x: 152, y: -225, life: 'breathe' },
  ),
  glitter: picture('glitter', { x: 20, y: 235, active: false, life: 'flicker' }),
  ring: picture('role_ring', { y: 184 }),
  wig: picture('role_hair', { y: 178 }),
  hat: picture('role_hat', { y: 270 }),
});

/** "Where have the thieves hidden the diamond ring?" Lift off the hat, and the hair too: it is a wig. */
export class LevelKa9_6 extends KaLevel.on(scene) {
  openTouch() {
    const { wigThief, sackThief, boxThief, glitter, ring, wig, hat } = this;
    const worn = new Set<Node>([hat, wig]);
    const throwOnto = (piece: Node, thief: Node, above: number) =>
      piece.run(hopTo({ x: thief.x, y: thief.y + above }, 0.5, { height: 80 }));
    /** Each of the others gets something on his head. */
    const passOn = (piece: Node) => (piece === wig ? throwOnto(wig, sackThief, 185) : throwOnto(hat, boxThief, 205));
    const unmask = () => {
      this.right(ring, 1.55);
      wigThief.picture = 'caught';
      sackThief.picture = boxThief.picture = 'caught';
      for (const piece of [wig, hat]) passOn(piece);
      glitter.active = true;
      ring.run(pulse(3, 1.4));
    };

    this.drag([wigThief, ring]);
    this.drag([sackThief, boxThief], { missed: (_touch, thief) => this.react(thief, 'cleared') });
    const takeOff = (piece: Node) => {
      worn.delete(piece);
      wigThief.picture = 'sweating';
      if (worn.size === 0) unmask();
    };
    this.drag([hat, wig], {
      from: ring,
      // The wig is off his head before the last curl is.
      by: (piece) => (piece === wig ? middleOf(wig, 0.6, 1) : piece),
      when: (piece) => worn.has(piece),
      tap: (_touch, piece) => {
        passOn(piece);
        takeOff(piece);
      },
      hit: (_touch, piece) => takeOff(piece),
    });
  }
}
