import { bob, hide, hopTo, levelScene, picture, place, Sorn13Level, scaleTo, together, wait } from '#kit';

const scene = levelScene('下大雨了，别让她的头发淋湿', {
  street: picture('street', { y: -40 }),
  rain: picture({ drops1: 'rain1', drops2: 'rain2', drops3: 'rain3' }, { y: -40, springy: false }),
  girl: picture({ worried: 'girl', pouting: 'girlPouting', proud: 'girlProud' }, { x: 80, y: -165, scale: 0.9 }),
  hair: picture('hair', { x: 81, y: 28, scale: 0.9 }),
  frog: picture(
    { sitting: 'frog', leaping: 'frogLeaping', wigged: 'frogWigged' },
    { x: -185, y: -355, life: 'breathe' },
  ),
  speech: picture({ none: null, everywhere: 'everywhere', stillOn: 'stillOn', secret: 'secret' }, { x: -40, y: 165 }),
});

/** The head of the frog, who puts the wig on. */
const FROG_HEAD = { x: -170, y: -300 };

/** "It's pouring. Keep her hair dry." Take it off: the actress wears a wig. The frog puts it on, under a leaf. */
export class LevelSorn13_125 extends Sorn13Level.on(scene) {
  openTouch() {
    const { rain, girl, hair, frog, speech } = this;
    rain.flip(['drops1', 'drops2', 'drops3'], { fps: 5, times: Infinity });
    this.decoy([rain, girl, frog], () => {
      this.react(girl, 'pouting');
      this.react(speech, 'everywhere');
    });
    this.drag(hair, {
      from: girl,
      tap: (touch) => {
        this.wrong(touch, 'click');
        hair.runIfIdle(bob(1, 26));
        this.react(speech, 'stillOn');
      },
      miss: 'home',
      missed: (touch) => {
        this.wrong(touch);
        this.react(speech, 'stillOn');
      },
      hit: () => {
        this.right(girl, 2.2);
        hair.run(together(hopTo(FROG_HEAD, 0.7, { height: 120 }), scaleTo(0.6, 0.7)), hide());
        frog.run('leaping', wait(0.7), place({ x: -174 }), 'wigged', bob(2, 30));
        girl.picture = 'proud';
        speech.picture = 'secret';
      },
    });
  }
}
