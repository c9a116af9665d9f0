import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelIP2_26: {
    'hold prince 1.6, tap copy, see princeCopy shown': 'click tick won',
    'tap prince, see prince torn': 'click cross lost',
    'tap princess': 'click cross lost',
    'drag princess to rival, see princeOnly shown': '',
    'hold prince 1.6, see copy shown': '',
  },
  LevelIP2_27: {
    'drag -150/280 300 0, see prince ashamed': 'tick won',
    'drag -150/280 120 0': '',
    'tap -245/150, see prince ashamed': 'click tick won',
    'tap princess, see tears shown': 'click cross lost',
    'tap rabbit': 'click cross lost',
  },
  LevelIP2_28: {
    'rub face 6, see fox unmasked, wait 1.5, see prince admiring': 'won 2.3 tick',
    'rub face 3': '',
    'drag princess to prince, see onlyGlitter shown': '',
    'drag cake to prince, see prince chewing': 'click cross lost',
    'tap princess': 'click cross lost',
  },
  LevelIP2_29: {
    'tap crown 5, wait 1, see sceptre cracked, tap sceptre, wait 0.4, see princess crowned':
      'click click click click click click tick won 1.8',
    'tap sceptre 5, wait 2, drag crown 0 60, wait 1, see crown cracked, tap crown':
      'click click click click click click tick won 1.8',
    'tap crown 3, see crown cracked, wait 0.8, see crown frozen, see friendSays refrozen': 'click click click',
    'tap friend': 'click cross lost',
    'drag 225/20 to 40/200, see friendSays hairpin': '',
    'rub crown 6, see friendSays rubbed': 'click',
  },
  LevelIP2_30: {
    'drag grip 0 200, see vase broken, see money shown, see door open': 'click won 1.8 tick',
    'shake, wait 0.3, see money shown': 'won 1.8 tick',
    'tilt over, wait 0.4, see money shown': 'won 1.8 tick',
    'tap grip, tap grip, see vase cracked, drag grip 0 60, see vase broken':
      'click cross lost click cross lost click won 1.8 tick',
    'drag grip 0 100, see vase unhurt': 'click cross lost',
    'tap grip, see vase unhurt, see tooThick shown': 'click cross lost',
    'tap princess, see tears shown': 'click cross lost',
    'tap 190/60': 'click cross lost',
  },
  LevelIP2_36: {
    'drag crown -260 0, see pony relieved': 'tick won',
    'tap crown 5, wait 0.3, drag crown -230 0, see pony relieved': 'click click click click click tick won',
    'drag crown to pony, see inView shown, see pony pouting': '',
    'drag crown to bush, see bush crowned, see crown hidden, wait 1.7, drag crown -260 0': 'tick won',
    'drag crown 200 60, see inView shown, wait 0.3, see crown at -95/85': '',
    'tap crown 5, wait 0.8, tap crown': 'click click click click click click cross lost',
    'tap pony': 'click cross lost',
  },
  LevelIP2_37: {
    'drag2 slowPony to fastPony, see fastPony galloping': 'tick won',
    'drag slowPony to fastPony, see remark heavy': 'click cross lost',
    'drag2 slowPony 120 0, see remark setDown': 'click cross lost',
    'tap fastPony': 'click cross lost',
  },
  LevelIP2_38: {
    'press brownPony, press whitePony, wait 0.2, see brownPony happy': 'tick won tick',
    'tap brownPony, see whitePony crying, wait 0.5, tap whitePony, see whitePony happy': 'tick won tick',
    'press whitePony, wait 1.5, press brownPony': 'cross lost tick won tick',
    'tap brownPony, see whitePony crying': 'cross lost',
    'drag brownPony to whitePony, see whitePony happy': 'tick won tick',
    'press whitePony, pull whitePony -20 80, wait 1, pull whitePony -120 80': 'tick won tick',
    'drag brownPony 100 100': 'cross lost',
    'tap brownPony, wait 1, tap whitePony': 'cross lost cross lost',
    // Between the two, a finger presses neither.
    'tap 0/-107': '',
  },
  LevelIP2_39: {
    'tilt over, wait 2, drag key to cage, see cage open': 'tick won',
    'shake, drag key to cage, see cage open': 'tick won',
    'tap inBucket, see remark deep': 'click cross lost',
    'tap 150/-225, see remark deep': 'click cross lost',
    'drag inBucket 0 -60, see remark heavy': '',
    'drag cage 0 -150, see pony hopeful': '',
    'tilt over 1.8, wait 0.2, tap key, see pony hopeful': '',
    'tilt over 0.5, wait 2.5, see key at 150/-335': '',
    'tilt over 1.8, wait 2.5, see key at 150/-185': '',
    'tap cage': 'click cross lost',
  },
  LevelIP2_40: {
    'drag question to mountain, wait 0.6, see pony happy': 'won 2 tick',
    'tap snowball, wait 1.1, see pony snowed': 'click cross lost',
    'drag question to pony, wait 0.6, see pony happy': 'won 2 tick',
    'drag question 0 -60, see question at 0/430': '',
    'tap pony, see stuck shown': 'click cross lost',
    'drag pony 100 0, see stuck shown': '',
  },
};
