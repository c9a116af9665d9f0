import { bob, fadeTo, KaLevel, levelScene, meet, type Node, picture, show, wobble } from '#kit';

const scene = levelScene('熊孩子来做客，怎样让他安静下来？', {
  room: picture('bg', { y: -40 }),
  cub: picture(
    { jumping: 'role', onSugar: 'cubOnSugar', tooting: 'cubTooting', curious: 'cubCurious', asleep: 'cubAsleep' },
    { x: -76, y: 10 },
  ),
  taunt: picture('taunt', { x: 85, y: 205, active: false }),
  host: picture(
    { fretting: 'host', dizzy: 'hostDizzy', atPeace: 'hostAtPeace', aghast: 'hostAghast' },
    { x: 155, y: -105, life: 'shiver' },
  ),
  cat: picture({ scared: 'cat', asleep: 'catAsleep' }, { x: -150, y: -245, life: 'shiver' }),
  notice: picture('notice', { x: -5, y: -190, active: false }),
  lollipop: picture('lollipop', { x: -165, y: -375 }),
  story: picture({ closed: 'book', open: 'book_1' }, { x: 0, y: -362 }),
  trumpet: picture('trumpet', { x: 165, y: -375 }),
  purr: picture('purr', { x: -150, y: -150, active: false }),
  sigh: picture('sigh', { x: 142, y: 158, active: false }),
});

/** Where the book ends up: on the cub's belly. */
const BELLY = { x: -60, y: -60 };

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

    const lullCat = () => {
      this.react(cat, 'asleep');
      this.showBriefly(purr);
    };
    this.touch(cat, lullCat);
    this.touch(host, () => {
      this.showBriefly(sigh);
      host.runIfIdle(wobble());
    });

    // A bribe is no mistake, but makes everything worse.
    const bribe = (gift: Node, look: 'onSugar' | 'tooting') =>
      this.drag(gift, {
        miss: 'home',
        missed: () => {
          if (!meet(gift, cub)) return;
          this.react(cub, look, 1.5);
          this.react(host, 'dizzy', 1.5);
          this.flash(gift, { active: false }, 1.5);
        },
      });
    bribe(lollipop, 'onSugar');
    bribe(trumpet, 'tooting');

    this.drag(story, {
      // Whoever hands it to her lets her read it to him.
      to: [cub, host],
      moved: () => this.react(cub, 'curious', 0.5),
      miss: 'home',
      missed: () => meet(story, cat) && lullCat(),
      hit: (touch) => {
        stopBouncing();
        cub.picture = 'asleep';
        story.picture = 'open';
        this.put(story, BELLY, 0.2);
        host.picture = 'atPeace';
        cat.picture = 'asleep';
        for (const one of [cub, host, cat]) one.life = 'breathe';
        for (const thing of [lollipop, trumpet, taunt, purr, sigh]) thing.run(fadeTo(0, 0.3));
        // A bear who falls asleep stays asleep until spring.
        this.after(0.9, () => {
          notice.run(show(), bob(1, 30));
          host.picture = 'aghast';
        });
        this.right(touch, 1.5);
      },
    });
  }
}
