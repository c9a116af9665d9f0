import {
  area,
  bob,
  levelScene,
  meet,
  type Node,
  picture,
  pulse,
  show,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('他要收走自己的臭鞋，怎样才不被熏晕？', {
  gym: picture('clinic', { y: -40 }),
  washing: picture({ dry: 'clothing_1', wet: 'clothing_2' }, { x: -150, y: 290, anchorY: 1, life: 'sway' }),
  wheelchair: picture('wheelchair', { x: -128, y: -165 }),
  coach: picture(
    { waiting: 'girl_1', glad: 'coachGlad' },
    { x: -127, y: -110, life: 'breathe' },
    // Her head and her body: beside them, the wheelchair is touched.
    { coachParts: [area({ y: 76, width: 150, height: 116 }), area({ x: 12, y: -58, width: 95, height: 152 })] },
  ),
  order: picture(
    { yours: 'order', fearless: 'fearless', praise: 'praise', gold: 'gold' },
    { x: -118, y: 82, life: 'float' },
  ),
  helper: picture(
    'boy_1',
    { x: 100, y: -95 },
    {
      // Without his feet, beside which the shoe lies at the start.
      body: area({ y: 20, width: 165, height: 380 }),
      head: picture({ calm: 'boy_2', fainting: 'boy_3', glad: 'helperGlad' }, { springy: false }),
      medal: picture('medal', { y: 10, active: false }),
      wornMask: picture('mask', { y: 68, active: false }),
      wornGloves: picture('glove_2', { y: -42, springy: false, active: false }),
    },
  ),
  noseStench: picture('stench_1', { x: 150, y: 55, active: false, life: 'float' }),
  handStench: picture('stench_2', { x: 85, y: -70, active: false, life: 'float' }),
  moan: picture(
    { nose: 'noseMoan', hands: 'handMoan', soup: 'soupMoan', fanned: 'fanMoan' },
    { x: 75, y: 180, active: false },
  ),
  mask: picture('mask', { x: -184, y: -385 }),
  gloves: picture('glove_1', { x: -87, y: -385 }),
  fan: picture('disturb', { x: 104, y: -385 }),
  water: picture('water', { x: 196, y: -385 }),
  shoe: picture('shoe', { x: 5, y: -375, life: 'shiver' }),
});

/** Where he holds the shoe, from his middle. */
const IN_HAND = { x: 65, y: -35 };

/**
 * "He has to clear away his own smelly shoe. How does he do it without fainting?" First give him the mask and the
 * gloves, then the shoe, and the coach has a medal for him. The water only wets the washing, and the fan spreads the
 * smell.
 */
export class LevelKa12_119 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      washing,
      wheelchair,
      coach,
      coachParts,
      order,
      helper,
      body,
      head,
      wornMask,
      wornGloves,
      noseStench,
      handStench,
    } = this;
    const { moan, mask, gloves, fan, water, medal, shoe } = this;
    let handedOver = false;

    const reek = (words: 'nose' | 'hands' | 'soup' | 'fanned', seconds = 2) => {
      this.react(head, 'fainting', seconds);
      this.showBriefly(words === 'hands' ? handStench : noseStench, seconds);
      moan.picture = words;
      this.showBriefly(moan, seconds);
    };
    const startAnew = () => {
      handedOver = false;
      shoe.isNotMove = false;
      for (const hidden of [wornMask, wornGloves]) hidden.active = false;
      for (const thing of [mask, gloves, shoe]) {
        thing.active = true;
        this.moveTargetTo(thing);
      }
    };
    const handOver = () => {
      handedOver = true;
      shoe.isNotMove = true;
      shoe.position = { x: helper.x + IN_HAND.x, y: helper.y + IN_HAND.y };
      if (!wornMask.active || !wornGloves.active) {
        this.showCross(shoe);
        reek(wornMask.active ? 'hands' : 'nose', 1);
        this.after(1, startAnew);
        return;
      }
      this.right(shoe, 2.2);
      head.picture = 'glad';
      coach.picture = 'glad';
      for (const one of [helper, shoe]) one.run(bob(3));
      order.run('praise', wait(0.9), 'gold');
      medal.run(wait(0.9), show(), pulse());
      for (const tool of [fan, water]) tool.active = false;
    };
    const putOn = (thing: Node, worn: Node) => () => {
      thing.active = false;
      worn.active = true;
    };
    const drops = [
      { thing: mask, target: wornMask, arrived: putOn(mask, wornMask) },
      { thing: gloves, target: wornGloves, arrived: putOn(gloves, wornGloves) },
      { thing: shoe, target: body, arrived: handOver },
      {
        thing: water,
        target: washing,
        arrived: () => {
          water.active = false;
          washing.picture = 'wet';
        },
      },
    ];
    for (const { thing, target, arrived } of drops)
      this.clickTarget({
        elementNode: thing,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        crashResultFun: () => !handedOver && meet(thing, target),
        endCallback: arrived,
        wrongCallback: () => {
          thing.runIfIdle(wobble());
          if (handedOver) return;
          // A wet shoe smells even worse.
          if (meet(shoe, water)) reek('soup');
          if (meet(shoe, mask)) this.react(order, 'fearless');
        },
      });
    this.clickTarget({
      elementNode: fan,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'visible',
      wrongCallback: () => !handedOver && reek('fanned'),
    });
    this.clickError({ elementNode: helper, wrongCallback: () => helper.runIfIdle(wobble()) });
    for (const part of coachParts)
      this.clickError({ elementNode: part, wrongCallback: () => coach.runIfIdle(wobble()) });
    wobbleAtTouch(wheelchair);
  }
}
