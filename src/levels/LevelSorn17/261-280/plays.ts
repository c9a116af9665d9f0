import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_261: {
    'tap strongman, wait 1.2, see elephant carrying': 'click tick won 2.6',
    'tap elephant, see elephant lifted, wait 2, see elephant at -126/-356': 'click cross lost',
    'tap bus, wait 0.4, tap strongman, wait 0.4, see bus at 145/-362': 'click cross lost click tick won 2.6',
    'tap weights.1, tap bar': 'click cross lost click cross lost',
    'drag strongman 0 300': '',
    // The street beside him.
    'tap 145/-200': '',
  },
  LevelSorn17_262: {
    'tap ring, see girl cheering': 'click tick won 2.4',
    'tap bigBoy, see bigBoy crying, see coin shown': 'click cross lost',
    'tap smallBoy, see smallBoy fanning': 'click cross lost',
    'drag bigBoy 0 200': 'click cross lost',
    'tap -85/150, see dinner amazed': 'click cross lost',
  },
  LevelSorn17_263: {
    'tap -106/-260': 'click cross lost',
    'drag smallCloud to bigCloud, see cat soaked': 'tick won 3',
    'drag bigCloud to smallCloud': '',
    'drag smallCloud to cat': 'cross lost',
    'tap lady, see whatCat shown': 'click cross lost',
    'tap cat, see cat innocent': 'click cross lost',
    'drag cat 110 0, see fishing shown, drag fish -100 0, see longLine shown': '',
    'tap bigCloud, see drizzle shown': 'click cross lost',
    'drag yarn to cat, see cat thankful, wait 2.1, see cat sneaking': '',
  },
  LevelSorn17_264: {
    'type hours 2, see rabbit cured, wait 2, see rabbit prescribing, see doctor sneezing': 'tick won 3',
    'type hours 3, see rabbit waiting': 'cross lost',
    'type hours 4, see rabbit sneezing': 'cross lost',
    'drag pills.2 to rabbit, see rabbit chewing': '',
    'drag pills.0 to doctor, see notMe shown': '',
    'tap doctor, see doctor puzzled, tap rabbit, see rabbit sneezing': '',
  },
  LevelSorn17_265: {
    'drag apple 0 -150, drag watermelon 0 150, drag pear 0 -150, tap pear': 'click tick won 2.4',
    'drag apple 0 -150, drag watermelon 0 150, drag pear 0 -150, drag pear 0 60': '',
    'drag pear 0 -150, see pear cut, tap pear': 'click cross lost',
    'tap apple, see apple whole': 'click cross lost',
    'drag apple 0 -150, drag watermelon 0 -150, drag pear 0 -150, tap apple': 'click cross lost',
    'drag apple 0 -90, drag apple 150 0, see apple whole, drag apple 0 100, see apple cut, see here shown': '',
    'tap farmer, see farmer shrugging': '',
    // The farmer's apron, above the watermelon.
    'tap 0/10, see farmer shrugging': '',
    // Beside the watermelon, and away from it.
    'drag 0/-30 0 130, see watermelon whole, drag 0/-30 0 -130, see watermelon cut': '',
  },
  LevelSorn17_266: {
    'drag 200/-100 -420 0, see room hidden, see boy studying, wait 2, see call envious': 'tick won 3',
    'drag -200/-100 200 0, see room shown, drag 0/100 200 0': 'tick won 3',
    'drag 200/-100 -250 0, see room shown': '',
    // The second swipe starts beside the room.
    'drag -60/120 to 165/170, drag -60/120 to 200/120, see room hidden': 'tick won 3',
    'tap -180/-240, see boy hiding': 'click cross lost',
    'tap boy, see boy hiding': 'click cross lost',
    'drag 200/-200 0 420, see room at 0/-40': '',
    'drag boy 200 0, see boy hiding': '',
  },
  LevelSorn17_267: {
    'tap monkey, wait 1.6, see monkey pig': 'click tick won 2.4',
    'tap prince, see prince offended': 'click cross lost',
    'tap 175/-290, see pilgrims weary': 'click cross lost',
  },
  LevelSorn17_268: {
    'drag 200/200 -420 0, see champion laughing, wait 0.8, see strike shown': 'tick won 2.5',
    'drag -200/200 400 0, drag 200/200 -420 0': 'tick won 2.5',
    'drag 200/200 -150 0, see champion alarmed': '',
    // Once she is in sight, she can be pulled herself.
    'drag 200/200 -150 0, drag 220/-200 -400 0': 'tick won 2.5',
    'tap -60/-200, see champion laughing': 'click cross lost',
    'drag 200/200 0 -400, see champion laughing': '',
    'tap 200/60, wait 0.1, see champion laughing, see taunt onlyShadow': '',
  },
  LevelSorn17_269: {
    'shake, see soda gushing, see crow drinking': 'tick won 2',
    'rub soda 6, see froth shown': 'click cross lost',
    'drag stones.0 to soda, see froth shown, see protest shown': 'cross lost',
    'tap soda': 'click cross lost',
    'tilt right, see froth shown, shake': 'tick won 2',
    'drag crow to soda, see crow dizzy': '',
  },
  LevelSorn17_270: {
    'drag password to safe, see safe open, wait 1.2, see safe begging': 'tick won 2.4',
    // Onto its forehead.
    'drag password to 0/50': 'tick won 2.4',
    'type input 密码, see safe disgusted': 'cross lost',
    // A guess from the notes.
    'drag -120/-345 to 0/-90, see remark fussy': '',
    'drag password 0 -150, wait 0.3, see password at 168/430': '',
  },
  LevelSorn17_271: {
    'hold skyWord 1.6, see bear asleep': 'click tick won 3',
    'hold skyWord 1.3, see bear shrugging': 'click cross lost',
    'press skyWord, pull skyWord 0 -200, wait 2, lift skyWord': '',
    'hold 0/250 1, see sun laughing': '',
    'press sun, wait 0.5, see sun at -110/170, see dodged shown, lift sun, hold skyWord 1.6, see moon at 100/220':
      'click tick won 3',
    'drag skyWord 0 -200, see bear shrugging': '',
  },
  LevelSorn17_272: {
    'tap wallet, see wallet empty': 'click tick won 2.4',
    'tap jogger, see protest shown': 'click cross lost',
    'tap gear.1': 'click cross lost',
  },
  LevelSorn17_273: {
    'type input 一叶知秋, see forest autumn, see bear asleep': 'tick won 3',
    'tap leaf, see leaf dizzy, tap bear, see bear grumpy': '',
    'type input 落叶知秋, see onlyOne shown, see bear grumpy': 'cross lost',
  },
  LevelSorn17_274: {
    'drag cow to bull, see cow calling, wait 1.1, see calf caught': 'tick won 2',
    'drag bull to cow': 'tick won 2',
    'drag bull -60 0, see bull waiting': '',
    'drag cow 0 -90': '',
    'tap cow, see cow mooing': 'click cross lost',
    'tap haystack, tap box': '',
    'tap barn, see faintMoo shown': '',
  },
  LevelSorn17_275: {
    'type hours 0, see phone full': 'tick won 2.4',
    'tap 确定': 'tick won 2.4',
    'tap grandma, see grandma insisting, tap phone, see phone overfed': '',
    'type hours 5, see phone overfed, see grandma insisting': 'cross lost',
  },
  LevelSorn17_276: {
    'type input ********, see signal online': 'tick won 2.6',
    'drag note 0 90, wait 0.5, see cook laughing': '',
    'type input *******': 'cross lost',
    'tap guest, see guest crying, tap cook, see cook laughing, see signal order': '',
    'type input 66668888, see signal booking, see cook answering': 'cross lost',
  },
  LevelSorn17_277: {
    'drag apple to -215/-270, see boy puzzled, wait 1, see apple inhabited': 'tick won 2.4',
    'drag apple to 215/-270, see kid puzzled': 'tick won 2.4',
    'drag apple to 0/190, see girl puzzled': 'tick won 2.4',
    'drag apple to -107/-20, see boy puzzled': 'tick won 2.4',
    // The rest of each head.
    'drag apple to -60/-90, see boy puzzled': 'tick won 2.4',
    'drag apple to -110/-110': 'tick won 2.4',
    'drag apple to 80/-90, see kid puzzled': 'tick won 2.4',
    'drag apple to 0/80': 'tick won 2.4',
    'drag apple to 0/-200, see girl staring': 'cross lost',
    // The grass beside the box.
    'drag apple to 0/-440, see box open': 'cross lost',
    'drag apple to girl, see girl staring': 'cross lost',
    // Her arm, beside his head, and her cheek above it.
    'drag apple to -45/-40': 'cross lost',
    'drag apple to -60/0': 'cross lost',
    'drag apple to 150/50': 'cross lost',
    // In the air beside her hair.
    'drag apple to 110/160': 'cross lost',
    'drag apple to box, see box shut, see girl puzzled, wait 1.6, see box open': 'cross lost',
    'drag apple to 180/280': 'cross lost',
  },
  LevelSorn17_278: {
    'type tiles 草莓, see sheep chewing': 'click click tick won 2.6',
    'tap 莓, tap 草, see sheep puzzled': 'click click cross lost',
    'tap tiles.3, tap tiles.3, tap tiles.6, wait 0.4, type tiles 草莓':
      'click click cross lost click click tick won 2.6',
  },
  LevelSorn17_279: {
    'tap fanSwitch, see dog blowing, tap socketSwitch, see dog cool, wait 0.7, see visitor shown, see wind shown':
      'click click tick won 2.2',
    'tap socketSwitch, tap socketSwitch, tap fanSwitch, see socketSwitch off': 'click click click',
    'tap -112/-34, see dog hopeful, wait 1.2, see dog hot, see wind hidden': 'click cross lost',
    'tap sun, see sun laughing, tap plug, see dog puzzled': '',
    'tap remote, see hotter shown, see sun laughing': 'click',
  },
  LevelSorn17_280: {
    'drag thief via 110/-300 110/-100 110/-300 110/-100 110/-300, wait 0.2, see money shown, wait 1, see remark enough':
      'click tick won 2.2',
    'drag thief via 110/-300 110/-100 110/-300 110/-100, wait 0.6, see thief shrugging': 'cross lost',
    'drag 110/-150 to 110/200, see remark isThatAll': 'cross lost',
    'tap thief, see thief shrugging': 'click cross lost',
    'tap officer': 'click cross lost',
    'tap 205/-345, see clink shown, wait 1, see trinkets.0 shown, see trinkets.1 hidden': '',
    'tap 205/-345 4, wait 0.6, see trinkets.2 shown, see money hidden': '',
    'tap 205/-345 4, wait 0.9, drag trinkets.0 to officer, see trinkets.0 hidden, tap 205/-345': 'tick won 2.2',
  },
};
