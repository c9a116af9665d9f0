import {
  area,
  hopBy,
  hopTo,
  layer,
  levelScene,
  mask,
  meet,
  middleOf,
  moveBy,
  moveTo,
  type Outline,
  picture,
  place,
  squash,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** How deep it dives, in units of the burrow. */
const DIVE = 130;
/** The x of the right hole; the left one mirrors it. */
const HOLE_X = 92;
/** Where the box covers a hole, from the foot of the deepest one to just above its rim. */
const HOLE = { y: -23, width: 184, height: 177 };

/**
 * A rascal whose burrow has two exits: it dives into one and comes up in the other. Block the free hole with the box,
 * and then tap it.
 * @param looks The pictures of the rascal: at large, and caught. With `bumped` and `housed`, it tries the blocked hole
 * once more, and then moves into the box. With `twin`, there were two of them all the time: the other one rises from
 * the blocked hole at the end.
 * @param outline The corners of the rascal's shape, if that is far smaller than its picture.
 */
export function twoHoles(
  question: string,
  looks: { cheeky: string; caught: string; bumped?: string; housed?: string; twin?: string },
  outline?: Outline,
) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    burrow: layer(
      {
        backLeft: picture('hole_2', { x: -HOLE_X }),
        backRight: picture('hole_2', { x: HOLE_X }),
        aboveGround: mask(
          { y: 140, width: 400, height: 316 },
          {
            rascal: picture(
              {
                cheeky: looks.cheeky,
                lockedOut: 'manLockedOut',
                caught: looks.caught,
                bumped: looks.bumped ?? looks.caught,
                housed: looks.housed ?? looks.caught,
                laughing: 'manLaughing',
              },
              { x: -HOLE_X, y: -40, exact: true, ...(outline && { outline }) },
            ),
            twin: picture(looks.twin ?? looks.caught, { y: -40, active: false }),
          },
        ),
        frontLeft: picture('hole_1', { x: -HOLE_X }),
        frontRight: picture('hole_1', { x: HOLE_X }),
        leftHole: area({ x: -HOLE_X, ...HOLE }),
        rightHole: area({ x: HOLE_X, ...HOLE }),
      },
      { y: -60, scale: 1.3 },
    ),
    box: picture(
      { plain: 'box', villa: looks.housed === undefined ? 'box' : 'villa' },
      { y: -325 },
      // Narrow, so that the hole counts over which most of the box is.
      { boxMiddle: area({ y: -10, width: 20, height: 120 }) },
    ),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { backLeft, backRight, frontLeft, frontRight, rascal, twin, leftHole, rightHole, box, boxMiddle } = this;
      let blocked = false;
      let hopping = false;
      let side: 'left' | 'right' = 'left';
      const changeHoles = () => {
        hopping = true;
        rascal.run(
          moveBy({ y: -DIVE }, 0.5),
          place({ x: -rascal.x, y: rascal.startPos.y - DIVE }),
          moveBy({ y: DIVE }, 0.5),
          () => {
            hopping = false;
            side = side === 'left' ? 'right' : 'left';
          },
        );
      };

      const grab = () => {
        rascal.scaleX = 1;
        rascal.life = undefined;
        rascal.picture = 'caught';
        if (looks.twin) {
          this.right(rascal, 2);
          twin.active = true;
          twin.position = { x: box.x < 0 ? -HOLE_X : HOLE_X, y: twin.startPos.y - DIVE };
          twin.run(wait(0.3), moveTo({ y: twin.startPos.y }, 0.4));
          box.run(wobble(1), hopTo(box.startPos, 0.4, { height: 40 }));
          return;
        }
        // It tries the blocked hole once more, bumps its head, and finds a use for the box.
        this.right(rascal, 3.2);
        rascal.run(wait(0.3), moveBy({ y: -DIVE }, 0.25), wait(0.6), moveBy({ y: DIVE }, 0.3), 'bumped');
        rascal.run(wait(2.15), 'housed');
        box.run(wait(0.75), hopBy({}, 0.3, { height: 70 }), squash());
        box.run(wait(2.15), 'villa', squash());
      };
      this.clickCallBack({
        elementNode: rascal,
        stopPropagation: true,
        endCallback: (event) => {
          if (blocked) return grab();
          if (hopping) return;
          this.showCross(event);
          changeHoles();
        },
      });
      // Whoever feels about in its holes tickles it.
      for (const hole of [backLeft, backRight])
        hole.on('start', () => {
          if (!blocked) this.react(rascal, 'laughing', 1);
        });
      this.clickTarget({
        elementNode: box,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        crashResultFun: () => {
          const [hole, front] = side === 'left' ? [rightHole, frontRight] : [leftHole, frontLeft];
          // The upper edge of its picture is empty.
          return !hopping && meet(boxMiddle, hole) && meet(middleOf(box, 1, 0.6), front);
        },
        endCallback: () => {
          blocked = true;
          box.isNotMove = true;
          rascal.picture = 'lockedOut';
          rascal.scaleX = side === 'left' ? 1 : -1;
          rascal.life = 'shiver';
          const hole = side === 'left' ? backRight : backLeft;
          const { x, y } = hole.placeIn(this.node);
          this.moveTargetTo(box, { x, y: y + box.height / 2 - 40 });
        },
        wrongCallback: () => this.react(rascal, 'laughing', 1),
      });
    }
  };
}
