import {
  bob,
  hide,
  hopTo,
  levelScene,
  type Motion,
  meet,
  middleOf,
  picture,
  place,
  pulse,
  scaleTo,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('她家的信箱不见了，情书投到哪儿？', {
  garden: picture('setting', { y: -40 }),
  neighbour: picture({ brushing: 'boy_2', reading: 'reader' }, { x: 122, y: -20 }),
  door: picture({ shut: 'door', open: 'doorOpen' }, { x: 122, y: -5 }),
  notice: picture('notice', { x: 120, y: 165, active: false }),
  namePlate: picture('namePlate', { x: 122, y: 168, active: false }),
  post: picture('rod', { x: -30, y: -205 }),
  letterBox: picture('kennel', { x: 143, y: -315 }),
  dog: picture(
    { guarding: 'dog', growling: 'dogGrowling', pleased: 'dogPleased' },
    { x: 42, y: -365, emptyCorners: { upperRight: [60, 40] } },
  ),
  bark: picture({ none: null, whatForIt: 'bark', myHome: 'myHome', newHome: 'newHome' }, { x: 64, y: -258 }),
  admirer: picture({ shy: 'boy_1', happy: 'boy1Happy' }, { x: -180, y: -175, life: 'breathe' }),
  heart: picture('kiss', { x: -165, y: 90, life: 'float' }),
  letter: picture('letter', { x: -100, y: -395 }),
  bone: picture('bone', { x: -198, y: -397 }),
});

/** Where the letter box sits on the post, and the letter in the letter box, in units from the middle of the other. */
const ON_POST = 80;
const IN_LETTER_BOX = { x: 0, y: -20 };
/** Where the dog settles at last, and where its words then stand. */
const DOORSTEP = { x: 155, y: -165 };
const BELOW_DOORSTEP = { x: 132, y: -275 };

/**
 * "Her letter box is gone. Where do you post the love letter?" The dog has taken it for a kennel. Swap it for the bone,
 * set it back on its post, and post the letter. The dog then moves into her house. A shake of the phone only brings the
 * door down.
 */
export class LevelKa12_59 extends WriteLevel.on(scene) {
  openTouch() {
    const { neighbour, door, notice, namePlate, post, letterBox, dog, bark, admirer, heart, bone, letter } = this;
    this.setAccelerometerEnabled(true);
    const carried = { singlePoint: true, limitedRange: 'visible', endType: 'crashCallback' } as const;
    const growl = (words: 'whatForIt' | 'myHome') => {
      if (dog.picture === 'pleased') return;
      this.react(dog, 'growling');
      this.react(bark, words);
    };
    dog.on('start', () => growl('whatForIt'));

    letterBox.isNotMove = true;
    this.clickTarget({
      ...carried,
      elementNode: bone,
      crashResultFun: () => meet(bone, middleOf(dog, 0.8)),
      endCallback: () => {
        letterBox.isNotMove = false;
        bone.active = false;
        dog.run('pleased', bob());
      },
    });
    let isUp = false;
    this.clickTarget({
      ...carried,
      elementNode: letterBox,
      crashResultFun: () => !letterBox.isNotMove && meet(middleOf(letterBox, 0.7, 1), post),
      wrongCallback: () => growl('whatForIt'),
      endCallback: () => {
        letterBox.position = { x: post.x, y: post.y + ON_POST };
        isUp = true;
      },
    });
    this.clickTarget({
      ...carried,
      elementNode: letter,
      crashResultFun: () => isUp && meet(letter, middleOf(letterBox, 0.75)),
      wrongCallback: () => {
        if (meet(letter, letterBox) || meet(letter, dog)) {
          growl('myHome');
          letterBox.runIfIdle(wobble(2));
        } else if (meet(letter, door)) {
          // Without a door, nobody can call its gap too narrow.
          if (door.active) this.showBriefly(notice);
          else neighbour.runIfIdle(wobble());
        }
      },
      endCallback: () => {
        this.right(letter, 3);
        this.moveTargetTo(letter, { x: letterBox.x + IN_LETTER_BOX.x, y: letterBox.y + IN_LETTER_BOX.y });
        // It slips into the box, and comes out at the door.
        letter.run(wait(0.6), scaleTo({ x: 0.1, y: 0.1 }, 0.25), hide());
        heart.run(pulse());
        neighbour.run(wait(1), 'reading');
        door.run(wait(1), show(), 'open');
        admirer.run(wait(1), 'happy');
        dog.run(wait(1.2), hopTo(DOORSTEP, 0.5, { height: 60 }));
        namePlate.run(wait(1.7), show(), pulse());
        bark.run(wait(1.7), place(BELOW_DOORSTEP), 'newHome');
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
