import { area, hopTo, KaLevel, levelScene, picture, show, squash, wait } from '#kit';

/** The scale of the question mark while it stands in the question. */
const IN_QUESTION = 0.52;
/** Where the dot of the question mark ends. */
const HER_NOSE = { x: -50, y: -104 };

const scene = levelScene('', {
  text: picture('text', { x: -28, y: 430 }),
  park: picture('park', { y: -40 }),
  umbrella: picture(
    'umbrella',
    { x: 43, y: 112, life: 'float' },
    { foot: area({ y: -180, width: 30, height: 100 }), shaft: area({ y: -70, width: 24, height: 200 }) },
  ),
  walker: picture(
    { wet: 'walker', sneezing: 'walkerSneezing', dry: 'walkerDry', dotted: 'walkerDotted' },
    { x: -50, y: -180, life: 'breathe' },
  ),
  rain: picture({ everywhere: 'rain', aside: 'rainAside' }, { y: -40, life: 'flicker' }),
  dot: picture('dot', { x: 43, y: -36, active: false }),
  ouch: picture('ouch', { x: 92, y: -196, active: false }),
  slippery: picture('slippery', { x: 70, y: 55, active: false }),
  props: ([1, 2, 3, 4, 5] as const).map((n) => picture(`prop_${n}`, { x: 98 * (n - 3), y: -395 })),
  questionMark: picture(
    'questionmark',
    { x: 204, y: 430, scale: IN_QUESTION },
    { hook: area({ width: 70, height: 90 }) },
  ),
});

/**
 * "The umbrella's handle is lost. What can stand in?" The question mark: upside down, it is a hook. Its dot drops onto
 * her nose.
 */
export class LevelKa6_20 extends KaLevel.on(scene) {
  openTouch() {
    const { umbrella, foot, shaft, walker, rain, dot, ouch, slippery, props, questionMark, hook } = this;
    const complain = () => {
      this.react(walker, 'sneezing');
      this.showBriefly(slippery);
    };
    this.touch(walker, (touch) => {
      // The shaft hangs down beside her raised hand.
      if (touch.over(shaft)) this.wrong(touch);
      complain();
    });
    this.decoy(umbrella, complain);
    this.drag(props, { missed: complain });
    this.drag(questionMark, {
      to: foot,
      by: hook,
      hit: (touch) => {
        this.right(touch, 2.4);
        this.put(questionMark, { x: 43, y: -80 }, 0.2);
        questionMark.scaleX = 1;
        questionMark.scaleY = -1;
        rain.picture = 'aside';
        // The dot of the question mark has nothing to hold on to any more.
        dot.run(wait(0.8), show(), hopTo(HER_NOSE, 0.5, { height: 50 }), squash());
        walker.run('dry', wait(1.4), 'dotted');
        ouch.run(wait(1.4), show());
      },
      missed: () => {
        complain();
        // Upside down for a moment, it shows what it could be.
        this.flash(questionMark, { scaleY: -IN_QUESTION }, 0.6);
      },
    });
  }
}
