import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_122: {
    'tap princeAndKiss, wait 0.4, see princess awake': 'click tick won',
    'drag 0/140 to princess': 'click tick won',
    'tap setAlarm, see alarm shown, see princess yawning': 'click cross lost',
    'tap princess': '',
  },
  LevelSorn5_140: {
    'drag2 stoneGrip 220 0, drag dress to woman, see dress worn': 'tick won',
    'drag2 stoneGrip 220 0, drag dress 0 250, wait 0.2, tap stoneGrip, wait 1.2, see stone shocked': 'tick won',
    // One finger on the hem that peeps out.
    'press -140/-345, see stone laughing, pull -140/-345 to woman, lift -140/-345, see dress lying': '',
    'tap woman, see woman pouting': 'click cross lost',
    'drag -220/340 300 0, drag sun to woman, see coat hidden': '',
    'drag -220/340 300 0, drag sun 0 -600': 'click cross lost',
  },
};
