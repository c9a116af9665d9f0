/*
 * Runs a dragging puzzle in which two things can be carried to the gap between lamp and socket.
 * The wool has no target and can only miss, while the coiled lead solves the level when it lands
 * in the gap. Failed tries at the lamp share one sigh with its remark, and the winning drop
 * switches the lamp, light and gloom at once before the closing scene plays out.
 */
import { area, bob, hopTo, levelScene, meet, picture, SornLevel, scaleTo, together, wait } from '#kit';

const scene = levelScene('好心人，帮爷爷把台灯点亮吧', {
  room: picture('room', { y: -40 }),
  openWindow: picture('windowSpr', { x: 55, y: 200 }),
  gloom: picture('gloom', { y: -40 }),
  light: picture('light', { x: -95, y: -60, active: false, life: 'breathe' }),
  grandpa: picture(
    { squinting: 'grandpa', sighing: 'grandpaSighing', reading: 'grandpaReading', robbed: 'grandpaRobbed' },
    { x: 52, y: -160, life: 'breathe' },
  ),
  cat: picture({ asleep: 'cat', cross: 'catCross', playful: 'catPlayful' }, { x: -110, y: -375, life: 'breathe' }),
  lamp: picture({ off: 'lamp', on: 'lampOn' }, { x: -145, y: -150, springy: false }),
  socket: picture('socket', { x: 202, y: -225 }, { gap: area({ x: -135, y: -20, width: 340, height: 90 }) }),
  wool: picture('wool', { x: 95, y: -390 }),
  lead: picture({ coiled: 'line', laid: 'lineLaid' }, { x: 112, y: 165, life: 'sway' }),
  remark: picture(
    { none: null, tooShort: 'tooShort', fetchIt: 'fetchIt', onlyWool: 'onlyWool', frontPage: 'frontPage' },
    { x: 0, y: 35 },
  ),
});

/** Where the cat sits in front of the newspaper. */
const ON_THE_PAPER = { x: 52, y: -200 };

/** "Kind soul, light Grandpa's lamp." Fetch the extension lead from the ladder outside, and lay it to the socket. */
export class LevelSorn17_192 extends SornLevel.on(scene) {
  openTouch() {
    const { openWindow, gloom, light, grandpa, cat, lamp, socket, gap, wool, lead, remark } = this;
    // Shared by taps on the decoys, pulls at the lamp or socket, and a lead dropped outside the
    // gap, so these all give the same hint.
    const sigh = () => {
      this.react(grandpa, 'sighing');
      this.react(remark, 'tooShort');
    };
    this.decoy([lamp, socket, openWindow], 'tap', sigh);
    this.touch([lamp, socket], 'move', sigh);
    this.touch(grandpa, { silent: true }, () => this.react(grandpa, 'sighing', 0.8));
    this.touch(cat, { silent: true }, () => this.react(cat, 'cross', 0.8));
    // Wool is a thread, but no lead. The cat is all for it.
    this.drag(wool, {
      tap: 'offer',
      miss: 'home',
      missed: () => {
        this.react(cat, 'playful');
        // The last hop goes back to the start position, so the cat ends where it began. Running
        // only when idle keeps a second miss from cutting in halfway.
        cat.runIfIdle(hopTo({ x: 20, y: -375 }, 0.4, { height: 60 }), bob(3), hopTo(cat.startPos, 0.4, { height: 60 }));
        // The remark about wool appears only if it was dropped at the gap, as a thread; elsewhere
        // just the cat reacts.
        if (meet(wool, gap)) this.react(remark, 'onlyWool');
      },
    });
    this.touch(lead, { on: 'tap', silent: true }, () => this.react(remark, 'fetchIt'));
    this.drag(lead, {
      to: gap,
      missed: sigh,
      hit: () => {
        this.right(undefined, 2.9);
        socket.adopt(lead);
        this.put(lead, gap, 0);
        // The laid picture is boxed 340 wide, from -170 to 170, which equals the width of the gap.
        // Change both together.
        lead.picture = 'laid';
        // The coil sways to catch the eye, but a lead that is plugged in has to lie still.
        lead.life = undefined;
        lamp.picture = 'on';
        light.active = true;
        gloom.active = false;
        // Wherever somebody reads, a cat lies on the page.
        cat.run('cross', wait(0.9), 'playful', together(hopTo(ON_THE_PAPER, 0.6, { height: 120 }), scaleTo(1.4, 0.6)));
        // The cat waits 0.9 seconds and hops for 0.6, so it lands at 1.5, just when the paper is
        // taken over.
        grandpa.run('reading', wait(1.5), 'robbed');
        remark.run(wait(1.6), 'frontPage');
      },
    });
  }
}
