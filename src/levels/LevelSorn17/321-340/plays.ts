import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_323: {
    'type name 猪, see pig thrilled, wait 0.8, see three envious': 'tick won 2.2',
    'type name 4, see pig miffed, see remark four': 'cross lost',
    'type name 羊, see remark no': 'cross lost',
  },
  LevelSorn17_324: {
    'rub chalkArea 45, see car braking': 'tick won 2.4',
    'rub chalkArea 3, see car merry': '',
    'tap car, see car carefree': 'click cross lost',
    'tap mountain': 'click cross lost',
    'tap bird, see shout shown, see remark ignoring': '',
    'drag bird to car, see shout shown, wait 0.5, see bird at 165/-60': '',
  },
  LevelSorn17_330: {
    'drag waves.2 -300 0, tap fish, see cat cheering, wait 1, see cat melting': 'click tick won 2.8',
    'drag waves.2 -200 30, wait 0.3, drag fish to cat, see cat cheering': 'tick won 2.8',
    'drag waves.2 -300 0, drag fish 0 -90, see cat cheering': 'tick won 2.8',
    'tap flipper, see flipper worn, see mine shown': 'cross lost',
    'drag flipper 0 90, see flipper worn': 'cross lost',
    'tap waves.2, see cat soaked': 'click cross lost',
    'rub waves.4 6, see cat soaked': '',
    'drag waves.2 0 190, wait 0.6, tap fish, wait 0.5, see waves.2 at 60/-200': 'click tick won 2.8',
    'drag waves.1 90 60, wait 1.8, see waves.1 at -50/-92': '',
    'drag waves.2 -300 0, see cat spotting': '',
  },
  LevelSorn17_331: {
    'drag spout to bucket, see bucket full': 'click tick won 2.2',
    'drag -180/-250 to 150/-250, see bucket full': 'click tick won 2.2',
    'drag spout 60 0, see bucket empty': 'click',
    'drag spout to 10/120, see remark soaked, drag spout to bucket, see remark yes': 'click click tick won 2.2',
    'drag frog 100 0, see frogSays shown': '',
    'drag bucket to spout, see bucket growling': '',
    'tap bucket, see bucket growling': 'click cross lost',
  },
  LevelSorn17_332: {
    'drag bucket 0 -80, wait 0.3, tap sewer, see water hidden': 'click tick won 2.8',
    'drag bucket to bathtub, see duck bored, wait 0.3, tap sewer': 'cross lost click tick won 2.8',
    'drag cup to bathtub': 'cross lost',
    'tap bathtub': 'click cross lost',
    'drag bucket 0 -80, wait 0.3, drag 120/-120 via 0/-50 -110/-160': 'tick won 2.8',
  },
  LevelSorn17_334: {
    'tap sample, tap alike.0, tap alike.1, tap alike.2, tap alike.3': 'click click click click click tick won 2.6',
    'tap alike.0, tap alike.1, tap alike.2, tap alike.3, tap mirrored.0, wait 0.5, see numerals.0 hidden':
      'click click click click click cross lost',
  },
  LevelSorn17_335: {
    'drag magnifier by lens to math, see teacher triumphant': 'tick won 3.2',
    'drag magnifier -60 0, see teacher suspicious': '',
    'drag duster to students, see teacher covered': 'cross lost',
    'drag magnifier by lens to -155/-130, see remark doodle': '',
    'tap slip, see slip unfolded, see teacher touched': 'cross lost',
    'tap students': 'click cross lost',
  },
  LevelSorn17_336: {
    'drag holder to number, see lower shown': 'tick won 2.2',
    'drag holder 0 345, see lower shown': 'tick won 2.2',
    'drag number to holder, see lower shown': 'tick won 2.2',
    'drag holder 0 200, see lower hidden, wait 0.3, see holder at 0/-300': 'cross lost',
    'tap number': 'click cross lost',
    'drag holder 0 275, see lower shown': 'tick won 2.2',
  },
  LevelSorn17_339: {
    'drag text2 to eye, see man happy': 'tick won 2.6',
    'drag text2 0 -100, see eye shown': '',
    'tap text2': 'click',
    'drag sunglasses to eye, see man puzzled': 'click cross lost',
    'tap gift': 'click cross lost',
  },
  LevelSorn17_340: {
    'tap leftSpeaker, tap rightSpeaker, see baby dancing, wait 1, see myTurn shown, wait 2, see stroller occupied':
      'click click tick won 4.2',
    'tap leftSpeaker, see baby listening': 'click',
    'tap leftSpeaker 2, see remark pointing, tap rightSpeaker': 'click click click tick won 4.2',
    'drag feed to baby, see baby drinking, wait 1.1, see baby wailing': 'cross lost',
    'drag baby to stroller, see baby wailing': '',
    'drag leftSpeaker to baby, see baby listening': 'click',
    'drag -180/0 0 60, see baby listening': 'click',
    'tap baby': 'click cross lost',
  },
};
