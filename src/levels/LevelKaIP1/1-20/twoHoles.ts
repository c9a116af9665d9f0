import {
  area,
  bob,
  hopBy,
  layer,
  levelScene,
  mask,
  meet,
  moveBy,
  moveTo,
  picture,
  place,
  squash,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** How deep it dives, in units of the burrow. */
const DIVE = 130;
/** The y of the box on the head of the one that rises beneath it. */
const ON_ITS_HEAD = 255;
/** The x of the right hole; the left one mirrors it. */
const HOLE_X = 92;

/**
 * A rascal whose burrow has two exits: it dives into one and comes up in the other. Block the free hole with the box,
 * and then tap it.
 * @param looks The pictures of the rascal: at large, and caught. With `lockedOut`, it leans to the right, towards the
 * box on its other hole; from the right hole the picture is mirrored. With `bumped`, it tries the blocked hole once
 * more, and comes back with that look. With `housed`, it finds a use for the box in the end. With `twin`, there were
 * two of them all the time: the other one rises from the blocked hole at the end, with the box on its head.
 */
export function twoHoles(
  question: string,
  looks: { cheeky: string; lockedOut?: string; caught: string; bumped?: string; housed?: string; twin?: string },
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
                lockedOut: looks.lockedOut ?? looks.cheeky,
                caught: looks.caught,
                bumped: looks.bumped ?? looks.caught,
                housed: looks.housed ?? looks.caught,
                laughing: 'manLaughing',
              },
              { x: -HOLE_X, y: -40 },
            ),
            twin: picture(looks.twin ?? looks.caught, { y: -40, active: false }),
          },
        ),
        frontLeft: picture('hole_1', { x: -HOLE_X }),
        frontRight: picture('hole_1', { x: HOLE_X }),
      },
      { y: -60, scale: 1.3 },
    ),
    box: picture(
      { plain: 'box', villa: looks.housed === undefined ? 'box' : 'villa' },
      { y: -325 },
      { boxFloor: area({ y: -25, width: 130, height: 90 }) },
    ),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { burrow, backLeft, backRight, rascal, twin, frontLeft, frontRight, box, boxFloor } = this;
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
        this.right(rascal, looks.bumped ? 3.2 : 1.5);
        rascal.picture = 'caught';
        rascal.scaleX = 1;
        rascal.life = undefined;
        if (looks.bumped) {
          const bump = () => box.run(hopBy({}, 0.3, { height: 70 }), squash());
          const giveUp = () => {
            rascal.picture = 'bumped';
          };
          const moveIn = () => {
            if (looks.housed === undefined) return;
            rascal.picture = 'housed';
            box.picture = 'villa';
            box.run(squash());
          };
          rascal.run(
            wait(0.3),
            moveBy({ y: -DIVE }, 0.25),
            wait(0.2),
            bump,
            wait(0.4),
            moveBy({ y: DIVE }, 0.3),
            giveUp,
            wait(0.7),
            moveIn,
          );
          return;
        }
        rascal.run(bob(3, 12));
        if (looks.twin === undefined) {
          box.run(wobble(2));
          return;
        }
        twin.active = true;
        twin.position = { x: box.x < 0 ? -HOLE_X : HOLE_X, y: twin.startPos.y - DIVE };
        twin.run(wait(0.3), moveTo({ y: twin.startPos.y }, 0.4));
        box.run(wobble(1), moveTo({ y: ON_ITS_HEAD }, 0.35));
      };
      // Whoever pulls at it has caught it, too.
      rascal.on('move', () => {
        if (blocked && !this.gameOver) grab();
      });
      this.clickCallBack({
        elementNode: rascal,
        stopPropagation: true,
        endCallback: (event) => {
          if (blocked) grab();
          else if (!hopping) {
            this.showCross(event);
            changeHoles();
          }
        },
      });
      // Pulling at a hole amuses it.
      this.clickTarget({
        limitedRange: 'callback',
        endType: 'none',
        moveCallback: ({ point }) => {
          const { x, y } = burrow.fromWorld(point);
          if (Math.abs(x) < 2 * HOLE_X && Math.abs(y) < HOLE_X && !blocked) this.react(rascal, 'laughing', 1);
        },
      });
      this.clickTarget({
        elementNode: box,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        crashResultFun: () => !hopping && meet(boxFloor, side === 'left' ? frontRight : frontLeft),
        endCallback: () => {
          blocked = true;
          box.isNotMove = true;
          if (looks.lockedOut) {
            rascal.picture = 'lockedOut';
            rascal.scaleX = side === 'left' ? 1 : -1;
            rascal.life = 'shiver';
          }
          const hole = side === 'left' ? backRight : backLeft;
          const { x, y } = hole.placeIn(this.node);
          this.moveTargetTo(box, { x, y: y + box.height / 2 - 40 });
        },
        wrongCallback: () => this.react(rascal, 'laughing', 1),
      });
    }
  };
}
