/*
 * Lets the player drag three things onto a singing sparrow: the idiom out of the question, a cup
 * of tea and a folded quilt. Only the quilt solves the level; the others bring an answer in a
 * bubble, and the tea makes the song louder. The sparrow's answers share one `remark`, which is
 * blank at first, while grandpa has a bubble of his own.
 */
import { area, bob, KaLevel, levelScene, meet, moveTo, picture, pulse, show, wait, wobble } from '#kit';

/**
 * The question comes in three parts so that `idiom` is a thing of its own, which can be dragged.
 * `back` is a child of the sparrow and marks where the quilt comes to lie: 66 right of 95 and 18
 * below -10, so near (161, -28).
 */
const scene = levelScene(
  { before: '麻雀太吵，怎样才能', idiom: '鸦雀', rest: '无声？' },
  {
    park: picture('park', { y: -40 }),
    grandpa: picture(
      { suffering: 'grandpa', deafened: 'grandpaDeafened', dozing: 'grandpaDozing' },
      { x: -145, y: -75, life: 'breathe' },
    ),
    sparrow: picture(
      { singing: 'bird', belting: 'birdBelting', tuckedIn: 'birdTuckedIn', awake: 'birdAwake' },
      { x: 95, y: -10, life: 'breathe' },
      { back: area({ x: 66, y: -18, width: 10, height: 10 }) },
    ),
    song: picture('music', { x: 70, y: 175, life: 'float' }),
    remark: picture({ none: null, thanks: 'thanks', notSleepy: 'notSleepy', tooLight: 'tooLight' }, { x: 85, y: 135 }),
    tooBig: picture('tooBig', { x: -110, y: 160, active: false }),
    motto: picture('motto', { y: 305, active: false }),
    snore: picture('snore', { x: 35, y: 165, active: false, life: 'shiver' }),
    cup: picture('cup', { x: -60, y: -345 }),
    quilt: picture({ folded: 'stone', spread: 'quiltSpread' }, { x: 140, y: -360 }),
  },
);

/**
 * "The sparrow is too loud. How do you get perfect silence?" Lay the little quilt on it. The idiom "not a crow or
 * sparrow is heard" sounds just like "put a weight on the sparrow, and it is silent".
 */
export class LevelKa9_55 extends KaLevel.on(scene) {
  openTouch() {
    const { idiom, grandpa, sparrow, back, song, remark, tooBig, motto, snore, cup, quilt } = this;
    // Shared by a tap on the sparrow or its song and by the tea below.
    const singLouder = () => {
      this.react(sparrow, 'belting');
      this.react(grandpa, 'deafened');
      grandpa.runIfIdle(bob(2, 20));
      song.runIfIdle(pulse(2, 1.4));
    };
    this.decoy([song, sparrow], singLouder);
    this.touch(grandpa, () => this.react(grandpa, 'deafened', 1));
    idiom.z = 1;
    this.drag(idiom, {
      tap: 'nothing',
      miss: 'home',
      // The words have no winning drop: on the sparrow they are too light, and anywhere else
      // nothing is said.
      missed: () => meet(idiom, sparrow) && this.react(remark, 'tooLight'),
    });
    this.drag([quilt, cup], {
      // The quilt is tested whichever of the two is dragged, so tea on the sparrow doesn't count
      // as a solution.
      fits: () => meet(quilt, sparrow),
      hit: (touch) => {
        this.right(touch, 2.4);
        quilt.picture = 'spread';
        // `back` is placed relative to the sparrow, but the quilt moves in the level's own node,
        // hence the conversion.
        quilt.run(moveTo(back.placeIn(this.node), 0.5));
        this.sendHome(cup);
        grandpa.picture = 'dozing';
        song.active = false;
        motto.active = true;
        // No sparrow is heard now, but grandpa is.
        sparrow.run('tuckedIn', wait(1), 'awake');
        // The same second as in the sparrow's run, so that the snore starts just as it wakes;
        // change both together.
        snore.run(wait(1), show());
      },
      missed: (_touch, thing) => {
        if (thing === quilt && meet(quilt, grandpa)) {
          this.showBriefly(tooBig);
          grandpa.runIfIdle(wobble(2, 3));
        } else if (thing === quilt) this.react(remark, 'notSleepy');
        else if (meet(cup, sparrow)) {
          singLouder();
          this.react(remark, 'thanks');
        }
      },
    });
  }
}
