import { hide, hopTo, levelScene, meet, picture, SornLevel, show, squash, wait } from '#kit';

const scene = levelScene('雪下个不停，怎样让它们俩都暖和起来？', {
  snow: picture('snow', { y: -40 }),
  snowfall: picture('snowfall', { y: 180, life: 'float' }),
  wolf: picture({ freezing: 'boy', sneezing: 'boySneezing', hugging: 'hug' }, { x: -120, y: -55, life: 'shiver' }),
  rabbit: picture({ freezing: 'girl', sneezing: 'girlSneezing' }, { x: 138, y: -55, life: 'shiver' }),
  coat: picture('coat', { x: -160, y: -345 }),
  tea: picture({ hot: 'match', frozen: 'teaFrozen' }, { y: -345 }),
  scarf: picture('scarf', { x: 160, y: -345 }),
  complaint: picture({ none: null, coat: 'tooSmall', scarf: 'earsOut' }, { y: 190 }),
  heart: picture('heart', { y: 170, active: false, life: 'breathe' }),
  thanks: picture('thanks', { x: 75, y: -160, active: false }),
  monkey: picture({ glad: 'monkey', dressed: 'monkeyDressed' }, { x: 400, y: -300, active: false, life: 'breathe' }),
});

/**
 * "It snows and snows. How do both of them get warm?" Bring them together: one coat won't do for two, but a hug does.
 */
export class LevelSorn5_23 extends SornLevel.on(scene) {
  openTouch() {
    const { wolf, rabbit, coat, tea, scarf, complaint, heart, monkey, thanks } = this;
    const things = [coat, tea, scarf];
    const hug = () => {
      this.right({ x: (wolf.x + rabbit.x) / 2, y: (wolf.y + rabbit.y) / 2 }, 2.4);
      rabbit.active = false;
      wolf.position = { x: 0, y: wolf.startPos.y };
      wolf.picture = 'hugging';
      wolf.life = 'breathe';
      heart.active = true;
      // Somebody else has a use for the things.
      for (const thing of things) thing.run(wait(0.5), hide());
      monkey.run(show(), hopTo({ x: 165, y: -300 }, 0.5, { height: 50 }), 'dressed', squash(0.25));
      thanks.run(wait(1), show());
    };

    this.drag([wolf, rabbit], {
      within: 'whole',
      miss: 'stay',
      fits: () => meet(wolf, rabbit),
      hit: hug,
    });
    this.drag(things, {
      within: 'whole',
      missed: (_touch, thing) => {
        if (thing === tea) this.react(tea, 'frozen');
        else this.react(complaint, thing === coat ? 'coat' : 'scarf', 2);
        this.react(wolf, 'sneezing');
        this.react(rabbit, 'sneezing');
      },
    });
  }
}
