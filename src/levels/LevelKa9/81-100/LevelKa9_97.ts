import { KaLevel, levelScene, moveTo, picture, show, upsideDown } from '#kit';

const scene = levelScene('让他的眉毛跑到眼睛下面', {
  gym: picture('gym', { y: -40 }),
  bat: picture({ asleep: 'bat', delighted: 'batDelighted' }, { x: 135, y: 332, anchorY: 1, life: 'sway' }),
  man: picture(
    { smug: 'face', straining: 'faceStraining', upended: 'faceUpended' },
    { y: -341, anchorY: 0.2, life: 'breathe' },
  ),
  pockets: picture('pockets', { x: -110, y: 130, active: false }),
  ouch: picture('ouch', { x: -70, y: 200, active: false }),
  plea: picture('plea', { y: -372, active: false }),
});

/** "Get his eyebrows below his eyes." Turn the phone upside down, the way the bat hangs. */
export class LevelKa9_97 extends KaLevel.on(scene) {
  openTouch() {
    const { bat, man, pockets, ouch, plea } = this;
    this.decoy(man, () => {
      this.react(man, 'straining');
      this.showBriefly(ouch);
    });
    this.tilt(upsideDown, () => {
      this.right(man, 1.5);
      man.picture = 'upended';
      bat.picture = 'delighted';
      plea.active = true;
      pockets.run(show(), moveTo({ y: 250 }, 0.5));
    });
  }
}
