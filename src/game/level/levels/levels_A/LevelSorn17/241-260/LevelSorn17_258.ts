import { levelScene, meet, type Node, picture, SornLevel } from '#kit';

const scene = levelScene('宝宝渴了，想快点喝到水', {
  room: picture('room', { y: -20 }),
  baby: picture({ crying: 'man1', drinking: 'man2', scalded: 'babyScalded', chilled: 'babyChilled' }, { y: 150 }),
  tooHot: picture('tooHot', { x: -165, y: 270, opacity: 0 }),
  tooCold: picture('tooCold', { x: 165, y: 270, opacity: 0 }),
  hotMug: picture({ hot: 'water1', warm: 'water3' }, { x: -140, y: -115 }),
  coldMug: picture('water2', { x: 150, y: -115 }),
});

/**
 * "The baby is thirsty and wants water quickly." Drag one mug to the other, then the mixture to the baby: one is too
 * hot and one too cold, but together they are warm.
 */
export class LevelSorn17_258 extends SornLevel.on(scene) {
  openTouch() {
    const { baby, tooHot, tooCold, hotMug, coldMug } = this;
    const isMixed = () => hotMug.picture === 'warm';
    const mix = () => {
      hotMug.picture = 'warm';
      coldMug.active = false;
    };
    const refuse = (mug: Node) => {
      const hot = mug === hotMug;
      this.flash(hot ? tooHot : tooCold, { opacity: 255 }, 0.4, { restart: true });
      this.flash(baby, { picture: hot ? 'scalded' : 'chilled' }, 0.4, { restart: true });
    };
    const drinkIfInReach = () => {
      if (!meet(hotMug, baby)) return;
      baby.picture = 'drinking';
      hotMug.active = false;
      this.right(baby);
    };

    this.decoy(baby);
    this.drag<Node>([hotMug, coldMug], {
      within: 'middle',
      drop: (_, mug) => {
        if (isMixed()) drinkIfInReach();
        else if (meet(hotMug, coldMug)) mix();
        else if (meet(mug, baby)) refuse(mug);
      },
      tap: (touch) => (isMixed() ? drinkIfInReach() : this.wrong(touch, 'click')),
    });
  }
}
