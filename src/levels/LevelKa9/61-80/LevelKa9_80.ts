import {
  bob,
  fadeTo,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  moveTo,
  picture,
  pulse,
  scaleTo,
  set,
  show,
  type Touch,
  together,
  wait,
} from '#kit';

const scene = levelScene('找出一个又大又小的字', {
  beach: picture('beach', { y: -40 }),
  elephant: picture(
    { pondering: 'role', sneezing: 'elephantSneezing', glad: 'elephantGlad', screaming: 'elephantScreaming' },
    { x: -62, y: 95, life: 'breathe' },
  ),
  mouse: picture({ pondering: 'mouse', glad: 'mouseGlad', scared: 'mouseScared' }, { x: 165, y: 20, life: 'breathe' }),
  scream: picture('scream', { x: 130, y: 5, active: false }),
  where: picture('where', { x: -158, y: 282, active: false }),
  board: picture('board', { active: false }),
  middle: picture('text_1', { x: -115, y: -145 }),
  big: picture({ tile: 'text_2', half: 'bigHalf' }, { x: 115, y: -145 }),
  small: picture({ tile: 'text_3', half: 'smallHalf' }, { x: -115, y: -325 }),
  tooMuch: picture('text_4', { x: 115, y: -325 }),
  onlyHalf: picture('onlyHalf', { active: false }),
});

/** Where 尖 comes to stand, large, when it is complete. */
const SHOWN_AT = { x: 0, y: -235 };
const SHOWN_SCALE = 1.5;
/** How far above 大 the 小 comes to rest. */
const RISE = 60;

/** "Find a character that is both big and small." Drag 小 and 大 together: small on top of big is 尖. */
export class LevelKa9_80 extends KaLevel.on(scene) {
  openTouch() {
    const { elephant, mouse, scream, where, board, middle, big, small, tooMuch, onlyHalf } = this;
    let joining = false;
    const join = (touch: Touch) => {
      joining = true;
      big.picture = 'half';
      small.picture = 'half';
      Object.assign(board, { x: big.x, y: big.y + RISE / 2, active: true });
      for (const tile of [middle, tooMuch]) tile.run(fadeTo(0, 0.3));
      mouse.run(hopTo({ x: -28, y: 235 }, 0.5, { height: 90 }));
      small.run(moveTo({ x: big.x, y: big.y + RISE }, 0.5), () => {
        this.right(touch, 2.5);
        // 尖 is also the first half of "scream", and the elephant notices who sits on its head.
        elephant.run('glad', wait(0.8), 'screaming', set({ life: 'shiver' }));
        scream.run(wait(0.8), show(), pulse());
        mouse.run('glad', wait(1.5), 'scared');
        where.run(wait(1.5), show());
        for (const [part, rise] of [
          [board, 0],
          [big, -RISE / 2],
          [small, RISE / 2],
        ] as const) {
          const place = { x: SHOWN_AT.x, y: SHOWN_AT.y + rise * SHOWN_SCALE };
          part.run(together(moveTo(place, 0.4), scaleTo(SHOWN_SCALE, 0.4)));
        }
      });
    };
    const sneeze = () => {
      this.react(elephant, 'sneezing');
      mouse.runIfIdle(bob(1, 110));
    };

    this.touch([elephant, mouse], { when: () => !joining }, sneeze);
    this.drag([middle, big, small, tooMuch], {
      when: () => !joining,
      fits: () => meet(big, small),
      hit: join,
      missed: (_touch, tile) => {
        sneeze();
        if (tile !== big && tile !== small) return;
        onlyHalf.position = { x: tile.startPos.x, y: tile.startPos.y + 95 };
        this.showBriefly(onlyHalf);
      },
    });
  }
}
