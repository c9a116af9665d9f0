import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_28: {
    'drag boyEyes 30 0, drag girlEyes -30 0, see people laughing': 'tick won',
    'drag girlEyes -30 0, drag boyEyes 30 0': 'tick won',
    'drag boyEyes 30 0': '',
    'tap girlEyes': 'click cross lost',
    'drag phoneGrip -120 -30, see people grumbling': 'click',
    'tap -110/230': 'click cross lost',
  },
  LevelSorn7_29: {
    'drag straw to carton, wait 0.5, see milk shown': 'won 1.8 tick',
    'tap carton, see carton bulging': 'click cross lost',
    'pinch carton 90 40, see complaint shown': '',
    'drag straw to guest': 'click cross lost',
    'tap cow, see cow giggling': 'click cross lost',
    'drag sign 60 0, see sign at -205/-75': 'click cross lost',
    'drag bottle to guest': 'click cross lost',
  },
  LevelSorn7_30: {
    'drag fishBone to bin, drag can to bin, drag standee to bin, see woman happy': 'tick won',
    'drag fishBone to bin, drag can to bin': '',
    'drag money to bin': 'click cross lost',
    'drag fishBone 0 -40': 'click cross lost',
    'drag standee 0 150': 'click cross lost',
    'tap woman': 'click cross lost',
    'shake, see door hidden': '',
  },
  LevelSorn7_31: {
    'tap mooncake, tap rabbit, tap moon': 'cross lost cross lost tick won 1.8',
    'tap dumplings, see remark doubt': 'cross lost',
    'tap rabbit, see remark praise': 'cross lost',
    'tap mooncake, tap dog, tap takeOff, see mooncake at -190/-180': 'cross lost cross lost',
    'tap actress': 'click cross lost',
  },
  LevelSorn7_32: {
    'drag moon 0 -200, tap sun, see sun hit': 'click tick won',
    'tap 220/222': 'click tick won',
    'tap moon': 'click cross lost',
    'tap mooncake, see archer puzzled': 'click cross lost',
    'tap fairy, see heart shown': 'click cross lost',
  },
  LevelSorn7_33: {
    'drag bucket to earth, wait 0.2, drag bucket to fairy, see fairy bathed': 'tick won',
    'drag bucket to fairy': 'click cross lost',
    'drag bucket to earth, wait 0.2, drag bucket to earth': 'click cross lost',
    'drag cloth to fairy': 'click cross lost',
    'tap earth': 'click cross lost',
    'drag -60/-120 via -160/-40 -165/20, see rabbit.paw overNose': 'click cross lost',
  },
  LevelSorn7_34: {
    'drag torch to astronaut, wait 0.5, see moon lit': 'tick won 1.8',
    'drag torch 150 60, see request shown': 'click cross lost',
    'drag question 60 0, see question at -60/145': 'click cross lost',
    'tap fairy': 'click cross lost',
    'drag rock to astronaut': 'click cross lost',
    'tap fairy, drag torch to astronaut, wait 1, see question hidden': 'click cross lost tick won 1.8',
  },
  LevelSorn7_35: {
    'rub rabbit on mud 18, see rabbit grey': 'tick won 1.8',
    'rub rabbit on mud 8, wait 0.2, see rabbit at 0/-320, see request shown': '',
    'tap fairy': 'click cross lost',
    'drag mooncake to mud': 'click cross lost',
    'tap rabbit': 'click cross lost',
  },
  LevelSorn7_36: {
    'tap lastCharacter': 'click tick won',
    'tap lastCharacter, wait 0.9, tap sun, wait 0.2, see sun at -66/275': 'click tick won',
    'drag mooncakes.0 to face, drag mooncakes.1 to face, drag mooncakes.2 to face, wait 1, see fairy full': '',
    'drag sun to moon, see moon asleep': 'click cross lost',
    'drag mooncakes.0 0 100': 'click cross lost',
    'drag lastCharacter 0 -100': '',
    'tap fairy': 'click cross lost',
  },
  LevelSorn7_37: {
    'drag sausages.0 to belly, drag sausages.1 to belly, see bear proud': 'tick won',
    'drag sausages.0 to belly': '',
    'drag sausages.0 to belly, drag sausages.0 to egg, drag sausages.1 to belly': 'click cross lost',
    'drag dumbbell to bear, see bear panting': 'click cross lost',
    'drag weighing to feet, wait 0.5, see weighing used': '',
  },
  LevelSorn7_38: {
    'rub clothesCheckNode on oil 18, see duster coat': 'tick won',
    'rub clothesCheckNode on oil 6, see remark onlyCovered, wait 0.3, see clothesCheckNode at -85/-72': '',
    'shake, see oil lake, rub clothesCheckNode on oil 18, see duster both': 'tick won',
    'press clothesCheckNode, shake, see oil puddle, pull clothesCheckNode 0 50, lift clothesCheckNode, shake, see oil lake':
      '',
    'rub oil 8, see remark noCloth': '',
    'tap clothesCheckNode': 'click cross lost',
    'tap 180/300': 'click cross lost',
  },
  LevelSorn7_39: {
    'drag lipstick to slots.0, drag rouge to slots.1, drag eyeShadow to slots.2, drag powder to slots.3, tap bt':
      'click tick won',
    'drag powder to slots.0, drag eyeShadow to slots.1, drag rouge to slots.2, drag lipstick to slots.3, tap bt, see girl pouting':
      'click cross lost',
    'drag lipstick to slots.0, drag rouge to slots.1, drag eyeShadow to slots.2, tap bt': 'click cross lost',
    'rub girl 12, see face shown': '',
    'tap girl': 'click cross lost',
  },
  LevelSorn7_40: {
    'drag spareArrows.0 to bow, drag spareArrows.1 to bow, drag spareArrows.2 to bow, drag spareArrows.3 to bow, drag spareArrows.4 to bow, drag spareArrows.5 to bow, drag spareArrows.6 to bow, drag spareArrows.7 to bow, tap bow':
      'won 2.2 tick',
    'drag spareArrows.0 to bow, drag spareArrows.1 to bow, drag spareArrows.2 to bow, drag spareArrows.3 to bow, drag spareArrows.4 to bow, drag spareArrows.5 to bow, drag spareArrows.6 to bow, drag spareArrows.7 to bow, drag fairy to bow, tap bow, wait 0.6, see moon withFairy':
      'won 2.2 tick',
    'tap bow, wait 0.6, see suns.0 hidden, see suns.1 laughing, wait 1, see suns.0 shown': 'cross lost',
    'drag spareArrows.0 to bow, tap -130/-150': 'cross lost cross lost',
    'drag spareArrows.0 to suns.0': 'click cross lost',
    'drag spareArrows.5 0 40': 'click cross lost',
    'drag fairy -40 0': 'click cross lost',
    'tap suns.0': 'click cross lost',
  },
};
