import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_81: {
    'drag swan to flower, wait 1.6, see swan inLove, see swan at 90/-278': 'tick won 1.5',
    'drag flower to swan, wait 1.6': 'tick won 1.5',
    'drag sun to flower, see sun dizzy': 'cross lost',
    'drag house to swan, see grandma shown': 'cross lost',
  },
  LevelKa9_82: {
    'shake, see panda dizzy, tap grab, wait 2.1': 'tick won 1.5',
    'tap grab, tap grab, wait 1.2, see panda teasing': 'cross lost',
    'tap grab, shake, wait 2.2, see panda alert': 'cross lost',
  },
  LevelKa9_83: {
    'press duckling, pull duckling to fire, wait 0.6, see duckling at stage, see audience adoring': 'tick won 1.5',
    'drag duckling to stage, see audience dizzy, see duckling at -145/-330': 'cross lost',
    'tap fire, see duckling startled': 'cross lost',
  },
  LevelKa9_84: {
    'drag balloon to basket, wait 0.6, tap boy, see boy waving': 'tick won 1.5',
    'drag balloon to basket, tap boy, see boy eager': '',
    'drag boat to boy, see gurgle shown': 'cross lost',
    'tap boy, see boy crying': 'cross lost',
    'tap basket': 'cross lost',
  },
  LevelKa9_85: {
    'tap lightSwitch, see bug glowing, see darkness shown': 'tick won 1.5',
    'tap crown, see bug crowned': 'cross lost',
    'tap -135/235': 'cross lost',
  },
  LevelKa9_86: {
    'type tiles 过目不忘, see thought pun': 'click click click click tick won',
    'type tiles 鸡飞狗跳': 'click click click click cross lost',
    'tap 狗, tap reset, type tiles 过目不忘': 'click click click click click tick won',
  },
  LevelKa9_87: {
    'tap ant, wait 0.6, see ant champion': 'tick won',
    'tap rabbit, tap rabbit, wait 0.7, see rabbit asleep': 'cross lost',
    'tap tortoise, wait 0.7, see tortoise spent': 'cross lost',
  },
  LevelKa9_88: {
    'tap lower, see prices solved': 'tick won 1.5',
    'tap same, see agent gleeful': 'cross lost',
    'tap higher': 'cross lost',
  },
  LevelKa9_92: {
    'drag cloud -200 0, wait 2, see rabbit free': 'tick won 1.5',
    // A finger on the sun's rays takes the cloud.
    'drag 120/325 -200 0, wait 2': 'tick won 1.5',
    'drag cloud 30 0, see sun asleep': 'cross lost',
    'drag stone to dome, see rabbit dizzy': 'cross lost',
    'drag dome 0 200, see dome at -88/-218, see rabbit pushing': '',
  },
};
