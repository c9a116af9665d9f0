import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_122: {
    'tap princeAndPea, wait 0.6, see princess awake, see pea inBed': 'click tick won 3.2',
    'drag -26/56 to princess': 'click tick won 3.2',
    'tap -150/-40': 'click tick won 3.2', // the prince's trousers
    'tap setAlarm, see alarm shown, see princess yawning': 'click cross lost',
    'tap princess': '',
    'tap 20/200': '',
    'tap 20/-30': '', // between the pea and the bed
    'drag princess 90 0, see princess frowning': '',
  },
  LevelSorn5_124: {
    'tap nose, see squeak shown, see girl tickled': '',
    'drag nose 150 0, wait 1, see nose hidden, rub girl 20': 'click tick won 2.8',
    'rub girl 20, see girl clean': 'click tick won 2.8',
    'rub girl 4, see stripes shown': '',
    'rub girl 8, wait 1, see girl bored, rub girl 8': '',
    'tap girl, see girl tickled': '',
    'pinch girl 300 100, see remark shown, pinch girl 100 300, rub girl 12': 'click tick won 2.8',
  },
  LevelSorn5_126: {
    'sweep figure down 60, see giraffe cosy': 'tick won 2.8',
    'sweep figure up 60, see collar rolledUp, sweep figure up 60, see collar gone, sweep figure down 60':
      'cross lost cross lost tick won 2.8',
    'sweep figure left 60, see giraffe sceptical': '',
    'drag bowTie to figure, see giraffe sceptical': 'click cross lost',
    'tap figure, see collar short': 'click cross lost',
    // Beside the neck.
    'tap 140/0': '',
    'press figure, pull figure 0 -46, see collar rows4, lift figure, see collar short': '',
  },
  LevelSorn5_128: {
    'drag wig 0 270, wait 0.4, see wig at 14/-350': 'tick won 2.6',
    'drag wig 60 60, see claim denying': 'click cross lost',
    'drag wig to princess': 'tick won 2.6',
    'tap -122/-280, see claim askingForProof': 'click cross lost',
    'tap princess': 'click cross lost',
  },
  LevelSorn5_130: {
    'drag2 bubble 0 390, see bubble aside, wait 0.6, tap princess, wait 1.3, see bubble full': 'click tick won 2.4',
    'tap bubble, see bubble tickled': 'click cross lost',
    'drag bubble 0 300, see bubble tickled, see bubble at 0/-235': '',
    'tap -60/-200+60/-200, see bubble shocked': 'click cross lost',
    'drag2 bubble 0 250, tap princess, see bubble inTheWay': 'click cross lost',
    'tap visitor, see visitorsAnswer shown': 'click cross lost',
  },
  LevelSorn5_132: {
    'sweep star right 80, see woman delighted, wait 2.8, see woman feasting': 'tick won 3.4',
    'sweep star left 80, see star shy': '',
    'tap star, see star shy': 'click cross lost',
    'tap moon 5, wait 0.5, drag goldenKey to doorway, see door open': 'click click click click click',
    'tap moon 4': 'click click click click cross lost',
    'tap house': 'click cross lost',
    'drag moon 0 -90, see moon dizzy': '',
    'drag woman 0 90, see woman puzzled': '',
    // The rocket flies past the house.
    'tap rocket, wait 0.35, tap -28/-92': 'click cross lost',
    'tap rocket, wait 0.9, see notThat shown, wait 1.5, see rocket at 20/-350': '',
  },
  LevelSorn5_135: {
    'drag cape 230 0, see ostrich happy, see camper shown': 'tick won 3.2',
    'drag cape 0 -400': 'tick won 3.2',
    'drag cape -240 0': 'tick won 3.2',
    'drag cape -212 0': 'click cross lost',
    // It still hides her legs.
    'drag cape 0 -300': 'click cross lost',
    'drag cape 0 300': 'click cross lost',
    'drag 100/160 0 150, see ostrich sweating': '',
    'drag cape 60 20, see ostrich sweating': 'click cross lost',
    'drag cape 0 130, see sigh lifting': 'click cross lost',
    'drag rope to ostrich, see ostrich sweating': 'click cross lost',
    'tap cape': 'click cross lost',
    'drag wateringCan to cape, see sigh watering': '',
  },
  LevelSorn5_136: {
    'drag waves.2 -190 0, see cat hearing, tap fish, wait 0.5, see snorer shown': 'click tick won 3.2',
    'drag waves.2 -190 0, rub fish 12, see fish mermaid, tap fish': 'click tick won 3.2',
    'drag waves.2 -190 0, drag fish 0 150, see fish giggling': '',
    // Beside its tail.
    'drag waves.2 -190 0, tap 235/-205': 'click cross lost',
    'drag waves.1 -170 0, see occupied shown, wait 0.3, tap lodger': 'click cross lost',
    'tap waves.1, see cat wet': 'click cross lost',
    'tap cat, see cat denying': 'click cross lost',
    'press waves.1, pull waves.1 0 -100, see waves.1 laughing, see waves.1 at 0/-285, lift waves.1': '',
    'tap 220/0': 'click cross lost', // the water
    'tap 200/300': '', // the sky
  },
  LevelSorn5_137: {
    'tap duck, see bathtub empty': 'click tick won 2',
    'tap -82/40': 'click cross lost',
    'tap -95/-13': 'click tick won 2',
    'drag duck 0 150, see tapMe shown': '',
    'drag bucket to bathtub, see bear bored': 'click cross lost',
    'drag2 raincoat 0 -340, wait 0.2, see raincoat hidden': '',
    'tap 0/230': 'click cross lost',
  },
  LevelSorn5_138: {
    'drag desk 0 -100, see head caught': 'tick won 2.6',
    'drag desk 0 -40, see head whistling, see desk at 0/-160, drag desk 0 -40': 'cross lost tick won 2.6',
    'drag desk 100 0': 'cross lost',
    'drag head 0 80, see head whistling': '',
    'tap desk, see head whistling': 'click cross lost',
    'tap head': 'click cross lost',
    'tap bag, see bag open, see head whistling': 'click cross lost',
    'tap -210/70': '', // beside its cheek
    'drag 150/0 0 -150': 'tick won 2.6',
  },
  LevelSorn5_139: {
    'drag coat 200 0, drag fairy to onTheClouds, see fairy cheering': 'tick won 3',
    // Her head is still behind the clouds.
    'drag coat 200 0, drag fairy 0 180': 'click cross lost',
    'drag coat 200 0, drag fairy 0 240': 'tick won 3',
    'drag coat 200 0, see light shown, drag clouds.0 to fairy.feet': '',
    'press 0/-90, pull 0/-90 0 200, see heavy shown, lift 0/-90': '',
    'drag wands.0 to fairy, see rabbit shown': 'click cross lost',
    'tap clouds.0': 'click cross lost',
    'tap coat, drag coat 0 30, see fairy puzzled': 'click cross lost click cross lost',
    'tap fairy.head, see fairy puzzled': '',
  },
  LevelSorn5_140: {
    'drag2 stoneGrip 220 0, drag dress to woman, see dress worn, see stone inCoat': 'tick won 2.8',
    'drag2 stoneGrip 220 0, drag dress 0 250, wait 0.2, tap stoneGrip, wait 1.2, see stone robbed': 'tick won 2.8',
    'drag stoneGrip 220 0, see stone laughing, see stoneGrip at -5/-305': '',
    // One finger on the hem that peeps out.
    'press -140/-345, see stone laughing, pull -140/-345 to woman, lift -140/-345, see dress lying': '',
    'tap stoneGrip, see stone laughing': 'click cross lost',
    'tap woman, see woman pouting': 'click cross lost',
    'drag -220/340 300 0, drag sun to woman, see coat hidden': '',
    'drag -220/340 300 0, drag sun 0 -600': 'click cross lost',
    'drag -220/340 300 0, drag sun 60 0': 'click cross lost',
    // Past her face it still shines on her collar; above her head it doesn't.
    'drag -220/340 300 0, drag sun 290 0, see coat hidden': '',
    'drag -220/340 300 0, drag sun 290 80': 'click cross lost',
  },
};
