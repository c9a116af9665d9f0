import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_301: {
    'drag can to recycle, drag bag to recycle, drag carton to recycle, see recycle full, wait 2.5, see question refused':
      'tick won 3.4',
    'drag can to recycle, drag bag to recycle, wait 0.3, see bag hidden': '',
    'drag can to dustbin, see cat angry': 'cross lost',
    // The foot of the screen.
    'drag can to 58/32': 'cross lost',
    'tap recycle': 'click cross lost',
    // The cat's ears, above the dustbin.
    'tap -135/0, see cat angry': '',
    'tap bag': 'click cross lost',
  },
  LevelSorn17_302: {
    'drag exhaust 300 0, wait 0.3, tap depart, wait 1, see postcard shown': 'click tick won 3',
    'tap depart, wait 0.6, see car lost, see car at 0/-190': 'click cross lost',
    'drag exhaust 120 0, wait 0.3, tap depart': 'click cross lost',
    'drag exhaust 300 0, wait 0.3, drag exhaust -300 0, wait 0.3, tap depart': 'click cross lost',
    'press exhaust, tap depart, lift exhaust': '',
    'tap depart, tap beijing': 'click cross lost',
    'tap depart, tap depart': 'click cross lost',
    'drag beijing to shanghai, see remark sameRoad': '',
    'drag car -100 0, see remark forwards, wait 1, see car at 0/-190': '',
    'drag car -100 0, tap depart': 'click cross lost',
  },
  LevelSorn17_303: {
    'pinch wearer 300 170, see head tickled, wait 1.8, see wearer at 0/-45': 'tick won 2.6',
    'pinch wearer 300 200, see head squeezed': '',
    'drag -170/0 90 0, drag 170/0 -90 0, see head hot': '',
    // One finger rests while the other squeezes.
    'press -150/0, press 150/0, pull 150/0 -60 0, lift 150/0, lift -150/0, tap wearer': 'click cross lost',
    'tap wearer': 'click cross lost',
    // The wall beside him.
    'tap 225/230': '',
    'drag wearer 0 90, see doorIsOpen shown': '',
    'drag 165/2 90 60, see feathers shown': '',
    'drag latchkey to wearer, see head hot': 'cross lost',
  },
  LevelSorn17_304: {
    'drag leftWord to rightWord, see people pleased': 'tick won 2.6',
    'drag 55/428 to 215/428': 'tick won 2.6',
    'drag leftWord 90 0': '',
    // Just below the other word.
    'drag 55/428 to 215/388': 'tick won 2.6',
    'drag rightWord to leftWord': 'tick won 2.6',
    'drag leftWord to people, tap rightWord': '',
    'drag people 90 0, see people stubborn': 'click cross lost',
    'tilt over, see wordsToo shown': '',
    'tilt over 1, drag leftWord to rightWord, see wordsToo hidden': 'tick won 2.6',
  },
  LevelSorn17_305: {
    'tap girl, see bear awake': 'click tick won 2.8',
    'tap girlTag': 'click tick won 2.8',
    'tap pile, see bear sneezing, wait 1, see bear asleep': 'click cross lost',
    'tap pile, tap girl, wait 1, see bear awake, see girl cheering': 'click cross lost click tick won 2.8',
    'tap 0/-340': 'click cross lost',
    // The end of the beam, above the girl.
    'tap -125/268': 'click cross lost',
    'drag pile 0 150, see bear sneezing': '',
    'drag pile 0 -60': 'click cross lost',
    // From a pan to the post.
    'drag 35/-91 -30 100': 'click cross lost',
  },
  LevelSorn17_306: {
    'type twoCount 8, see rings shown': 'tick won 2.8',
    'type twoCount 7, see rings hidden, see oneShort shown': 'cross lost',
    'tap sleeper, see sleeper yawning': '',
  },
  LevelSorn17_307: {
    'drag cover 0 200, type total 9, wait 1.5, see flownAway shown, see fox amazed': 'tick won 2.8',
    'type total 9, see noGuessing shown': 'cross lost',
    'drag cover 0 100, type total 9': 'cross lost',
    'drag cover 0 200, type total 8, see miscounted shown': 'cross lost',
    'drag cover 0 200, tap ladybird': 'click',
    'drag cover 0 200, drag cover 0 -260, type total 9': 'cross lost',
  },
  LevelSorn17_308: {
    'type input 呈, see monkey amazed, wait 1.3, see askew shown': 'tick won 2.3',
    'type input 王, see monkey laughing': 'cross lost',
  },
  LevelSorn17_309: {
    'drag magnifier by lens to ant, see girl cheering': 'tick won 2.8',
    'drag magnifier by lens to cake, see girl hungry': 'click cross lost',
    'tap spider, see eightLegs shown': '',
    'tap magnifier': 'click cross lost',
    'tap telescope, see girl dizzy': 'click cross lost',
    'tap sunglasses, see girl inTheDark': 'click cross lost',
    'tap 102/-88, see tooSmall shown': '',
  },
  LevelSorn17_310: {
    'tap 3步, wait 1.7, see fridge full, see moving shown, wait 0.7, see fridge running': 'click tick won 3.4',
    'tap 3步, wait 0.9, tap 3步, see fridge full': 'click tick won 3.4',
    'tap 装不下, see elephant crying': 'click cross lost',
    'tap 2步': 'click cross lost',
  },
  LevelSorn17_311: {
    'type stepCount 4, wait 1.1, see fridge withGiraffe, see elephant shown': 'tick won 2',
    'see fridge shut, type stepCount 3, see sneeze shown, see fridge withElephant': 'cross lost',
    'tap fridge, see fridge withElephant': '',
    'drag giraffe to fridge, see taken shown, wait 0.3, see giraffe at -120/-15': '',
  },
  LevelSorn17_312: {
    'tap fridge, see ring shown, wait 0.5, see giraffe shown': 'click tick won 2.8',
    'tap 0/-245, see athletes amazed': 'click cross lost',
    'tap snailBush, see late shown': 'click cross lost',
    'drag snailBush 0 -90, see late shown': 'click cross lost',
  },
  LevelSorn17_317: {
    'drag stick by tip via cat rabbit, wait 0.6, see airborne shown': 'tick won 3.5',
    'drag stick by tip to cat, drag stick by tip to rabbit, wait 3, see airborne aghast': 'tick won 3.5',
    'drag stick 0 60, see cat disgusted': '',
    'tap cat, see cat scrubbing': 'click cross lost',
    'tap stick': 'click cross lost',
    'tap rocket, see noFuel shown': '',
    'drag cat to stick': '',
    'drag cat to rocket, see noFuel shown': '',
    'drag rocket to cat, see noFuel shown': '',
  },
  LevelSorn17_318: {
    'drag sheet -60 0, see dad proud': 'tick won 2.4',
    'drag sheet -10 0, see dad furious, see remark covered': 'cross lost',
    'drag sheet 60 0, see remark tearing': 'cross lost',
    // The sheet under the finger takes the touch.
    'drag 5/-240 0 90, see dad furious': 'cross lost',
    'drag crayon to 170/-250, see lateOne shown, see outcry one, wait 2.1, see outcry zero': '',
    'drag crayon to hand, see remark noRoom, see lateOne hidden': '',
    'tap dad, see dad furious': 'click cross lost',
    'tap 80/-100, see boy scared': 'click cross lost',
  },
  LevelSorn17_319: {
    'type feet 0, see triangle gleeful': 'tick won 2.9',
    'type feet 3, see triangle cross': 'cross lost',
    'drag shoes to triangle, see triangle cross, see offer wrongSize': '',
  },
  LevelSorn17_320: {
    'tap 复印件, wait 0.6, see son shown': 'click tick won 2.6',
    'tap 小袁健, see dad scowling, wait 2.1, see remark hinting': 'click cross lost',
    'tap 不知道': 'click cross lost',
  },
};
