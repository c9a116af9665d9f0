import { bob, distance, isTap, levelScene, picture, stir, WriteLevel, wobble } from '#kit';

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
/** How far the stool has to be pushed to her, in units. */
const PUSH = 55;
/** From how far on it counts as stretched. */
const STRETCHED = 15;

/**
 * "How does the tortoise get her juice, without lifting the glass?" Pull her head out to the left: a tortoise has a
 * long neck.
 */
export class LevelKa12_52 extends WriteLevel.on(scene) {
  openTouch() {
    const { rabbit, hint, neck, tortoise, stool, glass, head } = this;
    const { x, y } = head;
    const stretchNeck = () => {
      neck.share = Math.min(1, distance(neck, head) / NECK);
      neck.rotation = (Math.atan2(head.x - neck.x, head.y - neck.y) * 180) / Math.PI;
    };
    stretchNeck();
    const drink = () => {
      this.right(glass, 2.8);
      // One long sip.
      const sip = (look: typeof glass.picture) => () => {
        glass.picture = look;
      };
      this.after(0.4, sip('half'));
      this.after(0.8, sip('low'));
      this.after(1.2, () => {
        glass.picture = 'empty';
        head.picture = 'full';
        rabbit.picture = 'aghast';
        hint.picture = 'leaveSome';
      });
      head.picture = 'drinking';
      head.position = { x: x - FURTHEST + pushed, y };
      stretchNeck();
    };
    this.clickError({
      elementNode: rabbit,
      wrongCallback: () => {
        this.react(hint, 'yourself');
        rabbit.runIfIdle(wobble());
      },
    });
    // Pulled by her shell, she stays where she sits, and only her head comes along a little.
    stir(tortoise);
    // The stool may be pushed to her with the glass on it.
    let pushed = 0;
    this.clickTarget({
      elementNode: stool,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: ({ step }) => {
        const way = Math.min(PUSH, Math.max(0, pushed + step.x));
        for (const thing of [stool, glass]) thing.x += way - pushed;
        pushed = way;
        if (pushed === PUSH) drink();
      },
    });
    this.clickCallBack({ elementNode: tortoise, endCallback: () => head.runIfIdle(bob(2, 8)) });
    this.clickTarget({
      elementNode: tortoise,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => {
        if (head.x <= x - STRETCHED) return;
        head.x -= 2;
        stretchNeck();
      },
    });
    this.clickTarget({
      elementNode: glass,
      singlePoint: true,
      limitedRange: 'visible',
      wrongCallback: () => this.react(hint, 'noLifting'),
    });
    this.clickTarget({
      elementNode: head,
      singlePoint: true,
      limitedRange: 'custom',
      limitedCustomArr: { xMin: x - FURTHEST, xMax: x + FURTHEST, yMin: y - 2, yMax: y + 50 },
      endType: 'userCallback',
      moveCallback: stretchNeck,
      endCallback: (event) => {
        // A neck that is stretched halfway is a good beginning, and stays so.
        if (isTap(event)) return head.runIfIdle(bob(2, 8));
        if (head.x >= x - AT_STRAW) return head.x < x - STRETCHED ? undefined : this.wrong(event, 'click');
        drink();
      },
    });
  }
}
