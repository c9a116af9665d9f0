import { area, levelScene, type Node, type Point, picture, place, SornLevel, show, stir, wait, wobble } from '#kit';

const scene = levelScene('把苹果放在哪，只有一个人看不见它？', {
  playground: picture('playground', { y: -40 }),
  girl: picture(
    { hungry: 'icon', staring: 'girlStaring', sly: 'girlSly', puzzled: 'girlPuzzled' },
    { y: 20, life: 'breathe' },
  ),
  boy: picture(
    { hungry: 'boy', staring: 'boyStaring', sly: 'boySly', puzzled: 'boyPuzzled' },
    { x: -107, y: -205, life: 'breathe' },
  ),
  kid: picture(
    { hungry: 'kid', staring: 'kidStaring', sly: 'kidSly', puzzled: 'kidPuzzled' },
    { x: 107, y: -205, life: 'breathe' },
  ),
  // The anchor of each blind spot is where the apple comes to lie.
  behindLeft: area({ x: -208, y: -312, width: 70, height: 236, anchorX: 0.8, anchorY: 0.14 }),
  behindRight: area({ x: 208, y: -312, width: 70, height: 236, anchorX: 0.2, anchorY: 0.14 }),
  overLeft: area({ x: -130, y: -48, width: 42, height: 26, anchorX: 0.14, anchorY: 1 }),
  overRight: area({ x: 130, y: -52, width: 42, height: 26, anchorX: 0.86, anchorY: 1 }),
  behindMiddle: area({ y: 150, width: 70, height: 36, anchorY: 1 }),
  box: picture({ open: 'boxOpen', shut: 'boxShut' }, { x: 95, y: -385 }),
  whereIsIt: picture(
    { tailRight: 'whereIsIt', tailLeft: 'whereIsItLeft' },
    { scale: 0.85, active: false, life: 'float' },
  ),
  nobodySees: picture('nobodySees', { x: 128, y: 152, scale: 0.85, active: false, life: 'float' }),
  apple: picture({ whole: 'apple', inhabited: 'appleInhabited' }, { x: -15, y: -340 }),
});

/**
 * "Where can the apple lie so that just one of them can't see it?" Put it behind a child's back or on a child's head:
 * all the others still see it. In the box, nobody does.
 */
export class LevelSorn17_277 extends SornLevel.on(scene) {
  openTouch() {
    const {
      girl,
      boy,
      kid,
      behindLeft,
      behindRight,
      overLeft,
      overRight,
      behindMiddle,
      box,
      whereIsIt,
      nobodySees,
      apple,
    } = this;
    const friends = [girl, boy, kid];
    // Over a child's head the apple leaves no room for the question.
    const blindSpots: { spot: Node; fooled: (typeof friends)[number]; asksAt?: Point }[] = [
      { spot: behindLeft, fooled: boy, asksAt: { x: -172, y: -40 } },
      { spot: behindRight, fooled: kid, asksAt: { x: 172, y: -40 } },
      { spot: overLeft, fooled: boy },
      { spot: overRight, fooled: kid },
      { spot: behindMiddle, fooled: girl, asksAt: { x: 128, y: 152 } },
    ];

    for (const friend of friends) {
      stir(friend);
      this.touch(friend, { silent: true }, () => this.react(friend, 'staring'));
    }
    this.touch(box, { silent: true }, () => box.runIfIdle(wobble(2, 6)));
    this.drag(apple, {
      to: blindSpots.map(({ spot }) => spot),
      missed: (touch) => {
        if (!touch.over(box)) {
          for (const friend of friends) this.react(friend, 'staring');
          return;
        }
        box.runIfIdle(wobble(2, 6));
        this.react(box, 'shut', 1.5);
        this.flash(apple, { opacity: 0 }, 1.5);
        for (const friend of friends) this.react(friend, 'puzzled', 1.5);
        this.showBriefly(nobodySees, 1.5);
      },
      hit: (_touch, _apple, spot) => {
        const { fooled, asksAt } = blindSpots.find((one) => one.spot === spot)!;
        this.put(apple, spot);
        this.right(spot, 2.4);
        for (const friend of friends) friend.picture = friend === fooled ? 'puzzled' : 'sly';
        if (asksAt) whereIsIt.run(asksAt.x < 0 ? 'tailRight' : 'tailLeft', place(asksAt), show());
        // Somebody else is hiding, too.
        apple.run(wait(1), 'inhabited');
      },
    });
  }
}
