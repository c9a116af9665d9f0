import {
  bob,
  eased,
  inOutline,
  isTap,
  KaLevel,
  levelScene,
  meet,
  moveTo,
  type Point,
  picture,
  pulse,
  show,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

/** Where each piece of ironware ends up on the magnet. */
const CLINGING = [
  { x: -170, y: 150 },
  { x: -62, y: 130 },
];

/** The shape of the headphones for the finger: the face under them is not theirs. */
const ARCH = [
  [-95, -65],
  [-95, 15],
  [-60, 55],
  [0, 68],
  [60, 55],
  [95, 15],
  [95, -65],
  [50, -65],
  [45, 0],
  [0, 30],
  [-45, 0],
  [-50, -65],
] as const;

const scene = levelScene('怎样取出火堆里的铁钉？', {
  den: picture('den', { y: -40 }),
  fire: picture('fire', { x: 105, y: -100, life: 'flicker' }),
  nail: picture('snag', { x: 105, y: -110 }),
  smith: picture(
    { thinking: 'smith', startled: 'smithStartled', glad: 'smithGlad' },
    { x: -118, y: -45, life: 'breathe' },
    { magnet: picture('magnet', { y: 96, outline: ARCH }) },
  ),
  ironware: [picture('pan', { x: -400, y: 150, active: false }), picture('spoon', { x: 400, y: 150, active: false })],
  tooMuch: picture('tooMuch', { x: -110, y: 270, active: false }),
  glove: picture({ clean: 'hand_1', singed: 'hand_2' }, { x: -155, y: -322 }),
  fan: picture('prop', { y: -328 }),
  chopsticks: picture({ plain: 'prop_2', alight: 'chopsticksAlight' }, { x: 155, y: -322 }),
});

/** Where the nail hangs in the end, clear of the dog's face, and the angle at which it hangs straight. */
const POLE = { x: -78, y: -92 };
const UPRIGHT = -50;

/** "How do you get the nail out of the fire?" Fetch it with the dog's headphones: they are a horseshoe magnet. */
export class LevelKa9_28 extends KaLevel.on(scene) {
  openTouch() {
    const { smith, fire, nail, magnet, ironware, tooMuch, glove, fan, chopsticks } = this;
    const rescue = (at: Point) => {
      this.right(at, 2.2);
      this.sendHome(magnet, 0.3);
      this.put(nail, POLE, 0.2);
      for (const [i, thing] of ironware.entries())
        thing.run(show(), together(eased(moveTo(CLINGING[i]!, 0.7), 'in'), turnBy(360, 0.7)), wobble(1));
      smith.run('glad', bob(2), 'startled');
      tooMuch.run(wait(0.8), show());
    };
    this.touch([fire, smith], () => {
      this.react(smith, 'startled');
      fire.runIfIdle(pulse(1, 1.3));
    });
    this.drag([glove, magnet, fan, chopsticks], {
      moved: (touch, tool) => {
        if (nail.parent !== magnet && meet(magnet, nail)) {
          magnet.add(nail);
          nail.position = { x: 0, y: 0 };
          nail.rotation = UPRIGHT;
        }
        if (!meet(nail, fire)) return rescue(touch);
        if (tool === magnet || !meet(tool, fire)) return;
        this.react(smith, 'startled');
        if (tool === glove) glove.picture = 'singed';
        else if (tool === chopsticks) this.react(chopsticks, 'alight');
        else fire.runIfIdle(pulse(1, 1.3));
      },
      drop: (touch, tool) => {
        this.sendHome(tool);
        if (tool === magnet && isTap(touch.event) && !inOutline(magnet, touch)) this.react(smith, 'startled');
        else if (meet(nail, fire)) this.wrong(touch);
        else rescue(smith.position);
      },
    });
  }
}
