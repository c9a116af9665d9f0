/*
 * Sets a sad boy behind a table of gifts, of which only the thin slice of melon solves the level.
 * The other five are dragged to the boy as a whole and earn a sour look and a remark, while the
 * slice has to reach the smaller mouth area.
 */
import { area, bob, fadeTo, KaLevel, levelScene, meet, type Node, picture, set, wait, wobble } from '#kit';

/**
 * The mouth is an area of its own, 64 below the boy's centre (40 to -24), so it has to be moved
 * whenever he is.
 */
const scene = levelScene('怎样让他露出笑脸？', {
  park: picture('park', { y: -40 }),
  boy: picture(
    { glum: 'role', crying: 'boyCrying', bored: 'boyBored', cross: 'boyCross', beaming: 'boyBeaming' },
    { y: 40, life: 'breathe' },
  ),
  mouth: area({ y: -24, width: 90, height: 60 }),
  table: picture('table', { y: -40 }),
  slice: picture({ whole: 'laugh', eaten: 'rind' }, { x: 158, y: -345 }),
  game: picture('game', { x: -155, y: -215, life: 'sway' }),
  money: picture('money', { x: 10, y: -215 }),
  ring: picture('ring', { x: 165, y: -205, life: 'breathe' }),
  melon: picture('watermelon_1', { x: -135, y: -350 }),
  remark: picture({ none: null, blocked: 'blocked', more: 'more' }, { x: 122, y: 285 }),
  halfMelon: picture('watermelon_2', { x: 70, y: -355 }),
});

/** "How do you put a smile on his face?" Drag the thin slice of melon onto his mouth: it has the shape of one. */
export class LevelKa9_67 extends KaLevel.on(scene) {
  openTouch() {
    const { boy, mouth, slice, game, money, ring, melon, halfMelon, remark } = this;
    // A hit here means only that the gift has reached the boy: it never calls right, so the level
    // goes on.
    const offer = (gift: Node, look: typeof boy.picture) =>
      this.drag(gift, {
        to: boy,
        hit: () => {
          this.react(boy, look);
          this.react(remark, 'blocked');
          boy.runIfIdle(wobble(2, 3));
        },
        miss: 'stay',
      });

    this.decoy(boy, () => this.react(boy, 'crying'));
    offer(game, 'bored');
    offer(money, 'cross');
    offer(ring, 'bored');
    offer(melon, 'crying');
    offer(halfMelon, 'cross');
    this.drag(slice, {
      to: mouth,
      miss: 'stay',
      picked: () => {
        slice.z = 1;
      },
      hit: (touch) => {
        this.right(touch, 2.6);
        // Settles the slice on the mouth's place, however roughly it was dropped.
        this.put(slice, mouth, 0.2);
        // So sweet a smile doesn't last: he eats it, and grins with the rind.
        slice.run(wait(0.9), 'eaten', wobble(2));
        // The beaming face is drawn without a mouth, since the slice stands in for it. He stops
        // breathing, so his face keeps still beneath it.
        boy.run('beaming', set({ life: undefined }));
        remark.run(wait(1.3), 'more');
        // Gifts dropped earlier may still cover the boy, so those that touch him fade out and the
        // rest bob.
        for (const gift of [game, money, ring, melon, halfMelon]) gift.run(meet(gift, boy) ? fadeTo(0, 0.2) : bob(3));
      },
    });
  }
}
