import { area, FirstLevel, hopTo, layer, levelScene, meet, moveTo, picture, scaleTo, show, together, wait } from '#kit';

const scene = levelScene('月亮快飘到风车上了，别让王子变成狼', {
  hills: picture('hills', { y: -40 }),
  mountain: area({ x: -10, y: -20, width: 220, height: 150 }),
  windmill: area({ x: 185, y: -10, width: 110, height: 130 }),
  sky: layer(
    { moon: picture({ smiling: 'moon', winking: 'moonWinking', puzzled: 'moonPuzzled' }, { x: -185 }) },
    { y: 175 },
  ),
  cloud: picture('cloud', { x: 152, y: 290, opacity: 215, life: 'float' }),
  prince: picture(
    { worried: 'prince', itching: 'princeItching', safe: 'princeSafe' },
    { x: 0, y: -240, life: 'breathe' },
  ),
  wolf: picture('wolf', { x: 0, y: -250, active: false }),
  guest: picture('guest', { y: -305, active: false, life: 'breathe' }),
  invitation: picture('invitation', { y: -128, active: false }),
  itches: picture('itches', { x: 0, y: -40, active: false }),
  seesMoon: picture('seesMoon', { active: false }),
  moonSays: picture(
    { nothing: null, unmoved: 'unmoved', tooThin: 'tooThin', noWind: 'noWind', tooHeavy: 'tooHeavy' },
    { y: 290 },
  ),
});

/** Seconds in which the moon crosses the sky. */
const CROSSING = 10;
/** Where in the sky the moon's way ends. */
const moonEndPos = { x: 166, y: 0 };
/** The x in the sky beyond which the moon turns the prince into a wolf. */
const FATAL_X = 160;
/** The y in the sky at which the prince's head hides the moon. */
const BEHIND_HEAD = -100;
/** The x in the sky beyond which the prince feels it coming. */
const ITCHING_X = 40;

/** "The moon is nearly over the windmill: don't let the prince turn into a wolf." Put him in front of the moon. */
export class Level_qv1_18 extends FirstLevel.on(scene) {
  /** Whether the moon is still on its way. */
  private rising = false;

  openTouch() {
    const { mountain, windmill, moon, cloud, prince, guest, invitation, seesMoon, moonSays } = this;
    this.oneChance();
    this.rising = true;
    moon.run(moveTo(moonEndPos, CROSSING));
    const wink = (remark: 'unmoved' | 'tooThin' | 'noWind' | 'tooHeavy') => {
      this.react(moon, 'winking');
      moonSays.x = Math.max(-95, Math.min(95, moon.x));
      this.react(moonSays, remark);
    };
    this.touch(moon, { on: 'press', when: () => this.rising }, () => wink('unmoved'));
    this.touch(mountain, { on: 'press', when: () => this.rising }, () => wink('tooHeavy'));
    this.touch(windmill, { on: 'press', when: () => this.rising }, () => wink('noWind'));
    this.drag(cloud, {
      when: () => this.rising,
      to: moon,
      tap: 'nothing',
      hit: () => {
        this.sendHome(cloud, 0.8);
        wink('tooThin');
      },
    });
    this.drag(prince, {
      when: () => this.rising,
      tap: 'drop',
      miss: 'stay',
      fits: () => meet(prince, moon),
      missed: () => {
        seesMoon.position = { x: Math.max(-95, Math.min(95, prince.x)), y: Math.max(-560, prince.y) + 215 };
        this.showBriefly(seesMoon);
      },
      hit: (touch) => {
        this.rising = false;
        moon.stopRuns();
        this.right(touch, 2.4);
        moon.picture = 'puzzled';
        prince.picture = 'safe';
        // He steps up to the viewer, and the moon sinks behind his head.
        moon.run(moveTo({ y: BEHIND_HEAD }, 0.4));
        prince.run(together(moveTo({ x: moon.x, y: -45 }, 0.5), scaleTo(1.75, 0.5)));
        // Somebody had counted on the wolf.
        const side = moon.x < 0 ? 1 : -1;
        guest.x = 400 * side;
        guest.run(wait(0.9), show(), hopTo({ x: 150 * side }, 0.6, { height: 40, hops: 2 }));
        invitation.x = 108 * side;
        invitation.run(wait(1.5), show());
      },
    });
  }

  override update() {
    const { moon, prince, itches } = this;
    if (!this.rising) return;
    if (moon.x > ITCHING_X && prince.picture === 'worried') {
      prince.picture = 'itching';
      itches.x = prince.x;
      itches.y = prince.y + 215;
      this.showBriefly(itches);
    }
    if (moon.x > FATAL_X) this.turnIntoWolf();
  }

  private turnIntoWolf() {
    const { prince, wolf } = this;
    this.rising = false;
    this.play('lose');
    wolf.position = prince.position;
    const show = (isWolf: boolean) => () => {
      prince.active = !isWolf;
      wolf.active = isWolf;
    };
    show(true)();
    for (const second of [1, 2]) {
      this.after(second - 0.5, show(false));
      this.after(second, show(true));
    }
    this.lose(3.4);
  }
}
