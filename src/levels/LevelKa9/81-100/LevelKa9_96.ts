/*
 * Runs a puzzle with one solving move, the helmet dropped on the area at the lamb's head; the
 * other touches only set off reactions. The hit fixes the looks, places the helmet and sends the
 * snowball on a two-part flight, and splat plays the ending when that flight is over.
 */
import { area, hopTo, KaLevel, levelScene, moveTo, picture, place, set, wait, wobble } from '#kit';

const scene = levelScene('雪球要来了，快保护小羊！', {
  yard: picture('yard', { y: -40 }),
  thrower: picture({ aiming: 'thrower', cheering: 'throwerCheering' }, { x: -70, y: 315, springy: false }),
  wolf: picture(
    { smug: 'role_1', laughing: 'wolfLaughing', robbed: 'wolfRobbed', curly: 'wolfCurly', alarmed: 'wolfAlarmed' },
    { x: 100, y: -185, life: 'breathe' },
  ),
  lamb: picture(
    { worried: 'role_2', ducking: 'lambDucking', safe: 'lambSafe', shearing: 'lambShearing' },
    { x: -105, y: -275, life: 'hop' },
    { lambHead: area({ y: 115, width: 20, height: 65, anchorY: 1.2 }) },
  ),
  helmet: picture('hat', { x: 92, y: -45 }),
  snowball: picture('snowball', { x: -4, y: 333, life: 'shiver' }),
  remark: picture(
    { taunt: 'taunt', noShield: 'noShield', giveBack: 'giveBack', curls: 'curls', shear: 'shear' },
    { x: 65, y: 110 },
  ),
});

/**
 * "A snowball is coming. Protect the lamb!" Drag the wolf's helmet onto it: the snowball bounces off, and gives the
 * wolf a lamb's curls.
 */
export class LevelKa9_96 extends KaLevel.on(scene) {
  openTouch() {
    const { thrower, wolf, lamb, lambHead, helmet, snowball, remark } = this;
    const splat = () => {
      snowball.active = false;
      thrower.picture = 'cheering';
      wolf.run('curly', wobble(2, 4));
      // And what happens to lambs with such a fleece?
      wolf.run(wait(1.2), 'alarmed', wobble(3, 4));
      // The wolf, the lamb and the remark all wait 1.2 seconds, so their looks change together; a
      // new delay has to go into all three.
      lamb.run('safe', set({ life: 'breathe' }), wait(1.2), 'shearing');
      remark.run('curls', wait(1.2), 'shear', place({ x: -60, y: 60 }));
    };

    this.decoy([wolf, lamb], (_touch, touched) => {
      this.react(wolf, 'laughing');
      if (touched === wolf) this.react(remark, 'noShield');
      this.react(lamb, 'ducking');
    });
    this.touch([thrower, snowball], () => {
      this.react(thrower, 'cheering', 1);
      thrower.runIfIdle(wobble(2, 8));
    });
    this.drag(helmet, {
      to: lambHead,
      picked: () => {
        this.react(wolf, 'robbed');
        this.react(remark, 'giveBack');
      },
      hit: (touch) => {
        this.right(touch, 3.2);
        // Set outright, since the reactions from picking up the helmet are passing ones and these
        // looks must last until splat.
        wolf.picture = 'robbed';
        remark.picture = 'giveBack';
        snowball.z = 1;
        // The area belongs to the lamb, so its place is converted to the level's coordinates,
        // which the helmet and the snowball use.
        const head = lambHead.placeIn(this.node);
        this.put(helmet, head);
        helmet.scaleX = -1;
        // From above the lamb's head the ball hops to the wolf's: with the wolf at (100, -185) it
        // lands at (80, 5), 0.3 + 0.4 = 0.7 seconds after the hit.
        snowball.run(
          moveTo({ x: head.x - 30, y: head.y + 100 }, 0.3),
          hopTo({ x: wolf.x - 20, y: wolf.y + 190 }, 0.4, { height: 110 }),
          splat,
        );
      },
    });
  }
}
