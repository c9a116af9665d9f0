import { hopTo, KaLevel, levelScene, type Node, picture, pulse } from '#kit';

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
  ring: picture('role_ring', { y: 190 }),
  wig: picture('role_hair', { y: 178 }),
  hat: picture('role_hat', { y: 256 }),
});

/** Where the hat comes to sit without the wig. It hides the ring. */
const ON_HIS_HEAD = { x: 0, y: 206 };

/** "Where have the thieves hidden the diamond ring?" Lift off the hat, and the hair too: it is a wig. */
export class LevelKa9_6 extends KaLevel.on(scene) {
  openTouch() {
    const { wigThief, sackThief, boxThief, glitter, ring, wig, hat } = this;
    const worn = new Set<Node>([hat, wig]);
    this.drag([wigThief, ring], { missed: () => this.react(wigThief, 'sweating') });
    this.drag([sackThief, boxThief], { missed: (_touch, thief) => this.react(thief, 'cleared') });
    this.drag([hat, wig], {
      from: ring,
      when: (piece) => worn.has(piece),
      missed: () => this.react(wigThief, 'sweating'),
      hit: (_touch, piece) => {
        worn.delete(piece);
        wigThief.picture = 'sweating';
        if (worn.has(hat)) {
          hat.startPos = ON_HIS_HEAD;
          this.sendHome(hat, 0.2);
        }
        if (worn.size > 0) return;
        this.right(ring, 2);
        for (const thief of [wigThief, sackThief, boxThief]) thief.picture = 'caught';
        ring.run(pulse(3, 1.4));
        glitter.active = true;
        // Each of the others gets something on his head.
        wig.run(hopTo({ x: sackThief.x, y: sackThief.y + 185 }, 0.5, { height: 80 }));
        hat.run(hopTo({ x: boxThief.x, y: boxThief.y + 205 }, 0.5, { height: 80 }));
      },
    });
  }
}
