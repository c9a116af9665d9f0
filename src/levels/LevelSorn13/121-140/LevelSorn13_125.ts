import {
  area,
  bob,
  hide,
  hopBy,
  hopTo,
  levelScene,
  middleOf,
  moveTo,
  picture,
  Sorn13Level,
  scaleTo,
  stir,
  together,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('下大雨了，别让她的头发淋湿', {
  street: picture('street', { y: -40 }),
  rain: picture({ drops1: 'rain1', drops2: 'rain2', drops3: 'rain3' }, { y: -40, springy: false }),
  girl: picture(
    { worried: 'girl', pouting: 'girlPouting', proud: 'girlProud', robbed: 'girlRobbed' },
    { y: -140 },
    { head: area({ y: 168, width: 180, height: 166 }) },
  ),
  hair: picture('hair', { x: 1, y: 74 }),
  frog: picture(
    { sitting: 'frog', leaping: 'frogLeaping', wigged: 'frogWigged' },
    { x: -185, y: -355, life: 'breathe' },
  ),
  speech: picture(
    {
      none: null,
      everywhere: 'everywhere',
      slipping: 'slipping',
      tucked: 'tucked',
      secret: 'secret',
      stolen: 'stolen',
    },
    { x: 105, y: 190 },
  ),
});

/** Where the wig goes that is taken off downwards: into the pocket of her coat, out of which it bulges. */
const POCKET = { x: 42, y: -205 };
/** The head of the frog, who puts the wig on. */
const FROG_HEAD = { x: -170, y: -300 };

/**
 * "It's pouring. Keep her hair dry." Take it off: the actress wears a wig. The frog puts it on, under a leaf, and takes
 * it out of her pocket for that.
 */
export class LevelSorn13_125 extends Sorn13Level.on(scene) {
  openTouch() {
    const { rain, girl, head, hair, frog, speech } = this;
    const pout = () => this.react(girl, 'pouting');
    rain.flip(['drops1', 'drops2', 'drops3'], { fps: 5, times: Infinity });
    stir(girl);
    wobbleAtTouch(frog);
    this.decoy([rain, girl], pout);
    this.touch(girl, { on: 'lift', silent: true }, () => this.react(speech, 'everywhere'));
    this.drag(hair, {
      from: head,
      // The wig is off her head before the last curl is.
      by: () => middleOf(hair, 0.25, 0.7),
      tap: () => {
        hair.runIfIdle(hopBy({}, 0.4, { height: 26 }));
        this.react(speech, 'slipping');
      },
      // It is nearly off: no mistake.
      miss: 'home',
      missed: () => this.react(speech, 'slipping'),
      hit: () => {
        const tucked = hair.y < 0;
        this.right(girl, tucked ? 3.2 : 2.2);
        const toFrog = () => {
          hair.run(together(hopTo(FROG_HEAD, 0.7, { height: 120 }), scaleTo(0.6, 0.7)), hide(), () => {
            frog.picture = 'wigged';
            frog.run(bob(2, 30));
          });
        };
        if (tucked) {
          hair.run(together(moveTo(POCKET, 0.4), scaleTo(0.3, 0.4)));
          this.after(1.4, () => {
            toFrog();
            girl.picture = 'robbed';
            speech.picture = 'stolen';
          });
        } else toFrog();
        girl.picture = 'proud';
        speech.picture = tucked ? 'tucked' : 'secret';
        frog.picture = 'leaping';
      },
    });
  }
}
