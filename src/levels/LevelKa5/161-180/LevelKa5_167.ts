import {
  area,
  hopBy,
  KaLevel,
  label,
  levelScene,
  meet,
  type Node,
  picture,
  show,
  type Touch,
  wait,
  wobble,
} from '#kit';

/** The area of a loose character, large enough for a thumb, and the look of the character in it. */
const LOOSE = { width: 78, height: 78 };
const ASKEW = { fontSize: 36, rotation: 8 };

const scene = levelScene(
  // The characters 菜 and 刀 are hidden here: they keep the places of the loose ones.
  { go: '去', firstGap: '菜', market: '市场买了个西瓜，', seller: '老板只有小', secondGap: '刀', ask: '，怎么切？' },
  {
    village: picture('village', { y: -40 }),
    farmer: picture(
      { helpless: 'role', puzzled: 'farmerPuzzled', happy: 'farmerHappy', stunned: 'farmerStunned' },
      { x: -100, y: -75, life: 'breathe' },
    ),
    stall: picture('stall', { y: -236 }),
    pocketKnife: picture('pocketKnife', { x: -192, y: -150 }),
    remark: picture(
      { none: null, tooSmall: 'tooSmall', cannotWrite: 'cannotWrite', juice: 'juice' },
      { x: 110, y: 85 },
    ),
    melon: picture({ whole: 'melon', cut: 'melonCut' }, { x: 108, y: -72 }),
    lodger: picture('lodger', { x: 108, y: -95, active: false, life: 'shiver' }),
    protest: picture('protest', { x: 135, y: 62, active: false }),
    answerLine: picture('answerLine', { y: 205 }),
    box: picture('box', { y: 205, springy: false }),
    egg: picture('egg', { x: -180, y: -372 }),
    stone: picture('stone', { x: -60, y: -372 }),
    spoon: picture('tool_1', { x: 60, y: -372 }),
    hammer: picture('tool_2', { x: 180, y: -372 }),
    firstCharacter: area(LOOSE, { firstText: label('菜', ASKEW) }),
    secondCharacter: area(LOOSE, { secondText: label('刀', ASKEW) }),
  },
);

/**
 * "You have bought a watermelon at the market, and the seller has only a small knife. What do you cut it with?" Drag
 * the characters 菜 and 刀 out of the question into the answer: together they are a kitchen knife. In the melon lives a
 * worm.
 */
export class LevelKa5_167 extends KaLevel.on(scene) {
  openTouch() {
    const {
      firstGap,
      secondGap,
      farmer,
      melon,
      lodger,
      protest,
      pocketKnife,
      remark,
      box,
      egg,
      stone,
      spoon,
      hammer,
      firstCharacter,
      secondCharacter,
    } = this;
    for (const [gap, character] of [
      [firstGap, firstCharacter],
      [secondGap, secondCharacter],
    ] as const) {
      gap.opacity = 0;
      this.put(character, gap);
    }

    this.drag(pocketKnife, {
      miss: 'home',
      missed: () => {
        this.react(remark, 'tooSmall');
        this.react(farmer, 'puzzled');
        melon.runIfIdle(wobble());
      },
    });

    this.touch(box, () => {
      this.react(remark, 'cannotWrite');
      this.react(farmer, 'puzzled');
    });
    this.touch([farmer, melon], () => {
      this.react(farmer, 'puzzled');
      melon.runIfIdle(wobble());
    });

    /** Where each character belongs in the answer. */
    const places = new Map<Node, number>([
      [firstCharacter, -20],
      [secondCharacter, 20],
    ]);
    const placed = new Set<Node>();
    const isLoose = (thing: Node) => places.has(thing) && !placed.has(thing);
    const take = (touch: Touch, character: Node) => {
      placed.add(character);
      box.adopt(character);
      character.startPos = { x: places.get(character) ?? 0, y: 0 };
      this.sendHome(character);
      if (placed.size < places.size) return;
      this.right(touch, 2.4);
      melon.picture = 'cut';
      farmer.run('happy', wait(1.2), 'stunned');
      // Somebody was at home.
      lodger.run(wait(0.9), show(), hopBy({ y: 20 }, 0.3, { height: 30 }));
      protest.run(wait(1.2), show());
    };
    this.drag<Node>([egg, stone, spoon, hammer, firstCharacter, secondCharacter], {
      fits: (thing) => isLoose(thing) && meet(thing, box),
      hit: take,
      missed: (_touch, thing) => {
        if (thing === hammer || thing === stone) this.react(remark, 'juice');
        this.react(farmer, 'puzzled');
        melon.runIfIdle(wobble());
      },
    });
  }
}
