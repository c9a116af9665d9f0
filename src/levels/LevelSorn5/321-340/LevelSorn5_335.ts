import {
  area,
  bob,
  counter,
  hide,
  hopTo,
  isTap,
  layer,
  levelScene,
  meet,
  picture,
  pulse,
  scaleTo,
  show,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('草地上一共有几只萤火虫？', {
  world: layer({
    meadow: picture('meadow', { y: 75 }),
    grandpa: picture({ squinting: 'people', happy: 'grandpaHappy' }, { x: -180, y: -70, life: 'breathe' }),
    complaint: picture('complaint', { x: -120, y: 120, life: 'float' }),
    grassLayer: layer(
      {
        nearFireflies: picture('firefly1', { y: 175, life: 'float' }),
        specks: picture('specks', { y: 175, life: 'flicker' }),
        farFireflies: picture('firefly2', { y: 175, active: false, life: 'float' }),
        // It is found behind the grass, and is no firefly.
        formation: picture('formation', { x: -70, y: 325, active: false }),
        frog: picture(
          'frog',
          { y: 60 },
          { confession: picture({ aside: 'confession', half: 'half' }, { y: 95, active: false }) },
        ),
        grass: picture({ high: 'grass1', mown: 'grass2' }, { y: 85 }),
      },
      { x: 0, y: -195, scale: 0.7 },
    ),
    grassView: area({ x: 15, y: 10, width: 350, height: 420 }),
    sickle: picture('sickle', { y: -140 }),
  }),
  input: counter(),
});

/** Four in the air, two behind the grass and two so far off that they look like specks. */
const FIREFLIES = '8';

/**
 * "How many fireflies are there in the meadow?" Eight: the sickle, at the right edge, mows the grass that hides two of
 * them and a frog with a torch, and two fingers bring two more near enough to be seen. In the end they line up as a
 * figure.
 */
export class LevelSorn5_335 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      world,
      grandpa,
      complaint,
      grassLayer,
      nearFireflies,
      specks,
      farFireflies,
      formation,
      frog,
      confession,
      grass,
      grassView,
      sickle,
      input,
    } = this;
    const showFar = () => {
      farFireflies.active = true;
      specks.active = false;
      complaint.active = false;
    };
    this.add_outside_the_window_right(sickle, -0.8 * sickle.width);
    this.clickMainLayer(world);
    wobbleAtTouch(grandpa);
    this.clickTarget({
      elementNode: grassView,
      endType: 'none',
      startCallback: () => (grass.picture === 'mown' ? frog : grass).runIfIdle(wobble(1, 3)),
    });
    this.scaleTarget({
      eventNode: grassView,
      elementNode: grassLayer,
      stopPropagation: true,
      minScale: 0.6,
      rightScale: 0.9,
      scaleCallback: showFar,
    });
    this.clickTarget({
      elementNode: sickle,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return this.wrong(event, 'click');
        if (!meet(sickle, grass)) return;
        this.moveTargetTo(world, { x: 0, y: 0 });
        this.moveTargetTo(sickle);
        grass.picture = 'mown';
        frog.run(bob());
        this.showBriefly(confession);
      },
    });
    input.onOk = (event) => {
      if (input.value !== FIREFLIES) return this.wrong(event);
      this.right(event, 3);
      showFar();
      this.moveTargetTo(world, { x: 0, y: 0 });
      grassLayer.run(scaleTo(1, 0.4));
      grass.picture = 'mown';
      grandpa.picture = 'happy';
      // They could have lined up at once. The frog insists on being counted.
      for (const swarm of [nearFireflies, farFireflies]) swarm.run(wait(1.2), hide());
      formation.run(wait(1.2), show(), pulse(1));
      frog.run(bob(3), wait(0.3), hopTo({ x: 75 }, 0.4, { height: 50 }));
      confession.run(show(), wait(1.2), 'half');
    };
  }
}
