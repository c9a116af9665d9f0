import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_41: {
    'drag dash to minusPlace, type keys 99, wait 0.9, see corner penguin': 'click click tick won 2.6',
    'type keys 10, wait 0.4, type keys 99': 'click click cross lost click click cross lost',
    'press dash, pull dash to minusPlace, type keys 99': 'click click cross lost',
    'tap dash': 'click cross lost',
  },
  LevelSorn13_42: {
    'drag phone to boy, see girl chasing': 'tick won 2.2',
    'drag phone to girl, see boy sad': 'click cross lost',
    'drag phone 0 60': 'click cross lost',
    'drag boy to girl': '',
    'drag boy to phone': '',
    'tap phone, see boy sad': 'click cross lost',
    'drag girl to boy, see notMyHat shown, see girl posing': '',
  },
  LevelSorn13_45: {
    'drag money to eyeNode, tap cards.0, tap cards.2, see cards.2 joker': 'click click tick won 2.4',
    'tap cards.0, see desk sly, tap cards.1, wait 0.8, see cards.0 closed': 'click cross lost',
    'drag glasses 150 60, tap cards.0': 'click cross lost',
    'press money, pull money to eyeNode, tap cards.0, see remark gap, wait 0.8, see cards.0 closed': 'click cross lost',
    'drag money to eyeNode, tap cards.0, drag money 0 -250, see cards.0 closed': 'click',
    'tap money': 'click cross lost',
    'drag money to eyeNode, tap money, tap cards.0, wait 0.8, see cards.0 closed': 'click cross lost click cross lost',
  },
  LevelSorn13_46: {
    'tap cai, tap dous.0, tap dous.1, tap dous.2, tap dous.3, tap dous.4, tap dous.5, tap dous.6, tap dous.7, tap ok':
      'click click click click click click click click click tick won 1.8',
    'tap dous.3, tap dous.2, tap ok, wait 0.3, see numerals.0 hidden': 'click click cross lost',
    'tap dous.3, see cai tiptoe': 'click',
    'tap ok': 'cross lost',
    'drag ok 12 0': 'cross lost',
  },
  LevelSorn13_47: {
    'drag zero to numbers.0, see host cheering': 'tick won 2.4',
    'drag 115/-357 to -20/-233': 'tick won 2.4',
    'drag zero to numbers.0, tap numbers.0': 'tick won 2.4',
    'drag numbers.0 to 70/-357, see host shrugging': '',
    'drag zero to numbers.1': '',
    'tap numbers.0, see host shrugging': 'click cross lost',
    'tap zero': 'click cross lost',
    'tap 115/-357, see host shrugging': 'click cross lost',
  },
  LevelSorn13_48: {
    'drag stones.0 to holes.1, drag stones.1 to holes.2, drag stones.2 to holes.3, drag mallet to mole, see mole caught, wait 1, see brothers.0 shown':
      'click tick won 2.4',
    'drag stones.0 to holes.1, drag stones.1 to holes.2, drag stones.2 to holes.3, tap mole': 'click cross lost',
    'drag stones.0 to holes.1, drag stones.1 to holes.2, drag stones.2 to holes.3, tap mallet': 'click cross lost',
    'drag mallet to mole, see mole laughing': 'click cross lost',
    'tap mole': 'click cross lost',
    'drag stones.0 to holes.0': 'click cross lost',
  },
  LevelSorn13_49: {
    'rub zeros 75, tap jump, wait 0.7, see rabbit cheering': 'click tick won 2.6',
    'tap jump, wait 0.8, rub zeros 75': 'click cross lost tick won 2.6',
    'rub zeros 60, tap jump': 'click cross lost',
    'tap jump, wait 0.7, tap jump, wait 0.7, tap jump, wait 1.2, see rabbit at -130/140':
      'click cross lost click cross lost click cross lost',
    'rub zeros 75, tap rabbit, see cat laughing': 'click cross lost',
    'drag jump 12 0': 'click cross lost',
  },
  LevelSorn13_50: {
    'type input 上一句, see poet cheering, wait 2, see moon at 20/-135': 'tick won 2.8',
    'type input 举头望明月, see poet puzzled, see moon shy': 'cross lost',
  },
  LevelSorn13_51: {
    'drag nextLevel to sign, see caption hidden, tap nextLevel': 'click tick won 2.6',
    'drag nextLevel to sign, drag nextLevel 0 -200, see caption shown, tap sign': 'click cross lost',
    'tap sign, see boy pouting': 'click cross lost',
    'drag nextLevel to game': '',
    'drag game to boy': 'click cross lost',
  },
  LevelSorn13_52: {
    'drag mark to record, tap boy, wait 1.1, see judge cheering, wait 1.5, see boy outdone': 'click tick won 2.4',
    'drag mark to record, see judge doubting': '',
    'drag mark to record, drag boy to mark': '',
    'tap boy, wait 1.4, see boy at -180/-170': 'click cross lost',
    'drag record to boy, see record at 110/145': '',
    'drag mark to record, drag mark to record, tap boy': 'click cross lost',
  },
  LevelSorn13_57: {
    'drag gu to xiang': 'click tick won 2.2',
    'drag xiang to gu': 'click tick won 2.2',
    'drag gu to 70/-355': 'click tick won 2.2',
    'drag gu to 40/-355, see gu at -151/30': '',
    'drag gu to river, see gu at -151/30': '',
    'tap icon4': 'click cross lost',
    'tap xiang': 'click cross lost',
  },
  LevelSorn13_58: {
    'drag glasses 0 200, see role3 tired, tap role3, wait 1.6, see role3 buried': 'click tick won 2.6',
    'drag glasses 0 -40, see protest shown': 'click cross lost',
    'tap role1': 'click cross lost',
    'tap glasses, see protest shown': 'click cross lost',
  },
  LevelSorn13_59: {
    'type input 关羽, wait 0.7, see feather at prison': 'tick won 2.6',
    'type input 张飞, see warden puzzled, see remark flownOff': 'cross lost',
    'type input 关云长, see remark fullName': 'cross lost',
    'drag feather to prison, see remark whoIsIt': '',
  },
};
