import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelIP2_26: {
    'hold prince 1.6, tap copy, see princeCopy shown': 'click tick won 3.2',
    'hold prince 1.3, see prince torn': 'click cross lost',
    'tap princess': 'click cross lost',
    'drag princess to rival, see remark princeOnly': '',
    'hold crown 1.6, see copy shown': '',
  },
  LevelIP2_27: {
    'drag -150/280 300 0, wait 3, see cream shown': 'tick won 3.5',
    'tap -245/150': '',
    'drag -150/280 150 0': '',
    'drag princess 250 0, see tears shown': '',
    // A crumb at the rabbit's feet.
    'tap -145/-395, see rabbit chewing': '',
    'tap princess, see tears shown': 'click cross lost',
    'tap rabbit, see rabbit insulted': 'click cross lost',
  },
  LevelIP2_28: {
    'rub face 11, see fox unmasked, wait 1.5, see prince admiring, wait 1, see prince frog': 'won 3.4 tick',
    'rub face 8': '',
    'drag face -160 60, see fox glittering': '',
    'drag princess to prince, see onlyGlitter shown': '',
    'drag cake to prince, see prince chewing': 'click cross lost',
    'tap princess': 'click cross lost',
    'tap face, see giggle shown': '',
  },
  LevelIP2_29: {
    'tap crown 5, wait 1, tap sceptre 5, see princess crowned, wait 1.6, see friend dining':
      'click click click click click click click click click click tick won 3',
    'tap sceptre 5, wait 0.4, see friendSays oneMore, tap crown, see crownCracks shown, wait 0.5, see crownCracks hidden':
      'click click click click click click cross lost',
    'tap crown 5, tap crown': 'click click click click click click cross lost',
    'tap friend, see friendSays hairpin': 'click cross lost',
    'rub crown 6, see crown tickled': 'click cross lost',
  },
  LevelIP2_30: {
    'drag grip 0 200, wait 0.2, see vase broken, see door open, wait 1, see lodger shown': 'click won 2.6 tick',
    'shake, see tooThick shown': '',
    'tilt over, see tooThick shown': '',
    'drag grip 0 140, see vase unhurt': 'click cross lost',
    'tap grip, see tooThick shown': 'click cross lost',
    'tap princess, see tears shown': 'click cross lost',
    'tap 190/60': 'click cross lost',
    'drag princess 100 0, see noChange shown': '',
    'drag princess to grip, see mouse reigning, see princess robbed': '',
    'drag bait to door, wait 0.6, see mouse fishing, drag grip 0 200, see mouse none': 'click won 2.6 tick',
  },
  LevelIP2_36: {
    'tap crown 5, wait 0.3, drag crown -230 0, see pony relieved, wait 0.5, see bush searching, wait 1.1, see ponySays secret':
      'click click click click click tick won 3',
    'tap crown 5, wait 0.3, drag crown to pony, see ponySays inView, wait 0.3, see crown at -95/-315':
      'click click click click click',
    'tap crown 5, wait 0.3, drag crown to bush, see bush crowned, see crown hidden': 'click click click click click',
    'tap crown 5, wait 0.3, drag bush to crown, see bush crowned': 'click click click click click',
    'tap crown 5, wait 0.3, drag crown to -98/-76, see pony blind, see ponySays onlyYou':
      'click click click click click',
    'tap crown 5, wait 0.8, tap crown': 'click click click click click click cross lost',
    'tap crown 4, see crack shown, wait 0.4, see ponySays almost': 'click click click click cross lost',
    'drag crown -260 0, see ponySays stuck, wait 0.3, see crown at -95/85': '',
    'drag bush to crown, see ponySays strawHat': '',
    'tap hindLeg': 'click cross lost',
    'tap bush': '',
    'tap pony': 'click cross lost',
    'tap crown 5, wait 0.3, drag crown 0 -140, see ponySays sticksOut': 'click click click click click',
  },
  LevelIP2_37: {
    'drag2 slowPony to fastPony, see fastPony galloping, wait 1.5, see fastPony finished': 'tick won 2.6',
    'drag2 fastPony to slowPony, see fastPony puzzled': '',
    'drag slowPony to fastPony, see remark heavy, see slowPony at -70/-300': 'click cross lost',
    'drag2 slowPony 120 0, see remark setDown': 'click cross lost',
    'tap slowPony, see remark heavy': 'click cross lost',
    'tap fastPony': 'click cross lost',
  },
  LevelIP2_38: {
    'press brownPony, press whitePony, see brownPony happy': 'tick won 2.2 tick',
    'tap brownPony, see whitePony crying': 'cross lost',
    'tap brownPony, tap whitePony': 'cross lost cross lost',
    'drag brownPony to whitePony': 'cross lost',
    // Between the two, a finger presses neither.
    'tap 0/-107': '',
  },
  LevelIP2_39: {
    'tilt over, wait 2, drag key to cage, see cage open, wait 2.1, see bucket jailed': 'tick won 3',
    'tilt left, wait 2, see key at 150/-335': '',
    'tilt over 1.8, wait 0.3, see remark tooSlow, wait 2.2, see key at 150/-335': '',
    'tilt over, wait 2, tap key': 'click cross lost',
    'tilt over, wait 2, drag key -20 0, see key at 150/-185': '',
    'tap inBucket, see remark deep': 'click cross lost',
    'drag inBucket 0 -60, see remark heavy': '',
    'tap cage, see pony hopeful': 'click cross lost',
  },
  LevelIP2_40: {
    'drag question to mountain, wait 0.6, see pony happy, wait 1.5, see snowball open': 'won 3 tick',
    'drag question to snowball, wait 0.6, see pony happy': 'won 3 tick',
    'drag question 0 -60, see question at 0/430': '',
    'drag question to pony, see question at 0/430': '',
    'tap snowball, wait 1.1, see pony snowed': 'click cross lost',
    'drag umbrella to mountain, wait 0.9, see knock shown, wait 0.4, see pony snowed, wait 1, drag question to mountain':
      'won 3 tick',
    // It flies in front of the mountain.
    'drag umbrella to mountain, wait 0.2, tap 0/110': 'click cross lost',
    'tap pony, see stuck shown': 'click cross lost',
  },
};
