import {
  area,
  bob,
  hide,
  levelScene,
  meet,
  moveTo,
  type Node,
  picture,
  place,
  set,
  show,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('无人机恐高，不敢下来了，快帮帮它！', {
  camp: picture('camp', { y: -40 }),
  friend: picture(
    { worried: 'girl', steering: 'girlSteering', relieved: 'girlRelieved', served: 'girlServed' },
    { x: 16, y: -150, life: 'breathe' },
  ),
  drone: picture(
    { afraid: 'boy', blind: 'droneBlind', landed: 'droneLanded', walking: 'droneWalking' },
    { x: 160, y: 200, life: 'float' },
  ),
  tent: picture('tent', { x: -108, y: -150 }),
  openFlap: picture('cloth_1', { x: -46, y: -185 }),
  torch: picture('flashlight', { x: -168, y: -385 }),
  charger: picture('charger', { x: 175, y: -370 }),
  remote: picture({ dead: 'telecontrol_1', lit: 'remoteLit' }, { x: 15, y: -375 }),
  // Its foot sticks out under the flap.
  battery: picture({ flat: 'cell_1', charged: 'cell_2' }, { x: -103, y: -240 }),
  flap: picture({ closed: 'cloth_2', open: 'cloth_3' }, { x: -110, y: -185 }),
  // The tent on both sides of the flap's tip.
  besideFlap: [area({ x: -162, y: -147, width: 44, height: 76 }), area({ x: -51, y: -147, width: 30, height: 76 })],
  remark: picture(
    { none: null, empty: 'remoteEmpty', flat: 'batteryFlat', deaf: 'onlyRemote', untidy: 'untidy' },
    { x: -40, y: 52 },
  ),
  torchTooLarge: picture('torchTooLarge', { x: -90, y: -300, active: false }),
  nothingToCharge: picture('nothingToCharge', { x: 115, y: -250, active: false }),
  notLooking: picture('notLooking', { x: 98, y: 322, active: false }),
  onFoot: picture('onFoot', { x: 171, y: -180, active: false }),
  signal: picture('telecontrol_2', { x: 78, y: -112, scale: 0.5, active: false }),
});

/** Where a battery lies in the charger, in units from the charger's middle. */
const IN_CHARGER = { x: 0, y: -13 };
/** The height at which the drone's basket stands on the ground. */
const LANDED = -196;
/** How far the flap's picture moves when it is tied back, in units. */
const TIED_BACK = 62;

/**
 * "The drone is afraid of heights, and won't come down. Help it!" Open the tent, charge the battery that lies in it,
 * put it into the remote control, and press that. The drone comes down with its eyes shut.
 */
export class LevelKa12_55 extends WriteLevel.on(scene) {
  openTouch() {
    const { friend, drone, battery, tent, flap, besideFlap, torch, torchTooLarge, charger, nothingToCharge } = this;
    const { remote, remark, signal, notLooking, onFoot } = this;
    wobbleAtTouch(friend);
    const keepShut = (part: Node) => {
      part.runIfIdle(wobble(2, 3));
      this.react(remark, 'untidy');
    };
    for (const side of [tent, ...besideFlap]) side.on('start', () => keepShut(tent));
    this.slideTarget({
      elementNode: flap,
      direction: 'leftX',
      winDis: 50,
      wrongCallback: () => keepShut(flap),
      missCallback: () => keepShut(flap),
      endCallback: () => {
        flap.picture = 'open';
        flap.x = flap.startPos.x - TIED_BACK;
        besideFlap[0].active = false;
      },
    });
    const jokes = [
      [drone, () => this.react(remark, 'deaf')],
      [torch, () => this.showBriefly(torchTooLarge)],
      [charger, () => this.showBriefly(nothingToCharge)],
    ] as const;
    for (const [thing, joke] of jokes)
      this.clickError({
        elementNode: thing,
        wrongCallback: () => {
          thing.runIfIdle(wobble());
          joke();
        },
      });

    this.clickTarget({
      elementNode: battery,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meet(battery, charger) || (battery.picture === 'charged' && meet(battery, remote)),
      wrongCallback: () => {
        if (meet(battery, remote)) this.react(remark, 'flat');
      },
      endCallback: () => {
        if (meet(battery, charger)) {
          this.moveTargetTo(battery, { x: charger.x + IN_CHARGER.x, y: charger.y + IN_CHARGER.y });
          battery.picture = 'charged';
        } else {
          battery.active = false;
          remote.picture = 'lit';
          remote.life = 'hop';
        }
      },
    });
    this.clickCallBack({
      elementNode: remote,
      endCallback: (event) => {
        if (battery.active) {
          this.showCross(event);
          return this.react(remark, 'empty');
        }
        this.right(remote, 2.7);
        remote.active = false;
        friend.run('steering', wait(1.2), 'relieved', wait(0.3), 'served');
        for (const sign of [signal, notLooking]) sign.run(show(), wait(1.2), hide());
        drone.run('blind', set({ life: 'breathe' }), moveTo({ y: LANDED }, 1.2), 'landed');
        // From now on it delivers on foot.
        drone.run(wait(1.5), 'walking', set({ z: 1 }), place({ x: 130, y: -340 }), bob(3, 14));
        charger.run(wait(1.5), hide());
        onFoot.run(wait(1.5), show());
      },
    });
  }
}
