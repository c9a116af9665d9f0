import { area, bob, INK, KaLevel, levelScene, markFound, mask, picture, place, wait } from '#kit';

const beast = (key: string, kind: string, x: number, y: number, scaleX = 1) =>
  picture({ proud: key, begging: `${kind}Begging`, cowed: `${kind}Cowed` }, { x, y, scaleX, life: 'breathe' });

/** The gap above the fence. */
const GATE = { x: 54, y: 120, width: 160, height: 180 };

const scene = levelScene('', {
  sentence: picture('title_1', { y: 425 }),
  zoo: picture('zoo', { y: -40 }),
  // She looks over the fence at whoever boasts.
  lookout: mask({ ...GATE, active: false }, { herUpperHalf: picture('director', { y: -42 }) }),
  gate: area(GATE),
  fence: picture('fence', { y: -40 }),
  directorWord: picture('title_2', { x: 69, y: 402, tint: INK }),
  director: picture(
    'director',
    { x: 42, y: 78, active: false, life: 'breathe' },
    { crown: picture('crown', { x: -8, y: 103 }) },
  ),
  elephant: beast('animal_3', 'elephant', -128, -95, -1),
  bear: beast('animal_4', 'bear', 155, -90),
  monkey: beast('animal_5', 'monkey', 25, -180),
  lion: beast('animal_1', 'lion', -125, -330, -1),
  tiger: beast('animal_2', 'tiger', 122, -335),
  call: picture({ none: null, threat: 'threat', dinner: 'dinnerCall', itsMe: 'itsMe' }, { x: -98, y: 150 }),
});

/**
 * "Who is the king of the beasts in the zoo? Go and tell the director." Tap the word "director" in the question: she
 * has the food.
 */
export class LevelKa9_94 extends KaLevel.on(scene) {
  openTouch() {
    const { directorWord, lookout, gate, herUpperHalf, director, elephant, bear, monkey, lion, tiger, call } = this;
    const beasts = [lion, tiger, elephant, bear, monkey];
    this.drag(beasts, {
      missed: (_touch, claimant) => {
        this.react(claimant, 'cowed');
        this.react(call, 'threat');
        this.showBriefly(lookout);
      },
    });
    // She nods: it is she who has to be told.
    this.touch(gate, () => {
      this.showBriefly(lookout);
      herUpperHalf.runIfIdle(bob());
    });
    this.touch(directorWord, (touch) => {
      this.right(touch, 2.6);
      markFound(directorWord);
      director.active = true;
      for (const subject of beasts) subject.picture = 'begging';
      call.run('dinner', place({ x: -122, y: 145 }), wait(1.3), 'itsMe');
    });
  }
}
