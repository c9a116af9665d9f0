import {
  area,
  bob,
  EarlySorn17Level,
  eased,
  hopBy,
  hopTo,
  inOutline,
  levelScene,
  meet,
  moveTo,
  picture,
  show,
} from '#kit';

/** The master as he stands there: his picture is as wide as his chop. */
const MASTER = [
  [-125, 215],
  [125, 215],
  [125, 0],
  [90, -215],
  [-90, -215],
  [-125, 0],
] as const;

const scene = levelScene('大师天生神力，怎样打开椰子？', {
  beach: picture('desert', { y: -40 }),
  tree: picture('tree', { x: 105, y: 55 }),
  stone: picture('stone', { x: 45, y: -305 }),
  master: picture(
    {
      proud: 'manStand',
      raised: 'man2',
      chopping: 'man1',
      sore: 'masterSore',
      ringing: 'masterRinging',
      glad: 'masterGlad',
    },
    { x: -120, y: -150, life: 'breathe', outline: MASTER, exact: true },
    { head: area({ y: 130, width: 150, height: 140 }) },
  ),
  monkey: picture('monkey', { x: 45, y: -205, active: false }),
  coconut: picture({ whole: 'coconut1', cracked: 'coconut2' }, { x: 45, y: -205 }),
  says: picture(
    { nothing: null, ouch: 'ouch', notMe: 'notMe', dong: 'dong', asPlanned: 'asPlanned' },
    { x: -95, y: 105 },
  ),
  otherCoconut: picture('coconut1', { x: 120, y: 150, life: 'sway' }),
});

/** The seconds of a chop: two pages at ten a second. */
const CHOP = 0.2;

/**
 * "The master was born with divine strength. How is the coconut opened?" Drag the coconut from the tree onto it: only
 * that is just as hard.
 */
export class LevelSorn17_119 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { beach, tree, master, head, monkey, coconut, says, otherCoconut } = this;
    let cancelChop = () => {};
    const hurtHand = (costs: boolean) => {
      master.picture = 'proud';
      if (costs) this.wrong(coconut);
      master.runIfIdle(bob(3, 36));
      this.react(master, 'sore');
      this.react(says, 'ouch');
    };
    const crack = () => {
      coconut.picture = 'cracked';
      master.picture = 'glad';
      says.picture = 'asPlanned';
      // Behind his back.
      this.after(0.4, () => monkey.run(show(), bob()));
    };
    const chop = (costs = true) => {
      cancelChop();
      master.flip(['raised', 'chopping'], { fps: 10, times: 1 });
      cancelChop = this.after(CHOP, () => hurtHand(costs));
    };
    const refuse = () => {
      this.react(master, 'raised');
      this.react(says, 'notMe');
    };
    const bounceOff = () => {
      if (meet(otherCoconut, head)) {
        // His bald head rings like a temple bell.
        cancelChop();
        this.react(master, 'ringing');
        this.react(says, 'dong');
        otherCoconut.run(hopTo(otherCoconut.startPos, 0.5, { height: 110 }));
        return;
      }
      this.sendHome(otherCoconut);
      if (meet(otherCoconut, master)) refuse();
    };

    this.decoy([beach, tree]);
    this.decoy(coconut, 'lift', (touch) => inOutline(master, touch) && refuse());
    this.touch(master, 'release', () => chop());
    // Led to the coconut, he strikes it too.
    this.touch(master, { on: 'lift', silent: true }, (touch) => {
      if (touch.over(coconut) && !inOutline(master, touch)) chop(false);
    });
    const strike = () => {
      cancelChop();
      this.right(otherCoconut, 1.8);
      const { x, y } = coconut;
      otherCoconut.run(
        moveTo({ x: x + 100, y: y + 100 }, 0.1),
        eased(moveTo({ x: x + 25, y: y + 25 }, 0.3), 'backIn'),
        crack,
        hopBy({ x: 120, y: -150 }, 0.3, { height: 100 }),
      );
    };
    this.drag(otherCoconut, { to: coconut, miss: 'stay', missed: bounceOff, hit: strike });
  }
}
