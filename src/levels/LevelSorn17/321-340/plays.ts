import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_323: {
    'type name 猪, see pig thrilled, wait 0.8, see three envious': 'tick won 2.2',
    'type name 4, see pig miffed, see remark four': 'cross lost',
    'type name 羊, see remark no': 'cross lost',
  },
  LevelSorn17_324: {
    'rub chalkArea 75, see car braking': 'tick won 2.4',
    'rub chalkArea 3, see car merry': '',
    'tap car, see car carefree': 'click cross lost',
    'tap mountain': 'click cross lost',
    'tap bird, see shout shown, see remark ignoring': '',
    'drag bird to car, see shout shown, wait 0.5, see bird at 165/-60': '',
  },
  LevelSorn17_330: {
    'drag waves.2 -300 0, tap fish, see cat cheering, wait 1, see cat melting': 'click tick won 2.8',
    'drag waves.2 -300 0, drag fish to cat': 'click tick won 2.8',
    // Its head and its tail show beside the crest of the wave, and beside the flipper.
    'drag waves.2 120 0, tap 50/-185': 'click tick won 2.8',
    'drag waves.2 -160 0, tap 112/-195': 'click tick won 2.8',
    'tap flipper, see flipper worn, see mine shown': 'cross lost',
    'drag flipper 0 90, see flipper worn': 'cross lost',
    'drag flipper to cat, see flipper worn': '',
    'tap waves.2, see cat soaked': 'click cross lost',
    'tap 50/-275': 'click cross lost',
    'rub waves.4 6, see cat soaked': '',
    'drag waves.2 0 -90, see remark springy': '',
    'drag waves.1 90 60, see waves.1 at -50/-92': '',
    'drag waves.2 -300 0, wait 3, see cat spotting, drag waves.3 250 0, see cat searching': '',
  },
  LevelSorn17_331: {
    'drag spout to 117/-152, see bear full': 'click tick won 2.2',
    'no unsteady hand': 'the water has to fall right into the bucket',
    'drag spout 60 0, see bear sad, see remark missed': 'click cross lost',
    'drag spout to 10/120, see remark soaked': 'click cross lost',
    'drag frog 100 0, see frogSays shown': '',
    'drag bucket to spout, see bear growling': '',
    'tap bucket, see bear growling': 'click cross lost',
    'tap 190/-160, see bear growling': '',
  },
  LevelSorn17_332: {
    'tap sewer, see water hidden': 'click tick won 2.8',
    'drag bucket to bathtub, see duck bored': 'cross lost',
    'tap bathtub': 'click cross lost',
  },
  LevelSorn17_334: {
    'tap sample, tap alike.0, tap alike.1, tap alike.2, tap alike.3': 'click click click click click tick won 2.6',
    'tap alike.0, tap alike.1, tap alike.2, tap alike.3, tap mirrored.0, wait 0.5, see numerals.0 hidden':
      'click click click click click cross lost',
  },
  LevelSorn17_335: {
    'drag magnifier by lens to math, see teacher triumphant': 'tick won 3.2',
    'drag magnifier -60 0, see teacher suspicious': 'click cross lost',
    'drag duster to students, see teacher covered': 'cross lost',
    'drag magnifier by lens to -155/-130, see remark doodle': 'click cross lost',
    'tap slip, see slip unfolded, see teacher touched': 'click cross lost',
    'drag slip to 0/300': '',
    'tap students': 'click cross lost',
  },
  LevelSorn17_336: {
    'drag holder to number, see lower shown': 'tick won 2.2',
    'no unsteady hand': 'the line has to lie exactly in the middle',
    'drag -230/-300 to 250/90': 'tick won 2.2',
    'drag number 0 -20': 'click cross lost',
    'drag number 0 -250': '',
    'drag holder 0 375, see lower hidden, wait 0.3, see holder at 0/-300': 'cross lost',
    'tap number': 'click cross lost',
  },
  LevelSorn17_339: {
    'drag text2 to eye, see man happy': 'tick won 2.6',
    'drag text2 0 -100, see eye shown': '',
    'drag text2 -15 -366, drag text2 133 -268, see eye shown': '', // beside its head, and on its hat
    'drag text2 253 -366, see eye shown': '', // close beside its eyes
    'tap text2': 'click',
    'drag sunglasses to eye, see man puzzled': 'click cross lost',
    'tap gift': 'click cross lost',
    'drag buttons to eye, see remark draughty': 'click cross lost',
  },
  LevelSorn17_340: {
    'tap leftSpeaker 2, tap rightSpeaker 2, see baby dancing, wait 2, see stroller occupied':
      'click click click click tick won 3',
    'tap leftSpeaker, see baby listening': 'click',
    'drag leftSpeaker 0 300': '',
    'tap leftSpeaker 3, see remark pointing, tap rightSpeaker 2': 'click click click cross lost click click tick won 3',
    'drag feed to baby, see baby drinking, wait 1.1, see baby wailing': 'cross lost',
    'drag baby to stroller, see baby wailing': '',
    'tap baby': 'click cross lost',
    'tap remark, see baby wailing': '',
  },
};
