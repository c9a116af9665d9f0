import {
  area,
  blink,
  fadeTo,
  isTap,
  layer,
  levelScene,
  meetAlone,
  moveBy,
  picture,
  place,
  scaleTo,
  together,
  turnBy,
  WriteLevel,
  wait,
  wobbleAtTouch,
} from '#kit';

const row = { marching: 'privates', umbrellas: 'privatesUmbrellas', buried: 'privatesBuried' } as const;

const scene = levelScene('打雪仗啦！怎样让敌军全军覆没？', {
  mainLayer: layer({
    field: picture('field', { y: -40 }),
    hillside: picture('hillside', { x: 150, y: 45 }),
    cliff: picture({ snowy: 'cliff1', bare: 'cliff2' }, { x: -95, y: 70, springy: false }),
    cliffCheckNode: area({ x: -90, y: 170, width: 330, height: 230 }),
    privates1: picture(row, { x: -85, y: -95, life: 'breathe' }),
    privates2: picture(row, { x: -110, y: -215, life: 'breathe' }),
    girl: picture({ ready: 'girl', happy: 'girlHappy' }, { x: 165, y: -240, life: 'breathe' }),
    bomb: picture('bomb', { x: 60, y: -375 }),
    blast: picture('blast', { x: 100, y: -330, active: false }),
    glove: picture('glove', { y: -300 }),
  }),
});

/**
 * "A snowball fight! How does the enemy's whole army go under?" Drag the firework onto the cliff: its snow comes down on
 * them. Thrown at the soldiers, it finds their umbrellas.
 */
export class LevelSorn7_10 extends WriteLevel.on(scene) {
  openTouch() {
    const { mainLayer, hillside, cliff, privates1, privates2, glove } = this;
    this.add_outside_the_window_right(glove);
    this.clickMainLayer(mainLayer);
    for (const one of [hillside, cliff]) this.clickError({ elementNode: one });
    wobbleAtTouch(privates1, privates2);
    this.clickGlove();
    this.clickBomb();
  }

  /** With warm fingers Mulan throws so well that half of the soldiers run away. */
  clickGlove() {
    const { mainLayer, privates2, girl, glove } = this;
    this.clickTarget({
      elementNode: glove,
      singlePoint: true,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(glove, girl),
      endCallback: () => {
        privates2.run(blink(3, 0.5), fadeTo(0, 0.15));
        glove.active = false;
        mainLayer.position = { x: 0, y: 0 };
      },
    });
  }

  clickBomb() {
    const { mainLayer, cliff, cliffCheckNode, privates1, privates2, girl, bomb } = this;
    const armies = [privates1, privates2];
    this.clickTarget({
      elementNode: bomb,
      singlePoint: true,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.gameOver) return;
        if (isTap(event)) {
          this.wrong(event, 'click');
          this.#burst();
        } else if (meetAlone(bomb, cliffCheckNode)) {
          this.right(cliff);
          bomb.active = false;
          cliff.picture = 'bare';
          mainLayer.position = { x: 0, y: 0 };
          girl.picture = 'happy';
          for (const army of armies) army.picture = 'buried';
        } else {
          if (armies.some((army) => meetAlone(bomb, army))) for (const army of armies) this.react(army, 'umbrellas');
          this.moveTargetTo(bomb);
        }
      },
    });
  }

  /** The firework goes off in Mulan's hands, and whirls her through the air. */
  #burst() {
    const { mainLayer, girl, bomb, blast } = this;
    const home = girl.position;
    mainLayer.isNotMove = true;
    mainLayer.position = { x: 0, y: 0 };
    blast.active = true;
    bomb.active = false;
    girl.run(
      together(turnBy(1080, 0.5), scaleTo(0.8, 0.5), moveBy({ x: 300, y: 200 }, 0.5)),
      wait(0.2),
      place(home),
      () => {
        girl.rotation = 0;
        girl.scale = 1;
        blast.active = false;
        bomb.active = true;
        mainLayer.isNotMove = false;
      },
    );
  }
}
