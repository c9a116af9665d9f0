import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa5_121: {
    'pinch grass 120 260, see slim found': 'tick won 2',
    'drag grass 60 40, see slim gasping, see slim at 0/-275, see oneSided shown': '',
    'drag grass 90 0, wait 0.3, drag grass -90 0, see slim found': 'tick won 2',
    'pinch grass 200 100, see oneSided hidden': 'cross lost',
    'tap grass, see slim gasping, see oneSided hidden': 'cross lost',
    'drag disc 0 -150, see disc giggling': 'cross lost',
  },
  LevelKa5_122: {
    'tap tree 5, wait 0.6, see scientist awake': 'tick won 2',
    'tap tree, wait 1, tap tree 2, wait 2, tap tree 2': 'tick won 2',
    // The apple is still falling.
    'tap tree 5, tap scientist, see scientist mumbling, wait 0.6, see scientist awake': 'tick won 2',
    'rub tree 6, wait 0.6, see scientist awake': 'tick won 2',
    'drag -75/235 190 -400, wait 0.6, see scientist awake': 'tick won 2',
    'tap tree 4': '',
    'tap scientist, see scientist mumbling, tap clock, see clock ringing': '',
  },
  LevelKa5_129: {
    'drag2 fridge 0 120, see egg happy': 'click click tick won 2',
    'drag fridge 0 200, see mover straining, wait 0.6, see mover waiting': 'click cross lost',
    'drag fridge 0 200, drag fridge 0 150, see egg happy': 'click click tick won 2',
    'tap fridge': 'click cross lost',
    'tap mover, see mover straining': 'cross lost',
  },
  LevelKa5_130: {
    'tap dog, tap cat, tap snail, tap ok': 'tick won 2',
    'tap dog, tap shrub, tap cat, tap toy, tap snail, tap ok, see toy rattling': 'cross lost',
    'tap cat, tap dog, tap snail, tap ok, tap dog, tap cat, tap snail, tap ok': 'cross lost tick won 2',
    'tap dog 2, see counts.0 1 2, tap ok': 'cross lost',
  },
  LevelKa5_131: {
    'tilt over, see owl upended': 'tick won 2',
    'drag matches.0 40 0, see owl cross, see matches.0 at -212/68': 'cross lost',
    'tilt left': '',
  },
  LevelKa5_132: {
    'hold button 2.1, see elephant awake': 'tick won 2',
    'hold button 2.1, tap button, see phone ringing': 'tick won 2',
    'hold button 1, see phone starting, see elephant blinking, wait 1, see phone off': '',
    'hold button 1, wait 1, hold button 1': 'cross lost',
    'press button, wait 1, tap button, wait 2, see elephant asleep': '',
    'tap elephant, see elephant grumbling': 'cross lost',
  },
  LevelKa5_133: {
    'sweep bull left 90, wait 2.1, tap cow, see milk shown': 'tick won 1.55',
    'sweep bull left 90, wait 2.1, drag bucket to cow, see milk shown': 'tick won 1.55',
    'tap bull, see bull snorting': 'cross lost',
    'sweep bull right 90, wait 2.1, tap cow, see milk shown': 'tick won 1.55',
    'drag bull -110 0, wait 2.1, tap cow': 'tick won 1.55',
    'drag 235/0 -110 0, see bull proud, see remark shown': '',
    'tap bucket, see bull snorting': '',
  },
  LevelKa5_138: {
    'tilt right, wait 1.1, see balls.0 glad': 'won 2.5 tick tick tick',
    'tap arrows.1, wait 0.3, tap arrows.1, wait 0.3, see balls.1 at 30/122': '',
    'tap arrows.0, see monkey ahead': '',
    'hold arrows.1 2, see balls.1 glad': '',
    'tap arrows.1 6, wait 1.5, see balls.1 glad': '',
    'drag balls.0 90 0, see monkey puzzled, see slippery shown': '',
    'tap 0/300, wait 9.1, see balls.0 burst': 'cross lost',
    'wait 12, see balls.0 round, tap arrows.1, wait 9.1, see balls.0 burst': 'cross lost',
    'tilt half right': '',
    'drag monkey 90 0, wait 0.3, see balls.1 at -29/122': '',
  },
};
