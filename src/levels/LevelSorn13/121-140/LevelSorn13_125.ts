import { fadeTo, hopBy, levelScene, middleOf, picture, Sorn13Level, stir, wobbleAtTouch } from '#kit';

const scene = levelScene('下大雨了，别让她的头发淋湿', {
  street: picture('street', { y: -40 }),
  rain: picture({ drops1: 'rain1', drops2: 'rain2', drops3: 'rain3' }, { y: -40, springy: false }),
  girl: picture({ worried: 'girl', pouting: 'girlPouting', proud: 'girlProud' }, { y: -140 }),
  hair: picture('hair', { x: 1, y: 74 }),
  frog: picture({ sitting: 'frog', leaping: 'frogLeaping' }, { x: -185, y: -355, life: 'breathe' }),
  speech: picture(
    { none: null, everywhere: 'everywhere', slipping: 'slipping', stillWet: 'stillWet', secret: 'secret' },
    { x: 105, y: 190 },
  ),
});

/** How high her chin is. A wig that is dropped lower lies on her coat. */
const CHIN = -85;

/** "It's pouring. Keep her hair dry." Take it off: the actress wears a wig. */
export class LevelSorn13_125 extends Sorn13Level.on(scene) {
  openTouch() {
    const { rain, girl, hair, frog, speech } = this;
    const pout = () => this.react(girl, 'pouting');
    rain.flip(['drops1', 'drops2', 'drops3'], { fps: 5, times: Infinity });
    stir(girl);
    wobbleAtTouch(frog);
    this.decoy([rain, girl], pout);
    this.touch(girl, { on: 'lift', silent: true }, () => this.react(speech, 'everywhere'));
    this.drag(hair, {
      from: girl,
      // The wig is off her head before the last curl is.
      by: () => middleOf(hair, 0.25, 0.7),
      tap: () => {
        hair.runIfIdle(hopBy({}, 0.4, { height: 26 }));
        this.react(speech, 'slipping');
      },
      miss: 'stay',
      missed: (touch) => {
        this.sendHome(hair);
        this.wrong(touch);
        pout();
        this.react(speech, touch.y < CHIN ? 'stillWet' : 'slipping');
      },
      hit: () => {
        this.right(girl);
        hair.run(fadeTo(0, 0.2));
        girl.picture = 'proud';
        speech.picture = 'secret';
        frog.picture = 'leaping';
      },
    });
  }
}
