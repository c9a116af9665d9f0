import {
  area,
  hopTo,
  layer,
  levelScene,
  moveTo,
  type Node,
  outlinesMeet,
  picture,
  snapshot,
  squash,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The x of the suns: five above, four below, each row from the right, where the first arrow points. */
const SUNS_X = [200, 100, 0, -100, -200, 150, 50, -50, -150];
/** Follows the bow and its arrow, without the archer's face and sleeves. */
const ROUND_THE_BOW = [
  [-60, 90],
  [60, 95],
  [105, 95],
  [105, 60],
  [75, 18],
  [85, -57],
  [70, -79],
  [35, -72],
  [-10, -52],
  [-60, -10],
] as const;

const scene = levelScene('后羿怎么一次射下九个太阳？', {
  desert: picture({ day: 'desert', night: 'desertNight' }, { y: -40, springy: false }),
  suns: SUNS_X.map((x, i) =>
    picture(
      { shining: 'sun', nervous: 'sunNervous', laughing: 'sunLaughing', hit: 'sunHit', sulking: 'sunSulking' },
      { x, y: i < 5 ? 302 : 206, life: 'breathe' },
    ),
  ),
  moon: picture({ alone: 'moon', withFairy: 'moonWithFairy' }, { x: 60, y: 180, active: false, life: 'float' }),
  archer: picture(
    { aiming: 'boy', hot: 'archerHot', puzzled: 'archerPuzzled', relieved: 'archerRelieved' },
    { x: -145, y: -100, life: 'breathe' },
  ),
  // The bow, with the hands that hold it.
  bow: area(
    { x: -65, y: -33, width: 210, height: 190, outline: ROUND_THE_BOW, exact: true },
    {
      bowWood: picture('bow', { rotation: -45 }),
      firstArrow: picture('arrow', { anchorX: 0.2, rotation: -45, springy: false }),
    },
  ),
  hand: picture('hand', { x: -57, y: -23 }),
  fullBow: picture('fullBow', { x: -165, y: 108, active: false }),
  spark: picture('fire', { x: -50, y: 0, active: false }),
  ground: layer({
    spareArrows: [-210, -150, -90, -30, 30, 90, 150, 210].map((x) =>
      picture(
        'arrow',
        { x, y: -408, anchorX: 0.2, rotation: -90, springy: false },
        { head: area({ x: 75, width: 90, height: 40 }) },
      ),
    ),
    fairy: picture({ hot: 'girl1', happy: 'fairyHappy', riding: 'girl2' }, { x: 175, y: -110, life: 'breathe' }),
  }),
});

/** The angle of the second arrow on the bow, and from each arrow to the next, in degrees counter-clockwise. */
const SECOND_ANGLE = 50;
const FAN = 5;
/** Where the fairy hangs on the first arrow, in its own space. */
const HANGING = { x: -2, y: -80 };
/** The seconds that an arrow flies, and by which each starts after the one before. */
const FLIGHT = 0.3;
const NEXT = 0.09;
/** How far before the middle of a sun an arrow's anchor stops, in units: its tip is in the sun, below the face. */
const TO_TIP = 140;
/** Options for a thing that can be put on the bow. */
const loose = { stopPropagation: true, singlePoint: true, limitedRange: 'default', endType: 'crashCallback' } as const;

/**
 * "How does Hou Yi shoot down nine suns at once?" Put all the arrows on the bow, and touch it: each arrow hits one sun,
 * and whatever is left of them brings the others back. All nine end on the sand, sulking, where they are good for night
 * lights. The fairy may ride along, which takes her to the moon.
 */
export class LevelSorn7_40 extends WriteLevel.on(scene) {
  openTouch() {
    const { desert, suns, moon, archer, bow, bowWood, firstArrow, fullBow, spark, ground, spareArrows, fairy } = this;
    const putBack = snapshot(firstArrow, ...suns);
    const unload = new Map<Node, () => void>([...spareArrows, fairy].map((thing) => [thing, snapshot(thing)]));
    let loaded: Node[] = [firstArrow];

    const land = (shot: readonly Node[]) => {
      const arrows = shot.length;
      for (const arrow of shot) arrow.active = false;
      if (!this.gameOver) {
        for (const sun of suns.slice(0, arrows)) sun.active = false;
        for (const sun of suns.slice(arrows)) this.react(sun, 'laughing', 1);
        this.react(archer, 'hot', 1);
        for (let i = 0; i < arrows; i += 1) this.wrong();
        return;
      }
      this.showTick();
      desert.picture = 'night';
      suns.forEach((sun, i) => {
        sun.z = 1;
        sun.life = undefined;
        sun.run('sulking', hopTo({ x: sun.x, y: i < 5 ? -318 : -388 }, 0.5, { height: 20 }), squash());
      });
      archer.run('puzzled', wait(0.9), 'relieved');
      moon.picture = fairy.isNotMove ? 'withFairy' : 'alone';
      moon.active = true;
      fairy.picture = 'happy';
    };
    // Arrows that are picked up or loaded after the shot stay where they are.
    const reset = (shot: readonly Node[]) => {
      if (this.gameOver) return;
      for (const thing of [...shot, fairy]) {
        if (!thing.isNotMove) continue;
        ground.add(thing);
        thing.isNotMove = false;
        unload.get(thing)?.();
      }
      putBack();
    };
    const shoot = () => {
      if (bowWood.busy) return;
      const shot = loaded;
      loaded = [firstArrow];
      if (shot.length === suns.length) this.win(3.4);
      spark.active = true;
      this.after(0.2, () => {
        spark.active = false;
      });
      for (const arrow of shot) {
        arrow.stopRuns();
        arrow.position = firstArrow.position;
      }
      shot.forEach((arrow, i) => {
        const sun = suns[i]!;
        const { x, y } = sun.placeIn(bow);
        const way = { x: x - arrow.x, y: y - arrow.y };
        const share = 1 - TO_TIP / Math.hypot(way.x, way.y);
        // The fairy stays upright, so the arrow that she rides doesn't turn.
        const rides = fairy.isNotMove && arrow === firstArrow;
        const direction = rides ? arrow.rotation : (-Math.atan2(way.y, way.x) * 180) / Math.PI;
        const end = { x: arrow.x + way.x * share, y: arrow.y + way.y * share };
        arrow.run(wait(NEXT * i), together(moveTo(end, FLIGHT), turnTo(direction, FLIGHT / 2)), () => {
          sun.picture = 'hit';
        });
      });
      const last = FLIGHT + NEXT * (shot.length - 1);
      bowWood.run(
        wait(last + 0.2),
        () => land(shot),
        wait(1),
        () => reset(shot),
      );
    };

    archer.on('start', () => this.react(archer, 'puzzled', 1));
    for (const sun of suns) this.clickError({ elementNode: sun, wrongCallback: () => sun.runIfIdle(wobble()) });
    const load = (arrow: Node) => {
      arrow.isNotMove = true;
      const from = arrow.placeIn(bow);
      bow.add(arrow);
      arrow.position = from;
      arrow.run(moveTo(firstArrow.startPos, 0.15));
      arrow.angle = SECOND_ANGLE + FAN * (loaded.length - 1);
      loaded.push(arrow);
      archer.runIfIdle(squash());
      // One more sun can count.
      for (const sun of suns.slice(0, loaded.length)) sun.picture = 'nervous';
      if (loaded.length === suns.length) this.showBriefly(fullBow);
    };
    for (const arrow of spareArrows)
      this.clickTarget({
        elementNode: arrow,
        ...loose,
        crashResultFun: () => outlinesMeet(arrow.child('head')!, bow),
        endCallback: () => load(arrow),
      });
    this.clickTarget({
      elementNode: fairy,
      ...loose,
      crashResultFun: () => outlinesMeet(fairy, bow),
      endCallback: () => {
        fairy.isNotMove = true;
        firstArrow.add(fairy);
        fairy.position = HANGING;
        fairy.angle = -firstArrow.angle;
        fairy.picture = 'riding';
      },
    });
    // The bow hears a touch before the arrows on it do, so that they can't be dragged off again.
    this.clickTarget({
      elementNode: bow,
      stopPropagation: true,
      singlePoint: true,
      useCapture: true,
      endType: 'none',
      startCallback: shoot,
    });
  }
}
