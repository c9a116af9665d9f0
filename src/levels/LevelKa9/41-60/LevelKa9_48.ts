import {
  area,
  bob,
  fingersOn,
  hopTo,
  isTap,
  KaLevel,
  levelScene,
  moveTo,
  type Point,
  picture,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

/** The seconds for which a tap flattens the mouse. */
const FLAT_SECONDS = 0.2;
/** How many times as large the mouse's grown look is drawn. */
const GROWTH = 2.5;

/** The bear in his tub, without the wall beside his head. */
const BEAR = [
  [-120, 197],
  [125, 197],
  [125, 10],
  [161, -10],
  [161, -197],
  [-161, -197],
  [-161, -10],
  [-120, 10],
] as const;

const scene = levelScene('老鼠个头太小，怎么搬动香皂？', {
  bathroom: picture('bg', { y: -40 }),
  den: picture({ shut: 'den', open: 'denOpen' }, { x: 205, y: -22 }),
  bear: picture(
    { waiting: 'role_3', sneezing: 'bearSneezing', amazed: 'bearAmazed' },
    { x: -85, y: 20, life: 'breathe', outline: BEAR, exact: true },
  ),
  suds: picture('suds', { x: -190, y: 190, life: 'float' }),
  remark: picture({ asking: 'asking', blind: 'blind', hurry: 'hurry', elephant: 'elephant' }, { x: 95, y: 225 }),
  meToo: picture('cheeseToo', { x: 122, y: 76, active: false }),
  mouse: picture(
    { pushing: 'role_1', groaning: 'mouseGroans', flat: 'role_4', giant: 'role_2' },
    { x: 95, y: -400, anchorY: 0, life: 'shiver' },
  ),
  soap: picture('soap', { x: -70, y: -335 }),
  onMouse: area({ x: 110, y: -340, width: 210, height: 185 }),
});

/** "The mouse is too small. How can it shift the soap?" Spread two fingers on the mouse to enlarge it. */
export class LevelKa9_48 extends KaLevel.on(scene) {
  openTouch() {
    const { den, meToo, bear, remark, mouse, soap, onMouse } = this;
    this.decoy(bear, () => {
      this.react(bear, 'sneezing');
      this.react(remark, 'blind');
      bear.runIfIdle(wobble(2, 3));
    });

    const groan = () => {
      this.react(mouse, 'groaning', 1);
      this.react(remark, 'hurry');
      soap.runIfIdle(wobble(1, 2));
    };
    this.touch(soap, 'move', groan);
    const grow = (at: Point) => {
      this.right(at, 2.4);
      mouse.stopRuns();
      mouse.picture = 'giant';
      mouse.life = 'breathe';
      mouse.scale = 1 / GROWTH;
      mouse.run(together(scaleTo(1, 0.4), moveTo({ x: 40, y: -425 }, 0.4)));
      soap.run(hopTo({ x: -5, y: -103 }, 0.5, { height: 120 }), bob());
      bear.picture = 'amazed';
      remark.picture = 'elephant';
      // His little one has a wish of its own.
      den.run(wait(1.1), 'open');
      meToo.run(wait(1.1), show());
    };
    this.touch(onMouse, 'lift', (touch) => {
      if (!isTap(touch.event) || !touch.over(mouse) || touch.over(soap)) return;
      this.wrong(touch);
      this.react(mouse, 'flat', FLAT_SECONDS);
    });
    this.touch(onMouse, 'move', (touch) => {
      if (fingersOn(onMouse) < 2) groan();
      else if (touch.spread >= 1) grow(touch);
    });
  }
}
