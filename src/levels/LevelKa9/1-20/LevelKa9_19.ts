import {
  bob,
  engine,
  fingersOn,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  middleOf,
  type Node,
  picture,
  scaleTo,
  type Touch,
  together,
  wait,
  wobble,
} from '#kit';

/** The flavours in the freezer, from left to right. */
const FLAVOURS = ['pink', 'white', 'lime'] as const;

/** How far a finger that carries a cone to the freezer may stray to the side at first, in units. */
const SLIP = 15;

const toppedUp = { pink: 'pinkCone', white: 'whiteCone', lime: 'limeCone' } as const;

const scene = levelScene('怎样分冰淇淋才公平？', {
  park: picture('park', { y: -40 }),
  seller: picture(
    { winking: 'role_2', licking: 'sellerLicking', tasting: 'sellerTasting' },
    { y: 245, life: 'breathe' },
  ),
  scoops: FLAVOURS.map((flavour, i) => picture(`${flavour}Scoop`, { x: 95 * (i - 1), y: 141 })),
  freezer: picture('ice_box', { y: 88 }),
  girl: picture({ envious: 'role_2_1', glad: 'role_2_2' }, { x: -145, y: -175, life: 'breathe' }),
  boy: picture({ envious: 'role_3_1', glad: 'role_3_2' }, { x: 168, y: -175, life: 'breathe' }),
  luckyKid: picture(
    { licking: 'role_1', guarding: 'kidGuarding', sharing: 'kidSharing', outdone: 'kidOutdone' },
    { x: 22, y: -175, life: 'breathe' },
  ),
  table: picture('table', { y: -40 }),
  kidsCone: picture({ big: 'ice_cream_1', empty: 'emptyCone' }, { x: 22, y: -335 }),
  girlsCone: picture({ small: 'ice_cream_2', ...toppedUp }, { x: -145, y: -335 }),
  boysCone: picture({ small: 'ice_cream_3', ...toppedUp }, { x: 168, y: -335 }),
  licked: picture('licked', { x: 22, y: -15, active: false }),
  tooLittle: picture('tooLittle', { x: 22, y: -15, active: false }),
  oneLick: picture('oneLick', { x: 168, y: 290, active: false }),
  mineToo: picture('mineToo', { x: 168, y: 290, active: false }),
});

/**
 * "How are the ice creams shared fairly?" Take nothing from the lucky one: top up both small cones, at the freezer or
 * from it.
 */
export class LevelKa9_19 extends KaLevel.on(scene) {
  openTouch() {
    const { seller, freezer, scoops, girl, boy, luckyKid, kidsCone, girlsCone, boysCone } = this;
    const { licked, tooLittle, oneLick, mineToo } = this;
    const childOf = new Map([
      [girlsCone, girl],
      [boysCone, boy],
    ]);
    const smallCones = () => [girlsCone, boysCone].filter(({ picture }) => picture === 'small');
    const winIfFair = (touch: Touch) => {
      if (smallCones().length > 0) return;
      this.right(touch, 2.4);
      for (const cone of childOf.keys()) this.sendHome(cone); // the other hand may hold one
      for (const eater of [girl, luckyKid, boy]) eater.run(bob());
      luckyKid.run('sharing', wait(1.1), 'outdone');
      // The seller takes the last ball, and then some more: now his is the largest.
      seller.picture = 'licking';
      mineToo.active = true;
      const last = scoops.find(({ active }) => active)!;
      for (const [i, scoop] of [last, ...scoops.filter((one) => one !== last)].entries()) {
        scoop.position = scoop.startPos;
        scoop.active = true;
        scoop.z = 1 + i;
        scoop.run(wait(0.3 * i), together(hopTo({ x: -78, y: 250 + 40 * i }, 0.5, { height: 40 }), scaleTo(0.6, 0.5)));
      }
    };
    const topUp = (cone: typeof girlsCone, scoop = scoops.find(({ active }) => active)!) => {
      cone.picture = FLAVOURS[scoops.indexOf(scoop)]!;
      scoop.active = false;
      childOf.get(cone)!.picture = 'glad';
      seller.runIfIdle(bob(1));
    };

    this.touch([girl, boy, luckyKid, seller], (_touch, eager) => eager.runIfIdle(wobble()));
    this.drag(kidsCone, {
      picked: () => this.react(luckyKid, 'guarding'),
      drop: () => {
        // One lick, and the ball is in his beak. He gives it back.
        if (meet(kidsCone, seller) || meet(kidsCone, freezer)) {
          this.react(seller, 'tasting');
          this.react(kidsCone, 'empty');
          this.react(luckyKid, 'outdone');
          this.showBriefly(oneLick);
          seller.runIfIdle(bob());
        } else {
          this.react(luckyKid, 'guarding');
          this.showBriefly(licked);
        }
        this.sendHome(kidsCone);
        kidsCone.run(scaleTo(1, 0.15));
        luckyKid.runIfIdle(wobble());
      },
    });
    // A pinch makes no smaller ice cream: it springs back.
    this.pinch(kidsCone, { min: 0.6, max: 1.1 });

    for (const [cone, child] of childOf) {
      this.drag(cone, {
        moved: ({ event, spread, way }) => {
          // Two fingers that close in from far apart mean the big one between them.
          if (spread < 1 && fingersOn(cone) === 1 && Math.abs(way.x) > Math.abs(way.y) + SLIP) {
            for (const finger of event.fingers) engine.fingers.takeOver(finger, kidsCone);
            for (const small of childOf.keys()) this.sendHome(small);
          } else if (cone.picture === 'small' && meet(cone, freezer)) topUp(cone);
        },
        drop: (touch) => {
          if (fingersOn(cone) > 1) return; // one mistake for the two fingers of a pinch
          cone.run(scaleTo(1, 0.15));
          this.sendHome(cone);
          if (cone.picture !== 'small') return winIfFair(touch);
          child.runIfIdle(wobble());
          this.wrong(touch);
        },
      });
      // A small one has too little in it to be stretched.
      this.pinch(cone, {
        min: 1,
        max: 1.7,
        when: () => fingersOn(cone) > 1,
        scaled: () => cone.picture === 'small' && this.showBriefly(tooLittle),
      });
    }

    const smallConeAt = (scoop: Node) =>
      smallCones().find((cone) => meet(cone, scoop) || meet(childOf.get(cone)!, middleOf(scoop, 0.3)));
    this.drag(scoops, {
      fits: (scoop) => smallConeAt(scoop) !== undefined,
      miss: 'home',
      moved: (_touch, scoop) => {
        scoop.z = 1;
      },
      hit: (touch, scoop) => {
        topUp(smallConeAt(scoop)!, scoop);
        winIfFair(touch);
      },
      missed: (_touch, scoop) => {
        scoop.z = 0;
        if (!meet(scoop, kidsCone)) return;
        this.react(luckyKid, 'sharing');
        for (const envious of [girl, boy]) envious.runIfIdle(wobble());
      },
    });
  }
}
