import { bob, EarlySorn17Level, eased, hopBy, levelScene, meet, moveTo, picture } from '#kit';

const scene = levelScene('大师天生神力，怎样打开椰子？', {
  beach: picture('desert', { y: -40 }),
  tree: picture('tree', { x: 105, y: 55 }),
  stone: picture('stone', { x: 45, y: -305 }),
  master: picture(
    { proud: 'manStand', raised: 'man2', chopping: 'man1', sore: 'masterSore', glad: 'masterGlad' },
    { x: -120, y: -150, life: 'breathe' },
  ),
  coconut: picture({ whole: 'coconut1', cracked: 'coconut2' }, { x: 45, y: -205 }),
  says: picture({ nothing: null, ouch: 'ouch', notMe: 'notMe', asPlanned: 'asPlanned' }, { x: -95, y: 105 }),
  otherCoconut: picture('coconut1', { x: 120, y: 150, life: 'sway' }),
});

/** The seconds of a chop: two pages at ten a second. */
const CHOP = 0.2;

/**
 * "The master was born with divine strength. How is the coconut opened?" Drag the coconut from the tree onto it:
 * only that is just as hard.
 */
export class LevelSorn17_119 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { beach, tree, master, coconut, says, otherCoconut } = this;
    let cancelChop = () => {};
    const hurtHand = () => {
      master.picture = 'proud';
      this.wrong(coconut);
      master.runIfIdle(bob(3, 36));
      this.react(master, 'sore');
      this.react(says, 'ouch');
    };
    const crack = () => {
      coconut.picture = 'cracked';
      master.picture = 'glad';
      says.picture = 'asPlanned';
    };

    this.decoy([beach, tree, coconut]);
    this.touch(master, () => {
      cancelChop();
      master.flip(['raised', 'chopping'], { fps: 10, times: 1 });
      cancelChop = this.after(CHOP, hurtHand);
    });
    this.drag(otherCoconut, {
      to: coconut,
      orBring: coconut,
      missed: () => {
        if (!meet(otherCoconut, master)) return;
        this.react(master, 'raised');
        this.react(says, 'notMe');
      },
      hit: () => {
        cancelChop();
        this.right(otherCoconut);
        otherCoconut.run(
          moveTo({ x: coconut.x + 100, y: coconut.y + 100 }, 0.1),
          eased(moveTo({ x: coconut.x + 25, y: coconut.y + 25 }, 0.3), 'backIn'),
          crack,
          hopBy({ x: 120, y: -150 }, 0.3, { height: 100 }),
        );
      },
    });
  }
}
