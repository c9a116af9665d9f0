import { bob, fadeTo, KaLevel, levelScene, meet, moveTo, outlinesMeet, picture, set, show, wait, wobble } from '#kit';

/** The jumping cub, without the corners beside his legs, where the sofa and the hostess are seen. */
const CUB = [
  [-85, 142],
  [85, 142],
  [137, 55],
  [137, 10],
  [60, -142],
  [-60, -142],
  [-137, 10],
  [-137, 55],
] as const;

const scene = levelScene('熊孩子来做客，怎样让他安静下来？', {
  room: picture('bg', { y: -40 }),
  cub: picture(
    { jumping: 'role', onSugar: 'cubOnSugar', tooting: 'cubTooting', curious: 'cubCurious', asleep: 'cubAsleep' },
    { x: -76, y: 10, outline: CUB },
  ),
  taunt: picture('taunt', { x: 85, y: 205, active: false }),
  host: picture(
    { fretting: 'host', dizzy: 'hostDizzy', atPeace: 'hostAtPeace', aghast: 'hostAghast' },
    { x: 155, y: -105, life: 'shiver' },
  ),
  cat: picture({ scared: 'cat', asleep: 'catAsleep' }, { x: -150, y: -245, life: 'shiver' }),
  notice: picture('notice', { x: -10, y: -352, active: false }),
  lollipop: picture('lollipop', { x: -165, y: -375 }),
  story: picture({ closed: 'book', open: 'book_1' }, { x: 0, y: -362 }),
  trumpet: picture('trumpet', { x: 165, y: -375 }),
  purr: picture('purr', { x: -150, y: -150, active: false }),
  sigh: picture('sigh', { x: 142, y: 158, active: false }),
});

/** Where the book ends up: on the cub's belly. */
const BELLY = { x: -22, y: -60 };

/**
 * "A little rascal, in Chinese a bear child, is visiting. How does he calm down?" Drag the bedtime story to him: sweets
 * and toys only make him wilder, but a bear who hears a story hibernates.
 */
export class LevelKa8_137 extends KaLevel.on(scene) {
  openTouch() {
    const { room, cub, taunt, host, cat, notice, lollipop, story, trumpet, purr, sigh } = this;
    const stopBouncing = this.every(0.45, () => cub.run(bob(1, cub.picture === 'onSugar' ? 130 : 45)));

    this.decoy(room, (touch) => {
      if (touch.over(cub)) this.showBriefly(taunt);
    });
    const complain = () => {
      this.showBriefly(sigh);
      host.runIfIdle(wobble());
    };
    this.decoy(host, complain);
    const lullCat = () => {
      this.react(cat, 'asleep');
      this.showBriefly(purr);
    };
    this.decoy(cat, lullCat);

    // A bribe makes everything worse.
    this.drag([lollipop, trumpet], {
      missed: (_touch, gift) => {
        if (!meet(gift, cub)) return;
        this.react(cub, gift === lollipop ? 'onSugar' : 'tooting', 1.5);
        this.react(host, 'dizzy', 1.5);
        this.flash(gift, { active: false }, 1.5);
      },
    });

    this.drag(story, {
      to: cub,
      fits: () => outlinesMeet(story, cub),
      moved: () => this.react(cub, 'curious', 0.5),
      missed: () => {
        if (meet(story, cat)) lullCat();
        if (meet(story, host)) complain();
      },
      hit: (touch) => {
        this.right(touch, 2);
        stopBouncing();
        story.run('open', moveTo(BELLY, 0.2));
        cub.run('asleep', set({ life: 'breathe' }));
        cat.run('asleep', set({ life: 'breathe' }));
        // A bear who falls asleep stays asleep until spring.
        notice.run(wait(0.9), show(), bob(1, 30));
        host.run('atPeace', set({ life: 'breathe' }), wait(0.9), 'aghast');
        for (const bribe of [lollipop, trumpet]) bribe.run(fadeTo(0, 0.3));
      },
    });
  }
}
