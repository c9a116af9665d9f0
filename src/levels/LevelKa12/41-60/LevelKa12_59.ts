import { levelScene, type Motion, meet, moveBy, picture, pulse, WriteLevel, wobble } from '#kit';

const scene = levelScene('她家没有信箱，情书该投到哪儿？', {
  garden: picture('setting', { y: -40 }),
  neighbour: picture('boy_2', { x: 122, y: -20 }),
  door: picture('door', { x: 122, y: -5 }),
  notice: picture('notice', { x: 120, y: 165, active: false }),
  post: picture('rod', { x: -30, y: -205 }),
  kennel: picture('kennel', { x: 150, y: -315 }),
  dog: picture({ guarding: 'dog', growling: 'dogGrowling', pleased: 'dogPleased' }, { x: 95, y: -365 }),
  bark: picture('bark', { x: 118, y: -258, active: false }),
  admirer: picture({ shy: 'boy_1', happy: 'boy1Happy' }, { x: -180, y: -175, life: 'breathe' }),
  heart: picture('kiss', { x: -165, y: 90, life: 'float' }),
  bone: picture('bone', { x: -60, y: -400 }),
  letter: picture('letter', { x: -175, y: -395 }),
});

/** Where the kennel sits on the post, and the letter in the kennel, in units from the middle of the other. */
const ON_POST = 80;
const IN_KENNEL = { x: 0, y: -20 };
/** Where the dog's mouth is, in units from its middle. */
const MOUTH = { x: -36, y: -8 };

/**
 * "She has no letter box. Where do you post the love letter?" Give the dog the bone, set its kennel on the bare post, and
 * post the letter in it. A shake of the phone only brings the door down.
 */
export class LevelKa12_59 extends WriteLevel.on(scene) {
  openTouch() {
    const { door, notice, post, kennel, dog, bark, admirer, heart, bone, letter } = this;
    this.setAccelerometerEnabled(true);
    const carried = {
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
    } as const;

    this.clickTarget({
      ...carried,
      elementNode: bone,
      crashResultFun: () => meet(bone, dog) || meet(bone, kennel),
      endCallback: () => {
        this.offTouchEvent({ elementNode: bone });
        kennel.isNotMove = false;
        dog.picture = 'pleased';
        bone.position = { x: dog.x + MOUTH.x, y: dog.y + MOUTH.y };
        for (const one of [dog, bone]) one.run(moveBy({ x: -1000 }, 3));
      },
    });

    let isLetterBox = false;
    kennel.isNotMove = true;
    this.clickTarget({
      ...carried,
      elementNode: kennel,
      crashResultFun: () => meet(kennel, post),
      wrongCallback: () => {
        if (!kennel.isNotMove) return;
        this.react(dog, 'growling');
        this.showBriefly(bark);
      },
      endCallback: () => {
        this.offTouchEvent({ elementNode: kennel });
        kennel.position = { x: post.x, y: post.y + ON_POST };
        isLetterBox = true;
      },
    });
    this.clickTarget({
      ...carried,
      elementNode: letter,
      crashResultFun: () => isLetterBox && meet(letter, kennel),
      wrongCallback: () => {
        if (meet(letter, door)) this.showBriefly(notice);
      },
      endCallback: () => {
        this.right(letter, 1.5);
        this.moveTargetTo(letter, { x: kennel.x + IN_KENNEL.x, y: kennel.y + IN_KENNEL.y });
        admirer.picture = 'happy';
        heart.run(pulse());
      },
    });
    for (const one of [admirer, post, heart])
      this.clickError({ elementNode: one, wrongCallback: () => one.runIfIdle(wobble()) });
  }

  override onAccelerometerChange(accEvent: Motion) {
    const { door } = this;
    this.onShake({
      accEvent,
      progressCallback: () => door.runIfIdle(wobble(1, 3)),
      winCallback: () => {
        door.active = false;
      },
    });
  }
}
