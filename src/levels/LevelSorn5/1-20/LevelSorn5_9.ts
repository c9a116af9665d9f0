import {
  beyondEdge,
  bob,
  fadeTo,
  hopTo,
  layer,
  levelScene,
  moveBy,
  type Node,
  picture,
  pulse,
  SornLevel,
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
    husband: picture({ loving: 'husband', sweating: 'husbandSweats' }, { y: -185, active: false }),
    wife: picture(
      { smiling: 'girl4', jealous: 'girl4Jealous' },
      { y: -180, life: 'breathe' },
      {
        love: picture('love', { x: 75, y: 190, active: false }),
        question: picture('question', { x: 70, y: 245, active: false }),
      },
    ),
  }),
});

/** How far the street can be moved to the right, in units. */
const PAN = 300;

/**
 * "My wife loves polka dots. Which one is she?" Pan the street and tap the rabbit beyond the left edge: one dot doesn't
 * make polka dots.
 */
export class LevelSorn5_9 extends SornLevel.on(scene) {
  openTouch() {
    const { street, oneDot, oneDotReply, striped, stripedReply, starry, starryReply, husband, wife, love, question } =
      this;
    const replies = new Map<Node, Node>([
      [oneDot, oneDotReply],
      [striped, stripedReply],
      [starry, starryReply],
    ]);
    beyondEdge(wife, 'left', 25);
    this.scroll(street, 0, PAN);
    // Whoever pulls the wrong way learns that there is more of the street: she peeps in.
    this.touch(this.node, { on: 'lift', silent: true }, ({ way }) => {
      if (way.x < 0 && street.x === 0) wife.runIfIdle(moveBy({ x: 85 }, 0.3), wait(0.4), moveBy({ x: -85 }, 0.3));
    });
    const strangers = [oneDot, striped, starry];
    this.decoy(strangers, { on: 'tap', silent: true }, (_touch, stranger) => {
      this.react(stranger, 'cross');
      const reply = replies.get(stranger);
      if (reply) this.showBriefly(reply);
    });
    // A finger that starts on one of them pulls the street as well.
    this.touch(strangers, 'move', ({ step }) => {
      street.x = Math.min(Math.max(street.x + step.x, 0), PAN);
    });
    this.drag(wife, {
      tap: 'drop',
      drop: (touch) => {
        this.right(touch, 3.4);
        for (const stranger of strangers) stranger.run(fadeTo(0, 0.3));
        this.put(street, { x: PAN }, 0.3);
        husband.active = true;
        husband.x = wife.x + 520;
        husband.run(hopTo({ x: wife.x + 205, y: husband.y }, 0.7, { height: 40, hops: 3 }), bob());
        love.active = true;
        love.run(pulse(2));
        // Whom has he looked at before?
        this.after(1.8, () => {
          love.active = false;
          wife.picture = 'jealous';
          question.active = true;
          husband.picture = 'sweating';
        });
      },
    });
  }
}
