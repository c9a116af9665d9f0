import { FirstLevel, levelScene, picture, turnTo, wait } from '#kit';

const scene = levelScene('福怎么还没到？', {
  room: picture('room', { y: -40 }),
  blessing: picture('blessing', { y: 130 }),
  window: picture('window', { y: 126 }),
  stars: picture('stars', { x: 105, y: 240, active: false, life: 'flicker' }),
  lanterns: [-208, 208].map((x) => picture('lantern', { x, y: 290, life: 'sway' })),
  cat: picture({ calm: 'cat', puzzled: 'catPuzzled', glad: 'catGlad' }, { x: 160, y: -360, life: 'breathe' }),
  grandma: picture(
    { waiting: 'grandma', shrugging: 'grandmaShrugging', glad: 'grandmaGlad' },
    { x: -70, y: -270, life: 'breathe' },
  ),
  outside: picture('outside', { x: 75, y: -95, active: false }),
});

/** The pull towards the phone's top edge, in g, above which it stands on its head. */
const UPSIDE_DOWN = 0.95;

/**
 * "Why hasn't the blessing arrived yet?" Turn the phone upside down: the words for "arrived" and "upside down" sound
 * alike, so a blessing that stands on its head has arrived.
 */
export class Level_13 extends FirstLevel.on(scene) {
  override readonly crossScale = 1;

  openTouch() {
    const { node, blessing, stars, cat, grandma, outside } = this;
    let arriving = false;
    this.decoy(node, { when: () => !arriving }, () => {
      this.react(grandma, 'shrugging');
      this.react(cat, 'puzzled');
      this.showBriefly(outside);
    });
    this.tilt(
      ({ y }) => y > UPSIDE_DOWN,
      { silent: true },
      () => {
        arriving = true;
        blessing.run(wait(0.5), turnTo(180, 0.5), () => {
          this.win();
          grandma.picture = 'glad';
          cat.picture = 'glad';
          stars.active = true;
        });
      },
    );
  }
}
