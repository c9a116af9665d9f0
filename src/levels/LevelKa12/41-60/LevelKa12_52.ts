import { bob, distance, levelScene, picture, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('不端杯子，怎样让乌龟喝到果汁？', {
  room: picture('room', { y: -40 }),
  sofa: picture('sofa', { y: -235 }),
  rabbit: picture({ grinning: 'boy', aghast: 'boyAghast' }, { x: -152, y: -100, life: 'breathe' }),
  hint: picture(
    { none: null, noLifting: 'noLifting', yourself: 'yourself', leaveSome: 'leaveSome' },
    { x: -120, y: 190 },
  ),
  neck: picture('girl_2', { x: 66, y: -152, anchorY: 0, fill: 'up', share: 0.4, springy: false }),
  tortoise: picture('girl_1', { x: 146, y: -150, life: 'breathe' }),
  head: picture(
    { thirsty: 'girl_3', drinking: 'girl3Drinking', full: 'girl3Full' },
    { x: 30, y: -118, springy: false },
  ),
  stool: picture('stool', { x: -84, y: -320 }),
  // In front of the head, whose mouth then meets the straw.
  glass: picture({ full: 'glass', half: 'glassHalf', low: 'glassLow', empty: 'glassEmpty' }, { x: -72, y: -205 }),
});

/** The length of the tortoise's neck, in units. */
const NECK = 82;
/** How far the head can be pulled to either side, and from where on it reaches the straw. */
const FURTHEST = 70;
const AT_STRAW = 60;

/**
 * "How does the tortoise get her juice, without lifting the glass?" Pull her head out to the left: a tortoise has a
 * long neck.
 */
export class LevelKa12_52 extends WriteLevel.on(scene) {
  openTouch() {
    const { rabbit, hint, neck, tortoise, glass, head } = this;
    const { x, y } = head;
    const stretchNeck = () => {
      neck.share = Math.min(1, distance(neck, head) / NECK);
      neck.rotation = (Math.atan2(head.x - neck.x, head.y - neck.y) * 180) / Math.PI;
    };
    stretchNeck();
    this.clickError({
      elementNode: rabbit,
      wrongCallback: () => {
        this.react(hint, 'yourself');
        rabbit.runIfIdle(wobble());
      },
    });
    this.clickTarget({
      elementNode: glass,
      singlePoint: true,
      limitedRange: 'visible',
      wrongCallback: () => this.react(hint, 'noLifting'),
    });
    tortoise.on('start', () => head.runIfIdle(bob(2, 8)));
    this.clickTarget({
      elementNode: head,
      singlePoint: true,
      limitedRange: 'custom',
      limitedCustomArr: { xMin: x - FURTHEST, xMax: x + FURTHEST, yMin: y - 2, yMax: y + 50 },
      endType: 'crashCallbackNotBack',
      moveCallback: stretchNeck,
      crashResultFun: () => head.x < x - AT_STRAW,
      endCallback: () => {
        this.right(glass, 2.4);
        head.position = { x: x - FURTHEST, y };
        stretchNeck();
        // One long sip.
        glass.run(wait(0.4), 'half', wait(0.4), 'low', wait(0.4), 'empty');
        head.run('drinking', wait(1.2), 'full');
        rabbit.run(wait(1.2), 'aghast');
        hint.run('none', wait(1.2), 'leaveSome');
      },
    });
  }
}
