import {
  hopTo,
  isTap,
  layer,
  levelScene,
  meet,
  moveTo,
  picture,
  place,
  set,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('手机没电了，快给它充上', {
  world: layer({
    office: picture('office', { y: -40 }),
    socket: picture({ free: 'socket', used: 'socketUsed' }, { x: 560, y: 60 }),
    clerk: picture({ waiting: 'clerk', eating: 'clerkGlad', alarmed: 'clerkAlarmed' }, { x: 150, y: -70, life: 'hop' }),
    cable: picture({ slack: 'line1', taut: 'line2', plugged: 'line3' }, { x: 190, y: -250, springy: false }),
    phone: picture('iphone', { x: -130, y: -90, life: 'breathe' }),
    charging: picture({ full: 'screen2', boss: 'bossCalls' }, { x: -130, y: -90, active: false }),
    powerBank: picture({ shut: 'powerBank', open: 'lunch' }, { x: -20, y: -365 }),
    myLunch: picture('myLunch', { x: 90, y: 180, active: false }),
    plug: picture('plug', { x: 510, y: -265 }),
    burp: picture({ full: 'ringing', meToo: 'meToo' }, { x: 240, y: 170, active: false, life: 'float' }),
  }),
  complaint: picture('screen1', { y: -40, active: false }),
});

/** The seconds for which the phone complains when its cable is pulled. */
const COMPLAINT = 5;
/** The middle of the ending, which shows the socket, in units. */
const AT_THE_SOCKET = 370;

/**
 * "The phone is flat. Charge it, quick." Follow the cable to the right, off the screen, and touch the plug. The power
 * bank in front of it is the clerk's lunch box, and in the end she charges herself, too. Pulling at the cable with two
 * fingers hurts: the phone complains, and meanwhile the plug does nothing.
 */
export class LevelSorn5_331 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, socket, clerk, cable, phone, charging, plug, burp, complaint, powerBank, myLunch } = this;
    const letGo = () => {
      cable.stopRuns();
      cable.picture = 'slack';
      cable.isSlideOver = false;
      complaint.active = false;
    };

    this.clickMainLayer(world);
    clerk.on('start', () => this.react(clerk, 'alarmed'));
    this.clickTarget({
      elementNode: phone,
      stopPropagation: true,
      endType: 'error',
      endCallback: () => phone.runIfIdle(wobble(2, 4)),
    });
    this.clickTarget({
      elementNode: powerBank,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        const opens = isTap(event) || meet(powerBank, phone);
        this.moveTargetTo(powerBank);
        if (!opens) return;
        this.react(powerBank, 'open', 2.4);
        this.showBriefly(myLunch, 2.4);
      },
    });
    this.clickTarget({ elementNode: socket, stopPropagation: true, endType: 'error' });
    this.clickCallBack({ elementNode: complaint, stopPropagation: true, endCallback: letGo });
    // One finger pans the office too, and so pulls the plug nearer.
    this.slideTarget({
      elementNode: cable,
      twoFinger: true,
      direction: 'bottomY',
      repeat: false,
      endCallback: () => {
        cable.picture = 'taut';
        const complain = () => {
          complaint.active = true;
        };
        cable.run(wait(0.3), complain, wait(COMPLAINT), letGo);
      },
    });
    this.clickTarget({
      elementNode: plug,
      stopPropagation: true,
      endType: 'userCallback',
      endCallback: () => {
        if (cable.picture !== 'slack') return;
        plug.active = false;
        socket.picture = 'used';
        this.right({ x: -150, y: -320 }, 3);
        // Phone and clerk come running to the socket. Whoever can be reached again is reached at once.
        world.run(moveTo({ x: -AT_THE_SOCKET, y: 0 }, 0.4));
        cable.run('plugged', place({ x: AT_THE_SOCKET + 20 }));
        phone.run(hopTo({ x: AT_THE_SOCKET - 152 }, 0.5, { height: 40, hops: 2 }));
        charging.run(wait(0.5), place({ x: AT_THE_SOCKET - 152 }), show(), wait(1.2), 'boss', wobble(6, 4));
        powerBank.run(hopTo({ x: AT_THE_SOCKET + 40 }, 0.5, { height: 40 }), 'open');
        const comeAlong = hopTo({ x: AT_THE_SOCKET + 26 }, 0.5, { height: 40, hops: 2 });
        clerk.run(set({ life: 'breathe' }), comeAlong, 'eating');
        burp.run(wait(0.5), show(), wait(1.2), 'meToo', place({ x: AT_THE_SOCKET + 16, y: 180 }));
      },
    });
  }
}
