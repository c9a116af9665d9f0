import { bob, fadeTo, hopBy, levelScene, picture, place, stir, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('买礼物的钱要被风吹跑了！', {
  room: picture('room', { y: -40 }),
  frame: picture('frame', { x: -170, y: 245 }),
  windowInWall: picture({ open: 'windowSpr', shut: 'windowShut' }, { x: 92, y: 200, springy: false }),
  wife: picture({ suspicious: 'girl', giving: 'wifeGiving' }, { x: 150, y: -20, opacity: 0, life: 'breathe' }),
  man: picture({ worried: 'man', caught: 'manCaught', relieved: 'manRelieved' }, { x: -95, y: -70, life: 'breathe' }),
  remark: picture(
    {
      none: null,
      wontShut: 'wontShut',
      nailedOn: 'nailedOn',
      trembling: 'trembling',
      flying: 'flying',
      present: 'present',
    },
    { x: 105, y: 70 },
  ),
  table: picture('table', { y: -335 }),
  money: picture('money', { x: 60, y: -235, life: 'shiver' }),
  hand: picture('hand', { x: 72, y: -335, active: false }),
  wind: picture('wind', { x: 60, y: -150, life: 'float' }),
});

/**
 * "The money for the present is about to be blown away!" Hold it down with a finger: the storm opens the window again
 * as often as it is shut. Rubbing the portrait calls the wife, for whom the present was to be a surprise.
 */
export class LevelSorn5_206 extends WriteLevel.on(scene) {
  openTouch() {
    const { frame, windowInWall, wife, man, remark, money, hand, wind } = this;
    this.clickError({ elementNode: man, wrongCallback: () => man.runIfIdle(wobble(2)) });
    // His own hands are of no use.
    this.clickTarget({ elementNode: man, endType: 'none', startCallback: () => this.react(remark, 'trembling') });
    this.clickError({ elementNode: frame, wrongCallback: () => frame.runIfIdle(wobble()) });
    this.clickTarget({
      elementNode: windowInWall,
      endType: 'none',
      startCallback: () => {
        this.flash(windowInWall, { picture: 'shut' }, 0.5);
        windowInWall.runIfIdle(wait(0.5), () => this.react(remark, 'wontShut'), wobble(2));
      },
    });
    let caught = false;
    // The portrait would make a good weight, but it stays on the wall.
    stir(frame);
    this.clickTarget({
      elementNode: frame,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => {
        if (!caught) this.react(remark, 'nailedOn');
      },
    });
    this.rubTarget({
      elementNode: frame,
      axis: 'any',
      rubCallback: () => {
        this.wrong(frame);
        caught = true;
        remark.picture = 'none';
        wife.run(fadeTo(255, 0.3));
        this.react(man, 'caught', 2);
      },
    });
    this.longPressTarget({
      elementNode: money,
      progressCallback: (share) => {
        money.life = share > 0 ? undefined : 'shiver';
        wind.opacity = 255 * (1 - share);
      },
      endCallback: () => {
        this.react(remark, 'flying');
        money.runIfIdle(hopBy({ x: 45, y: 50 }, 0.25, { height: 30 }), hopBy({ x: -45, y: -50 }, 0.5, { height: 30 }));
      },
      winCallback: () => {
        this.right(money, 2.5);
        money.life = undefined;
        wind.active = false;
        hand.active = true;
        // The wife has a present for him too, and it would have been a help.
        wife.run(wait(1), 'giving', fadeTo(255, 0.3));
        remark.run('none', wait(1.3), place({ x: 125, y: 235 }), 'present');
        man.run('relieved', bob(2));
        man.run(wait(1.3), 'caught');
      },
    });
  }
}
