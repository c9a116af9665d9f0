import { hide, inTurn, levelScene, picture, SornLevel, show, times, wait, wobble } from '#kit';

/** The monk and the pig, without the meadow between them. */
const PILGRIMS = [
  [-239, 143],
  [-85, 143],
  [0, 0],
  [85, 143],
  [239, 143],
  [239, -143],
  [-239, -143],
] as const;

const scene = levelScene('下面谁最喜欢玩变装？', {
  hills: picture('hills', { y: -40 }),
  poet: picture({ calm: 'poet', offended: 'poetOffended', amazed: 'poetAmazed' }, { x: -110, y: 55, life: 'breathe' }),
  prince: picture(
    { posing: 'prince', offended: 'princeOffended', amazed: 'princeAmazed' },
    { x: 105, y: 55, life: 'breathe' },
  ),
  pilgrims: picture(
    { mild: 'xiyou', weary: 'xiyouWeary' },
    { y: -280, life: 'breathe', outline: PILGRIMS, exact: true },
  ),
  monkey: picture(
    { himself: 'monkey', poet: 'monkeyAsPoet', prince: 'monkeyAsPrince', pig: 'monkeyAsPig' },
    { y: -295, life: 'breathe' },
  ),
  puff: picture('puff', { y: -270, active: false }),
  whoIsWho: picture('whoIsWho', { x: 95, y: -88, active: false }),
  realCrown: picture('realCrown', { x: 20, y: 232, active: false }),
});

/** The seconds between two of the Monkey King's changes, and those for which the smoke of each stays. */
const CHANGE_SECONDS = 0.55;
const PUFF_SECONDS = 0.15;

/**
 * "Who of these loves dressing up most?" Tap the Monkey King, who has seventy-two transformations. The last is the pig
 * beside him.
 */
export class LevelSorn17_267 extends SornLevel.on(scene) {
  openTouch() {
    const { poet, prince, pilgrims, monkey, puff, whoIsWho, realCrown } = this;

    this.decoy(poet, () => this.react(poet, 'offended'));
    this.decoy(pilgrims, () => this.react(pilgrims, 'weary'));
    this.decoy(prince, () => {
      this.react(prince, 'offended');
      this.showBriefly(realCrown);
      prince.run(wobble());
    });
    this.touch(monkey, (touch) => {
      this.right(touch, 2.4);
      monkey.run('poet', wait(CHANGE_SECONDS), 'prince', wait(CHANGE_SECONDS), 'pig');
      puff.run(times(3, inTurn(show(), wait(PUFF_SECONDS), hide(), wait(CHANGE_SECONDS - PUFF_SECONDS))));
      for (const onlooker of [poet, prince]) onlooker.picture = 'amazed';
      pilgrims.run(wait(2 * CHANGE_SECONDS), 'weary');
      whoIsWho.run(wait(2 * CHANGE_SECONDS), show());
    });
  }
}
