import {
  area,
  bob,
  fadeTo,
  hide,
  layer,
  levelScene,
  meet,
  meetAlone,
  picture,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('给她换上她喜欢的衣服', {
  world: layer({
    beach: picture('beach', { y: -40 }),
    confetti: picture('confetti', { y: 190, active: false, life: 'float' }),
    crab: picture('crab', { x: 185, y: -100, life: 'sway' }),
    woman: picture(
      { hot: 'girl', pouting: 'womanPouting', happy: 'womanHappy' },
      { x: -60, y: 80, life: 'breathe' },
      // The picture of the coat has wide margins.
      { coat: picture('clothes1'), cloth: area({ y: -40, width: 150, height: 230 }) },
    ),
    wish: picture('wish', { x: 135, y: 260, life: 'float' }),
    dress: picture({ lying: 'clothes2_1', worn: 'clothes2_2' }, { x: -55, y: -345 }),
    // The grip covers the whole dress, also the hem that peeps out: no finger gets at it before the stone has moved.
    stoneGrip: area(
      { x: -5, y: -305, width: 320, height: 260, emptyCorners: { upperLeft: [190, 85], upperRight: [100, 125] } },
      {
        stone: picture(
          {
            smug: 'stone',
            laughing: 'stoneLaughing',
            shocked: 'stoneShocked',
            inCoat: 'stoneInCoat',
            robbed: 'stoneRobbed',
          },
          { x: 35 },
        ),
      },
    ),
    myDress: picture('myDress', { x: 165, y: -160, active: false }),
    sun: picture('fire', { y: 225, life: 'breathe' }),
  }),
});

/** Where the worn dress sits, in units from the middle of the woman. */
const DRESS_OFFSET = { x: -15.97, y: 12.214 };
/** How far to the right the stone stays when it has been moved. */
const BESIDE_DRESS = 95;
/** Options for a thing that can be dragged anywhere, without sliding the world along. */
const loose = { stopPropagation: true, limitedRange: 'default' } as const;

/**
 * "Dress her in the clothes she likes." Move the stone, which is too heavy for one finger, then drag the dress from
 * under it to her. The sun, off the screen to the left, only makes her take her coat off. In the end the stone wears
 * the coat, and wants its dress back.
 */
export class LevelSorn5_140 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, confetti, crab, woman, coat, cloth, wish, dress, stoneGrip, stone, myDress, sun } = this;
    const pout = () => {
      this.react(woman, 'pouting', 0.8);
    };
    const laughAtFinger = () => {
      this.react(stone, 'laughing', 2);
      stone.run(wobble(2, 3));
    };
    const takeCoatOff = () => {
      coat.active = false;
      sun.run(fadeTo(0, 0.1));
    };
    const putDressOn = () => {
      this.right(woman, 2.8);
      for (const stray of [coat, wish, sun]) stray.active = false;
      confetti.run(show());
      woman.life = undefined;
      woman.run('happy', bob(3));
      dress.position = { x: woman.x + DRESS_OFFSET.x, y: woman.y + DRESS_OFFSET.y };
      dress.run('worn', bob(3));
      // The coat suits the stone, but it had a reason for lying on that dress.
      this.moveTargetTo(stoneGrip);
      stone.stopRuns();
      stone.rotation = 0;
      stone.run('inCoat', wait(1.3), 'robbed', wobble(2, 5));
      crab.run(bob(3), hide());
      myDress.run(wait(1.3), show());
    };

    this.add_outside_the_window_left(sun);
    this.clickMainLayer(world);
    for (const thing of [wish, crab]) {
      this.clickTarget({ elementNode: thing, endType: 'none', startCallback: () => thing.run(wobble(2)) });
    }
    this.clickTarget({ elementNode: woman, stopPropagation: true, endType: 'error', startCallback: pout });
    this.clickTarget({
      elementNode: stoneGrip,
      ...loose,
      twoFinger: true,
      endType: 'error',
      startCallback: laughAtFinger,
      moveCallback: () => this.react(stone, 'shocked', 1),
    });
    stoneGrip.on(['end', 'cancel'], () => {
      if (this.gameOver || stoneGrip.x <= BESIDE_DRESS) return;
      // It stays whole on the screen, and the dress lies free before it.
      this.moveTargetTo(stoneGrip, { x: BESIDE_DRESS, y: stoneGrip.y });
      dress.z = 1;
    });
    this.clickTarget({
      elementNode: sun,
      ...loose,
      endType: 'crashCallback',
      crashResultFun: () => meet(sun, cloth),
      endCallback: takeCoatOff,
    });
    this.clickTarget({
      elementNode: dress,
      ...loose,
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(dress, woman),
      endCallback: putDressOn,
    });
  }
}
