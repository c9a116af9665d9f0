import { area, bob, hopTo, levelScene, meet, middleOf, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('', {
  hills: picture('hills', { y: -40 }),
  // Words that are dropped on the house find their own way to the sign.
  wholeHouse: area({ y: -36, width: 380, height: 380 }),
  house: picture(
    { old: 'home', dented: 'homeDented', smeared: 'homeSmeared', fresh: 'homeNew', smug: 'homeSmug' },
    { y: -15, life: 'breathe' },
  ),
  signpost: picture('board', { y: -270 }),
  sign: picture(
    { old: 'tips', halfWritten: 'tipsHalfWritten', rewritten: 'tipsRewritten', rubbed: 'tipsRubbed' },
    { y: -226 },
  ),
  tenant: picture(
    { looking: 'tenant', appalled: 'tenantAppalled', happy: 'tenantHappy', stunned: 'tenantStunned' },
    { x: -180, y: -226, life: 'breathe' },
  ),
  refusal: picture(
    { old: 'refusal', halfWritten: 'halfWritten', rubbed: 'whoseHome' },
    { x: -112, y: -125, active: false },
  ),
  moveIn: picture({ taken: 'moveIn', rent: 'rent' }, { x: -150, y: -15, active: false }),
  hammer: picture('hammer', { x: -170, y: -350 }),
  paint: picture('paint', { x: 170, y: -350 }),
  // The question is two pictures, so that its last words can be dragged.
  question: picture('title1', { y: 430 }),
  newHome: picture('title2', { y: 430 }),
});

/** The share of a whole rub at which the old word comes off the sign for a moment. */
const RUBBED_OFF = 0.4;
/** Where the mouse stands in the doorway. */
const DOORSTEP = { x: -62, y: -112 };

/**
 * "How does the old home quickly become a new home?" Drag the words "new home" from the question onto the sign that
 * says "old home", and the two change places; the old words may also be carried to the new ones. On the house, hammer
 * and paint only make it worse. Who paints the sign has first written half of "new", which is "in-laws", and then all.
 * A mouse with a suitcase reads the sign, and moves in as soon as it likes it, until it hears the new rent.
 */
export class LevelSorn5_239 extends WriteLevel.on(scene) {
  openTouch() {
    const { wholeHouse, house, sign, tenant, refusal, moveIn, hammer, paint, question, newHome } = this;
    this.alignTitle({ elementArr: [question, newHome] });
    this.clickError({ elementNode: house });
    const refuse = (words: typeof refusal.picture) => {
      refusal.picture = words;
      this.react(tenant, 'appalled');
      this.showBriefly(refusal);
    };
    const spoil = (damage: 'dented' | 'smeared') => {
      this.react(house, damage);
      this.react(tenant, 'appalled');
      house.runIfIdle(wobble());
    };
    this.clickTarget({ elementNode: hammer, limitedRange: 'default', wrongCallback: () => spoil('dented') });
    this.clickTarget({
      elementNode: paint,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(middleOf(paint, 0.6), sign),
      wrongCallback: () => spoil('smeared'),
      endCallback: () => {
        this.moveTargetTo(paint);
        if (sign.picture === 'halfWritten') {
          sign.picture = 'rewritten';
          return moveInto();
        }
        sign.picture = 'halfWritten';
        refuse('halfWritten');
      },
    });
    this.clickTarget({
      elementNode: tenant,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        refuse('old');
        this.moveTargetTo(tenant);
      },
    });
    const swapWords = () => {
      newHome.position = sign.startPos;
      this.moveTargetTo(sign, newHome.startPos);
      moveInto();
    };
    const moveInto = () => {
      this.right(house, 3.2);
      house.picture = 'fresh';
      house.run(bob(3));
      tenant.picture = 'happy';
      tenant.run(hopTo(DOORSTEP, 0.6, { height: 60 }), () => {
        moveIn.active = true;
      });
      // A new home has a new price.
      this.after(1.9, () => {
        house.picture = 'smug';
        tenant.picture = 'stunned';
        tenant.run(wobble(2));
        moveIn.picture = 'rent';
        moveIn.position = { x: 120, y: 225 };
      });
    };
    this.clickTarget({
      elementNode: sign,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      crashResultFun: () => meet(sign, newHome),
      endCallback: swapWords,
    });
    this.rubTarget({
      elementNode: sign,
      progressCallback: (share, wearsOff) => {
        if (wearsOff || share < RUBBED_OFF) return;
        this.react(sign, 'rubbed', 2);
        refuse('rubbed');
      },
    });
    this.clickTarget({
      elementNode: newHome,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        if (meet(newHome, sign) || meet(newHome, wholeHouse)) swapWords();
        else this.moveTargetTo(newHome);
      },
    });
  }
}
