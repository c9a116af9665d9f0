import {
  area,
  bob,
  hide,
  hopTo,
  levelScene,
  meet,
  picture,
  scaleTo,
  set,
  show,
  squash,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样把小猴的妹妹叫出来？', {
  forest: picture('street', { y: -40 }),
  brother: picture(
    { calling: 'boy', happy: 'boyHappy', proud: 'boyProud' },
    { x: -30, y: -425, anchorY: 0, life: 'breathe' },
    { horn: picture({ silent: 'horn', loud: 'hornLoud' }, { x: 100, y: 130 }) },
  ),
  // His cheek, which is seen beside the megaphone.
  cheek: area({ x: 23, y: -258, width: 30, height: 50 }),
  bear: picture('bear', { x: 150, y: -290, scale: 0 }),
  sister: picture('girl_3', { y: -268 }),
  rabbit: picture(
    { smiling: 'girl_1', refusing: 'girl1Refusing', greedy: 'rabbitGreedy' },
    { x: -155, y: 85, life: 'breathe' },
    { carrot: picture('carrot', { x: 92, y: -72 }) },
  ),
  cat: picture(
    { smiling: 'girl_2', refusing: 'girl2Refusing' },
    { x: 138, y: 85, life: 'breathe' },
    { sweets: picture('sweets', { x: -88, y: -64 }) },
  ),
  // They pop out of the grass after her.
  littleSisters: [
    { x: -190, y: -185 },
    { x: 193, y: -180 },
    { x: -170, y: -350 },
    { x: 193, y: -355 },
  ].map((place) => picture('girl_3', { ...place, scale: 0, life: 'hop' })),
  peel: picture('peel', { x: -30, y: -172, active: false }),
  call: picture('call', { x: -30, y: -95, life: 'float' }),
  notMe: picture('notMe', { x: 0, y: 300, active: false }),
  myCarrot: picture('myCarrot', { x: 60, y: 25, active: false }),
  tooLoud: picture('tooLoud', { x: 95, y: -108, active: false }),
  mine: picture({ coming: 'mine', tooFew: 'notEnough', newHat: 'newHat' }, { x: 60, y: -62, active: false }),
});

/** Where the rabbit lands when she runs after her carrot. */
const BESIDE_BROTHER = { x: 112, y: -215 };

/**
 * "How do you get the little monkey's sister to come out?" Drag the banana to him, and she comes running, with four
 * more sisters behind her, for whom one banana isn't enough: he wears the peel. She is neither of the two who stand
 * about: a carrot only brings the rabbit, and the megaphone only wakes the bear.
 */
export class LevelKa12_95 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      rabbit,
      cat,
      sweets,
      carrot,
      brother,
      cheek,
      sister,
      littleSisters,
      call,
      notMe,
      mine,
      myCarrot,
      horn,
      bear,
      tooLoud,
      peel,
    } = this;
    this.add_outside_the_window_left(sister);
    const refuse = (other: typeof rabbit | typeof cat) => {
      this.react(other, 'refusing');
      this.showBriefly(notMe);
    };
    for (const other of [rabbit, cat]) this.clickError({ elementNode: other, wrongCallback: () => refuse(other) });
    for (const part of [brother, cheek])
      this.clickError({ elementNode: part, wrongCallback: () => call.runIfIdle(bob()) });
    // A tap on what somebody holds is one on its holder. To carry it about is free.
    const held = {
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => true,
    } as const;
    const wakeBear = () => {
      if (bear.busy) return;
      this.react(horn, 'loud', 0.8);
      brother.runIfIdle(wobble());
      this.after(0.5, () => {
        if (this.gameOver) return;
        this.flash(call, { active: false }, 2.6);
        this.showBriefly(tooLoud, 2.6);
        bear.run(scaleTo(1, 0.2), wait(2.2), scaleTo(0, 0.2));
      });
    };
    this.clickTarget({
      ...held,
      elementNode: horn,
      wrongCallback: wakeBear,
      endCallback: () => {
        this.moveTargetTo(horn);
        wakeBear();
      },
    });
    this.clickTarget({
      ...held,
      elementNode: carrot,
      wrongCallback: () => refuse(rabbit),
      endCallback: () => {
        this.moveTargetTo(carrot);
        if (!meet(carrot, brother) || rabbit.busy) return;
        this.react(rabbit, 'greedy');
        this.showBriefly(myCarrot);
        this.flash(call, { active: false }, 2);
        rabbit.run(hopTo(BESIDE_BROTHER, 0.4, { height: 60 }), wait(1.3), hopTo(rabbit.startPos, 0.4, { height: 60 }));
      },
    });
    this.clickTarget({
      elementNode: sweets,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meet(sweets, brother),
      wrongCallback: () => call.runIfIdle(bob()),
      endCallback: () => {
        rabbit.stopRuns();
        rabbit.position = rabbit.startPos;
        bear.active = false;
        horn.active = false;
        call.active = false;
        sweets.position = { x: brother.x - cat.x + 65, y: brother.y - cat.y + 70 };
        sweets.scale = 0.7;
        this.right(sweets, 3.2);
        this.moveTargetTo(sister, { x: brother.x + 128, y: sister.y });
        littleSisters.forEach((one, i) => {
          one.run(wait(0.8 + 0.15 * i), scaleTo(0.58, 0.2), bob());
        });
        brother.run('happy', wait(2), 'proud');
        mine.run(show(), wait(1.2), 'tooFew', wait(0.8), 'newHat', set({ x: -30, y: -72 }));
        sweets.run(wait(2), hide());
        peel.run(wait(2), show(), squash());
      },
    });
  }
}
