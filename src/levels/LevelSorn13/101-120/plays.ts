import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_109: {
    'drag duck -200 60, tap chicken, see hen glad, wait 2, see duck hiding': 'click tick won 3',
    'tap duck, see quack shown': 'click cross lost',
    'drag duck -200 60, drag chicken to hen, see hen worried': '',
    // Only the chick's tail is in sight.
    'drag duck -80 0, tap 115/-310, see hen glad': 'click tick won 3',
  },
  LevelSorn13_110: {
    'tap egg 7, see egg broken, see explorer cheering, wait 1.4, see treasure shown':
      'click click click click click click click tick won 3',
    'tap egg 6, see egg gaping, wait 0.5, see egg whole, see speech swallowed':
      'click click click click click click cross lost',
    'drag egg to beat, see speech heavy': '',
    'tap duck, see speech nothing, see shoppingList shown': 'click cross lost',
    'tap explorer, see speech nothing': '',
  },
  LevelSorn13_111: {
    'drag tree -170 0, see bird laughing': 'tick won 1.8',
    'drag tree -170 0, drag tree 170 0, see number shown, see tree at -110/-75': 'tick won 1.8',
    'drag tree 30 0': '',
    'drag tree 0 35': '',
    'drag tree 0 60': '',
    'drag tree 0 110': 'tick won 1.8',
    'drag tree 0 300, see tree at 60/50': 'tick won 1.8',
    'tap tree': '',
    'tap answers.2, see bird laughing': 'click cross lost',
  },
  LevelSorn13_112: {
    'drag cloud1 -200 0, see rain shown, tap land 2, see boy eating, see sweetPotatoes eager': 'click click tick won 2',
    'tap land, see complaint dry': 'click cross lost',
    'drag cloud1 -200 0, drag cloud1 200 0, see rain hidden, tap land': 'click cross lost',
    'drag cloud1 -200 0, drag cloud1 200 0, tap -30/-190, see complaint dry': '',
    'drag cloud1 -200 0, drag -30/-190 to 155/50, see complaint hair': '',
    'drag cloud1 -200 0, drag land 0 -200, see complaint home': '',
    'drag cloud2 to cloud1, see rain hidden, see mumble asleep': '',
    'tap cloud2, see mumble lonely': 'click cross lost',
    'tap cloud1, see mumble alone': 'click cross lost',
  },
  LevelSorn13_113: {
    'drag paper to wood, drag glass to sun, wait 0.6, see man warm, see snow summer': 'tick won 2.6',
    'drag glass to sun, drag paper to wood': 'tick won 2.6',
    'drag paper to wood, see snow summer, see sun squinting, see dazzled shown': '',
    'drag sun to man, see weak shown': '',
    'drag wood to paper, drag sun to glass': '',
    // The mountains below the sun.
    'drag glass to -60/-20': 'click cross lost',
    'drag man to sun, see stuck shown': '',
    'drag paper 0 -25': 'click cross lost',
    'drag paper -110 60, see paper at -35/-375': 'click cross lost',
    'drag glass to man, see man sneezing': 'click cross lost',
    'drag stone to wood, see man sneezing': 'click cross lost',
    'drag paper to wood, tap 50/-240, drag glass to sun, see paper at -35/-375': 'click cross lost',
    'drag paper 0 40, see snow winter': 'click cross lost',
  },
  LevelSorn13_114: {
    'tilt over, see dog happy': 'tick won 3',
    'circle dog 180': 'click cross lost',
    'drag butterfly to 0/270, see shadow shown': '',
    'tilt left, see dog glancing': '',
    'drag butterfly to dog, see dog sneezing, wait 0.3, see butterfly at 165/255': '',
    'press butterfly, pull butterfly -150 20, see dog glancing': '',
    'drag dog 0 100, see dog whining, see stiffNeck shown': 'click cross lost',
  },
  LevelSorn13_116: {
    'rub dust 74, see refrigerator glad, wait 1, see hand shown': 'tick won 3',
    'rub dust 30, see refrigerator giggling': '',
    'drag sponge to dust, see remark dirty, see sponge at dust': '',
    'drag sponge to sink, see remark dry': '',
    'tap dust': 'click cross lost',
  },
};
