import {
  area,
  bob,
  hopTo,
  inOutline,
  lengthOf,
  levelScene,
  meet,
  moveBy,
  moveTo,
  type Node,
  on,
  picture,
  SornLevel,
  show,
  stir,
  type Touch,
  tile,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

/** The distance of the question's characters, in units. */
const SPACING = 44;
/** How far the car drives over the bridge, and in how many seconds. */
const CROSSING = { x: 350 };
const CROSSING_SECONDS = 1.2;

/** The slanting wrench, without the empty corners beside it. */
const WRENCH = [
  [-61, 61],
  [0, 61],
  [0, 30],
  [35, -5],
  [61, -5],
  [61, -61],
  [5, -61],
  [5, -35],
  [-35, 5],
  [-61, 5],
] as const;

const scene = levelScene('', {
  valley: picture('valley', { y: -40 }),
  nearRock: picture('mountain1', { x: -178, y: -135 }),
  farRock: picture('mountain1', { x: 178, y: -135, scaleX: -1 }),
  duck: picture({ dozing: 'duck', amazed: 'duckAmazed', collecting: 'duckCollecting' }, { y: -205, life: 'float' }),
  bank: picture('bank', { y: -354 }),
  // From the road down to the water. The bridge is laid at its `y`.
  gap: area({ y: 0, anchorY: 0.85, width: 200, height: 300 }),
  car: picture(
    { worried: 'car', scared: 'carScared', wondering: 'carWonders', happy: 'carHappy' },
    { x: -175, y: 76, life: 'shiver' },
  ),
  tools: [
    picture('rope', { x: -160, y: -362 }),
    picture('stone', { y: -365 }),
    picture('tool', { x: 160, y: -362, outline: WRENCH }),
  ],
  speech: picture(
    {
      none: null,
      noWings: 'noWings',
      noBridge: 'noBridge',
      noCarpet: 'noCarpet',
      rooted: 'rooted',
      noLines: 'noLines',
      tooSoft: 'tooSoft',
      tooShort: 'tooShort',
      longAndFlat: 'longAndFlat',
      above: 'above',
    },
    { x: -100, y: 195 },
  ),
  boast: picture('boast', { x: 95, y: 205, active: false }),
  toll: picture('toll', { x: -20, y: 165, active: false }),
  question: picture('title', { y: 430 }),
  /** The question as a bridge: each character is a plank, which gives way under the wheels. */
  planks: [...'帮小车开到对面去'].map((character, i) =>
    tile('plank', character, { x: SPACING * (i - 3.5), fontSize: 38, active: false }),
  ),
});

/** From this length on, in units, a pull at the bank is one. */
const BANK_PULL = 30;
/** Where the duck sits down in the end. */
const ON_THE_BRIDGE = { x: -10, y: 62 };

/**
 * "Help the car get across." Drag the question itself into the gap: nothing else is long enough for a bridge. The fox
 * says what is wrong with the first try. From the second on he looks up and says what is needed, and from the third on
 * he has seen the question hop above him.
 */
export class LevelSorn17_199 extends SornLevel.on(scene) {
  openTouch() {
    const { nearRock, farRock, duck, bank, gap, car, tools, speech, boast, toll, question, planks } = this;
    let tries = 0;
    const cry = (remark: typeof speech.picture) => {
      tries += 1;
      this.react(car, tries > 1 ? 'wondering' : 'scared');
      car.run(wobble());
      this.react(speech, tries > 2 ? 'above' : tries > 1 ? 'longAndFlat' : remark);
      if (tries > 2) question.runIfIdle(bob(3, 22));
    };
    this.decoy(car, 'tap', () => cry('noWings'));
    // The duck would love to be a bridge.
    this.drag(duck, {
      when: () => !duck.busy,
      tap: () => {
        duck.runIfIdle(bob(2, 24));
        this.react(duck, 'amazed');
        cry('tooShort');
      },
      miss: 'home',
      missed: () => {
        this.react(duck, 'amazed');
        cry('tooShort');
      },
    });
    this.touch(car, { on: 'lift', silent: true }, ({ way }) => {
      if (lengthOf(way) === 0) return;
      cry('noBridge');
      this.react(duck, 'amazed');
    });
    const refuse = (_touch: Touch, tool: Node) => cry(tool === tools[0] ? 'tooSoft' : 'tooShort');
    // Who catches a tool on its way home has tried it again.
    this.decoy(tools, { on: 'press', when: (tool) => tool.busy });
    this.drag(tools, {
      oneFinger: true,
      when: (tool) => !tool.busy,
      tap: (touch, tool) => {
        if (!inOutline(tool, touch)) return;
        this.play('click');
        this.wrong(touch);
        refuse(touch, tool);
      },
      miss: 'wrong',
      missed: (touch, tool) => {
        refuse(touch, tool);
        if (!meet(tool, gap)) return this.sendHome(tool);
        // Too short for a bridge, it drops onto the duck, which throws it back.
        this.react(duck, 'amazed');
        duck.run(wait(0.3), bob(2, 24));
        tool.run(moveTo({ x: duck.x, y: duck.y + 55 }, 0.3), wait(0.5), hopTo(tool.startPos, 0.5, { height: 120 }));
      },
    });
    // Who pulls the bank up as a bridge shakes the duck awake.
    this.touch(bank, { on: 'lift', silent: true }, ({ way }) => {
      if (lengthOf(way) < BANK_PULL) return;
      this.react(duck, 'amazed');
      duck.runIfIdle(bob(2, 50));
      cry('noCarpet');
    });
    for (const rock of [nearRock, farRock]) stir(rock, 6);
    this.touch([nearRock, farRock], 'move', () => {
      this.react(car, 'scared');
      duck.runIfIdle(bob(2, 30));
    });
    this.touch([nearRock, farRock], { on: 'lift', silent: true }, (touch, rock) => {
      // From one rock to the other, the finger has pushed them together or drawn a line between them.
      cry(touch.over(rock === nearRock ? farRock : nearRock) ? 'noLines' : 'rooted');
    });
    this.drag(question, {
      to: gap,
      tap: 'nothing',
      miss: 'home',
      hit: () => {
        this.right(question, 3.5);
        this.put(question, gap);
        speech.picture = 'none';
        car.picture = 'happy';
        duck.picture = 'amazed';
        // The duck has found itself a job.
        duck.run(bob(2, 50), wait(0.8), hopTo(ON_THE_BRIDGE, 0.5, { height: 90 }), () => {
          duck.picture = 'collecting';
          boast.active = false;
          toll.active = true;
          car.picture = 'wondering';
        });
        this.after(0.3, () => {
          question.active = false;
          for (const [i, plank] of planks.entries()) {
            plank.active = true;
            const reached = ((plank.x - car.startPos.x) / CROSSING.x) * CROSSING_SECONDS;
            plank.run(
              wait(Math.max(0, reached)),
              together(moveBy({ y: -26 }, 0.12), turnBy(i % 2 ? 14 : -14, 0.12)),
              moveBy({ y: 16 }, 0.2),
            );
          }
          car.run(moveBy(CROSSING, CROSSING_SECONDS), on(boast, show()), bob(2, 30));
        });
      },
    });
  }
}
