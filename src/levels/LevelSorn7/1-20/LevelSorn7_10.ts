import {
  area,
  blink,
  eased,
  fadeTo,
  hide,
  hopBy,
  hopTo,
  isTap,
  layer,
  levelScene,
  type Motion,
  meetAlone,
  moveBy,
  picture,
  show,
  squash,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const row = { marching: 'privates', umbrellas: 'privatesUmbrellas', snowy: 'privatesSnowy' } as const;

const scene = levelScene('打雪仗啦！怎样让企鹅全变成雪人？', {
  mainLayer: layer({
    field: picture('field', { y: -40 }),
    igloo: picture('hillside', { x: 190, y: -5 }),
    bough: picture(
      { snowy: 'cliff1', bare: 'cliff2' },
      { x: -95, y: 55, springy: false, emptyCorners: { lowerRight: [235, 255] } },
    ),
    cliffCheckNode: area({ x: -65, y: 158, width: 330, height: 175 }),
    penguins: [picture(row, { x: -85, y: -95, life: 'breathe' }), picture(row, { x: -110, y: -215, life: 'breathe' })],
    girl: picture(
      { ready: 'girl', snowy: 'girlSnowy', happy: 'girlHappy', buried: 'girlBuried' },
      { x: 165, y: -240, life: 'breathe' },
    ),
    snowball: picture('bomb', { x: 60, y: -375 }),
    crumbs: picture('crumbsOfSnow', { x: -90, y: 70, active: false }),
    avalanche: picture('avalanche', { x: -98, y: 148, active: false, springy: false }),
    puff: picture('blast', { x: 150, y: -270, active: false }),
    glove: picture('glove', { y: -300 }),
    lateSnow: picture('lateSnow', { x: 70, y: 75, active: false }),
    dare: picture({ dare: 'dare', crumbs: 'crumbs', more: 'more' }, { x: 45, y: 30, life: 'float' }),
    /** What the penguins say, which lies in front of the igloo and the bough. */
    words: area({ x: 45, y: 33, width: 240, height: 70 }),
  }),
});

/**
 * "A snowball fight! How do all penguins turn into snowmen?" They dare her to hit them, and thrown at them, the big
 * snowball finds their umbrellas. Drag it onto the bough: its snow comes down on them, and they want more.
 */
export class LevelSorn7_10 extends WriteLevel.on(scene) {
  openTouch() {
    const { mainLayer, igloo, bough, penguins, words, girl, glove } = this;
    this.add_outside_the_window_right(glove);
    this.clickMainLayer(mainLayer);
    this.clickError({ elementNode: igloo, wrongCallback: () => igloo.runIfIdle(wobble(1, 2)) });
    this.clickError({ elementNode: bough });
    bough.on('start', () => this.#trickle());
    bough.on('move', () => this.#trickle());
    this.setAccelerometerEnabled(true);
    for (const part of [...penguins, words]) part.on('start', () => this.#putUpUmbrellas());
    girl.on('start', () => this.react(girl, 'happy', 1));
    this.clickGlove();
    this.clickSnowball();
  }

  override onAccelerometerChange(accEvent: Motion) {
    const trickle = () => this.#trickle();
    this.onShake({ accEvent, autoClose: false, progressCallback: trickle, winCallback: trickle });
  }

  #putUpUmbrellas() {
    this.flash(this.dare, { opacity: 0 }, 2);
    for (const one of this.penguins) this.react(one, 'umbrellas');
  }

  /** Whoever touches the bough or shakes the phone gets a few crumbs of snow onto the penguins, who ask for more. */
  #trickle() {
    const { bough, crumbs, penguins, dare } = this;
    if (this.gameOver || crumbs.busy) return;
    bough.runIfIdle(wobble(2, 2));
    this.react(dare, 'crumbs');
    crumbs.position = crumbs.startPos;
    crumbs.run(show(), eased(moveBy({ y: -110 }, 0.5), 'in'), hide(), () => penguins[0].runIfIdle(wobble(2, 2)));
  }

  /** All the snow of the bough falls onto the penguins. */
  #bringDown() {
    const { mainLayer, bough, penguins, girl, snowball, dare, avalanche, lateSnow } = this;
    this.right(bough, 2.8);
    mainLayer.position = { x: 0, y: 0 };
    snowball.active = false;
    avalanche.run(show(), eased(moveBy({ y: -270 }, 0.35), 'in'), hide());
    for (const one of penguins) one.run(wait(0.35), 'snowy');
    dare.run(wait(0.35), 'more');
    // The bough, rid of its load, flicks the last of it at whoever laughs.
    bough.run('bare', wait(1.1), wobble(2, 4));
    lateSnow.run(wait(1.2), show(), hopTo({ x: 165, y: -135 }, 0.5, { height: 110 }), hide());
    girl.run('happy', wait(1.7), 'buried', squash());
  }

  /** With warm fingers the girl throws so well that half of the penguins run away. */
  clickGlove() {
    const { mainLayer, penguins, girl, glove } = this;
    this.clickTarget({
      elementNode: glove,
      singlePoint: true,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(glove, girl),
      endCallback: () => {
        penguins[1].run(blink(3, 0.5), fadeTo(0, 0.15));
        glove.active = false;
        mainLayer.position = { x: 0, y: 0 };
      },
    });
  }

  clickSnowball() {
    const { cliffCheckNode, penguins, snowball } = this;
    this.clickTarget({
      elementNode: snowball,
      singlePoint: true,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          this.#burst();
        } else if (meetAlone(snowball, cliffCheckNode)) this.#bringDown();
        else {
          if (penguins.some((one) => meetAlone(snowball, one))) this.#putUpUmbrellas();
          this.moveTargetTo(snowball);
        }
      },
    });
  }

  /** The snowball falls apart in the girl's hands. */
  #burst() {
    const { mainLayer, girl, snowball, puff } = this;
    mainLayer.isNotMove = true;
    mainLayer.position = { x: 0, y: 0 };
    puff.active = true;
    snowball.active = false;
    girl.run('snowy', hopBy({}, 0.7, { height: 40, hops: 2 }), 'ready', () => {
      puff.active = false;
      snowball.active = true;
      mainLayer.isNotMove = false;
    });
  }
}
