import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_67: {
    'tap eyes, see admission shown, wait 0.2, see closedEyes shown, wait 1, see statue trapped, see egg shown':
      'click tick won 3',
    'tap statue, see claims.0 shown, tap statue, see claims.1 shown': 'click cross lost click cross lost',
    // His mouth.
    'tap -100/-70, see claims.0 shown': 'click cross lost',
    'rub statue 10, see statue tickled': '',
    'tap visitor, see visitor cheering': 'click cross lost',
    'tap pigeon, see witness shown': 'click',
  },
  LevelSorn7_70: {
    'drag firefighter to fire, see fire begging, wait 2, see firefighter proud': 'tick won 3.2',
    'tap 44/-365, see fire laughing': 'click cross lost',
    'drag firefighter 0 40, see fire laughing': 'click cross lost',
    'drag firefighter to grandpa, see grandma sulking': 'click cross lost',
    'tap grandma, see grandpa sulking': 'click cross lost',
    'sweep cupboard left 70, wait 0.2, see slidingDoor at -68/215': '',
    'tap cupboard': 'click cross lost',
    'drag grandpa 0 -100, see grandma sulking, tap fire, see fire laughing': '',
  },
  LevelSorn7_71: {
    'drag ticks.0 to families.0, drag crosses.0 to families.1, drag crosses.1 to families.2, drag crosses.2 to families.3, wait 1.8, see burp shown':
      'tick won 2.8',
    'drag crosses.0 to families.0, drag ticks.0 to families.1, drag crosses.1 to families.2, drag crosses.2 to families.3, see families.1 refusing, drag ticks.0 to families.0':
      'cross lost tick won 2.8',
    'drag ticks.0 to families.0': '',
    'drag ticks.0 0 -80, see ticks.0 at -156/-320': 'click cross lost',
    'tap families.0, see families.0 refusing': 'click cross lost',
  },
  LevelSorn7_74: {
    'drag scanner by window via props.0 props.1 props.2, see boy relieved, wait 1.7, see props.2 packed': 'tick won 3',
    'drag scanner by window to props.0, see remark snack, wait 1.6, see props.0 at 200/261': '',
    'tap scanner': 'click cross lost',
    'tap boy, see boy puffing': 'click cross lost',
    'drag boy 0 -120, see boy puffing': '',
    'drag scanner by window to -1/-258, tap -1/-258, see remark needed': 'click cross lost',
  },
  LevelSorn7_76: {
    'drag hats.0 0 200, drag hats.1 0 200, tap heads.0, wait 1.9, see witches.0 vacant': 'click won 3 tick tick',
    'drag hats.1 0 200, drag hats.0 0 200, tap 125/90': 'click won 3 tick tick',
    'drag hats.1 0 200, see remark oneMore, tap heads.1': 'click cross lost',
    'tap hats.0, see witches.0 winking': 'click cross lost',
    'drag hats.0 40 20, wait 0.2, see hats.0 at -125/106': 'click cross lost',
    'drag hats.1 0 200, drag wand to heads.1, wait 0.5, see feather shown': '',
    'drag wand to heads.1, see remark flat': 'click cross lost',
  },
  LevelSorn7_77: {
    'drag longStraw to mansMouth, see man slurping, wait 1.7, see man sharing': 'tick won 3',
    'drag longStraw to 80/-70': 'tick won 3',
    'drag longStraw to 140/-40, see tooShort shown': 'click cross lost',
    'drag longStraw to 150/-250': 'click cross lost',
    'drag shortStraw to mansMouth, see tooShort shown': 'cross lost',
    'tap womansMouth, see handsFull shown': 'click cross lost',
    'drag womansMouth to man, see menu careful': '',
    'tap man, see man puzzled': 'click cross lost',
  },
  LevelSorn7_78: {
    'sweep cloth up 70, see woman amazed, wait 1.6, see woman munching': 'tick won 2.6',
    'sweep cloth down 70, see man peeping': '',
    'sweep cloth up 50, see man peeping': '',
    'tap cloth, see man peeping': 'click cross lost',
    // His hat.
    'drag -125/130 0 70': '',
    'tap -125/130': 'click cross lost',
    'drag presents.0 to woman, see woman yawning': 'click cross lost',
    'drag woman 0 90, see woman yawning': '',
  },
  LevelSorn7_79: {
    'tap sunglasses, see hearts shown, wait 0.5, tap hearts, see remark found, wait 1.5, see puppy fed':
      'click tick won 2.6',
    'drag sunglasses 0 -120, see remark bashful, wait 0.5, tap hearts': 'click tick won 2.6',
    'tap man, see man tickled, see remark tickles': 'click cross lost',
    'tap -110/-5, see remark close': 'click cross lost',
    'tap puppy, see puppy inLove': 'click cross lost',
    'tap word, see remark onlyWord': '',
  },
  LevelSorn7_80: {
    'drag 100/-420 250 0, tap bus, wait 0.4, see rider waving, wait 0.8, see rider ashamed': 'tick won 2.6',
    'drag 100/-420 250 0, drag bus 60 0': 'tick won 2.6',
    'tap stop, see honk shown': '',
    'drag stop 250 0, tap bus': 'tick won 2.6',
    'tap racer, see nobody shown': 'click cross lost',
    'tap rider': 'click cross lost',
  },
};
