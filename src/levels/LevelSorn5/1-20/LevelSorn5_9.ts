import {
  beyondEdge,
  bob,
  fadeTo,
  hopTo,
  layer,
  levelScene,
  moveBy,
  moveTo,
  picture,
  pulse,
  SornLevel,
  show,
  wait,
} from '#kit';

const scene = levelScene('我老婆最爱波点，哪位是她？', {
  street: layer({
    backdrop: picture('street', { x: -150, y: -40 }),
    oneDot: picture(
      { smiling: 'girl2', cross: 'girl2Cross' },
      { y: -10, life: 'breathe' },
      { oneDotReply: picture('oneDotReply', { y: 235, active: false }) },
    ),
    striped: picture(
      { smiling: 'girl1', cross: 'girl1Cross' },
      { x: -150, y: -220, life: 'breathe' },
      { stripedReply: picture('stripedReply', { x: 20, y: 235, active: false }) },
    ),
    starry: picture(
      { smiling: 'girl3', cross: 'girl3Cross' },
      { x: 150, y: -220, life: 'breathe' },
      { starryReply: picture('starryReply', { x: -20, y: 235, active: false }) },
    ),
    husband: picture('husband', { y: -185, active: false }),
    wife: picture(
      { smiling: 'girl4', charmed: 'girl4Charmed' },
      { y: -180, life: 'breathe' },
      { love: picture('love', { x: 75, y: 190, active: false }) },
    ),
    ladybird: picture('ladybird', { active: false, life: 'float' }),
  }),
});

/** How far the street can be moved to the right, in units. */
const PAN = 300;

/**
 * "My wife loves polka dots. Which one is she?" Pan the street and tap the rabbit beyond the left edge: one dot doesn't
 * make polka dots. Her husband gets a dotted brooch: a ladybird.
 */
export class LevelSorn5_9 extends SornLevel.on(scene) {
  openTouch() {
    const { street, oneDot, oneDotReply, striped, stripedReply, starry, starryReply, husband, wife, love, ladybird } =
      this;
    const strangers = [oneDot, striped, starry];
    const replies = [oneDotReply, stripedReply, starryReply];
    beyondEdge(wife, 'left', 25);
    this.scroll(street, 0, PAN);
    // Whoever pulls the wrong way learns that there is more of the street: she peeps in.
    this.touch(this.node, { on: 'lift', silent: true }, ({ way }) => {
      if (way.x < 0 && street.x === 0) wife.runIfIdle(moveBy({ x: 85 }, 0.3), wait(0.4), moveBy({ x: -85 }, 0.3));
    });
    this.drag(strangers, {
      tap: 'drop',
      miss: 'wrong',
      missed: (_touch, stranger) => {
        this.react(stranger, 'cross');
        this.showBriefly(replies[strangers.indexOf(stranger)]!);
      },
    });
    this.drag(wife, {
      tap: 'drop',
      drop: (touch) => {
        this.right(touch, 3.2);
        for (const stranger of strangers) stranger.run(fadeTo(0, 0.3));
        this.put(street, { x: PAN }, 0.3);
        this.sendHome(wife);
        const { x } = wife.startPos;
        husband.x = x + 520;
        husband.run(show(), hopTo({ x: x + 205, y: husband.y }, 0.7, { height: 40, hops: 3 }));
        love.run(wait(0.7), show(), pulse(2));
        ladybird.position = { x: x + 350, y: 200 };
        ladybird.run(wait(1.2), show(), moveTo({ x: x + 212, y: -258 }, 0.7));
        wife.run(wait(1.7), 'charmed', bob(1));
      },
    });
  }
}
