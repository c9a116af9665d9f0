import { bob, hopTo, isTap, levelScene, meet, middleOf, picture, place, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('', {
  hills: picture('hills', { y: -40 }),
  house: picture(
    { old: 'home', dented: 'homeDented', smeared: 'homeSmeared', fresh: 'homeNew', smug: 'homeSmug' },
    { y: -15, life: 'breathe' },
  ),
  signpost: picture('board', { y: -270 }),
  sign: picture({ old: 'tips', halfWritten: 'tipsHalfWritten', rubbed: 'tipsRubbed' }, { y: -226 }),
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
 * says "old home", and the two change places; the old words may also be carried to the new ones. Hammer and paint only
 * make it worse: painted on the sign, half of "new" reads "in-laws". A mouse with a suitcase reads the sign, and moves
 * in as soon as it likes it, until it hears the new rent.
 */
export class LevelSorn5_239 extends WriteLevel.on(scene) {
  openTouch() {
    const { house, sign, tenant, refusal, moveIn, hammer, paint, question, newHome } = this;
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
      wrongCallback: () => {
        if (!meet(middleOf(paint, 0.6), sign)) return spoil('smeared');
        this.react(sign, 'halfWritten');
        refuse('halfWritten');
      },
    });
    this.clickTarget({
      elementNode: tenant,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) this.wrong(event, 'click');
        refuse('old');
        this.moveTargetTo(tenant);
      },
    });
    const swapWords = () => {
      this.right(house, 3.2);
      newHome.position = sign.startPos;
      this.moveTargetTo(sign, newHome.startPos);
      // A new home has a new price.
      house.run('fresh', bob(3));
      house.run(wait(1.9), 'smug');
      tenant.run('happy', hopTo(DOORSTEP, 0.6, { height: 60 }), wait(1.3), 'stunned', wobble(2));
      moveIn.run(wait(0.6), show(), wait(1.3), 'rent', place({ x: 120, y: 225 }));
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
      axis: 'any',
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
        if (meet(newHome, sign)) return swapWords();
        if (meet(newHome, house)) refuse('old'); // the sign still says so
        this.moveTargetTo(newHome);
      },
    });
  }
}
