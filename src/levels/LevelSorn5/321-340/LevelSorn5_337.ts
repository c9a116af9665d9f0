import {
  bob,
  hopTo,
  levelScene,
  type Motion,
  meet,
  middleOf,
  picture,
  set,
  show,
  upsideDown,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('围巾卡在瓶子里，企鹅好冷', {
  snow: picture('snow', { y: -40 }),
  penguin: picture(
    { freezing: 'girl1', bonked: 'penguinBonked', warm: 'girl2', caught: 'penguinCaught' },
    { x: -105, y: -165, life: 'shiver' },
  ),
  bottle: picture({ stuffed: 'bottle1', jammed: 'jammed', empty: 'bottle2', cold: 'bottleCold' }, { x: 150, y: -145 }),
  scarf: picture('underwear', { x: 125, y: -370, active: false }),
  cork: picture('cork', { x: 150, y: 0, active: false }),
  owner: picture('owner', { x: 79, y: 50, active: false }),
  stuck: picture('stuck', { x: 70, y: 55, active: false }),
});

/** The top of the penguin's head, and where the cork ends up. */
const ON_THE_HEAD = { x: -105, y: -10 };
const IN_THE_SNOW = { x: -222, y: -410 };

/**
 * "The scarf is stuck in the bottle, and the penguin is cold." Shake the phone, and drag the scarf to the penguin:
 * turned over, it only slides into the neck. In the end the bottle is cold: the scarf was its own.
 */
export class LevelSorn5_337 extends WriteLevel.on(scene) {
  openTouch() {
    const { penguin, bottle, stuck } = this;
    this.setAccelerometerEnabled(true);
    for (const thing of [penguin, bottle])
      this.clickError({
        elementNode: thing,
        wrongCallback: () => {
          thing.runIfIdle(wobble(2, 3));
          if (bottle.picture !== 'empty') this.showBriefly(stuck);
        },
      });
  }

  /** Lets the cork fly, and the scarf after it. */
  private pop() {
    const { penguin, bottle, scarf, cork, owner, stuck } = this;
    stuck.active = false;
    bottle.picture = 'empty';
    bottle.run(wobble(3));
    cork.run(
      show(),
      hopTo(ON_THE_HEAD, 0.45, { height: 130 }),
      () => this.react(penguin, 'bonked', 0.8),
      hopTo(IN_THE_SNOW, 0.45, { height: 70 }),
    );
    this.clickTarget({
      elementNode: scarf,
      limitedRange: 'default',
      endType: 'crashCallback',
      startCallback: () => scarf.stopRuns(),
      crashResultFun: () => meet(scarf, middleOf(penguin, 0.4, 1)),
      endCallback: () => {
        this.right(penguin, 2.8);
        scarf.active = false;
        // Nobody has asked why there was a scarf in the bottle.
        penguin.run('warm', set({ life: 'breathe' }), bob(3), wait(0.3), 'caught');
        bottle.run(wait(1.2), 'cold', set({ life: 'shiver' }));
        owner.run(wait(1.2), show());
      },
    });
    const landing = scarf.position;
    scarf.position = { x: bottle.x, y: bottle.y + bottle.height / 2 };
    scarf.run(show(), hopTo(landing, 0.4, { height: 60 }));
  }

  override onAccelerometerChange(accEvent: Motion) {
    this.bottle.picture = upsideDown(accEvent) ? 'jammed' : 'stuffed';
    this.onShake({
      accEvent,
      progressCallback: () => this.bottle.runIfIdle(wobble(1)),
      winCallback: () => this.pop(),
    });
  }
}
