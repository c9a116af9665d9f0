import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_109: {
    'drag duck -200 60, tap chicken, see hen glad': 'click tick won',
    'tap duck, see quack shown': 'click cross lost',
    'drag duck -200 60, drag chicken 60 0, see squeak shown': '',
  },
  LevelSorn13_110: {
    'tap shell 4, see egg broken': 'click click click click tick won',
    'tap shell, wait 1, tap shell, wait 1, tap shell, see egg gaping, wait 1.6, see egg whole, see speech healed':
      'click click click',
    'tap shell 3, drag shell 0 300, see egg broken': 'click click click tick won',
    'drag shell to beat, see speech heavy': '',
    'tap duck, see speech nothing, see shoppingList shown': 'click cross lost',
    'tap explorer, see speech nothing': '',
  },
  LevelSorn13_111: {
    'drag tree -170 0, see bird laughing': 'tick won',
    'drag tree -170 0, drag tree 170 0, see number shown, see tree at -110/-75': 'tick won',
    'drag tree 30 0': '',
    'drag tree 0 35': '',
    'drag tree 0 65': 'tick won',
    'drag tree 0 300, see tree at 60/50': 'tick won',
    'tap tree': '',
    'tap answers.2, see bird laughing': 'click cross lost',
  },
  LevelSorn13_112: {
    'drag cloud1 -200 0, see rain shown, tap land 2, see boy eating': 'click click tick won',
    'drag cloud1 -200 0, drag land 0 -160, drag leaves 0 60': 'click click tick won',
    'tap land, see complaint dry': 'click cross lost',
    'drag cloud1 -200 0, drag cloud1 200 0, see rain hidden, tap land': 'click cross lost',
    'drag cloud1 -200 0, drag leaves to 155/50, see complaint buried': '',
    'drag cloud2 to cloud1, see mumble asleep': '',
    'tap cloud2, see mumble lonely': 'click cross lost',
    'tap cloud1, see mumble alone': 'click cross lost',
  },
  LevelSorn13_113: {
    'drag paper to wood, drag glass to sun, wait 0.6, see man warm, see snow summer': 'tick won',
    'drag glass to sunlight, drag paper to wood': 'tick won',
    'drag paper to wood, see snow summer, see sun squinting, see dazzled shown': '',
    'drag sun to man, see weak shown': '',
    'drag man to sun, see stuck shown': '',
    'drag paper 0 -25': 'click cross lost',
    'drag paper -110 60, see paper at -35/-375': 'click cross lost',
    'drag glass to man, see man sneezing': 'click cross lost',
    'drag stone to wood, see man sneezing': 'click cross lost',
    'drag paper to wood, tap 50/-240, drag glass to sun': 'click cross lost',
  },
  LevelSorn13_114: {
    'tilt over, see dog happy': 'tick won',
    'tilt left': '',
    'drag butterfly to dog, see dog sneezing, wait 0.3, see butterfly at 165/255': '',
    'press butterfly, pull butterfly -150 20, see dog glancing': '',
    'drag dog 0 100, see dog whining': 'click cross lost',
  },
  LevelSorn13_116: {
    'rub dust 50, see refrigerator glad, see hand shown': 'tick won 1.6',
    'rub dust 20, see refrigerator giggling': '',
    'drag sponge to dust, see confession shown': '',
    'tap dust': 'click cross lost',
  },
};
