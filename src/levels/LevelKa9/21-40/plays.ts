import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_21: {
    'drag rose to seats, wait 0.6, see couple inLove, see rose at seats, see stay shown, see bear shown':
      'tick won 2.8',
    'drag tulip to -100/-60': 'tick won 2.8',
    'tap rose': 'cross lost',
    'drag sunflower -80 0': 'cross lost',
    'drag balloon to seats, wait 3.4, see couple cross, drag rose to seats': 'cross lost tick won 2.8',
    'drag balloon to seats, wait 0.4, see heldBalloon shown, drag rose to seats, see flyer hidden, wait 2, see couple inLove':
      'cross lost tick won 2.8',
    'tap 100/-200, see couple cross': 'cross lost',
    'tap sign, see sign farther': 'cross lost',
  },
  LevelKa9_22: {
    'drag target to 150/-30, tap archer, see archer proud, see owl amused': 'tick won 2.6',
    'tap archer, tap archer, see arrow shown, wait 0.6, see arrow hidden': 'cross lost',
    'drag target to 200/20, tap archer': 'cross lost', // the blue ring
    'drag target to 150/90, tap archer, wait 0.6, drag target to 130/0, tap archer': 'cross lost tick won 2.6',
  },
  LevelKa9_23: {
    'drag grandpa to grandma, see grandma glad, wait 1.3, see cake eaten': 'tick won 2.4',
    'drag grandma -150 0': 'tick won 2.4',
    'drag grandpa 40 0': 'cross lost',
    'drag cake to grandma, see grandma fuming, see herGrumble unmoved': '',
    'drag present to grandpa, tap grandpa': 'cross lost',
    'tap hisGrumble, see grandpa fuming': '',
    'drag -110/60 to -110/-20, see hisGrumble pressed': 'cross lost',
  },
  LevelKa9_24: {
    'type input 右, see pig fed': 'tick won 3',
    'type input 左右': '',
    'type input , see complaint where, type input 右, see complaint none': 'tick won 3',
    'drag dinner to -140/-300, see wallower splashed, wait 2, see dinner at 155/-290': '',
    'tap 0/185, see pig muddy': 'cross lost',
    'tap arrow, see pig muddy, see complaint reading, type input 右, see pig fed': 'cross lost tick won 3',
  },
  LevelKa9_25: {
    'rub pen 60, see cat splashed': 'tick won 2.8',
    'rub pen 52': 'tick won 2.8',
    'rub pen 51': '',
    'shake, see cat splashed': 'tick won 2.8',
    'tap paper': 'cross lost',
    'rub pen 12, see remark moves': '',
    'rub pen 40, see remark goOn': '',
    'drag pen to inkwell, see remark empty': '',
    'tap pen 5': '',
  },
  LevelKa9_26: {
    'tap latch, see umbrella insideOut, wait 0.7, see umbrella open, see rain parted, wait 1.5, see cloud sneezing':
      'tick won 3',
    'drag canopy -120 0': 'tick won 3',
    'drag cloud 200 0, see cloud pouring': '',
    'tap girl': 'cross lost',
    'tap 48/-190': 'cross lost', // her hair beside the button
  },
  LevelKa9_27: {
    'press sword, pull sword 0 120, pull sword 0 -150, lift sword, wait 0.6, see apple halved': 'tick won 1.5',
    'drag sword 0 120, see remark unfinished, drag sword 0 -150': 'cross tick won 1.5',
    'tap sword, see remark stillSheathed, drag 40/-240 200 0, see remark bareHand': 'cross',
    'drag sword 0 320, see remark allSeen, drag sword 0 -330, wait 1, see apple whole': 'cross cross',
    'press sword, pull sword 0 320, pull sword to apple, see apple halved': 'cross lost',
    'tap apple': 'cross',
  },
  LevelKa9_28: {
    'drag magnet to nail, see smith glad': 'tick won 2.2',
    'press magnet, pull magnet to nail, pull magnet 0 260': 'tick won 2.2',
    'drag glove to fire, see glove singed': 'cross lost',
    'drag magnet -150 0': 'cross lost',
    'tap magnet, see smith startled': '', // the face between the headphones
    'tap fire, see smith startled': '',
  },
  LevelKa9_29: {
    'tap footprints.0, tap footprints.1, tap footprints.2, tap footprints.3, tap footprints.4, see wolf baffled':
      'tick won 3.4',
    'drag footprints.0 to footprints.1, see footprints.1 hidden, tap 140/-335': '',
    'tap footprints.0, wait 0.6, tap 35/-380': 'cross lost',
    'tap footprints.0, tap 0/-150': 'cross lost',
    'tap -40/-400, wait 2, see wolf tracking': 'cross lost', // the snow beside his foot
    'drag gust to footprints.4, see footprints.4 shown, see weak shown': 'cross lost',
    'tap 155/90, see lamb found': 'cross lost',
    'tap wolf, wait 1.1, see wolf finding': 'cross lost',
    'tap footprints.1, tap footprints.2, tap footprints.3, tap footprints.4, tap wolf, wait 1.1, tap footprints.0, see wolf finding':
      'cross lost',
    'tap footprints.0, tap footprints.1, tap footprints.2, tap footprints.3, tap wolf, wait 0.8, tap 125/-78, wait 2, see wolf stargazing':
      'tick won 3.4',
  },
  LevelKa9_30: {
    'tap spectacles, see teacher dazed': 'tick won 2.2',
    'tap 125/80, see teacher smug': 'cross lost',
    'tap 125/35': 'cross lost',
  },
  LevelKa9_31: {
    'shake, see bicycle fallen, drag bicycle to slot': 'tick won 2.8',
    'drag bicycle to slot, see remark objection, see boast hidden': 'cross lost',
    'tap bicycle, see boast shown': 'cross lost',
    'tilt left, drag bicycle to slot': 'cross lost',
    'rub bicycle 6, see bicycle upright': 'cross lost',
    'shake, drag bicycle 0 100': 'cross lost',
    'shake, drag bicycle 0 -270': 'cross lost', // below the bay
  },
  LevelKa9_32: {
    'sweep giraffe down 80, see giraffe ducking': 'tick won 2.6',
    'sweep giraffe up 80': 'cross lost',
    'tap giraffe, see giraffe urgent, see remark where': 'cross lost',
    'drag giraffe 160 0, see giraffe puzzled': 'cross lost',
    'tap rabbit, see giraffe puzzled, see advice tall': 'cross lost',
    'tap door, see advice stays': '',
    'tap 45/-100, see advice stays': '',
    'tap -5/-180': '', // the wall between the giraffe and the door
  },
  LevelKa9_33: {
    'drag 85/-80 0 -200, see prince stunned': 'tick won 2.8',
    'drag 85/-250 0 -60, drag 85/-250 0 -100': 'cross lost tick won 2.8',
    'drag 85/-100 -150 0': 'cross lost',
    'drag 85/-300 0 500, drag 85/-30 0 -300, drag 85/-100 0 -200': 'cross lost cross lost tick won 2.8',
    'tap 100/150, see reply locked': 'cross lost', // the hut, with her inside
  },
  LevelKa9_34: {
    'type input 0055, see safe open, wait 1.3, see mirror eating': 'tick won 2.6',
    'type input 2200, see taunt believed': 'cross lost',
    'type input 55, see taunt guessed': 'cross lost',
    'press 确定': 'cross lost',
  },
  LevelKa9_35: {
    'drag sprout to 0/250, see ming cute': 'tick won 2.8',
    'drag sprout 0 120': 'cross lost',
    'drag sprout to 0/345': 'cross lost', // above his head
    'tap money, see ming rich': 'cross lost',
    'drag ming to sprout, wait 0.3, see ming cute': 'tick won 2.8',
    'drag ming to game': '',
    'drag sprout to 0/-120, see ming cute': 'tick won 2.8',
  },
  LevelKa9_36: {
    'drag horn to ice, wait 1.1, see ice served': 'tick won 2.8',
    'drag ice to horn': 'tick won 2.8',
    'press horn, pull horn to ice, drag unicorn 30 30': 'tick won 2.8',
    'drag ice to girl, see complaint freezing': 'cross lost',
    'drag horn to water, see complaint warm': 'cross lost',
    'drag horn -14 -354': 'cross lost', // beside the ice
    'drag unicorn to ice, see horn at -29/140': 'cross lost',
    'drag money to girl, see girl sulking': 'cross lost',
    'tap ice, tap horn, drag horn to ice': 'cross lost cross lost tick won 2.8',
  },
  LevelKa9_37: {
    'tap balloon, tap giraffe, wait 1, see crown shown': 'tick won 1.5',
    'tap giraffe, see giraffe stretching': 'cross lost',
    'tap boy': 'cross lost',
    'tap stone': '',
    'tap -204/-96': '', // the bench behind the giraffe
    'drag stone -100 0, see tooHeavy shown, tap balloon': 'tick won 1.5',
  },
  LevelKa9_38: {
    'tap honey, wait 2.2, see bear eating, tap cub, wait 1.7, see bear hidden': 'tick won 2.6',
    'tap honey, wait 1.5, tap cub, see bear grumpy': 'tick won 2.6',
    'tap cubEar, see cub found': 'tick won 2.6',
    'tap bush, see bush mouse': '',
    'tap bear, see refusal shown': 'cross lost',
    'tap 185/-290': 'cross lost', // his arm, just below the cub
    'tap 180/-206': 'cross lost', // his cheek, just above it
    'tap honey, wait 2.2, tap 240/-236': '',
    'tap honey, wait 2.2, tap bear, see bear eating': 'cross lost',
    'tap honey, wait 2.2, tap 42/-290': '', // the honey in his arms
  },
  LevelKa9_39: {
    'type input 8, see comb counted': 'tick won 2.4',
    'type input 5, see mrEgg offended': 'cross lost',
    'type input 08': 'cross lost',
  },
  LevelKa9_40: {
    'tap ball, see clerk laughing': 'tick won 2.4',
    'tap ballTag': 'tick won 2.4',
    'tap cherries': 'cross lost',
    'tap clerk, see clerk heaving': '',
  },
};
