import {
  bob,
  hide,
  hopBy,
  levelScene,
  type Motion,
  meet,
  picture,
  pulse,
  scaleTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('她家的信箱不见了，情书投到哪儿？', {
  garden: picture('setting', { y: -40 }),
  neighbour: picture({ brushing: 'boy_2', reading: 'reader' }, { x: 122, y: -20 }),
  door: picture({ shut: 'door', open: 'doorOpen' }, { x: 122, y: -5 }),
  notice: picture('notice', { x: 120, y: 165, active: false }),
  post: picture('rod', { x: -30, y: -205 }),
  letterBox: picture('kennel', { x: 143, y: -315 }),
  dog: picture({ guarding: 'dog', growling: 'dogGrowling', pleased: 'dogPleased' }, { x: 70, y: -365 }),
  bark: picture({ none: null, whatForIt: 'bark', myHome: 'myHome', hangsIt: 'hangsIt' }, { x: 92, y: -258 }),
  admirer: picture({ shy: 'boy_1', happy: 'boy1Happy' }, { x: -180, y: -175, life: 'breathe' }),
  heart: picture('kiss', { x: -165, y: 90, life: 'float' }),
  bone: picture('bone', { x: -60, y: -400 }),
  letter: picture('letter', { x: -175, y: -395 }),
});

/** Where the letterBox sits on the post, and the letter in the letterBox, in units from the middle of the other. */
const ON_POST = 80;
const IN_LETTER_BOX = { x: 0, y: -20 };
/**
 * "Her letter box is gone. Where do you post the love letter?" The dog has taken it for a letterBox. Swap it for the
 * bone, set it back on its post, and post the letter. A shake of the phone only brings the door down. A letter that
 * goes into the box on the ground is sent back while the dog lives there; once it has its bone, the dog hangs up the
 * box itself.
 */
export class LevelKa12_59 extends WriteLevel.on(scene) {
  openTouch() {
    const { neighbour, door, notice, post, letterBox, dog, bark, admirer, heart, bone, letter } = this;
    this.setAccelerometerEnabled(true);
    const carried = {
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
    } as const;

    this.clickTarget({
      ...carried,
      elementNode: bone,
      crashResultFun: () => meet(bone, dog) || meet(bone, letterBox),
      endCallback: () => {
        this.offTouchEvent({ elementNode: bone });
        letterBox.isNotMove = false;
        dog.picture = 'pleased';
        bone.active = false;
        dog.run(bob());
      },
    });

    let isLetterBox = false;
    letterBox.isNotMove = true;
    this.clickTarget({
      ...carried,
      elementNode: letterBox,
      crashResultFun: () => !letterBox.isNotMove && meet(letterBox, post),
      crashOtherEndCallback: () => {
        if (!letterBox.isNotMove) return;
        this.react(dog, 'growling');
        this.react(bark, 'whatForIt');
      },
      endCallback: () => {
        this.offTouchEvent({ elementNode: letterBox });
        letterBox.position = { x: post.x, y: post.y + ON_POST };
        isLetterBox = true;
      },
    });
    this.clickTarget({
      ...carried,
      elementNode: letter,
      crashResultFun: () => !letterBox.isNotMove && meet(letter, letterBox),
      wrongCallback: () => {
        if (letterBox.isNotMove && (meet(letter, letterBox) || meet(letter, dog))) {
          this.react(dog, 'growling');
          this.react(bark, 'myHome');
          letterBox.runIfIdle(wobble(2));
        } else if (meet(letter, door)) this.showBriefly(notice);
      },
      endCallback: () => {
        this.right(letter, 2.4);
        this.moveTargetTo(letter, { x: letterBox.x + IN_LETTER_BOX.x, y: letterBox.y + IN_LETTER_BOX.y });
        if (!isLetterBox) {
          const ontoPost = { x: post.x - letterBox.x, y: post.y + ON_POST - letterBox.y };
          for (const one of [letterBox, letter]) one.run(wait(0.3), hopBy(ontoPost, 0.5, { height: 60 }));
          dog.run(bob(2));
          bark.picture = 'hangsIt';
        }
        // It slips into the box, and comes out at the door.
        letter.run(wait(0.9), scaleTo({ x: 0.1, y: 0.1 }, 0.25), hide());
        heart.run(pulse());
        this.after(1.3, () => {
          neighbour.picture = 'reading';
          door.picture = 'open';
          admirer.picture = 'happy';
        });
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
