import {
  bob,
  button,
  fadeTo,
  firstMet,
  hopTo,
  isTap,
  type Label,
  label,
  levelScene,
  meet,
  moveTo,
  picture,
  show,
  WHITE,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The pictures of the mixtures, by the two virtues in the order of their bottles. */
const BLENDS = {
  勇敢善良: 'bottle5',
  聪明乐观: 'bottle6',
  勇敢聪明: 'bottle7',
  勇敢乐观: 'bottle8',
  善良聪明: 'bottle9',
  善良乐观: 'bottle10',
} as const;

/** A bottle with the virtue that it holds. */
const bottle = <const Key extends string>(key: Key, virtue: string, x: number) =>
  picture({ plain: key, ...BLENDS }, { x, y: -265, scale: 0.9 }, { virtues: label(virtue, { y: -30, fontSize: 34 }) });

const scene = levelScene('超级英雄要有四种优点，快合成一个', {
  lab: picture('lab', { y: -40 }),
  machine: picture('machine', { y: 97 }),
  tally: label('优点 0/4', { x: -140, y: -30, tint: WHITE }),
  synthesise: button('合成', { x: 120, y: -30 }),
  boy: picture('boy', { y: 190, active: false }),
  girl: picture({ proud: 'girl', amazed: 'girlAmazed' }, { y: 190, active: false }),
  sidekick: picture({ licking: 'sidekick', flying: 'sidekickFlying' }, { x: 0, y: -480, active: false }),
  shadows: [-165, 165].map((x) => picture('shadow', { x, y: 140 })),
  bottles: [
    bottle('bottle1', '勇敢', -187),
    bottle('bottle2', '善良', -62),
    bottle('bottle3', '聪明', 62),
    bottle('bottle4', '乐观', 187),
  ],
  domes: [-165, 165].map((x) => picture('dome', { x, y: 155 })),
});

type Bottle = (typeof LevelSorn5_319.prototype.bottles)[number];
const virtuesOf = (bottle: Bottle) => bottle.child('virtues') as Label;

/**
 * "A superhero has four virtues: make one." The machine takes only two bottles, so first pour the four together in two
 * pairs, by dragging one onto another. Then tap both, and press the button. Fewer virtues make a dizzy little heroine.
 * A cat who has licked a bottle flies off in her place.
 */
export class LevelSorn5_319 extends WriteLevel.on(scene) {
  openTouch() {
    const { tally, synthesise, boy, girl, sidekick, shadows, bottles, domes } = this;
    /** The bottles under the domes, from left to right. */
    const inMachine: Bottle[] = [];
    const blends = new Set<Bottle>();
    const free = (bottle: Bottle) => bottle.active && !blends.has(bottle) && !inMachine.includes(bottle);
    const count = () => {
      const virtues = inMachine.reduce((sum, bottle) => sum + (blends.has(bottle) ? 2 : 1), 0);
      tally.text = `优点 ${virtues}/4`;
    };
    const sendBack = () => {
      for (const bottle of inMachine.splice(0)) {
        bottle.isNotMove = false;
        this.moveTargetTo(bottle);
      }
      count();
    };

    for (const bottle of bottles) {
      this.clickCallBack({
        elementNode: bottle,
        endCallback: (event) => {
          const shadow = shadows[inMachine.length];
          if (!shadow || bottle.busy || inMachine.includes(bottle)) return this.wrong(event);
          bottle.isNotMove = true;
          bottle.position = shadow.position;
          inMachine.push(bottle);
          count();
        },
      });
      this.clickTarget({
        elementNode: bottle,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: (event) => {
          if (isTap(event) || inMachine.includes(bottle)) return;
          const other = blends.has(bottle) ? undefined : firstMet(bottle, bottles.filter(free));
          if (!other) {
            if (domes.some((dome) => meet(bottle, dome))) for (const dome of domes) dome.runIfIdle(wobble(3));
            this.moveTargetTo(bottle);
            this.wrong(event);
            const full = firstMet(bottle, [...blends]);
            // Its label alone says no: a bottle in motion can't be put into the machine.
            if (full) virtuesOf(full).runIfIdle(wobble(3));
            return;
          }
          blends.add(other);
          const poured = bottles.filter((one) => one === bottle || one === other);
          other.picture = poured.map((one) => virtuesOf(one).text).join('') as keyof typeof BLENDS;
          virtuesOf(other).text += `\n${virtuesOf(bottle).text}`;
          bottle.active = false;
        },
      });
    }

    this.clickCallBack({
      elementNode: synthesise,
      endCallback: () => {
        if (inMachine.length < shadows.length) sendBack();
        else if (inMachine.every((bottle) => blends.has(bottle))) {
          this.right(girl, 3);
          girl.run(show(), bob(2), wait(1.1), 'amazed');
          // The laboratory's cat jumps onto the empty table. It has licked a bottle, and that works.
          sidekick.run(
            wait(0.5),
            show(),
            hopTo({ y: -245 }, 0.4, { height: 60 }),
            wait(0.8),
            'flying',
            moveTo({ y: -275 }, 0.2),
          );
        } else if (!boy.busy) {
          boy.active = true;
          boy.run(wait(1), fadeTo(0, 0.3), () => {
            boy.active = false;
            boy.opacity = 255;
            sendBack();
          });
        }
      },
    });
  }
}
