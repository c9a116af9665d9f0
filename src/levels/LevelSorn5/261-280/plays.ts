import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_261: {
    'drag vase to safePlace': 'tick won',
    'drag vase to players, see players overhead': 'click cross lost',
    'drag vase 0 -200, see players underTable': 'click cross lost',
    'drag vase 0 150, see players shocked': 'click cross lost',
    'sweep cloth right 70, see cloth pulled': '',
    'tap painting': 'click cross lost',
  },
  LevelSorn5_263: {
    'drag surprise to presents.1, see presents.1 surprise': 'tick won',
    'drag surprise to woman, see surprise shown': '',
    'tap presents.0, see presents.0 empty': 'click cross lost',
    'tap wall 5, see wall crooked': 'click click click click click',
    'shake, see wall fallen': '',
  },
  LevelSorn5_266: {
    'drag noodle to man, see man slurping': 'tick won',
    'drag noodle to girl, see remark notHers': '',
    'drag noodle 0 -100, see remark seen': '',
    'tap noodle': 'click cross lost',
    'drag2 chair 0 -350, tap cat, see onlyFish shown': 'click cross lost',
    'drag chair 0 100, see chair at 0/-197': '',
    'drag chair 0 -100, see chair at 0/-235': '',
    'drag noodle 60 0, see remark seen': '',
  },
  LevelSorn5_269: {
    'drag box to spot, see whereIsHe shown, drag magician to spot, see magician swapped': 'tick won',
    'drag magician to spot, see whereIsBox shown': '',
    'drag box to woman': 'click cross lost',
    'tap man': 'click cross lost',
    'drag magician to man': 'click cross lost',
    'drag box 0 -60': 'click cross lost',
  },
  LevelSorn5_272: {
    'drag table 150 0, wait 0.2, drag chair 120 0, wait 0.2, tap remote, see runningTv shown': 'click tick won 1.6',
    'drag table -120 0, wait 0.2, drag chair 120 0, wait 0.2, drag remote to darkTv': 'click tick won 1.6',
    'drag table 0 150, wait 0.5, see rattle shown, see table at 90/-292': '',
    'tap table': 'click cross lost',
    'tap bag 5, wait 0.7, see auntie pointing': 'click click click click click',
    'tap darkTv, see brokenButton shown': 'click cross lost',
  },
  LevelSorn5_274: {
    'tap dog 5, see dog awake': 'click click click click click tick won',
    'tap dog, wait 0.5, tap dog, wait 0.5, tap dog, wait 0.5, tap dog, wait 0.5, tap dog':
      'click click click click click tick won',
    'rub dog 12, see dog awake, see notMe shown, see kitten at 5/-345': 'tick won',
    'tap dog, see dog blinking, wait 0.8, see soFewPats shown': 'click',
    'drag2 bag 100 60, wait 1.5, see alarm shown': '',
    'drag bag to dog, see tooHeavy shown, see couple straining': 'click cross lost',
    'drag2 bag 0 300, see dog blinking, see tooHeavy hidden': 'click cross lost',
    'drag2 bag 100 60, wait 1.5, tap alarm, see flatBattery shown': 'click cross lost',
  },
  LevelSorn5_276: {
    'drag dolls.0 to dolls.1, drag dolls.2 to dolls.3, wait 0.2, drag dolls.1 to dolls.3, wait 0.2, tap dolls.3':
      'click tick won',
    'tap dolls.2, see sameSize shown': 'click click cross lost',
    'drag dolls.0 to dolls.1, wait 0.2, drag dolls.2 to dolls.1, wait 0.2, tap dolls.1': 'click tick won',
    'drag dolls.0 to dolls.1, wait 0.2, drag dolls.1 to dolls.2, wait 0.2, see dolls.2 large': '',
    'drag dolls.0 0 60': 'click cross lost',
  },
  LevelSorn5_277: {
    'drag 0/200 -300 0, tap dolls.2, see confetti shown': 'click tick won',
    'drag dolls.0 to dolls.1, see dolls.1 middle, drag 0/200 -250 0, drag dolls.1 to dolls.2, wait 0.2, tap dolls.2':
      'click tick won',
    'drag 0/200 -250 0, drag dolls.2 to dolls.1': 'click cross lost',
    'tap dolls.0, see remark shown': 'click click cross lost',
    'drag dolls.0 to dolls.1, wait 0.2, tap dolls.1': 'click click cross lost',
    'drag dolls.0 60 0': 'click cross lost',
  },
  LevelSorn5_278: {
    'rub dolls.1.face 20, see moustache shown, see dolls.0 giggling, see meToo shown': 'tick won 1.8',
    'drag -170/-365 170 0, see dolls.1 middle, wait 0.2, rub dolls.1.face 20': 'tick won 1.8',
    'tap dolls.0.face': 'click cross lost',
    'drag coal to dolls.1, see blackEnough shown': '',
    'drag -170/-365 60 0': 'click cross lost',
    'drag -40/-267 to 45/-267, see moustache shown': 'tick won 1.8',
    'drag -10/-267 to 20/-267, wait 1.6, see moustache hidden': '',
  },
  LevelSorn5_280: {
    'rub notGrip 20, see not hidden, see keeper happy': 'tick won',
    'sweep shutter up 80, sweep shutter up 80, see notToday shown': '',
    'tap notGrip': 'click cross lost',
    'drag notGrip 150 0, wait 0.6, see chalk shown': '',
    'tap shutter': 'click cross lost',
  },
};
