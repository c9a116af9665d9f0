import { EarlySorn17Level, hopTo, levelScene, meet, moveTo, picture, set, show, wait, wobble } from '#kit';

const scene = levelScene('小猪想吃野蘑菇，怎么证明蘑菇有毒？', {
  forest: picture('forest', { y: -40 }),
  pig: picture(
    { drooling: 'boy', gaping: 'boyGaping', testing: 'boyTesting', warned: 'boyWarned' },
    { x: -85, y: -120, life: 'breathe' },
  ),
  mouse: picture(
    { peeping: 'mouse1', examining: 'mouse2', amazed: 'mouseAmazed' },
    { x: 150, y: -65, life: 'breathe' },
  ),
  bush: picture('bush', { x: 165, y: -140, life: 'sway' }),
  pigSays: picture(
    { hungry: 'hungry', eager: 'eager', steel: 'steel', cured: 'cured' },
    { x: -70, y: 150, life: 'float' },
  ),
  mushroom: picture({ silent: 'mushroom', talking: 'mushroomTalking' }, { x: 105, y: -345 }),
  confession: picture('confession', { x: -166, y: -374, active: false }),
  mouseSays: picture({ none: null, noProof: 'noProof', notLent: 'notLent' }, { x: 134, y: 62 }),
  spoon: picture('spoon', { x: -40, y: -362, emptyCorners: { upperLeft: [60, 60] } }),
});

/**
 * "The pig wants the wild mushroom. How to show that it is poisonous?" Drag it to the mouse in the bush: her cap and
 * her spectacles are those of a professor, and under her glass the cap says so in small print. The silver spoon, which
 * would turn black, is only steel. The mushroom would have told them itself.
 */
export class LevelSorn17_125 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { pig, mouse, pigSays, mushroom, confession, mouseSays, spoon } = this;
    const gape = () => {
      this.react(pig, 'gaping');
      this.react(pigSays, 'eager');
    };
    /** The spoon doesn't turn black, and the professor asks for better evidence. */
    const test = () => {
      this.put(spoon, { x: mushroom.x - 12, y: mushroom.y + 66 }, 0.2);
      this.react(pig, 'testing', 2.5);
      // Meanwhile a touch there is meant for the mushroom.
      spoon.runUntouched(
        wait(0.6),
        () => this.react(pigSays, 'steel', 2.5),
        wobble(2),
        wait(0.6),
        () => {
          this.sendHome(spoon);
          this.react(mouseSays, 'noProof');
        },
      );
    };

    this.decoy(pig, gape);
    this.decoy(mouse, () => this.react(mouseSays, 'noProof'));
    // Somebody tries to pull her glass over to it.
    this.touch(
      mouse,
      { on: 'lift', silent: true },
      (touch) => touch.over(mushroom) && this.react(mouseSays, 'notLent'),
    );
    this.drag(spoon, {
      when: () => !spoon.busy,
      tap: test,
      drop: () => (meet(spoon, mushroom) ? test() : this.sendHome(spoon)),
    });
    this.drag(mushroom, {
      to: mouse,
      miss: 'lose',
      missed: () => meet(mushroom, pig) && gape(),
      hit: () => {
        this.win(2.8);
        this.after(0.3, () => this.showTick(mouse));
        spoon.active = false;
        // Her magnifying glass is held over the cap.
        mouse.run(
          wait(0.3),
          'examining',
          set({ z: 1 }),
          hopTo({ x: 130, y: -275 }, 0.4, { height: 90 }),
          wait(0.4),
          'amazed',
        );
        pig.run(wait(0.3), 'warned');
        pigSays.run(wait(0.3), 'cured');
        mushroom.run(moveTo({ x: 5, y: -355 }, 0.3), wait(0.8), 'talking', set({ scale: 1.35, x: -45, y: -305, z: 1 }));
        confession.run(wait(1.1), show());
      },
    });
  }
}
