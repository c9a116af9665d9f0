import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_301: {
    'drag can to recycle, drag bag to recycle, drag carton to recycle, see recycle full': 'tick won',
    'drag can to recycle, drag bag to recycle, wait 0.3, see bag hidden': '',
    'drag can to dustbin, see cat angry': 'cross lost',
    'tap recycle': 'click cross lost',
    'tap bag': 'click cross lost',
  },
  LevelSorn17_302: {
    'drag exhaust 300 0, wait 0.3, tap depart, wait 1, see postcard shown': 'click tick won',
    'tap depart, wait 0.6, see car lost, see car at 0/-190': 'click cross lost',
    'drag exhaust 120 0, wait 0.3, tap depart': 'click cross lost',
    'drag exhaust 300 0, wait 0.3, drag exhaust -300 0, wait 0.3, tap depart': 'click cross lost',
    'press exhaust, tap depart, lift exhaust': '',
    'tap depart, tap beijing': 'click cross lost',
    'tap depart, tap depart': 'click cross lost',
    'drag beijing to shanghai': '',
  },
  LevelSorn17_303: {
    'pinch aroundMan 360 60, see wearer inside': 'tick won',
    'pinch aroundMan 300 200, see head squeezed': '',
    // One finger rests while the other squeezes.
    'press -150/0, press 150/0, pull 150/0 -60 0, lift 150/0, lift -150/0, tap aroundMan': 'click cross lost',
    'tap aroundMan': 'click cross lost',
    'drag aroundMan 0 90, see doorIsOpen shown': '',
    'drag latchkey to wearer, see head hot': 'cross lost',
  },
  LevelSorn17_304: {
    'drag leftWord to rightWord, see people pleased': 'tick won',
    'drag -5/428 to 215/428': 'tick won',
    'drag rightWord to leftWord': 'tick won',
    'drag leftWord to people, tap rightWord': '',
    'drag people 90 0, see people stubborn': 'click cross lost',
    'tilt over, see wordsToo shown': '',
    'tilt over 1, drag leftWord to rightWord, see wordsToo hidden': 'tick won',
  },
  LevelSorn17_305: {
    'tap girl, see bear awake': 'click tick won',
    'tap girlTag': 'click tick won',
    'tap pillows, see bear sneezing, wait 1, see bear asleep': 'click cross lost',
    'tap pillows, tap girl, wait 1, see bear awake, see girl cheering': 'click cross lost click tick won',
    'tap 0/-340': 'click cross lost',
    'drag topPillow -60 260, see bear sneezing': '',
  },
  LevelSorn17_306: {
    'type twoCount 8, see rings shown': 'tick won',
    'type twoCount 7, see rings hidden': 'cross lost',
  },
  LevelSorn17_307: {
    'drag cover 0 200, type total 9, see fox serving': 'tick won',
    'drag cover 0 200, type total 9, wait 0.1, tap 确定, wait 1, see forks at -60/-178': 'tick won',
    'type total 9, see noGuessing shown': 'cross lost',
    'drag cover 0 100, type total 9': 'cross lost',
    'drag cover 0 200, type total 8, see miscounted shown': 'cross lost',
    'drag cover 0 200, drag cover 0 -260, type total 9': 'cross lost',
  },
  LevelSorn17_308: {
    'type input 呈, see monkey amazed': 'tick won',
    'type input 王, see monkey laughing': 'cross lost',
  },
  LevelSorn17_309: {
    'drag magnifier by lens to ant, see girl cheering': 'tick won',
    'drag magnifier by lens to cake, see girl hungry': 'click cross lost',
    'tap magnifier': 'click cross lost',
    'tap telescope, see girl dizzy': 'click cross lost',
    'tap sunglasses, see girl inTheDark': 'click cross lost',
  },
  LevelSorn17_310: {
    'tap 3步, wait 1, see fridge full': 'click tick won',
    'tap 3步, wait 0.9, tap 3步, see fridge full': 'click tick won',
    'tap 装不下, see elephant crying': 'click cross lost',
    'tap 2步': 'click cross lost',
  },
  LevelSorn17_311: {
    'type stepCount 4, wait 1.1, see fridge withGiraffe, see elephant shown': 'tick won',
    'type stepCount 3, see sneeze shown': 'cross lost',
  },
  LevelSorn17_312: {
    'tap fridge, see ring shown, wait 0.5, see giraffe shown': 'click tick won',
    'tap 0/-245, see athletes present': 'click cross lost',
  },
  LevelSorn17_317: {
    'drag stick by tip via cat rabbit, wait 0.6, see airborne shown': 'tick won',
    'drag stick by tip to cat, drag stick by tip to rabbit': 'tick won',
    'drag stick 0 60, see cat disgusted': '',
    'tap cat, see cat scrubbing': 'click cross lost',
    'tap stick': 'click cross lost',
    'tap rocket, see noFuel shown': '',
  },
  LevelSorn17_318: {
    'drag sheet -60 0, see dad proud': 'tick won',
    'drag sheet -10 0, see dad furious': 'cross lost',
    'drag sheet 60 0, see excuse shown': 'cross lost',
    'tap dad, see dad furious': 'click cross lost',
    'tap 80/-100, see boy scared': 'click cross lost',
  },
  LevelSorn17_319: {
    'type feet 0, see triangle gleeful': 'tick won',
    'type feet 3, see triangle cross': 'cross lost',
  },
  LevelSorn17_320: {
    'tap 复印件, wait 0.6, see son shown': 'click tick won',
    'tap 小袁健, see dad scowling': 'click cross lost',
    'tap 不知道': 'click cross lost',
  },
};
