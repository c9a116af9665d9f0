import { area, bob, levelScene, meetAlone, picture, scaleTo, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('夜深了，怎样让话多的小熊安静下来？', {
  tent: picture('tent', { y: -40 }),
  notice: picture('notice', { x: 132, y: 205 }),
  chatter: picture(
    { first: 'chatter', more: 'moreChatter', blind: 'blindChatter' },
    { x: -130, y: 208, life: 'float' },
  ),
  people: picture(
    { chatting: 'people', shouting: 'peopleShouting', silent: 'peopleSilent', blind: 'peopleBlind' },
    { y: -45, springy: false },
    { dog: picture('dog', { x: -1, y: -160, active: false }) },
  ),
  mouthCheckNode: area({ x: -122, y: -52, width: 40, height: 26 }),
  peopleCheckNode: area({ y: -130, width: 110, height: 50 }),
  bulb: picture('bulb', { y: -68, active: false, life: 'flicker' }),
  quilt: picture('quilt', { y: -215, springy: false }),
  tooShort: picture('tooShort', { x: 30, y: -180, active: false }),
  snoring: picture('snoring', { x: 196, y: 73, active: false, life: 'float' }),
  fork: picture('fork', { x: 196, y: 205 }),
});

/** The lowest place of the quilt: its upper edge then lies at everybody's belly. */
const QUILT_DOWN = -321;

/**
 * "It's late. How does the chatty bear fall silent?" Put the red cross from the notice "No talking" onto its mouth. Now
 * the rabbit can sleep, and the bear can't: it has never heard such snoring.
 */
export class LevelSorn7_9 extends WriteLevel.on(scene) {
  openTouch() {
    const { people, chatter } = this;
    this.clickTarget({
      elementNode: people,
      limitedRange: 'callback',
      endType: 'error',
      // Its nightcap reaches no further than its eyes.
      moveCallback: ({ step, point }) => {
        if (step.y < 0 && this.node.fromWorld(point).x < 0) this.#talkOn('blind', 'blind');
      },
      wrongCallback: () => this.#talkOn('shouting', 'more'),
    });
    chatter.ignoresTouches = true;
    this.clickFork();
    this.clickQuilt();
  }

  clickFork() {
    const { people, snoring, chatter, fork, mouthCheckNode: mouth } = this;
    this.clickTarget({
      elementNode: fork,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(fork, mouth),
      endCallback: () => {
        this.moveTargetTo(fork, mouth.position);
        fork.run(scaleTo(0.6, 0.12));
        this.right(mouth, 2.2);
        chatter.active = false;
        people.picture = 'silent';
        snoring.run(wait(0.8), show(), bob());
      },
      wrongCallback: () => this.#talkOn('shouting', 'more'),
    });
  }

  /** The quilt doesn't reach the bear's mouth. Under it hides a friend who reads by a lamp. */
  clickQuilt() {
    const { quilt, bulb, dog, peopleCheckNode, tooShort } = this;
    this.clickTarget({
      elementNode: quilt,
      moveX: false,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: QUILT_DOWN, yMax: quilt.y },
      endType: 'error',
      moveCallback: () => {
        bulb.active = !meetAlone(quilt, peopleCheckNode);
        dog.active = bulb.active;
      },
      blockedCallback: ({ step }) => {
        if (step.y > 0) this.showBriefly(tooShort);
      },
      wrongCallback: () => quilt.runIfIdle(wobble(1, 3)),
    });
  }

  #talkOn(look: 'shouting' | 'blind', words: 'more' | 'blind') {
    this.react(this.people, look);
    this.react(this.chatter, words);
    this.chatter.runIfIdle(bob());
  }
}
