import { area, bob, levelScene, moveTo, picture, SornLevel, scaleTo, show, stir, together, wait, wobble } from '#kit';

/** The present, and to its right the lid that has been taken off. */
const GIFT = [
  [-78, 87],
  [163, 87],
  [163, -87],
  [-78, -87],
] as const;

const scene = levelScene('帮圣诞老人进屋送礼', {
  savannah: picture('savannah', { y: -40 }),
  sun: picture({ watching: 'sun', laughing: 'sunLaughing' }, { x: -165, y: 275, life: 'breathe' }),
  kennel: picture('kennel', { x: -190, y: 0 }),
  // It lives in the hut, and is too tall for it.
  giraffe: picture('giraffe', { x: 42, y: 30, active: false }),
  house: picture({ shut: 'house1', open: 'house2' }, { x: 72, y: 40 }),
  dog: picture(
    { guarding: 'dog', barking: 'dogBarking', fed: 'dogFed' },
    { x: 118, y: -152, life: 'breathe' },
    // Without his paws, which are so near the bone that a nudge would feed him.
    { body: area({ y: 20, width: 170, height: 130 }) },
  ),
  santa: picture(
    { worried: 'santa', scared: 'santaScared', merry: 'santaMerry' },
    { x: -130, y: -238, life: 'breathe' },
  ),
  gift: picture({ wrapped: 'gift1', open: 'gift2' }, { x: 35, y: -360, outline: GIFT, exact: true }),
  bone: picture('bone', { x: 35, y: -337, active: false, life: 'float' }),
  remark: picture(
    { none: null, locked: 'locked', afraid: 'afraid', chimney: 'chimney', rattling: 'rattling', forKids: 'forKids' },
    { x: -105, y: -40 },
  ),
  bark: picture('bark', { x: 160, y: -30, active: false }),
  hungry: picture('hungry', { x: 150, y: -30, active: false }),
  welcome: picture('welcome', { x: -102, y: -85, active: false }),
  onTheRoof: picture('onTheRoof', { x: 160, y: 308, active: false }),
});

/** Where the dog makes way for him. */
const ASIDE = { x: -115, y: -235 };
const IN_THE_DOOR = { x: 134, y: -41 };
/** How far to the left of Santa's middle a finger takes hold of the present in his hand, in units. */
const HIS_GIFT = 35;
/** The units that a finger rises when it tries to carry Santa to the chimney. */
const TO_THE_ROOF = 280;

/**
 * "Help Santa to get in and deliver." It is Christmas in the hot south. Open the present and give the dog the bone that
 * is in it. Then a giraffe looks out through the roof, where it has been waiting for him.
 */
export class LevelSorn17_163 extends SornLevel.on(scene) {
  openTouch() {
    const { sun, kennel, giraffe, house, dog, body, santa, gift, bone, remark, bark, hungry, welcome, onTheRoof } =
      this;
    const say = (words: typeof remark.picture) => this.react(remark, words);
    const barkAtSanta = () => {
      santa.runIfIdle(bob(1, 50));
      this.react(dog, 'barking', 1);
      this.showBriefly(bark, 1);
      this.react(santa, 'scared', 1);
    };

    for (const thing of [santa, dog, gift]) stir(thing);
    this.decoy([house, santa], (touch, thing) => {
      const { way } = touch;
      if (thing === santa && touch.over(dog) && touch.x - way.x < santa.x - HIS_GIFT) return say('forKids');
      barkAtSanta();
      if (thing === house) say('locked');
      else say(way.y > TO_THE_ROOF ? 'chimney' : 'afraid');
    });
    this.touch(dog, { on: 'lift', silent: true }, (touch) => {
      if (!touch.over(kennel)) return barkAtSanta();
      dog.runIfIdle(wobble());
      this.showBriefly(hungry);
    });
    this.touch([sun, kennel], { silent: true }, (_touch, thing) => {
      thing.runIfIdle(wobble());
      if (thing === kennel) barkAtSanta();
      else this.react(sun, 'laughing');
    });

    const wrapped = () => gift.picture === 'wrapped';
    const unwrap = () => {
      gift.picture = 'open';
      bone.active = true;
      dog.run(wobble());
    };
    const befriend = () => {
      bone.active = false;
      house.picture = 'open';
      dog.picture = 'fed';
      dog.position = ASIDE;
      santa.stopRuns();
      santa.run('merry', together(scaleTo(0.38, 0.7), moveTo(IN_THE_DOOR, 0.7)));
      sun.picture = 'laughing';
      welcome.active = true;
      giraffe.run(wait(0.7), show(), moveTo({ y: 175 }, 0.3), bob(2));
      onTheRoof.run(wait(1), show());
      this.right(dog, 2.6);
    };
    this.touch(gift, 'move', () => wrapped() && say('rattling'));
    this.touch(gift, (touch) => (wrapped() ? unwrap() : this.wrong(touch)));
    this.drag(bone, { to: body, orBring: dog, when: () => !wrapped(), hit: befriend });
  }
}
