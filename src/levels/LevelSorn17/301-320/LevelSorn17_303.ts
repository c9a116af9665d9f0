import { bob, isTap, layer, levelScene, moveTo, picture, pulse, SornLevel, scaleTo, together, wait } from '#kit';

const scene = levelScene('羽绒服太鼓，怎样才能挤进门？', {
  porch: picture('snow', { y: -40 }),
  // With room for two fingers beside him.
  wearer: layer(
    {
      body: picture('wearer', { springy: false }),
      jacket: picture('man1', { springy: false }, { feather: picture('feather', { x: 172, y: 20, life: 'sway' }) }),
      head: picture(
        { calm: 'head', hot: 'headHot', tickled: 'headTickled', squeezed: 'headSqueezed' },
        { springy: false },
      ),
    },
    { y: -20, width: 510, height: 560, life: 'breathe' },
  ),
  feathers: picture('feathers', { active: false, life: 'float' }),
  doorIsOpen: picture('tooSlow', { x: -70, y: 300, active: false }),
  latchkey: picture('barbell', { x: -160, y: -380 }),
  soap: picture('baseball', { x: 0, y: -385 }),
  hammer: picture('basketball', { x: 160, y: -375 }),
});

const NARROWEST = 0.3;
/** At this share of the jacket's width or less it fits through the door. */
const FITS = 0.4;
/** Where he stands behind the door, further away from us. */
const INDOORS = { x: 0, y: -45 };

/**
 * "His down jacket is too puffy. How does he squeeze through the door?" Squeeze it between two fingers: it is all air.
 */
export class LevelSorn17_303 extends SornLevel.on(scene) {
  openTouch() {
    const { wearer, body, jacket, feather, head, feathers, doorIsOpen, latchkey, soap, hammer } = this;
    const squeeze = (scale: number) => {
      jacket.scaleX = scale;
      head.picture = scale < 1 ? 'squeezed' : 'calm';
      feathers.active = scale < 1;
      if (scale > FITS) return;
      this.right(wearer, 2.6);
      // Once he is inside, the air comes back.
      wearer.run(wait(0.3), together(moveTo(INDOORS, 0.6), scaleTo(0.48, 0.6)), wait(0.4), bob());
      jacket.run(wait(1.3), scaleTo({ x: 1.12 }, 0.15), scaleTo({ x: 1 }, 0.1));
      head.run('tickled', wait(1.3), 'calm');
    };
    this.pinch(jacket, {
      where: wearer,
      axis: 'x',
      min: NARROWEST,
      max: 1,
      scaled: squeeze,
    });
    this.touch(feather, { on: 'press', silent: true, pass: true }, () => {
      this.showBriefly(feathers, 1);
      wearer.runIfIdle(pulse(1, 0.92));
    });
    this.decoy([body, jacket, head], { on: 'tap', pass: true }, () => {
      this.react(head, 'tickled');
      wearer.runIfIdle(pulse(1, 0.94));
    });
    const getStuck = () => {
      this.react(head, 'hot');
      this.showBriefly(doorIsOpen);
      wearer.runIfIdle(bob(3, 16));
    };
    // Who pushes him at the door hears why that doesn't help.
    this.touch(wearer, { on: 'lift', silent: true, when: () => jacket.scaleX === 1 }, (touch) => {
      if (!isTap(touch.event)) getStuck();
    });
    this.drag([latchkey, soap, hammer], { missed: getStuck });
  }
}
