import { area, bob, levelScene, meet, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('农夫怎样满足两只兔子的愿望？', {
  garden: picture('garden', { y: -40 }),
  farmer: picture({ puzzled: 'man', startled: 'farmerStartled', happy: 'farmerHappy' }, { x: -15, y: 88 }),
  computer: picture({ waiting: 'computer', sown: 'computerSown', harvested: 'computerHarvested' }, { x: 8, y: -352 }),
  sprouts: picture('sprouts', { x: 8, y: -412, active: false }),
  whiteRabbit: picture(
    { wishing: 'rabbit1', pouting: 'whiteRabbitPouting', served: 'whiteRabbitFed' },
    { x: -172, y: -322, life: 'breathe' },
  ),
  greyRabbit: picture(
    { wishing: 'rabbit2', pouting: 'greyRabbitPouting', served: 'greyRabbitGlad' },
    { x: 172, y: -322, life: 'breathe' },
  ),
  harvest: picture('carot', { x: 130, y: -384, rotation: -90, scale: 0.75, active: false }),
  greyRabbitsCorner: area({ x: 100, y: -340, width: 290, height: 200 }),
  carrotWish: picture('carrotWish', { x: -150, y: -172, life: 'float' }),
  seedWish: picture({ wish: 'seedWish', notThose: 'notThose' }, { x: 142, y: -172, life: 'float' }),
  stuck: picture('stuck', { x: 150, y: 115, active: false }),
  threeMonths: picture('threeMonths', { x: 145, y: 115, active: false }),
  seedBag: picture('seedBag', { x: 82, y: -16, life: 'sway', anchorY: 1 }),
  stick: picture({ pocketed: 'udisk0', loose: 'udisk1' }, { x: 10, y: 35 }),
  pocket: picture('pocket', { x: 10, y: -6 }),
  carrot: picture('carot', { x: -135, y: 115, life: 'sway' }),
});

/** The units by which the memory stick falls from the pocket. */
const FALL = 170;

/**
 * "How can the farmer grant the wishes of both rabbits?" The carrot is for the white one. The grey one at the computer
 * wants seeds for its farming game: tap the memory stick out of the farmer's pocket and hand it over. The real seeds in
 * the farmer's hand only come up between the keys.
 */
export class LevelSorn17_207 extends SornLevel.on(scene) {
  openTouch() {
    const {
      farmer,
      computer,
      whiteRabbit,
      greyRabbit,
      harvest,
      greyRabbitsCorner,
      carrotWish,
      seedWish,
      stuck,
      threeMonths,
      stick,
      carrot,
      seedBag,
      sprouts,
    } = this;
    const pout = (rabbit: typeof whiteRabbit) => {
      if (rabbit.picture === 'wishing') this.react(rabbit, 'pouting');
    };
    const serve = (rabbit: typeof whiteRabbit) => {
      rabbit.picture = 'served';
      rabbit.run(bob());
      if (carrot.active || stick.active) return;
      this.right(undefined, 2.6);
      // The grey rabbit helps itself, right out of the screen.
      farmer.run('happy', wait(1.2), 'startled');
      computer.run(wait(1.2), 'harvested', wobble());
      harvest.run(wait(1.2), show(), bob(2));
      threeMonths.run(wait(1.2), show());
    };

    this.decoy([whiteRabbit, greyRabbit], (_touch, rabbit) => pout(rabbit));
    this.drag(carrot, {
      to: whiteRabbit,
      miss: 'home',
      missed: () => pout(greyRabbit),
      hit: () => {
        carrot.active = false;
        carrotWish.active = false;
        serve(whiteRabbit);
      },
    });
    // Real seeds come up between the keys.
    this.drag(seedBag, {
      tap: () => seedBag.runIfIdle(bob(1, 16)),
      miss: 'home',
      missed: () => {
        if (greyRabbit.picture === 'served' || !(meet(seedBag, greyRabbitsCorner) || meet(seedBag, greyRabbit))) return;
        this.showBriefly(sprouts, 2.4);
        this.react(greyRabbit, 'pouting', 2.4);
        this.react(seedWish, 'notThose', 2.4);
        stick.runIfIdle(bob(2, 10));
      },
    });
    this.drag(stick, {
      // While it falls, a second knock is meant for the empty pocket.
      when: () => stick.picture === 'loose' && !stick.busy,
      to: [greyRabbitsCorner, greyRabbit],
      miss: 'home',
      hit: () => {
        stick.active = false;
        seedWish.active = false;
        computer.picture = 'sown';
        serve(greyRabbit);
      },
    });
    const pocketed = () => stick.picture === 'pocketed';
    this.touch(stick, { on: 'tap', when: pocketed }, () => {
      stuck.active = false;
      stick.picture = 'loose';
      stick.startPos = { x: stick.x, y: stick.y - FALL };
      this.sendHome(stick, 0.3);
    });
    // It can't be pulled out.
    this.touch(stick, { on: 'lift', silent: true, when: pocketed }, () => {
      this.react(farmer, 'startled');
      this.showBriefly(stuck);
    });
    this.touch(farmer, { silent: true }, () => this.react(farmer, 'startled'));
  }
}
