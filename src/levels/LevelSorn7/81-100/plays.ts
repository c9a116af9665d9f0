import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_81: {
    'drag popUp 0 160, type reply 圆周率最后四位, see woman happy, wait 1.5, see friendsWords meToo': 'tick won 2.4',
    'type reply 圆周率最后四位, tap 确定': 'tick won 2.4',
    'type reply 1592, wait 0.4, see reply, see friendsWords digits': 'cross lost',
    'type reply 最后四位, see exactly shown': 'cross lost',
    'tap friend, see friendsWords digits': 'click cross lost',
    'tap popUp': 'click cross lost',
  },
  LevelSorn7_83: {
    'drag buns to periscope, wait 0.8, see man shown, wait 1, see stone munching': 'tick won 3.4',
    'drag buns to stone': 'click cross lost',
    // At the foot of the periscope, and before its upper end.
    'drag buns to 89/-165': 'click cross lost',
    'drag buns to 100/-100': 'tick won 3.4',
    'tap leaves, see gurgle shown': 'click cross lost',
    'tap periscope, see gurgle shown': 'click cross lost',
    'drag telescope to stone': 'click cross lost',
    'drag towel to periscope, see gurgle shown': 'click cross lost',
    'press -150/-140, press 0/-180, pull -150/-140 20 0, drag buns to periscope': 'click cross lost',
    'tap stone, see stone caught, see gurgle shown': 'click cross lost',
  },
  LevelSorn7_84: {
    'drag handle by lens to weaponPlace, see musician caught, wait 1.4, see remark forgotten': 'tick won 2.8',
    'drag handle by lens to teddy, see teddy shown, see spear hidden, see remark teddy': 'click cross lost',
    'tap handle': 'click cross lost',
    'tap celloCase, see remark locked': 'click cross lost',
  },
  LevelSorn7_85: {
    'drag plea to board, see taxi peaceful, wait 2, see drummer asleep': 'tick won 2.8',
    'drag plea 0 -500': '',
    'drag tools.1 to taxi, see wail shown': 'click cross lost',
    'tap taxi': 'click cross lost',
    'drag plea to drummer, see noise unread': '',
  },
};
