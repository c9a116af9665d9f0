import { fadeTo, hopTo, Ka1Level, levelScene, moveBy, picture, type Touch, together, wait } from '#kit';

const scene = levelScene('水里好冷，怎么给小狗挪个位子？', {
  sea: picture('sea', { y: -40 }),
  iceberg: picture('icemountain', { x: 60, y: 84, life: 'breathe' }),
  fish: picture('fish', { x: 140, y: -350, life: 'float' }),
  raft: picture('raft', { y: -105 }),
  cat: picture(
    { sprawling: 'rose_1', soaked: 'roseSoaked', makingRoom: 'rose_2', hugging: 'rose_3' },
    { x: -55, y: -10, life: 'breathe' },
  ),
  bubbles: picture('bubbles', { x: -70, y: -265, active: false, life: 'float' }),
  protest: picture({ none: null, noRoom: 'noRoom', letHerStay: 'letHerStay' }, { x: 135, y: -205 }),
  dog: picture({ freezing: 'jack_1', diving: 'diving', saved: 'jack_2' }, { x: -60, y: -265, life: 'shiver' }),
});

/** The units to either side by which the cat must move over. */
const OVER = 10;
/** The units from the raft's middle at which the cat still lies on it, and those up or down that she may stray. */
const ON_RAFT = 205;
const STRAY = 100;

/**
 * "The water is so cold. How can room be made for the puppy?" Push the cat to the edge of the raft: the puppy can't
 * climb up as long as she takes all the room. Whoever throws her off the raft only gets her back, wet and just as broad.
 * If the puppy is disappointed he puts on his goggles and looks at the fish.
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

    const dive = (touch: Touch, thrownOff = false) => {
      bubbles.active = true;
      protest.picture = thrownOff ? 'letHerStay' : 'noRoom';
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
        if (Math.abs(cat.x - raft.x) > ON_RAFT || Math.abs(cat.y - cat.startPos.y) >= STRAY) {
          cat.picture = 'soaked';
          cat.z = 1;
          cat.run(wait(0.4), hopTo(cat.startPos, 0.5, { height: 120 }), () => {
            cat.picture = 'sprawling';
          });
          return dive(touch, true);
        }
        if (Math.abs(cat.x - cat.startPos.x) <= OVER) return dive(touch);
        cat.picture = 'makingRoom';
        cat.position = { x: 100, y: 0 };
        this.after(0.5, climbUp);
      },
    });
  }
}
