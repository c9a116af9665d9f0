import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_261: {
    'tap strongman': 'click tick won',
    'tap elephant, see elephant lifted, wait 2, see elephant at -126/-356': 'click cross lost',
    'tap bus, wait 0.4, tap strongman, wait 0.4, see bus at 145/-362': 'click cross lost click tick won',
    'tap weights.1': 'click cross lost',
  },
  LevelSorn17_262: {
    'tap ring, see girl cheering': 'click tick won',
    'tap bigBoy, see bigBoy crying, see coin shown': 'click cross lost',
    'tap -85/150': 'click cross lost',
  },
  LevelSorn17_263: {
    'drag smallCloud to bigCloud, see cat soaked': 'tick won',
    'drag bigCloud to smallCloud, see cat soaked': 'tick won',
    'drag smallCloud to cat': 'cross lost',
    'tap lady, see whatCat shown': 'click cross lost',
    'tap cat, see cat innocent': 'click cross lost',
    'drag cat 110 0, see fishing shown, drag fish -100 0, see longLine shown': '',
    'tap bigCloud, see drizzle shown': 'click cross lost',
  },
  LevelSorn17_264: {
    'type hours 2, see rabbit cured': 'tick won',
    'type hours 3, see rabbit sneezing': 'cross lost',
  },
  LevelSorn17_265: {
    'drag apple 0 -150, drag watermelon 0 150, drag pear 0 -150, tap pear': 'click tick won',
    'drag pear 0 -150, see pear cut, tap pear': 'click cross lost',
    'drag apple 0 -150, drag watermelon 0 -150, drag pear 0 -150, tap apple': 'click cross lost',
    'drag apple 0 -90, drag apple 150 0, see apple whole, drag apple 0 -100, see apple cut, see here shown': '',
  },
  LevelSorn17_266: {
    'drag 200/-100 -420 0, see room hidden, see boy studying': 'tick won',
    'drag -200/-100 200 0, see room shown, drag 0/100 200 0': 'tick won',
    'drag 200/-100 -250 0, see room shown': '',
    'tap -180/-240, see boy hiding': 'click cross lost',
    'tap boy, see boy hiding': 'click cross lost',
    'drag 200/-200 0 420, see boy studying': 'tick won',
    'drag boy 200 0, see boy hiding': '',
  },
  LevelSorn17_267: {
    'tap monkey, wait 1, see monkey prince': 'click tick won',
    'tap prince, see prince offended': 'click cross lost',
    'tap 175/-290, see pilgrims weary': 'click cross lost',
  },
  LevelSorn17_268: {
    'drag 200/200 -420 0, see champion laughing, wait 0.8, see strike shown': 'tick won',
    'drag -200/200 400 0, drag 200/200 -420 0': 'tick won',
    'drag 200/200 -150 0, see champion alarmed': '',
    // Once she is in sight, she can be pulled herself.
    'drag 200/200 -150 0, drag 220/-200 -400 0': 'tick won',
    'tap -60/-200, see champion laughing': 'click cross lost',
    'press -60/-200, pull -60/-200 300 0, lift -60/-200, press -60/-200, pull -60/-200 300 0, wait 1': 'tick won',
    'drag 200/200 0 -400, see champion laughing': '',
  },
  LevelSorn17_269: {
    'shake, see soda gushing, see crow drinking': 'tick won',
    'drag stones.0 to soda, see froth shown': 'cross lost',
    'tap soda': 'click cross lost',
  },
  LevelSorn17_270: {
    'drag password to lock, see safe open': 'tick won',
    'drag password to 0/-170': 'tick won',
    'type input 密码, see safe disgusted': 'cross lost',
    'drag password 0 -150, wait 0.3, see password at 176/430': '',
  },
  LevelSorn17_271: {
    'hold skyWord 1.6, see bear asleep': 'click tick won',
    'hold skyWord 1.6, hold skyWord 0.3, see sun worried': 'click tick won',
    'hold skyWord 1.3, see bear shrugging': '',
    'press skyWord, pull skyWord 0 -200, wait 2, lift skyWord': '',
    'hold 0/250 1, see sun laughing': '',
    'press sun, wait 0.5, see sun at -110/170, see dodged shown': '',
  },
  LevelSorn17_272: {
    'tap wallet, see wallet empty': 'click tick won',
    'tap jogger, see protest shown': 'click cross lost',
    'tap gear.1': 'click cross lost',
    'tap gear.1, wait 0.1, tap wallet, wait 1, see banknotes.1 at 20/-212': 'click cross lost click tick won',
    'drag wallet to jogger, see wallet empty': 'click tick won',
  },
  LevelSorn17_273: {
    'type input 一叶知秋, see forest autumn': 'tick won',
    'type input 落叶知秋, see onlyOne shown': 'cross lost',
  },
  LevelSorn17_274: {
    'drag cow to bull, see cow calling': 'tick won',
    'drag bull to cow': 'tick won',
    'drag bull -60 0, see bull waiting': '',
    'tap cow, see cow mooing': 'click cross lost',
    'tap cow+bull, see cow calling': 'tick won',
    'tap cow, tap bull, see bull calling': 'click cross lost tick won',
    'tap cow, wait 2.5, tap bull': 'click cross lost click cross lost',
    'tap haystack, tap box': '',
  },
  LevelSorn17_275: {
    'type hours 0, see phone full': 'tick won',
    'type hours 5, see phone overfed, see grandma insisting': 'cross lost',
  },
  LevelSorn17_276: {
    'type input ********, see signal online': 'tick won',
    'type input *******': 'cross lost',
    'type input 66668888, see guest crying': 'cross lost',
  },
  LevelSorn17_277: {
    'drag apple to -215/-270, see boy puzzled': 'tick won',
    'drag apple to 215/-270, see kid puzzled': 'tick won',
    'drag apple to 0/190, see girl puzzled': 'tick won',
    'drag apple to 150/50, see girl puzzled': 'tick won',
    'drag apple to -107/-20, see boy puzzled': 'tick won',
    'drag apple to 0/-200, see girl staring': 'cross lost',
    'drag apple to 180/280': 'cross lost',
  },
  LevelSorn17_278: {
    'type tiles 草莓, see sheep chewing': 'click click tick won',
    'tap 莓, tap 草, see sheep puzzled': 'click click cross lost',
    'tap tiles.3, tap tiles.3, tap tiles.6, wait 0.4, type tiles 草莓': 'click click cross lost click click tick won',
  },
  LevelSorn17_279: {
    'tap fanSwitch, see dog blowing, tap socketSwitch, see dog cool, wait 0.7, see visitor shown':
      'click click tick won 2.2',
    'tap socketSwitch, tap socketSwitch, tap fanSwitch, see socketSwitch off': 'click click click',
    'tap -112/-34, see dog hopeful, wait 1.2, see dog hot, see wind hidden': 'click cross lost',
    'tap sun, see sun laughing': '',
  },
  LevelSorn17_280: {
    'drag thief via 110/-300 110/-100 110/-300 110/-100 110/-300, wait 0.2, see money shown': 'click tick won',
    'drag thief 0 150, wait 1, see trinkets.0 shown, see trinkets.1 hidden, see money hidden': 'click',
    'tap 205/-345, wait 1, tap 205/-345, wait 1, tap 205/-345, wait 1, tap 205/-345, wait 1.2, see money shown':
      'tick won',
    'drag thief to officer': 'cross lost',
    'tap thief, see thief shrugging': 'click cross lost',
    'tap officer': 'click cross lost',
    'tap 205/-345, see clink shown': '',
  },
};
