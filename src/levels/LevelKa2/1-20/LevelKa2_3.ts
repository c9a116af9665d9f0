import { fadeTo, Ka1Level, levelScene, meet, moveBy, picture, type Touch, together } from '#kit';

const scene = levelScene('水里好冷，怎么给小狗挪个位子？', {
  sea: picture('sea', { y: -40 }),
  iceberg: picture('icemountain', { x: 60, y: 84, life: 'breathe' }),
  fish: picture('fish', { x: 140, y: -350, life: 'float' }),
  raft: picture('raft', { y: -105 }),
  cat: picture({ sprawling: 'rose_1', makingRoom: 'rose_2', hugging: 'rose_3' }, { x: -55, y: -10, life: 'breathe' }),
  bubbles: picture('bubbles', { x: -70, y: -265, active: false, life: 'float' }),
  protest: picture({ none: null, noRoom: 'noRoom', letHerStay: 'letHerStay' }, { x: 135, y: -205 }),
  dog: picture({ freezing: 'jack_1', diving: 'diving', saved: 'jack_2' }, { x: -60, y: -265, life: 'shiver' }),
});

/** The units to the right by which the cat must move over, and those up or down that it may stray. */
const OVER = { min: 10, max: 150 };
const STRAY = 70;

/**
 * "The water is so cold. How can room be made for the puppy?" Push the cat to the edge of the raft: the puppy can't
 * climb up as long as she takes all the room. If he is disappointed he puts on his goggles and looks at the fish.
 */
export class LevelKa2_3 extends Ka1Level.on(scene) {
  openTouch() {
    const { raft, cat, bubbles, protest, dog } = this;
    const climbUp = () => {
      cat.picture = 'hugging';
      cat.run(moveBy({ x: -35 }, 0.5));
      dog.picture = 'saved';
      dog.life = 'breathe';
      dog.position = { x: -100, y: 22 };
      dog.run(moveBy({ x: 35 }, 0.5));
      this.win();
    };

    const dive = (touch: Touch) => {
      bubbles.active = true;
      protest.picture = meet(cat, raft) ? 'noRoom' : 'letHerStay';
      dog.picture = 'diving';
      dog.run(together(moveBy({ y: -70 }, 1), fadeTo(0, 1)));
      this.wrong(touch);
    };

    this.oneChance();
    let over = false;
    this.touch(dog, { silent: true, when: () => !over }, (touch) => {
      over = true;
      dive(touch);
    });
    this.drag(cat, {
      oneFinger: true,
      when: () => !over,
      drop: (touch) => {
        over = true;
        const by = cat.x - cat.startPos.x;
        if (by <= OVER.min || by >= OVER.max || Math.abs(cat.y - cat.startPos.y) >= STRAY) return dive(touch);
        cat.picture = 'makingRoom';
        cat.position = { x: 100, y: 0 };
        this.after(0.5, climbUp);
      },
    });
  }
}
