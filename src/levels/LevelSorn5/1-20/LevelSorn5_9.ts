import { beyondEdge, layer, levelScene, type Node, picture, pulse, SornLevel } from '#kit';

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
    wife: picture('girl4', { y: -180, life: 'breathe' }, { love: picture('love', { x: 75, y: 190, active: false }) }),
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
    const { street, oneDot, oneDotReply, striped, stripedReply, starry, starryReply, wife, love } = this;
    const replies = new Map<Node, Node>([
      [oneDot, oneDotReply],
      [striped, stripedReply],
      [starry, starryReply],
    ]);
    beyondEdge(wife, 'left', 25);
    this.scroll(street, 0, PAN);
    this.drag([oneDot, striped, starry], {
      tap: 'drop',
      miss: 'wrong',
      missed: (_touch, stranger) => {
        this.react(stranger, 'cross');
        const reply = replies.get(stranger);
        if (reply) this.showBriefly(reply);
      },
    });
    this.drag(wife, {
      tap: 'drop',
      drop: (touch) => {
        this.right(touch);
        love.active = true;
        love.run(pulse(2));
      },
    });
  }
}
