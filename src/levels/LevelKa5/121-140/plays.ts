import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa5_121: {
    'pinch grass 120 240, see slim found': 'tick won 2.4',
    'pinch grass 120 170': 'cross lost',
    'drag grass 60 40, see slim tickled, see slim at 0/-275': 'cross lost',
    'pinch grass 200 100, see slim gasping': 'cross lost',
    'tap grass, see slim gasping, see oblong shown': 'cross lost',
    'drag disc 0 -150, see disc giggling': 'cross lost',
    'tap impostor, see impostor exposed, see fiveCorners shown': '',
  },
  LevelKa5_122: {
    'tap tree 5, wait 3, see scientist helmeted, see second hurt, see zzz hidden': 'tick won 3',
    'tap tree 4, wait 0.6, see apples.4 relieved, tap tree': 'cross lost cross lost',
    'tap tree 3, wait 2, tap tree 2': 'tick won 3',
    'rub tree 6, wait 0.6': 'cross lost',
    'drag -75/235 to scientist, wait 0.6': 'cross lost',
    shake: 'tick won 3',
    'tap scientist, see scientist mumbling, tap clock, see clock ringing': '',
    'tap sapling': '',
    'tap 50/-236 5': 'tick won 3',
    // The grass beside the trunk.
    'tap -170/-255 5': '',
  },
  LevelKa5_129: {
    'drag2 fridge 0 120, see egg happy, wait 1.5, see fridge open': 'click click tick won 3',
    'press -200/-180, press 60/-180, pull -200/-180 0 120, pull 60/-180 0 120, lift 60/-180': 'click click tick won 3',
    'press -130/0, press -60/0, pull -130/0 0 105, lift -60/0': 'click click tick won 3',
    'press -130/0, press -60/0, pull -130/0 0 30, lift -60/0': 'click click cross lost',
    'drag fridge 0 200, see mover straining': 'click cross lost',
    'tap fridge': 'click cross lost',
    'tap fridge, wait 0.1, tap fridge, wait 1, see fridge at -90/-65': 'click click cross lost cross lost',
    'tap mover, see mover straining': '',
  },
  LevelKa5_130: {
    'tap dog, tap cat, tap snail, tap ok': 'tick won 2.2',
    'tap dog, tap shrub, tap cat, tap toy, tap snail, see shrub touched, tap ok, see toy touched': 'cross lost',
    'tap cat, tap dog, tap snail, tap ok, tap dog, tap cat, tap snail, tap ok': 'cross lost tick won 2.2',
    'tap dog 2, see counts.0 1 2, tap ok': 'cross lost',
  },
  LevelKa5_131: {
    'tilt over, see owl convinced, wait 2.1, see remark better': 'tick won 3.2',
    'drag matches.0 40 0, see owl cross': 'cross lost',
    'tilt left, see owl cross': '',
    'drag 95/130 via 150/30 95/-70 -95/-70': '',
  },
  LevelKa5_132: {
    'hold button 2.1, see elephant awake': 'tick won 2.6',
    'hold button 1, see phone off, see elephant blinking': 'cross lost',
    'press button, wait 1, tap button, wait 2, see elephant asleep': 'cross lost',
    'tap elephant, see elephant grumbling': 'cross lost',
  },
  LevelKa5_133: {
    'sweep bull left 90, wait 2.1, tap cow, see milk shown, wait 1.2, see sipper shown': 'tick won 2.6',
    'sweep bull left 90, wait 2.1, drag bucket to cow, see milk shown': 'tick won 2.6',
    'tap bull, see bull snorting': 'cross lost',
    'sweep bull right 90': 'cross lost',
    'drag bull -110 0': 'cross lost',
    'tap bucket, see bull snorting': '',
    'sweep bull left 90, wait 2.1, tap bucket': '',
    'tap 98/-272': 'cross lost',
  },
  LevelKa5_138: {
    'tilt right, wait 1.1, see balls.0 glad': 'won 3 tick tick tick',
    'tap arrows.1, wait 0.3, tap arrows.1, wait 0.3, see balls.1 at 30/122': '',
    'tap arrows.0, see monkey ahead': '',
    // A tap while the monkey is on its way does nothing.
    'tap arrows.1 2, wait 0.3, see balls.1 at -29/122': '',
    'tap balls.0, see monkey puzzled, see slippery shown': '',
    'wait 9.1, see balls.0 burst': 'cross lost',
    'tilt half right': '',
  },
};
