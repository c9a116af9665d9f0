import {
  customNames,
  distance,
  fadeTo,
  hopTo,
  levelScene,
  meetAlone,
  moveBy,
  nameTag,
  picture,
  show,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('生日惊喜要露馅了，怎样瞒过她？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  friend: picture(
    { hiding: 'man2', showing: 'man2Relieved' },
    { x: 153, y: -228, life: 'breathe' },
    { friendName: nameTag('老王', { y: -199 }) },
  ),
  boyfriend: picture(
    { nervous: 'man1', relieved: 'man1Relieved' },
    { x: -5, y: -228 },
    { hisName: nameTag('阿强', { y: -199 }) },
  ),
  girl: picture(
    { suspicious: 'girl_stand', delighted: 'girlDelighted', leaving: 'girl_walk' },
    { x: -163, y: -215, life: 'breathe' },
    {
      herName: nameTag('小美', { y: -212 }),
      doubt: picture({ fishy: 'bubble', larger: 'larger', behind: 'behind' }, { x: 35, y: 225 }),
      lens: picture('lens', { x: 40, y: -40 }),
    },
  ),
  hair: picture('hair', { x: 22, y: -290, springy: false }),
  cat: picture('cat', { x: 158, y: -150, active: false }),
  phew: picture('phew', { x: -75, y: 75, active: false }),
  balloons: picture('balloons', { x: 110, y: 225, life: 'float' }),
  names: customNames(3, { premise: '他俩偷偷给她买了只小猫，\n可她好像看出了什么' }),
});

/** How far the hairs must be brushed, in units. */
const BRUSHED = 60;
/** Where the cat sits in the end. */
const ON_HIS_HEAD = { x: -5, y: -35 };

/**
 * "The birthday surprise is about to come out. How do you keep her in the dark?" Brush the cat's hairs off the
 * boyfriend's jacket. Whoever takes away her magnifier finds that she has a larger one.
 */
export class LevelKa12_47 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.herName, this.hisName, this.friendName];
  }

  openTouch() {
    const { balloons, girl, doubt, lens, friend, boyfriend, hair, cat, phew } = this;
    this.clickTarget({
      elementNode: balloons,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        // Held before her eyes, they only tell her that there is a party; held before the box, that it is worth a look.
        if (meetAlone(balloons, girl)) this.react(girl, 'delighted');
        else if (meetAlone(balloons, friend)) this.react(doubt, 'behind');
        balloons.runIfIdle(wobble());
        this.moveTargetTo(balloons);
      },
    });
    this.clickTarget({
      elementNode: lens,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(lens);
        this.flash(lens, { scale: 1.75 }, 2.4);
        this.react(doubt, 'larger', 2.4);
      },
    });
    for (const one of [girl, friend, boyfriend])
      this.clickError({ elementNode: one, wrongCallback: () => one.runIfIdle(wobble()) });
    this.clickTarget({
      elementNode: hair,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'default',
      moveCallback: (event) => {
        if (distance(hair, hair.startPos) <= BRUSHED) return;
        hair.isNotMove = true;
        this.right(event, 2.8);
        for (const gone of [doubt, lens]) gone.active = false;
        girl.run('leaving', moveBy({ x: -1000 }, 3));
        friend.picture = 'showing';
        // The present comes out as soon as the coast is clear.
        cat.run(show(), wait(0.9), hopTo(ON_HIS_HEAD, 0.6, { height: 90 }));
        boyfriend.picture = 'relieved';
        hair.run(together(moveBy({ x: 50, y: -70 }, 0.5), fadeTo(0, 0.5)));
        phew.run(wait(1.5), show());
      },
    });
  }
}
