import {
  bob,
  EarlySorn17Level,
  fadeTo,
  hide,
  levelScene,
  meet,
  middleOf,
  moveBy,
  on,
  picture,
  scaleTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('蚊子追着他叮，找个帮手吧', {
  lake: picture('lake', { y: -40 }),
  man: picture(
    { bitten: 'boy', swatting: 'boySwatting', relieved: 'boyRelieved' },
    { x: -125, y: -185, life: 'shiver' },
  ),
  mosquitoes: picture({ hungry: 'mosquito', mocking: 'mosquitoMocking' }, { x: 45, y: 85, life: 'float' }),
  frog: picture({ asleep: 'frog', peeping: 'frogPeeping', full: 'frogFull' }, { x: 135, y: -335, life: 'breathe' }),
  tongue: picture('tongue', { x: 135, y: -330, anchorY: 0, rotation: -11.7, scaleY: 0 }),
  snore: picture('snore', { x: 200, y: -265, life: 'float' }),
  stone: picture('stone', { x: 135, y: -330 }),
  burp: picture('burp', { x: 130, y: -215, active: false }),
});

/** The seconds that the tongue takes each way. */
const LICK = 0.1;

/** The lowest place at which the stone still lies in the meadow. */
const LOWEST = -385;

/**
 * "Mosquitoes chase him. Find a helper." Drag the stone aside, and tap the frog that sleeps behind it. A knock at the
 * stone makes the frog look out for a moment, and then a tap wakes it too.
 */
export class LevelSorn17_133 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { lake, man, mosquitoes, frog, tongue, snore, stone, burp } = this;
    const swallow = () => {
      man.picture = 'relieved';
      man.life = 'breathe';
      burp.active = true;
      this.showTick(mosquitoes);
    };

    this.drag(stone, {
      within: 'middle',
      from: frog,
      by: () => middleOf(stone, 0.6),
      hit: () => {
        if (stone.y < LOWEST) this.put(stone, { x: -20, y: LOWEST });
      },
      tap: () => {
        stone.runIfIdle(wobble(2, 4));
        if (frog.busy || !meet(frog, stone)) return;
        this.react(frog, 'peeping', 2.4);
        frog.run(moveBy({ y: 85 }, 0.2), wait(2), moveBy({ y: -85 }, 0.2));
        this.flash(snore, { opacity: 0 }, 2.4);
      },
    });
    this.decoy(lake);
    this.decoy([man, mosquitoes], 'tap', () => {
      this.react(man, 'swatting', 1);
      mosquitoes.runIfIdle(bob(2, 50));
      this.react(mosquitoes, 'mocking', 1);
    });
    this.touch(man, 'move', () => {
      this.react(man, 'swatting', 1);
      this.react(mosquitoes, 'mocking', 1);
    });
    const lick = () => {
      this.win();
      frog.stopRuns();
      this.sendHome(frog, 0.1);
      frog.picture = 'full';
      snore.active = false;
      stone.run(fadeTo(0, 0.2));
      tongue.run(scaleTo({ y: 1 }, LICK), on(mosquitoes, hide()), scaleTo({ y: 0 }, LICK), swallow);
    };
    // Whoever pulls the frog towards the mosquitoes wakes it too.
    this.touch(frog, 'lift', lick);
    this.drag(mosquitoes, {
      to: frog,
      fits: () => !meet(frog, middleOf(stone, 0.6)),
      tap: 'nothing',
      hit: () => {
        this.sendHome(mosquitoes, 0);
        lick();
      },
      missed: () => this.react(mosquitoes, 'mocking', 1),
    });
  }
}
