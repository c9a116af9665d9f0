import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_28: {
    'drag boyEyes 30 0, drag girlEyes -30 0, see mood laughing, wait 1, see cat shown': 'tick won 2.2',
    'drag girlEyes -30 0, drag boyEyes 30 0': 'tick won 2.2',
    'drag boyEyes 30 0, see mood heLaughs, see remark itsACat': '',
    'tap girlEyes, see remark whereShe': 'click cross lost',
    'drag phoneGrip -120 -30, see mood sheGrumbles, drag phoneGrip 120 30': 'click click',
    'tap -110/230': 'click cross lost',
    'tap -95/0': 'click cross lost',
    'drag boyEyes 0 -40, drag girlEyes 0 -40': '',
  },
  LevelSorn7_29: {
    'drag straw to carton, wait 0.5, see milk shown, wait 1.2, see sign atWork': 'won 2.8 tick',
    'drag carton to straw': '',
    'tap carton, see carton bulging': 'click cross lost',
    'pinch carton 90 40, see complaint shown': '',
    'drag straw to guest': 'click cross lost',
    'drag straw to bowl': 'click cross lost',
    'drag straw to bottle': 'click cross lost',
    'tap cow, see cow giggling': 'click cross lost',
    'drag sign 60 0, see sign at -205/-75': 'click cross lost',
    'drag bottle to guest': 'click cross lost',
    'drag cow 0 -60, see cow giggling': '',
    'tap bowl': 'click cross lost',
    'drag bowl to cow, see cow refusing, see bowl at 50/-310': '',
  },
  LevelSorn7_30: {
    'drag fishBone to bin, drag can to bin, drag standee to bin, see woman happy, wait 1.9, see leftOut shown':
      'tick won 2.6',
    'drag fishBone to bin, drag can to bin': '',
    'drag money to bin': 'click cross lost',
    'drag fishBone 0 -40': 'click cross lost',
    'drag standee 0 150': 'click cross lost',
    'drag standee to door': 'click cross lost',
    // In front of the woman, his base beside the bin.
    'drag standee -150 0': 'click cross lost',
    'drag fishBone to bin, drag can to bin, drag standee to woman': 'click cross lost',
    'tap woman': 'click cross lost',
    'shake, see door hidden': '',
    'drag bin to fishBone, wait 0.3, see fishBone shown': '',
  },
  LevelSorn7_31: {
    'tap mooncake, tap rabbit, tap moon, wait 1.4, see cat exposed': 'click click tick won 2.6',
    'drag moon to actress, drag rabbit to actress, drag mooncake to actress': 'click click tick won 2.6',
    'tap dumplings, see remark dumplings': 'cross lost',
    'tap sunlight, see actress startled, tap moon, tap rabbit, tap mooncake': 'cross lost click click tick won 2.6',
    'tap mooncake, tap dog, tap takeOff, see mooncake at -190/-180': 'click cross lost',
    'tap actress': 'click cross lost',
    'tap cat, see cat exposed': 'cross lost',
  },
  LevelSorn7_32: {
    'drag moon 0 -200, tap sun, wait 0.6, see sun hit, wait 0.8, see fairy feasting': 'click tick won 2.2',
    'drag archer to 122/232': '',
    'tap 122/232': 'tick won 2.2',
    'drag moon to mooncake, see moon munching, see mooncake bitten': '',
    'tap archer': 'click cross lost',
    'tap 220/222': 'click tick won 2.2',
    'tap moon': 'click cross lost',
    // The bare sky at its lower left.
    'tap 10/110': 'click cross lost',
    'tap mooncake, see archer puzzled': 'click cross lost',
    'tap fairy, see heart shown': 'click cross lost',
  },
  LevelSorn7_33: {
    'drag bucket to earth, wait 0.2, drag bucket to fairy, see fairy bathed, wait 1.5, see puzzled shown':
      'tick won 2.4',
    'drag bucket to fairy': 'click cross lost',
    // On her head.
    'drag bucket to 0/110': 'click cross lost',
    'drag bucket via earth fairy': 'click cross lost',
    'drag bucket to earth, see splash shown, wait 0.2, drag bucket to earth': 'click cross lost',
    'drag bucket to earth, wait 0.2, drag bucket to cloth': 'click cross lost',
    'drag bucket to earth, wait 0.2, drag bucket to 60/-290': 'click cross lost',
    'drag bucket to earth, wait 0.2, drag bucket to 144/71': 'tick won 2.4',
    'drag bucket to earth, wait 0.2, drag bucket to bathtub': 'tick won 2.4',
    'drag bucket to earth, wait 0.2, drag bucket to 0/225': 'tick won 2.4',
    // Its left half.
    'drag bucket to earth, wait 0.2, drag bucket to 96/220': 'click cross lost',
    'drag bucket to -12/255, see splash shown': '',
    'drag cloth to fairy': 'click cross lost',
    'tap earth': 'click cross lost',
    'drag -60/-120 via -160/-40 -165/20, see rabbit.paw overNose': 'click cross lost',
    'drag earth to fairy, drag 80/-190 to earth, tap 0/85, tap 5/-70': '',
  },
  LevelSorn7_34: {
    'drag torch to astronaut, wait 0.5, see moon lit, see welcome shown, wait 1.6, see saucer delivering': 'tick won 3',
    'tap torch, see request shown': 'click cross lost',
    'drag torch to fairy, see request shown': 'click cross lost',
    'drag question 60 0, see question at -60/145': 'click cross lost',
    'tap 130/0, drag torch to astronaut, wait 1, see question hidden': 'click cross lost tick won 3',
    'tap astronaut': 'click cross lost',
    'drag rock to astronaut': 'click cross lost',
    'drag astronaut to torch, see request shown': '',
    // His chin.
    'drag torch to -190/-60': 'click cross lost',
    'drag 130/0 to astronaut, see request shown': '',
    'drag saucer to fairy, see onlyCows shown': 'click cross lost',
  },
  LevelSorn7_35: {
    'rub rabbit on mud 14, see rabbit muddy, wait 1.1, see rabbit asking': 'tick won 2.6',
    'rub rabbit on mud 8, wait 0.7, see request shown, see rabbit at 0/-320, rub rabbit on mud 8': '',
    'tap rabbit': 'click cross lost',
    'tap fairy': 'click cross lost',
    'drag mooncake to mud': 'click cross lost',
  },
  LevelSorn7_36: {
    'tap lastCharacter': 'click tick won',
    'tap lastCharacter, wait 0.9, tap sun, wait 0.2, see sun at -66/275': 'click tick won',
    'drag mooncakes.0 to face, drag mooncakes.1 to face, drag mooncakes.2 to face, wait 1, see fairy full': '',
    'drag sun to moon, see moon asleep, see sum asked, see eclipse shown': 'click cross lost',
    'drag mooncakes.0 0 100': 'click cross lost',
    'drag lastCharacter 0 -100': '',
    'tap dusk, see sum onlyMe': '',
    'tap fairy': 'click cross lost',
  },
  LevelSorn7_37: {
    'drag sausages.0 to belly, drag sausages.1 to belly, see bear proud, wait 1.2, see bear tempted': 'tick won 2.4',
    'drag sausages.0 to belly': '',
    'drag sausages.0 to 0/60': 'click cross lost',
    'drag sausages.0 to belly, drag sausages.0 to egg, drag sausages.1 to belly': 'click cross lost',
    'drag dumbbell to bear, see bear panting': 'click cross lost',
    'drag weighing to feet, wait 0.5, see weighing used': '',
    // Beside the feet.
    'drag weighing 0 150': 'click cross lost',
  },
  LevelSorn7_38: {
    'rub clothesCheckNode on oil 18, see duster coat, wait 2.2, see passenger inCoat': 'tick won 3.3',
    'rub clothesCheckNode on oil 8, wait 0.7, see remark rubMore, see clothesCheckNode at -6/120, rub clothesCheckNode on oil 8':
      '',
    'tap clothesCheckNode, wait 0.6, see remark dripping': 'click cross lost',
    'shake, see oil lake, rub clothesCheckNode on oil 18, see duster both': 'tick won 3.3',
    'press clothesCheckNode, shake, see oil puddle, pull clothesCheckNode 0 50, lift clothesCheckNode, shake, see oil lake':
      '',
    // In the air above the oil.
    'rub clothesCheckNode on 60/-178 18': '',
    'rub oil 8, see remark noCloth': '',
    'tap 180/300': 'click cross lost',
    'drag passenger to oil, see passengerSays notMop': '',
  },
  LevelSorn7_39: {
    'drag lipstick to slots.0, drag rouge to slots.1, drag eyeShadow to slots.2, drag powder to slots.3, tap bt, wait 1.5, see mum shown':
      'click tick won 2.6',
    'drag powder to slots.0, drag eyeShadow to slots.1, drag rouge to slots.2, drag lipstick to slots.3, tap bt, see girl pouting':
      'click cross lost',
    'drag lipstick to slots.0, drag rouge to slots.1, drag eyeShadow to slots.2, tap bt': 'click cross lost',
    'rub girl 12, see face shown': '',
    'tap girl, see girl tickled': 'click cross lost',
    'tap lipstick, tap rouge, tap eyeShadow, tap powder, tap bt': 'click cross lost',
  },
  LevelSorn7_40: {
    'drag spareArrows.0 to bow, drag spareArrows.1 to bow, drag spareArrows.2 to bow, drag spareArrows.3 to bow, drag spareArrows.4 to bow, drag spareArrows.5 to bow, drag spareArrows.6 to bow, drag spareArrows.7 to bow, wait 0.3, see fullBow shown, tap bow, wait 0.5, see suns.0 hit, wait 1.5, see suns.8 sulking':
      'won 3.4 tick',
    'drag spareArrows.0 to bow, drag spareArrows.1 to bow, drag spareArrows.2 to bow, drag spareArrows.3 to bow, drag spareArrows.4 to bow, drag spareArrows.5 to bow, drag spareArrows.6 to bow, drag spareArrows.7 to bow, drag fairy to bow, tap bow, wait 1.4, see moon withFairy':
      'won 3.4 tick',
    'tap bow, wait 0.6, see suns.0 hidden, see suns.1 laughing, wait 1, see suns.0 shown': 'cross lost',
    'drag spareArrows.0 to bow, tap bow': 'cross lost cross lost',
    // The archer himself: he is no bow.
    'tap -180/-150, see archer puzzled': '',
    'tap -150/-50, see archer puzzled': '',
    'drag spareArrows.0 to -200/-150': 'click cross lost',
    // Only the bow waits until the arrow is back.
    'tap bow, tap bow, tap suns.5': 'click cross lost cross lost',
    // An arrow that is loaded after a shot stays for the next one.
    'tap bow, wait 0.6, drag spareArrows.0 to bow, wait 1.2, tap bow': 'cross lost cross lost cross lost',
    'drag spareArrows.0 to suns.0': 'click cross lost',
    'drag spareArrows.3 0 60': 'click cross lost',
    'drag fairy 0 60': 'click cross lost',
    'tap suns.0': 'click cross lost',
  },
};
