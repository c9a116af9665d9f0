import {
  area,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  middleOf,
  moveBy,
  picture,
  place,
  scaleTo,
  set,
  show,
  together,
  wait,
  widenGrip,
  wobble,
} from '#kit';

const scene = levelScene(
  { word: '火', rest: '快灭了，让老两口暖和起来' },
  {
    snow: picture('snow', { y: -40 }),
    tallFir: picture({ snowy: 'branch_tree_1', bare: 'tallFirBare' }, { x: -140, y: 185 }),
    smallFir: picture({ snowy: 'branch_tree_2', bare: 'smallFirBare' }, { x: -25, y: 205 }),
    wet: picture('wet', { x: 110, y: 300, active: false }),
    snowman: picture(
      {
        content: 'snowman',
        winking: 'snowmanWinking',
        melting: 'snowmanMelting',
        proud: 'snowmanProud',
        alarmed: 'snowmanAlarmed',
      },
      { x: 70, y: 20 },
    ),
    couple: picture(
      { freezing: 'role_1', sneezing: 'coupleSneezing', warm: 'role_2' },
      { x: -115, y: -255, life: 'shiver' },
    ),
    fire: picture(
      { dying: 'fire_2', blazing: 'fire_1' },
      { x: 135, y: -320, life: 'flicker' },
      { logs: area({ y: -42, width: 186, height: 115 }) },
    ),
    puff: picture('puff', { x: 135, y: -270, active: false, life: 'float' }),
    twigs: [
      picture('branch_1', { x: -43, y: -4, emptyCorners: { upperRight: [80, 88] } }),
      picture('branch_2', { x: 178, y: -4, emptyCorners: { upperLeft: [80, 88] } }),
    ],
    remark: picture({ melts: 'melts', iceLolly: 'iceLolly' }, { x: 126, y: 165, active: false }),
  },
);

/**
 * "The fire is dying. Warm the old couple up." Put one of the snowman's arms on it: they are twigs, and he has a real
 * pair behind his back.
 */
export class LevelKa10_13 extends KaLevel.on(scene) {
  openTouch() {
    const { word, remark, tallFir, smallFir, wet, snowman, couple, fire, logs, puff, twigs } = this;
    this.touch([tallFir, smallFir], (_touch, fir) => {
      fir.runIfIdle(wobble(2, 3));
      this.react(fir, 'bare');
      this.showBriefly(wet);
      this.react(snowman, 'winking');
    });
    const sneeze = () => {
      this.react(couple, 'sneezing');
      this.showBriefly(puff);
    };
    this.decoy([couple, logs], sneeze);
    this.touch(snowman, () => {
      this.react(snowman, 'winking');
      snowman.runIfIdle(wobble(2, 3));
    });
    // Neither he nor his hat goes near a fire.
    this.touch(snowman, 'move', () => {
      this.react(snowman, 'melting');
      this.showBriefly(remark);
    });
    // The word for fire is made of paper: it flares up, and leaves a puff of smoke.
    word.z = 1;
    widenGrip(word);
    this.drag(word, { tap: 'nothing', miss: 'home', missed: () => meet(word, fire) && sneeze() });
    this.drag(twigs, {
      to: logs,
      // The corners around its slanting wood are empty.
      by: (twig) => middleOf(twig, 0.7),
      hit: (_touch, twig) => {
        this.right(fire, 2.6);
        for (const other of twigs) if (other !== twig) other.run(hopTo({ x: 150, y: -290 }, 0.5, { height: 60 }));
        fire.picture = 'blazing';
        couple.run('warm', set({ life: 'breathe' }));
        // Until he hears what the two would like now.
        const shrink = together(moveBy({ x: -10, y: 50 }, 0.5), scaleTo(0.85, 0.5));
        snowman.run('proud', wait(0.9), 'alarmed', shrink, wobble(2));
        remark.run(place({ x: -125, y: -35 }), wait(0.9), 'iceLolly', show());
      },
    });
  }
}
