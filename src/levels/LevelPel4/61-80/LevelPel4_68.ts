import {
  area,
  FirstLevel,
  levelScene,
  meet,
  moveTo,
  near,
  offer,
  picture,
  pulse,
  scaleTo,
  show,
  stir,
  together,
  wait,
} from '#kit';

/** The master, without the corner beside his ear, where the emperor's robe and gem are seen. */
const MASTER = [
  [-50, 225],
  [60, 225],
  [130, 130],
  [130, 20],
  [184, -50],
  [184, -225],
  [-184, -225],
  [-184, -50],
  [-130, 20],
  [-125, 130],
] as const;

const scene = levelScene('大师不想看见荣华富贵，帮帮他', {
  palace: picture('palace', { y: -40 }),
  emperor: picture({ giving: 'emperor', puzzled: 'emperorPuzzled' }, { x: -103, y: 60, life: 'breathe' }),
  master: picture(
    {
      worried: 'role',
      shut: 'roleShut',
      covering: 'roleCovering',
      away: 'roleAway',
      calm: 'roleCalm',
    },
    { x: 60, y: -190, springy: false, outline: MASTER, exact: true },
    { eyeArray: [-39, 39].map((x) => area({ x, y: 114, width: 22, height: 30 })) },
  ),
  money: picture({ whole: 'money', bitten: 'moneyBitten' }, { x: -125, y: -320 }),
  masterSays: picture(
    {
      nothing: null,
      dazzled: 'dazzled',
      lidsTooThin: 'lidsTooThin',
      gaps: 'gaps',
      moreHere: 'moreHere',
      tempted: 'tempted',
    },
    { x: 75, y: 130 },
  ),
  chocolate: picture('chocolate', { x: -75, y: 285, active: false }),
  plenty: picture('plenty', { x: -90, y: 275, active: false }),
});

/** The units from the coin's middle to that of an eye within which the coin hides it. */
const HIDES = 103;
/** The y below which a finger pulls at the master's hands, not at his face. */
const HANDS_Y = -215;
/** The units by which his hands have to be pulled up, or he himself aside. */
const PULLED = 70;

/**
 * "The master doesn't want to see riches." Cover both his eyes with the gold coin: who has money before his eyes sees
 * nothing else, and is soon tempted.
 */
export class LevelPel4_68 extends FirstLevel.on(scene) {
  openTouch() {
    const { emperor, master, eyeArray, money, masterSays, plenty, chocolate } = this;
    stir(emperor);
    this.touch(emperor, 'press', () => this.showBriefly(plenty));
    const shutEyes = () => {
      this.react(master, 'shut');
      this.react(masterSays, 'lidsTooThin');
    };
    this.touch(master, 'press', shutEyes);
    this.touch(master, 'tap', (touch) => this.wrong(touch, 'click'));
    this.touch(master, 'move', ({ y, way }) => {
      if (y - way.y < HANDS_Y && way.y > PULLED) {
        this.react(master, 'covering');
        this.react(masterSays, 'gaps');
      } else if (Math.abs(way.x) > PULLED) {
        this.react(master, 'away');
        this.react(masterSays, 'moreHere');
      } else shutEyes();
    });
    this.drag(money, {
      within: 'whole',
      tap: (touch) => {
        this.wrong(touch, 'click');
        this.react(master, 'covering');
        this.react(masterSays, 'dazzled');
        offer(money);
      },
      miss: 'stay',
      missed: () => {
        if (eyeArray.some((eye) => meet(money, eye))) this.react(master, 'covering');
        else this.showBriefly(plenty);
      },
      fits: () => eyeArray.every((eye) => near(money, eye, HIDES)),
      hit: () => {
        this.play('click');
        this.right(money, 3);
        emperor.picture = 'puzzled';
        master.picture = 'calm';
        masterSays.picture = 'tempted';
        // It smells good indeed. His smile comes out below the coin.
        const slip = together(moveTo({ x: 60, y: -32 }, 0.3), scaleTo(0.68, 0.3));
        money.run(slip, wait(1.2), 'bitten', pulse(1, 1.08));
        chocolate.run(wait(1.5), show());
      },
    });
  }
}
