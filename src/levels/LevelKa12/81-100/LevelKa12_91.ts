import { bob, levelScene, meetAlone, picture, WriteLevel } from '#kit';

const scene = levelScene('后排有人看不到演出，怎么办？', {
  park: picture('park', { y: -40 }),
  grandpa: picture({ watching: 'boy_2', dodging: 'grandpaDodging' }, { x: -185, y: -70, life: 'breathe' }),
  sister: picture({ sad: 'girl_5', thrilled: 'girl_4' }, { x: 75, y: -125, life: 'breathe' }),
  kid: picture('boy_3', { x: 185, y: -150, active: false, life: 'breathe' }),
  boy: picture({ watching: 'boy_1', shrugging: 'boyShrugging' }, { x: -180, y: -322, life: 'breathe' }),
  auntie: picture({ watching: 'girl_3', startled: 'girl_2' }, { x: 185, y: -285, life: 'breathe' }),
  lady: picture('girl_1', { x: 55, y: -235, life: 'breathe' }),
  plea: picture('plea', { x: 75, y: 90, life: 'float' }),
  thanks: picture('dialogue', { x: 95, y: 90, active: false, life: 'float' }),
  full: picture('full', { x: 110, y: 165, active: false }),
});

/**
 * "Somebody in the back row can't see the show. What now?" Slide the lady with the sun hat to the left, beside the boy:
 * nobody stands behind that place.
 */
export class LevelKa12_91 extends WriteLevel.on(scene) {
  openTouch() {
    const { grandpa, sister, kid, boy, auntie, lady, plea, thanks, full } = this;
    this.clickTarget({
      elementNode: boy,
      singlePoint: true,
      limitedRange: 'default',
      wrongCallback: () => this.react(boy, 'shrugging'),
    });
    this.clickCallBack({
      elementNode: auntie,
      endCallback: () => {
        auntie.picture = 'startled';
        auntie.x -= 25;
        kid.active = true;
      },
    });
    this.clickTarget({
      elementNode: lady,
      singlePoint: true,
      limitedRange: 'default',
      moveY: false,
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(lady, boy),
      wrongCallback: () => {
        if (lady.x > lady.startPos.x) this.showBriefly(full);
      },
      endCallback: (event) => {
        this.right(event, 1.5);
        this.moveTargetTo(lady, { x: boy.x + 120, y: lady.y });
        // The hat is in his face now, and it tickles.
        grandpa.picture = 'dodging';
        sister.picture = 'thrilled';
        sister.x += 20;
        sister.run(bob(3));
        plea.active = false;
        thanks.active = true;
      },
    });
  }
}
