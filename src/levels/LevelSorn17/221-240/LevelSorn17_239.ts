import { levelScene, moveTo, pickInOrder, picture, SornLevel, show, wait } from '#kit';

const age = (key: string, x: number, y: number) =>
  picture({ term: key, shown: `${key}Shown`, told: `${key}Told` }, { x, y });

const scene = levelScene('按年龄从小到大，依次点一点', {
  forty: age('age1', -168, 245),
  seventy: age('age2', 0, 245),
  sixty: age('age3', 168, 245),
  thirty: age('age4', -84, 0),
  thirteen: age('age5', 84, 0),
  numerals: [1, 2, 3, 4, 5].map((number) => picture(`number_${number}`, { active: false })),
  tortoise: picture(
    { calm: 'tortoise', hiding: 'tortoiseHiding', laughing: 'tortoiseLaughing' },
    { x: 80, y: -340, life: 'breathe' },
  ),
  mother: picture('mother', { x: -460, y: -338, active: false }),
  remark: picture({ none: null, backwards: 'backwards', boast: 'boast' }, { x: -70, y: -205 }),
  supper: picture('supper', { x: -85, y: -190, active: false }),
});

/** Each numeral lies this much lower than the last, so that those on the same tablet don't hide each other. */
const NUMERAL_STEP = 40;

/** "Tap the ages from the youngest to the oldest." 豆蔻 is 13, 而立 30, 不惑 40, 花甲 60 and 古稀 70. */
export class LevelSorn17_239 extends SornLevel.on(scene) {
  openTouch() {
    const { thirteen, thirty, forty, sixty, seventy, numerals, tortoise, mother, remark, supper } = this;
    const ages = [thirteen, thirty, forty, sixty, seventy];
    const tell = () => {
      for (const one of ages) one.run(wait(0.3), 'told');
      // To his mother the tortoise is a little child himself.
      tortoise.run('laughing', moveTo({ x: 124 }, 0.5), wait(1), 'hiding');
      remark.run('boast', wait(1.5), 'none');
      mother.run(wait(1), show(), moveTo({ x: -94 }, 0.5));
      supper.run(wait(1.5), show());
    };
    this.touch(tortoise, { silent: true }, () => this.react(tortoise, 'hiding', 1));
    const picks = pickInOrder(this, ages, {
      again: true,
      numerals,
      offset: { x: -45, y: 70 },
      picked: (_age, index) => {
        numerals[index]!.y -= NUMERAL_STEP * index;
      },
      full: () => {
        if (picks.are(ages)) {
          this.right(undefined, 2.8);
          return tell();
        }
        this.wrong();
        this.after(0.4, picks.clear);
        this.react(tortoise, 'hiding');
        this.react(remark, 'backwards');
        // Who doesn't know the words sees for a moment whom they mean.
        for (const one of ages) this.react(one, 'shown', 2.5);
      },
    });
  }
}
