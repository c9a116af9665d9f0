import { area, bob, hopTo, isTap, layer, levelScene, moveTo, picture, scaleTo, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('怎样帮小毛驴跳过这堵墙？', {
  farm: picture('farm', { y: -40 }),
  farmer: picture({ luring: 'farmer', shocked: 'farmerShocked', robbed: 'farmerRobbed' }, { x: -75, y: 35 }),
  course: layer(
    {
      ground: picture('ground', { y: -168, springy: false }),
      wall: picture(
        { smug: 'board2', shocked: 'wallShocked', offended: 'wallOffended' },
        { x: 21, y: -12, springy: false },
      ),
      donkey: picture(
        { standing: 'donkey1', crouching: 'donkeyCrouches', jumping: 'donkey2', munching: 'donkeyMunches' },
        { x: 127, y: -130, anchorY: 0, springy: false, emptyCorners: { upperRight: [75, 75] } },
      ),
      socket: picture('board1', { x: 21, y: -100, springy: false }, { grip: area({ y: 50, width: 120, height: 220 }) }),
    },
    { y: -60, scale: 1.3 },
  ),
  excuse: picture(
    { tooHigh: 'tooHigh', tooWeak: 'tooWeak', outOfReach: 'outOfReach', flat: 'flat' },
    { x: 130, y: 20, active: false },
  ),
});

/** The swipe down that lowers the wall, or up that raises it, in units; the wall moves by as much. */
const SWIPE = 55;
/** The donkey jumps far once it has crouched to less than this share of its height. */
const CHARGED = 0.8;
// The places of the jump.
const ON_WALL = { x: 21, y: 6 };
const BEYOND = { x: -104, y: -130 };
/** How high the donkey flies from the wall: over the farmer's head. */
const FLIGHT = 235;
const SLIPPED = { x: 65.65, y: -73.159 };

/**
 * "How does the donkey get over the wall?" Push the wall down, then hold the donkey until it has crouched deep enough
 * for a long jump, and let go. It flies over the farmer, and off with his hat; the wall rises, offended.
 */
export class LevelSorn5_167 extends WriteLevel.on(scene) {
  openTouch() {
    const { farmer, wall, donkey, socket, grip, excuse } = this;
    let lowered = false;
    let jumping = false;
    const setWall = (low: boolean) => {
      lowered = low;
      wall.run(moveTo({ y: wall.startPos.y - (low ? SWIPE : 0) }, 0.15));
      wall.picture = low ? 'shocked' : 'smug';
    };
    const standUp = () => {
      donkey.life = undefined;
      donkey.runAs('crouch', scaleTo({ y: 1 }, 0.1));
    };
    const ontoWall = hopTo(ON_WALL, 0.4, { height: 30 });
    const jumpOver = () => {
      donkey.run(ontoWall, hopTo(BEYOND, 0.9, { height: FLIGHT }), () => {
        this.right(donkey, 1.6);
        setWall(false);
        wall.picture = 'offended';
      });
      // Above the farmer, it takes his hat and the carrot.
      donkey.run(wait(0.85), 'munching');
      farmer.run(wait(0.85), 'robbed', wait(0.45), bob(2));
    };
    const slipBack = () => {
      this.react(farmer, 'shocked');
      donkey.run(ontoWall, moveTo(SLIPPED, 0.2), hopTo(donkey.startPos, 0.1, { height: 30 }), 'standing', () => {
        jumping = false;
        excuse.picture = lowered ? 'tooWeak' : 'tooHigh';
        this.showBriefly(excuse, 2);
        this.wrong(donkey);
      });
    };

    // The carrot only tempts: it can't be taken to the donkey.
    this.clickTarget({
      elementNode: farmer,
      endType: 'none',
      startCallback: () => {
        if (jumping) return;
        excuse.picture = 'outOfReach';
        this.showBriefly(excuse);
      },
    });
    this.clickTarget({
      elementNode: grip,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          if (socket.covers(event.point)) this.wrong(event, 'click');
          this.react(wall, 'offended', 1);
          socket.runIfIdle(wobble(1));
          return;
        }
        const rise = event.point.y - event.start.y;
        if (rise <= -SWIPE && lowered) {
          wall.runIfIdle(wobble(3, 4));
          excuse.picture = 'flat';
          this.showBriefly(excuse);
        } else if (Math.abs(rise) >= SWIPE) setWall(rise < 0);
      },
    });
    this.clickTarget({
      elementNode: donkey,
      singlePoint: true,
      startCallback: () => {
        if (jumping || donkey.busy) return;
        donkey.picture = 'crouching';
        // It trembles with eagerness, which tells that holding winds it up.
        donkey.life = 'shiver';
        donkey.runAs('crouch', scaleTo({ y: 0.7 }, 2));
      },
      endType: 'userCallback',
      takenCallback: () => {
        donkey.picture = 'standing';
        standUp();
      },
      endCallback: () => {
        if (jumping) return;
        jumping = true;
        this.play('click');
        const charged = donkey.scaleY < CHARGED;
        donkey.picture = 'jumping';
        standUp();
        if (charged && lowered) jumpOver();
        else slipBack();
      },
    });
  }
}
