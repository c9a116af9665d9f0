import { area, fadeTo, hide, levelScene, meet, moveTo, picture, SornLevel, show, wait, wobble } from '#kit';

/** A brother, with what he wore as a boy. */
const crow = <Key extends string>(x: number, y: number, own: Key, place: { x: number; y: number }) =>
  picture(
    { flying: 'bird', cawing: 'crowCawing', proud: 'crowProud' },
    { x, y, scaleX: x < 0 ? -1 : 1, life: 'float' },
    { own: picture(own, place) },
  );

const scene = levelScene('七个哥哥变成了乌鸦，帮妹妹把他们变成人形', {
  hills: picture('hills', { y: -40 }),
  character: picture('character', { y: 135, opacity: 0 }),
  crows: [
    crow(-60, 180, 'crown', { x: -10, y: 46 }),
    crow(60, 180, 'topHat', { x: -10, y: 46 }),
    crow(-118, 90, 'glasses', { x: -18, y: 14 }),
    crow(118, 90, 'cap', { x: -14, y: 38 }),
    crow(-182, 5, 'headphones', { x: -12, y: 20 }),
    crow(182, 5, 'mortarboard', { x: -12, y: 38 }),
  ],
  apex: area({ y: 285, anchorY: 0.7, width: 10, height: 80 }),
  straggler: picture(
    { dozing: 'crowDozing', proud: 'crowProud' },
    { x: -185, y: -140, scaleX: -1, life: 'float' },
    { nightcap: picture('nightcap', { x: -4, y: 36 }) },
  ),
  shirts: (['shirt1', 'shirt2', 'shirt3', 'shirt4', 'shirt5', 'shirt6', 'shirt7'] as const).map((shirt, i) =>
    picture(shirt, { x: 41 * i - 202, y: -316 }),
  ),
  girl: picture({ sad: 'girl', crying: 'girlCrying', amused: 'girlPuzzled' }, { x: 156, y: -280, life: 'breathe' }),
  remark: picture({ none: null, caw: 'caw', dressedUp: 'dressedUp', snooze: 'snooze' }, { x: -20, y: -65 }),
  closeEnough: picture('closeEnough', { x: 50, y: -90, active: false }),
  goose: picture('goose', { x: -340, y: 5, active: false }),
  copied: picture('copied', { x: -40, y: -110, active: false }),
});

/**
 * "Her seven brothers have become crows. Help her to give them human shape." Move the crow at the lower left to the
 * top: the flock then flies in the shape of 人, the character for "person".
 */
export class LevelSorn17_213 extends SornLevel.on(scene) {
  openTouch() {
    const { character, girl, crows, apex, straggler, shirts, remark, closeEnough, goose, copied } = this;
    // Only what listens gets a touch: a hat then hands it on to its wearer.
    for (const { children } of [...crows, straggler]) for (const hat of children) hat.on('start', () => {});
    this.decoy(girl, () => this.react(girl, 'crying'));
    this.decoy(crows, (_touch, brother) => {
      this.react(brother, 'cawing');
      this.react(remark, 'caw');
    });
    // A brother wears the shirt that he is given for a moment. It doesn't make a man of him.
    this.drag(shirts, {
      tap: 'nothing',
      drop: (_touch, shirt) => {
        const brother = [...crows, straggler].find((crow) => meet(shirt, crow));
        if (!brother) return this.sendHome(shirt);
        brother.runIfIdle(wobble());
        this.react(remark, 'dressedUp');
        // Meanwhile a tap is meant for him.
        const onHim = { x: brother.x, y: brother.y - 14 };
        shirt.runUntouched(moveTo(onHim, 0.1), wait(1.4), moveTo(shirt.startPos, 0.2));
      },
    });
    this.drag(straggler, {
      to: apex,
      tap: (touch) => {
        this.wrong(touch, 'click');
        this.react(remark, 'snooze');
      },
      hit: () => {
        this.right(undefined, 2.8);
        this.put(straggler, apex);
        straggler.picture = 'proud';
        character.run(fadeTo(255, 0.5));
        girl.picture = 'amused';
        closeEnough.run(show(), wait(1.3), hide());
        // Wild geese have always flown like this.
        goose.run(wait(1.3), show(), moveTo({ x: -12 }, 0.4));
        copied.run(wait(1.7), show());
        for (const brother of crows) brother.run('proud', wait(1.7), 'cawing', wobble());
      },
    });
  }
}
