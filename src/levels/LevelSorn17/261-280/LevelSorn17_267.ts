import { hide, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('下面谁最喜欢玩cosplay？', {
  hills: picture('hills', { y: -40 }),
  poet: picture({ calm: 'poet', offended: 'poetOffended', amazed: 'poetAmazed' }, { x: -110, y: 55, life: 'breathe' }),
  prince: picture(
    { posing: 'prince', offended: 'princeOffended', amazed: 'princeAmazed' },
    { x: 105, y: 55, life: 'breathe' },
  ),
  pilgrims: picture({ mild: 'xiyou', weary: 'xiyouWeary' }, { y: -280, life: 'breathe' }),
  monkey: picture(
    {
      himself: 'monkey',
      poet: 'monkeyAsPoet',

      prince: 'monkeyAsPrince',
      pig: 'monkeyAsPig',
    },
    { y: -295, life: 'breathe' },
  ),
  puff: picture('puff', { y: -270, active: false }),
  whoIsWho: picture('whoIsWho', { x: 95, y: -88, active: false }),
  realCrown: picture('realCrown', { x: 20, y: 232, active: false }),
});

/** The seconds between two of the Monkey King's changes. */
const CHANGE_SECONDS = 0.55;

/**
 * "Who of these loves cosplay most?" Tap the Monkey King, who has seventy-two transformations. The last is the pig
 * beside him.
 */
export class LevelSorn17_267 extends SornLevel.on(scene) {
  openTouch() {
    const { poet, prince, pilgrims, monkey, puff, whoIsWho, realCrown } = this;
    const transform = () => {
      for (const [i, look] of (['poet', 'prince', 'pig'] as const).entries()) {
        this.after(CHANGE_SECONDS * i, () => {
          monkey.picture = look;
          if (look === 'pig') {
            pilgrims.picture = 'weary';
            whoIsWho.active = true;
          }
          puff.run(show(), wait(0.15), hide());
        });
      }
      for (const onlooker of [poet, prince]) onlooker.picture = 'amazed';
    };

    this.decoy(poet, () => this.react(poet, 'offended'));
    this.decoy(pilgrims, () => this.react(pilgrims, 'weary'));
    this.decoy(prince, () => {
      this.react(prince, 'offended');
      this.showBriefly(realCrown);
      prince.run(wobble());
    });
    // Who takes the prince with the masks to him means the same.
    this.touch(monkey, { orBring: prince }, (touch) => {
      this.right(touch, 2.4);
      transform();
    });
  }
}
