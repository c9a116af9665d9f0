import {
  customNames,
  fadeTo,
  layer,
  levelScene,
  meet,
  moveTo,
  nameTag,
  picture,
  squash,
  stir,
  WriteLevel,
  wait,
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
        hisName: nameTag('阿强', { x: -66, y: -176 }),
        herName: nameTag('小美', { x: 66, y: -176 }),
      },
    ),
    dragon: picture(
      { hungry: 'man1', ashamed: 'man2', full: 'man3' },
      { x: -122, y: -240, life: 'breathe' },
      {
        dragonName: nameTag('小龙', { y: -136 }),
        blaze: picture('blaze', { x: 62, y: 142, active: false, life: 'flicker' }),
      },
    ),
    rumble: picture('rumble', { x: -46, y: -10, life: 'shiver' }),
    clouds: [
      picture('fart1', { x: -30, y: 85, scale: 1.1, opacity: 0, life: 'float' }),
      picture('fart2', { x: 50, y: 150, scale: 1.4, opacity: 0, life: 'float' }),
      picture('fart3', { x: 150, y: 225, scale: 1.7, opacity: 0, life: 'float' }),
    ],
    remark: picture({ none: null, more: 'more', tooHot: 'tooHot' }, { x: 80, y: 16 }),
  }),
  names: customNames(3, { premise: '雪天里，两个人和小龙\n一起等车，越等越冷' }),
});

/**
 * "They shiver with cold. How does the little dragon become a stove?" Pan to the stall beyond the left edge, whose
 * board stands in the snow, and feed it all three roast sweet potatoes: an empty dragon gives no warmth, a full one
 * steams, and then it blazes. Soon they are so warm that they fancy ice cream.
 */
export class LevelSorn5_221 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName, this.dragonName];
  }

  openTouch() {
    const { street, stall, potatoes, couple, dragon, blaze, rumble, clouds, remark } = this;
    this.add_outside_the_window_left(stall);
    for (const potato of potatoes) potato.x = stall.x;
    this.clickMainLayer(street);

    // Rubbing them warm only makes them sneeze, and the dragon is ashamed of its cold stomach.
    for (const one of [couple, dragon])
      this.clickTarget({
        elementNode: one,
        stopPropagation: true,
        endType: 'userCallback',
        endCallback: (event) => {
          this.wrong(event);
          couple.picture = 'sneezing';
          dragon.picture = 'ashamed';
          one.runIfIdle(wobble(1, 3));
        },
      });

    const warmUp = () => {
      this.right(undefined, 2.6);
      street.run(moveTo({ x: 0 }, 0.3));
      couple.picture = 'warm';
      blaze.active = true;
      remark.run(wait(1.3), 'tooHot');
    };
    let eaten = 0;
    const eat = () => {
      const cloud = clouds[eaten];
      eaten += 1;
      rumble.active = false;
      dragon.picture = 'full';
      dragon.run(squash());
      couple.picture = 'freezing';
      cloud?.run(fadeTo(255, 0.2));
      if (eaten === potatoes.length) return warmUp();
      // They feel a cloud that is pushed towards them, but it takes all three to warm them.
      if (!cloud) return;
      stir(cloud, 60);
      cloud.on('move', () => this.react(remark, 'more'));
    };
    for (const potato of potatoes)
      this.clickTarget({
        elementNode: potato,
        stopPropagation: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(potato, dragon),
        endCallback: () => {
          potato.active = false;
          eat();
        },
      });
  }
}
