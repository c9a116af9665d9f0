import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelIP2_26: {
    'hold prince 1.6, tap copy, see princeCopy shown': 'click tick won 3.2',
    'tap prince, see prince torn': 'click',
    'tap princess': 'click cross lost',
    'drag princess to rival, see princeOnly shown': '',
    'hold prince 1.6, see copy shown': '',
    'tap prince 2, see copy shown, tap copy': 'click click click tick won 3.2',
    'hold prince 0.9, see prince torn': 'click',
  },
  LevelIP2_27: {
    'drag -150/280 300 0, wait 3, see cream shown': 'tick won 3.9',
    'drag princess 250 0, see princess proud': 'tick won 3.9',
    'drag -150/280 120 0': '',
    'tap -245/150, see prince ashamed': 'click tick won 3.9',
    'tap princess, see tears shown': 'click cross lost',
    'tap rabbit': 'click cross lost',
  },
  LevelIP2_28: {
    'rub face 6, see fox unmasked, wait 1.5, see prince admiring, wait 1, see prince frog': 'won 3.4 tick',
    'rub face 3': '',
    'drag princess to prince, see onlyGlitter shown': '',
    'drag cake to prince, see prince chewing': 'click cross lost',
    'tap princess': 'click cross lost',
    'drag face -160 60, see fox unmasked': 'won 3.4 tick',
    'tap face, see giggle shown': '',
  },
  LevelIP2_29: {
    'tap crown 5, wait 1, tap sceptre 5, wait 0.4, see princess crowned, wait 1.3, see friend dining':
      'click click click click click click click click click click tick won 3',
    'tap sceptre 5, see friendSays none, wait 0.4, see friendSays oneMore, tap crown, wait 0.5, see crown frozen':
      'click click click click click click cross lost',
    'tap crown 3, see crown cracked, wait 0.8, see crown frozen, see friendSays refrozen':
      'click click click cross lost',
    'tap friend': 'click cross lost',
    'drag 225/20 to 40/200, see friendSays hairpin': '',
    'rub crown 6, see friendSays solid, see crown tickled': 'click cross lost',
    'drag sceptre to crown, see friendSays solid': '',
  },
  LevelIP2_30: {
    'drag grip 0 200, see vase broken, see money shown, see door open, wait 1, see lodger shown': 'click won 2.6 tick',
    'shake, wait 0.3, see vase broken': 'won 2.6 tick',
    'tilt over, wait 0.4, see money shown': 'won 2.6 tick',
    'tap grip, tap grip, see vase cracked, drag grip 0 60, see vase broken': 'click click click won 2.6 tick',
    'drag grip 0 130, see vase broken': 'click won 2.6 tick',
    'drag grip 0 70, see vase unhurt': 'click',
    'drag princess 100 0, see tears shown, see noChange shown': '',
    'drag princess to grip, see king shown, see princess robbed, see noChange hidden': '',
    'tap grip, see vase unhurt, see tooThick shown': 'click',
    'drag bait to door, wait 0.6, see angler shown, drag grip 0 200, see angler hidden': 'click won 2.6 tick',
    'tap princess, see tears shown': 'click cross lost',
    'tap 190/60': 'click cross lost',
  },
  LevelIP2_36: {
    'tap crown 5, wait 0.3, drag crown -230 0, see pony relieved, wait 0.5, see bush searching, wait 1.6, see crow reigning':
      'click click click click click tick won 3',
    'tap crown 5, wait 0.3, drag crown to pony, see ponySays inView, see pony pouting, wait 0.3, see crown at -95/-315':
      'click click click click click',
    'tap crown 5, wait 0.3, drag crown to bush, see bush crowned, see crown hidden, wait 1.7, drag crown -260 0':
      'click click click click click tick won 3',
    'drag crown -260 0, see pony straining, see ponySays stuck, wait 0.3, see crown at -95/85': '',
    'tap crown 4, see crack shown, wait 0.4, see pony pouting, see ponySays almost':
      'click click click click cross lost',
    'tap crown 5, wait 0.8, tap crown': 'click click click click click click cross lost',
    'tap pony': 'click cross lost',
    'drag bush to crown, see bush still, see ponySays strawHat, tap crown 5, wait 0.3, drag bush to crown, see bush crowned':
      'click click click click click',
    'drag pony 0 90, see pony straining': '',
    'tap crown 5, wait 0.3, drag crown to -98/-76, see pony blind, see ponySays onlyMe':
      'click click click click click',
  },
  LevelIP2_37: {
    'drag2 slowPony to fastPony, see fastPony galloping, wait 1.5, see fastPony finished': 'tick won 2.6',
    'drag fastPony to slowPony, see fastPony galloping': 'tick won 2.6',
    'drag fastPony 0 90, see fastPony puzzled': '',
    'drag slowPony to fastPony, see remark heavy, see slowPony at -70/-300': 'click cross lost',
    'drag2 slowPony 120 0, see remark setDown': 'click cross lost',
    'tap slowPony, see remark heavy': 'click cross lost',
    'tap fastPony': 'click cross lost',
  },
  LevelIP2_38: {
    'press brownPony, press whitePony, wait 0.2, see brownPony happy': 'tick won 2.2 tick',
    'tap brownPony, see whitePony crying, wait 0.5, tap whitePony, see whitePony happy': 'tick won 2.2 tick',
    'press whitePony, wait 1.5, press brownPony': 'cross lost tick won 2.2 tick',
    'tap brownPony, see whitePony crying': 'cross lost',
    'drag brownPony to whitePony, see whitePony happy': 'tick won 2.2 tick',
    'press whitePony, pull whitePony -20 80, wait 1, pull whitePony -120 80': 'tick won 2.2 tick',
    'drag brownPony 100 100': 'cross lost',
    'tap brownPony, wait 1, tap whitePony': 'cross lost cross lost',
    // Between the two, a finger presses neither.
    'tap 0/-107': '',
  },
  LevelIP2_39: {
    'tilt over, wait 2, drag key to cage, see cage open, wait 2.1, see bucket jailed': 'tick won 3',
    'shake, drag key to cage, see cage open': 'tick won 3',
    'drag inBucket -130 0, wait 0.7, drag 45/-345 to 0/-80, see cage open': 'tick won 3',
    'tap inBucket, see remark deep': 'click cross lost',
    'tap 150/-225, see remark deep': 'click cross lost',
    'drag inBucket 0 -60, see remark heavy': '',
    'drag cage 0 -150, see pony hopeful': '',
    'tilt over 1.8, wait 0.2, tap key, see pony hopeful': '',
    'tilt over 0.5, wait 2.5, see key at 150/-335': '',
    'tilt over 1.8, wait 2.5, see key at 150/-185': '',
    'tap cage': 'click cross lost',
    'drag inBucket -130 0, wait 0.7, drag key to cage, see cage open': 'tick won 3',
    'tilt over, wait 2, drag cage to key, see cage open': 'tick won 3',
    'tilt left, wait 2, drag key to cage': 'tick won 3',
  },
  LevelIP2_40: {
    'drag question to mountain, wait 0.6, see pony happy, wait 1.5, see snowball open': 'won 3 tick',
    'tap snowball, wait 1.1, see pony snowed': 'click cross lost',
    'drag question to pony, wait 0.6, see pony happy': 'won 3 tick',
    'drag question 0 -60, see question at 0/430': '',
    'drag umbrella to mountain, wait 0.9, see knock shown, wait 0.4, see pony snowed, wait 1, drag question to mountain':
      'cross lost won 3 tick',
    'tap pony, see stuck shown': 'click cross lost',
    'drag pony 100 0, see stuck shown': '',
  },
};
