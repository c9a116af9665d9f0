import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_284: {
    'tap box 5, see box open, see bird shown': 'click click click click click tick won 2',
    'tap box 3, see box peeping, wait 1, see coo urging, see box shut': 'click click click',
    'sweep curtain up 60, see curtain lifted': '',
    'pinch curtain 100 270, see curtain parted': '',
    'tap curtain': 'click cross lost',
    'tap magician, see magician chanting': '',
  },
  LevelSorn5_286: {
    'tap cat 5, see cat caught, see fish shown': 'click click click click click tick won',
    'tap cat 2, see hiccup shown, wait 0.8, see hiccup almost': 'click click',
    'rub cat 8, see fish shown': 'tick won',
    'rub cat 3, see hiccup shown': '',
    'drag 0/300 -220 0, drag xrayFrame by opening to fishInside, tap cat 5': 'click click click click click tick won',
    'drag 0/300 -220 0, tap xrayFrame': 'click cross lost',
    'tap 0/300': 'click cross lost',
    'tap cook, see cook denying': '',
  },
  LevelSorn5_289: {
    'rub ringPig 16, wait 0.9, see ring at -26/-275': 'tick won 2.6',
    'drag 0/200 -200 0, drag magnifierGrip by lens to ringSpot': 'tick won 2.6',
    'press ringPig, pull ringPig via 128/-10 128/-90 128/-10 128/-90 128/-10 128/-90 128/-10 128/-90 128/-10 128/-90 128/-10':
      'tick won 2.6',
    'tap ringPig, see jingle shown': 'click cross lost',
    'shake, wait 0.9, see ring at -26/-275': 'tick won 2.6',
    'tilt over, see jingle shown, see request shown': '',
    'rub ringPig 8, wait 0.2, see ringPig at 128/-90': '',
    'rub coinPig 11, see rattle shown': 'click cross lost',
    'drag 0/200 -200 0, drag magnifierGrip by lens to coinBand': 'click cross lost',
  },
  LevelSorn5_292: {
    'drag cloud 250 0, see quilt dry': 'tick won',
    'sweep quilt up 60, see quilt hung, drag cloud -320 0': 'tick won',
    'drag cloud 0 -250, see quilt dry': 'tick won',
    'drag cloud 30 0, see cloud laughing, see drops shown': '',
    'tap cloud': '',
    'tap grandma, see grandma complaining': 'click cross lost',
    'tap quilt': 'click cross lost',
  },
  LevelSorn5_296: {
    'drag money -230 0': 'tick won',
    'drag money 0 -240': 'tick won',
    'tap table, see table open': '',
    'drag money to wallet, see wallet confessing': 'click cross lost',
    'tap money, see painter giggling': 'click',
    'drag wallet to money': 'click cross lost',
    'pinch paintersTouch 100 270, see boss shown': '',
  },
  LevelSorn5_297: {
    'pinch appleTouch 40 200, see apple halved': 'tick won 2',
    'pinch girlTouch 60 270, wait 0.3, see sister at -120/108': '',
    'tap appleTouch, see apple slippery': 'click cross lost',
    'drag hammer to apple, see apple hammered': 'click cross lost',
    'drag scissors to apple, see apple cut': 'click cross lost',
  },
};
