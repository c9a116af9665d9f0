import { bob, distance, isTap, levelScene, meet, moveTo, picture, pulse, stir, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('无人机恐高，不敢下来了，快帮帮它！', {
  camp: picture('camp', { y: -40 }),
  friend: picture(
    { worried: 'girl', steering: 'girlSteering', relieved: 'girlRelieved', served: 'girlServed' },
    { x: 16, y: -150, life: 'breathe' },
  ),
  drone: picture(
    { afraid: 'boy', blind: 'droneBlind', landed: 'droneLanded', hugging: 'droneHugging', walking: 'droneWalking' },
    { x: 160, y: 200, life: 'float' },
  ),
  tent: picture('tent', { x: -108, y: -150 }),
  openFlap: picture('cloth_1', { x: -46, y: -185 }),
  torch: picture('flashlight', { x: -168, y: -385 }),
  charger: picture('charger', { x: 175, y: -370 }),
  remote: picture('telecontrol_1', { x: 15, y: -375 }),
  battery: picture({ flat: 'cell_1', charged: 'cell_2' }, { x: -103, y: -225 }),
  flap: picture({ closed: 'cloth_2', ajar: 'flapAjar', open: 'cloth_3' }, { x: -110, y: -185 }),
  remark: picture({ none: null, empty: 'remoteEmpty', flat: 'batteryFlat', deaf: 'onlyRemote' }, { x: -40, y: 52 }),
  torchTooLarge: picture('torchTooLarge', { x: -90, y: -300, active: false }),
  nothingToCharge: picture('nothingToCharge', { x: 115, y: -250, active: false }),
  notLooking: picture('notLooking', { x: 100, y: 330, active: false }),
  neverAgain: picture({ flying: 'neverAgain', onFoot: 'onFoot' }, { x: 170, y: -196, active: false }),
  signal: picture('telecontrol_2', { x: 78, y: -112, scale: 0.5, active: false }),
});

/** Where a battery lies in the charger, in units from the charger's middle. */
const IN_CHARGER = { x: 0, y: -13 };
/** The height at which the drone's basket stands on the ground. */
const LANDED = -196;
/** How near a finger must bring the remote control or the charger to the battery, in units. */
const NEAR_BATTERY = 90;
/** How far the flap's picture moves when it is tied back, in units. */
const TIED_BACK = 62;

/**
 * "The drone is afraid of heights, and won't come down. Help it!" Open the tent, charge the battery that lies in it,
 * and put it into the remote control. The friend steers, and the drone comes down with its eyes shut. From now on it
 * goes on foot.
 */
export class LevelKa12_55 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      friend,
      drone,
      battery,
      tent,
      flap,
      torch,
      torchTooLarge,
      charger,
      nothingToCharge,
      remote,
      remark,
      signal,
      notLooking,
      neverAgain,
    } = this;
    let charged = false;

    /** When only the tent is touched, the shut flap bares a corner of the battery for a moment. */
    const flutter = () => {
      flap.runIfIdle(wobble(2, 3));
      if (flap.picture === 'closed') this.react(flap, 'ajar');
    };

    const open = () => {
      if (flap.picture === 'open') return;
      flap.picture = 'open';
      flap.x -= TIED_BACK;
    };

    stir(remote);
    this.slideTarget({
      elementNode: flap,
      direction: 'leftX',
      winDis: 50,
      showLose: false,
      missCallback: open,
      endCallback: open,
    });
    this.clickCallBack({ elementNode: flap, endCallback: open });
    this.clickCallBack({ elementNode: tent, endCallback: flutter });
    for (const thing of [drone, charger, torch]) {
      stir(thing);
      this.clickError({ elementNode: thing, wrongCallback: () => thing.runIfIdle(wobble()) });
    }
    drone.on('start', () => this.react(remark, 'deaf'));
    torch.on('start', () => this.showBriefly(torchTooLarge));
    charger.on('start', () => {
      if (!charged) this.showBriefly(nothingToCharge);
    });

    const bringDown = () => {
      this.right(drone, 3.6);
      battery.active = false;
      remote.active = false;
      signal.active = true;
      friend.picture = 'steering';
      notLooking.active = true;
      drone.picture = 'blind';
      drone.life = 'breathe';
      drone.run(
        moveTo({ y: LANDED }, 1.2),
        () => {
          drone.picture = 'landed';
          friend.picture = 'relieved';
          signal.active = false;
          notLooking.active = false;
        },
        wait(0.3),
        () => {
          // Back on the ground, it won't ever let go of it.
          drone.picture = 'hugging';
          drone.position = { x: 125, y: -365 };
          drone.z = 1;
          charger.active = false;
          friend.picture = 'served';
          neverAgain.active = true;
          neverAgain.run(pulse());
        },
        wait(1),
        () => {
          drone.picture = 'walking';
          drone.position = { x: 130, y: -340 };
          drone.run(bob(3, 14));
          neverAgain.picture = 'onFoot';
        },
      );
    };
    this.clickCallBack({
      elementNode: remote,
      endCallback: () => this.react(remark, 'empty'),
    });
    const charge = () => {
      this.moveTargetTo(battery, { x: charger.x + IN_CHARGER.x, y: charger.y + IN_CHARGER.y });
      charged = true;
      battery.picture = 'charged';
    };
    // The charger may be pulled to the battery too.
    charger.on(['end', 'cancel'], (event) => {
      if (this.gameOver || event.taken || charged || flap.picture !== 'open') return;
      if (distance(this.node.fromWorld(event.point), battery) < NEAR_BATTERY) charge();
    });
    // Who pulls the remote control towards the drone wants to use it, and who pulls it to the battery is right.
    remote.on(['end', 'cancel'], (event) => {
      if (this.gameOver || event.taken || isTap(event)) return;
      const place = this.node.fromWorld(event.point);
      if (charged && distance(place, battery) < NEAR_BATTERY) bringDown();
      else this.react(remark, 'empty');
    });
    this.clickTarget({
      elementNode: battery,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meet(battery, charger) || (charged && meet(battery, remote)),
      wrongCallback: () => {
        if (meet(battery, remote)) this.react(remark, 'flat');
      },
      endCallback: () => {
        if (meet(battery, charger)) {
          charge();
          return;
        }
        bringDown();
      },
    });
  }
}
