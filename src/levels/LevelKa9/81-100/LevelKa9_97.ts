import { KaLevel, layer, levelScene, moveTo, picture, place, show, turnTo, upsideDown, wait, wobble } from '#kit';
import { onSideways } from '../../LevelSorn17/onSideways';

const scene = levelScene('让他的眉毛跑到眼睛下面', {
  view: layer({
    gym: picture('gym', { y: -40 }),
    bat: picture({ asleep: 'bat', delighted: 'batDelighted' }, { x: 135, y: 332, anchorY: 1, life: 'sway' }),
    man: picture(
      { smug: 'face', straining: 'faceStraining', upended: 'faceUpended' },
      { y: -341, anchorY: 0.2, life: 'breathe' },
    ),
    pockets: picture('pockets', { x: -110, y: 130, active: false }),
    ouch: picture('ouch', { x: -70, y: 200, active: false }),
    praise: picture('praise', { x: 75, y: 152, active: false }),
    plea: picture('plea', { y: -372, active: false }),
  }),
});

/** The seconds that the player sees the ending before it becomes a photo. */
const ENDING = 3;

/** "Get his eyebrows below his eyes." Turn the phone upside down, the way the bat hangs. */
export class LevelKa9_97 extends KaLevel.on(scene) {
  openTouch() {
    const { view, bat, man, pockets, ouch, plea, praise } = this;
    this.decoy(man, () => {
      this.react(man, 'straining');
      this.showBriefly(ouch);
    });
    this.touch(bat, () => this.react(bat, 'delighted', 1));
    onSideways(this, () => {
      this.react(man, 'straining', 1);
      this.react(bat, 'delighted', 1);
    });
    this.tilt(upsideDown, () => {
      this.right(man, ENDING);
      man.picture = 'upended';
      plea.active = true;
      pockets.run(show(), moveTo({ y: 250 }, 0.5));
      // To the bat, he is the right way up at last.
      bat.run('delighted', wait(1.5), wobble(2, 8));
      praise.run(wait(1.5), show());
      // By then the phone is upright again: the photo hangs upside down, turned about the middle of the card.
      view.run(wait(ENDING), place({ y: -80 }), turnTo(180, 0));
    });
  }
}
