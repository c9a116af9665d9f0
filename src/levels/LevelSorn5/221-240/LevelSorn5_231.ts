import {
  area,
  hide,
  hopBy,
  layer,
  levelScene,
  meet,
  picture,
  scaleTo,
  show,
  stir,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样让他收到礼物时大吃一惊？', {
  office: layer({
    backdrop: picture('office', { y: -40 }),
    wire: picture('wire', { x: -450, y: 322 }),
    trash: picture({ shut: 'trash1', open: 'trash2' }, { y: -265 }),
    lightSwitch: picture('bt', { y: 262 }),
    lamp: picture(
      { on: 'light1', off: 'light2' },
      { y: 250, life: 'sway' },
      // Its glow is much larger, and a finger there moves the room.
      { bulb: area({ y: 18, width: 84, height: 156 }) },
    ),
    girl: picture('girl1', { x: 165, y: -190, life: 'breathe' }),
    boy: picture({ bored: 'boy1', amazed: 'boy2' }, { x: -60, y: -150, life: 'breathe' }),
    table: picture('table', { x: -55, y: -330 }),
    dark: picture('dark', { y: -40, active: false }),
    gift: picture('gift', { x: 115, y: -215 }),
    jack: picture({ sprung: 'jack', employed: 'jackEmployed' }, { x: 62, y: -262, anchorY: 0, scale: 0, life: 'sway' }),
    sawIt: picture('sawIt', { x: -60, y: 85, active: false }),
    notMe: picture('notMe', { x: 60, y: 130, active: false }),
    confetti: picture('confetti', { y: 110, active: false, life: 'float' }),
  }),
});

/** How much of the bin shows at the left edge at first, in units. The switch is further left. */
const BIN_SHOWS = 100;

/**
 * "How does the present take him by surprise?" Put out the light first, or he sees it coming. The wire leads from the
 * lamp to the switch, beyond the left edge.
 */
export class LevelSorn5_231 extends WriteLevel.on(scene) {
  openTouch() {
    const { office, trash, lightSwitch, lamp, bulb, girl, boy, table, dark, gift, jack, sawIt, notMe, confetti } = this;
    this.add_outside_the_window_left(lightSwitch);
    this.add_outside_the_window_left(trash, -BIN_SHOWS);
    this.clickMainLayer(office);
    for (const thing of [table, girl, boy])
      this.clickTarget({ elementNode: thing, stopPropagation: true, endType: 'error' });
    const pointToSwitch = () => {
      lamp.runIfIdle(wobble());
      this.showBriefly(notMe);
    };
    this.clickTarget({
      elementNode: bulb,
      stopPropagation: true,
      limitedRange: 'callback',
      moveCallback: pointToSwitch,
      endType: 'error',
      wrongCallback: pointToSwitch,
    });

    stir(lightSwitch);
    this.clickTarget({
      elementNode: lightSwitch,
      stopPropagation: true,
      endType: 'userCallback',
      endCallback: () => {
        dark.active = !dark.active;
        lamp.picture = dark.active ? 'off' : 'on';
      },
    });
    this.tapMoreTarget({
      elementNode: trash,
      stopPropagation: true,
      progressCallback: () => trash.runIfIdle(wobble(1)),
      endCallback: () => {
        trash.picture = 'open';
      },
    });
    this.clickTarget({ elementNode: trash, stopPropagation: true, endType: 'none' });

    const isGiven = () => meet(gift, boy);
    this.clickTarget({
      elementNode: gift,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => isGiven() && dark.active,
      wrongCallback: () => {
        if (isGiven()) this.showBriefly(sawIt);
      },
      endCallback: () => {
        this.right(boy, 3);
        this.moveTargetTo(office, { x: 0, y: 0 });
        gift.active = false;
        // The light goes on again, and out jumps a frog, who stays on as a colleague.
        dark.run(wait(0.3), hide());
        lamp.run(wait(0.3), 'on');
        boy.run(wait(0.3), 'amazed', hopBy({ x: -40 }, 0.5, { height: 70 }));
        confetti.run(wait(0.3), show());
        jack.run(wait(0.3), scaleTo(1.15, 0.2), scaleTo(1, 0.15), wait(1), 'employed');
      },
    });
  }
}
