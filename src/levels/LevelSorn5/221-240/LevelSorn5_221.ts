import {
  customNames,
  fadeTo,
  firstMet,
  isTap,
  layer,
  levelScene,
  meet,
  middleOf,
  moveTo,
  type Node,
  nameTag,
  picture,
  squash,
  stir,
  WriteLevel,
  wobble,
} from '#kit';

const scene = levelScene('冷得直哆嗦，怎样让小龙当暖炉？', {
  street: layer({
    backdrop: picture('street', { y: -40 }),
    board: picture('board', { x: -196, y: -85 }),
    stall: picture('stall', { y: -190 }, { steam: picture('steam', { x: 60, y: 275, life: 'sway' }) }),
    potatoes: [-108, -190, -272].map((y, i) => picture(`potato${i + 1}`, { y })),
    couple: picture(
      { freezing: 'couple1', sneezing: 'couple2', warm: 'couple3' },
      { x: 132, y: -195, life: 'breathe' },
      {
        tooWarm: picture('tooWarm', { active: false, springy: false }),
        hisName: nameTag('阿强', { x: -60, y: 184 }),
        herName: nameTag('小美', { x: 60, y: 168 }),
      },
    ),
    dragon: picture(
      { hungry: 'man1', ashamed: 'man2', full: 'man3' },
      { x: -122, y: -240, life: 'breathe' },
      {
        dragonName: nameTag('小龙', { x: 40, y: 142 }),
        blaze: picture('blaze', { x: 62, y: 142, active: false, life: 'flicker' }),
      },
    ),
    rumble: picture('rumble', { x: -46, y: -10, life: 'shiver' }),
    clouds: [
      picture('fart1', { x: -30, y: 85, scale: 1.1, opacity: 0, life: 'float' }),
      picture('fart2', { x: 50, y: 150, scale: 1.4, opacity: 0, life: 'float' }),
      picture('fart3', { x: 150, y: 225, scale: 1.7, opacity: 0, life: 'float' }),
    ],
    more: picture({ more: 'more', tooHot: 'tooHot' }, { x: 95, y: 90, active: false }),
  }),
  names: customNames(3, { premise: '雪天里，两个人和小龙\n一起等车，越等越冷' }),
});

/**
 * "They shiver with cold. How does the little dragon become a stove?" Pan to the stall beyond the left edge, whose
 * board stands in the snow, and feed it all three roast sweet potatoes: an empty dragon gives no warmth, a full one
 * steams, and then it blazes. No sooner are they warm than they long for ice cream.
 */
export class LevelSorn5_221 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName, this.dragonName];
  }

  openTouch() {
    const { street, stall, potatoes, couple, dragon, dragonName, blaze, rumble, clouds, more, tooWarm } = this;
    this.add_outside_the_window_left(stall);
    for (const potato of potatoes) potato.x = stall.x;
    this.clickMainLayer(street);

    // They feel a cloud that is pushed towards them, but it takes all three to warm them.
    const rise = (cloud: Node) => {
      cloud.run(fadeTo(255, 0.2));
      stir(cloud, 60);
      this.clickTarget({
        elementNode: cloud,
        stopPropagation: true,
        limitedRange: 'callback',
        endType: 'none',
        moveCallback: () => this.showBriefly(more),
      });
    };
    let eaten = 0;
    const eat = () => {
      const cloud = clouds[eaten];
      if (cloud) rise(cloud);
      eaten += 1;
      rumble.active = false;
      dragon.picture = 'full';
      dragon.run(squash());
      if (eaten < potatoes.length) {
        couple.picture = 'freezing';
        return;
      }
      this.right(undefined, 2.6);
      blaze.active = true;
      dragonName.position = { x: -50, y: 70 };
      street.run(moveTo({ x: 0 }, 0.3));
      couple.picture = 'warm';
      more.active = false;
      // People are never content.
      this.after(1.3, () => {
        tooWarm.active = true;
        more.picture = 'tooHot';
        more.active = true;
        dragon.picture = 'ashamed';
      });
    };
    for (const potato of potatoes)
      this.clickTarget({
        elementNode: potato,
        stopPropagation: true,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: (event) => {
          if (isTap(event) || meet(middleOf(potato, 0.7), dragon)) {
            potato.active = false;
            return eat();
          }
          this.wrong(event, 'click');
          this.moveTargetTo(potato);
        },
      });

    // Rubbing them warm only makes them sneeze, and the dragon is ashamed of its cold stomach. The dragon may walk to
    // the potatoes, and eats one of them each time.
    for (const one of [couple, dragon])
      this.clickTarget({
        elementNode: one,
        stopPropagation: one === dragon, // a pull at the couple moves the street
        limitedRange: one === dragon ? 'default' : 'unused',
        endType: 'userCallback',
        endCallback: (event) => {
          const found = one === dragon && !isTap(event) && firstMet(dragon, potatoes);
          if (one === dragon) this.moveTargetTo(dragon);
          if (found) {
            found.active = false;
            return eat();
          }
          couple.picture = 'sneezing';
          dragon.picture = 'ashamed';
          one.runIfIdle(wobble(1, 3));
          if (isTap(event)) this.wrong(event);
        },
      });
  }
}
