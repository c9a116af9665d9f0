import { bob, KaLevel, levelScene, meet, type Point, picture, pulse } from '#kit';

const scene = levelScene('怎样取出火堆里的铁钉？', {
  den: picture('den', { y: -40 }),
  smith: picture(
    { thinking: 'smith', startled: 'smithStartled', glad: 'smithGlad' },
    { x: -118, y: -45, life: 'breathe' },
  ),
  fire: picture('fire', { x: 105, y: -100, life: 'flicker' }),
  nail: picture('snag', { x: 105, y: -110 }),
  magnet: picture('magnet', { x: 170, y: 178 }),
  glove: picture({ clean: 'hand_1', singed: 'hand_2' }, { x: -155, y: -322 }),
  fan: picture('prop', { y: -328 }),
  chopsticks: picture({ plain: 'prop_2', alight: 'chopsticksAlight' }, { x: 155, y: -322 }),
});

/** "How do you get the nail out of the fire?" Fetch it with the horseshoe on the wall: that is a magnet. */
export class LevelKa9_28 extends KaLevel.on(scene) {
  openTouch() {
    const { smith, fire, nail, magnet, glove, fan, chopsticks } = this;
    const rescue = (at: Point) => {
      this.right(at);
      this.put(magnet, { x: 15, y: 75 }, 0.4);
      this.put(nail, { x: 0, y: -56 }, 0.2);
      nail.rotation = 40;
      smith.picture = 'glad';
      smith.run(bob(3));
    };
    this.drag([glove, magnet, fan, chopsticks], {
      moved: (touch, tool) => {
        if (nail.parent !== magnet && meet(magnet, nail)) {
          magnet.add(nail);
          nail.position = { x: 0, y: 0 };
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
        if (meet(nail, fire)) this.wrong(touch);
        else rescue(magnet.position);
      },
    });
  }
}
