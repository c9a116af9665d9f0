import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_21: {
    'drag rose to seats, wait 0.6, see couple inLove, see rose at seats': 'tick won 2',
    'drag tulip to -100/-60': 'tick won 2',
    'drag sunflower -80 0': 'cross lost',
    'tap 100/-200, see couple cross': 'cross lost',
    'tap sign, see sign farther': 'cross lost',
  },
  LevelKa9_22: {
    'drag target to 150/-30, tap archer, see archer proud, see owl amused': 'tick won 1.55',
    'tap archer, tap archer, see arrow shown, wait 0.6, see arrow hidden': 'cross lost',
    'drag target to 150/90, tap archer, wait 0.6, drag target to 130/0, tap archer': 'cross lost tick won 1.55',
  },
  LevelKa9_23: {
    'drag grandpa to grandma, see grandma glad': 'tick won 1.55',
    'drag grandma -150 0': 'tick won 1.55',
    'drag grandpa 40 0': 'cross lost',
    'drag present to grandma, see grandma fuming': '',
  },
  LevelKa9_24: {
    'type input 右, see pig fed': 'tick won 1.55',
    'type input 左右': 'tick won 1.55',
    'type input 左上': '',
    'tap 0/185, see pig muddy': 'cross lost',
    'tap arrow, see pig muddy, see complaint reading, type input 右, see pig fed': 'tick won 1.55',
  },
  LevelKa9_25: {
    'rub pen 60, see cat splashed': 'tick won',
    'rub pen 10, see blots.0 shown, see restOfText hidden': '',
    'tap paper': 'cross lost',
    'drag pen to paper, see stuck shown': '',
    'tap inkwell, see cat cross': '',
  },
  LevelKa9_26: {
    'tap latch, see umbrella insideOut, wait 0.5, tap latch, see umbrella open, see rain parted': 'tick won',
    'tap latch, wait 0.25, tap latch, tap latch, wait 0.6, see frog at 145/-370': 'tick won',
    'tap latch, wait 1, tap bowl, see umbrella open': 'tick won',
    'tap canopy, see umbrella furled': '',
    'drag canopy -120 0, see umbrella insideOut, wait 0.5, tap bowl, see umbrella open': 'tick won',
    'drag cloud 200 0, see cloud pouring': '',
    'tap girl': 'cross lost',
  },
  LevelKa9_27: {
    'press sword, pull sword 0 120, pull sword 0 -150, lift sword, wait 0.6, see apple halved': 'tick won 1.5',
    'drag sword 0 120, drag sword 0 -150': 'tick won 1.5',
    'drag sword to apple, see remark stillSheathed, see apple whole': '',
    'drag 40/-240 200 0, see remark bareHand': '',
    'drag sword 0 320, see remark tooSlow, wait 0.4, drag sword 0 -330': 'tick won 1.5',
    'drag sword 100 320, drag sword -100 -330': 'tick won 1.5',
    'tap sword, see remark stillSheathed': 'cross',
    'press sword, pull sword 0 320, pull sword to apple, see apple halved': 'cross lost',
    'tap apple': 'cross',
  },
  LevelKa9_28: {
    'drag magnet to nail, see smith glad': 'tick won',
    'press magnet, pull magnet to nail, pull magnet 0 260': 'tick won',
    'drag glove to fire, see glove singed': 'cross lost',
    'drag magnet -150 0': 'cross lost',
  },
  LevelKa9_29: {
    'tap footprints.0, tap footprints.1, tap footprints.2, tap footprints.3, tap footprints.4, see wolf baffled':
      'tick won',
    'drag gust via footprints.4 footprints.3 footprints.2 footprints.1 footprints.0, see wolf baffled': 'tick won',
    'tap 155/90, see lamb found': 'cross lost',
    'tap wolf, wait 1.1, see wolf finding': 'cross lost',
    'tap footprints.1, tap footprints.2, tap footprints.3, tap footprints.4, tap wolf, wait 1.1, tap footprints.0, see wolf finding':
      'cross lost',
    'tap footprints.0, tap footprints.1, tap footprints.2, tap footprints.3, tap wolf, tap footprints.4, wait 1.1, see wolf baffled':
      'tick won cross',
  },
  LevelKa9_30: {
    'tap spectacles, see teacher dazed': 'tick won',
    'tap 125/80, see teacher smug': 'cross lost',
  },
  LevelKa9_31: {
    'shake, see bicycle fallen, drag bicycle to slot': 'tick won 1.5',
    'drag bicycle to slot, see remark objection, see boast hidden': 'cross lost',
    'tap bicycle, see boast shown': 'cross lost',
    'tilt left, see boast shown, see bicycle upright': '',
    'shake, drag bicycle 0 100': 'cross lost',
  },
  LevelKa9_32: {
    'sweep giraffe down 80, see giraffe ducking': 'tick won 1.5',
    'sweep giraffe up 80': 'cross lost',
    'drag giraffe to door, see giraffe ducking': 'tick won 1.5',
    'drag giraffe 160 0, see giraffe puzzled': '',
    'tap rabbit, see giraffe puzzled, see advice tall': 'cross lost',
    'tap lemonade, see giraffe urgent': 'cross lost',
  },
  LevelKa9_33: {
    'drag 85/-80 0 -200, see prince stunned': 'tick won 1.5',
    'drag 85/-250 0 -40, drag 85/-250 0 -100': 'cross lost tick won 1.5',
    'drag 85/-100 to prince': 'tick won 1.5',
    'drag 85/-300 0 500, drag 85/-30 0 -300, drag 85/-100 0 -200': 'cross lost cross lost tick won 1.5',
    'drag hut -200 0, see reply locked': '',
  },
  LevelKa9_34: {
    'type input 0055, see safe open': 'tick won 1.5',
    'type input 2200': 'cross lost',
    'type input 55': 'cross lost',
    'press 确定': 'cross lost',
  },
  LevelKa9_35: {
    'drag sprout to crown, see ming cute': 'tick won 1.5',
    'drag sprout 0 120': 'cross lost',
    'tap money, see ming rich': 'cross lost',
  },
  LevelKa9_36: {
    'drag horn to ice, wait 1.1, see ice served': 'tick won 2',
    'drag ice to horn': 'tick won 2',
    'drag unicorn to ice, see horn shown': 'cross lost',
    'drag money to girl, see girl sulking': 'cross lost',
  },
  LevelKa9_37: {
    'tap balloon, tap giraffe, wait 1, see crown shown': 'tick won 1.5',
    'tap giraffe, see giraffe stretching': 'cross lost',
    'tap boy': 'cross lost',
  },
  LevelKa9_38: {
    'tap honey, wait 2.2, see bear eating, tap cub': 'tick won 1.5',
    'tap honey, wait 1.5, tap cub, see bear grumpy': 'tick won 1.5',
    'tap cubEar, see cub found': 'tick won 1.5',
    'tap bear, tap cubEar, wait 3, see bear grumpy': 'cross lost tick won 1.5',
    'tap bush, see bush mouse': '',
    'drag bear -200 0, wait 3, see refusal shown, tap honey, see refusal hidden': 'cross lost',
    'tap honey, wait 2.2, tap bear, see bear eating': 'cross lost',
  },
  LevelKa9_39: {
    'type input 8, see comb counted': 'tick won 1.5',
    'type input 5, see mrEgg offended': 'cross lost',
    'type input 08': 'cross lost',
  },
  LevelKa9_40: {
    'tap ball, see clerk laughing': 'tick won 1.5',
    'tap cherries': 'cross lost',
  },
};
