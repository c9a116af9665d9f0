import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_122: {
    'tap princeAndPea, wait 0.5, see princess awake': 'click tick won',
    'drag 0/140 to princess': 'click tick won',
    'tap setAlarm, see alarm shown, see princess yawning': 'click cross lost',
    'tap princess': '',
  },
  LevelSorn5_124: {
    'rub girl 20, see girl clean': 'click tick won',
    'rub girl 5': '',
    'tap girl': '',
    'pinch girl 300 100, see remark shown, pinch girl 100 300, rub girl 12': 'click tick won',
  },
  LevelSorn5_126: {
    'sweep figure down 60, see giraffe cosy': 'tick won 2.2',
    'sweep figure up 60, see collar rolledUp, sweep figure up 60, see collar gone, sweep figure down 60':
      'cross lost cross lost tick won 2.2',
    'drag bowTie to figure, see giraffe sceptical': 'click cross lost',
    'tap figure': 'click cross lost',
    'press figure, pull figure 0 -46, see collar rows4, lift figure, see collar short': '',
  },
  LevelSorn5_128: {
    'drag wig 0 200, wait 0.4, see wig at 14/-385': 'tick won',
    'drag wig 40 20': 'click cross lost',
    'tap -122/-280, see claim askingForProof': 'click cross lost',
    'tap princess': 'click cross lost',
  },
  LevelSorn5_130: {
    'drag2 bubble 0 340, tap princess': 'click tick won',
    'drag bubble 0 300, see bubble tickled, tap bubble': 'click cross lost',
    'tap -60/-200+60/-200, see bubble shocked': 'click cross lost',
    'drag2 bubble 0 60, tap 0/-380': 'click cross lost',
    'tap visitor, see visitorsAnswer shown': 'click cross lost',
  },
  LevelSorn5_132: {
    'sweep star right 80, see woman delighted': 'tick won',
    'sweep star left 80': '',
    'tap star': 'click cross lost',
    'tap moon 5, wait 0.5, drag goldenKey to doorway, see door open': 'click click click click click',
    'tap moon 4': 'click click click click',
    'tap house': 'click cross lost',
  },
  LevelSorn5_135: {
    'drag cape 0 180, see ostrich happy': 'tick won',
    'drag cape 0 -320': 'tick won',
    'drag cape 60 20': 'click cross lost',
    'drag rope to ostrich, see ostrich sweating': 'click cross lost',
    'tap cape': 'click cross lost',
  },
  LevelSorn5_136: {
    'drag waves.1 -190 0, tap fish, see cat happy': 'click tick won',
    'drag waves.1 -190 0, rub fish 12, see fish mermaid, tap fish': 'click tick won',
    'drag waves.1 -190 0, drag fish 0 150': '',
    'tap waves.1, see cat wet': 'click cross lost',
    'press waves.1, pull waves.1 0 -100, see waves.1 laughing, lift waves.1': '',
    'tap 200/300': 'click cross lost',
    'drag 0/-250 0 -200, wait 0.2, tap fish, see cat happy': 'click tick won',
  },
  LevelSorn5_137: {
    'tap duck, see bathtub empty': 'click tick won',
    'drag duck 0 150, see bathtub empty': 'click tick won',
    'drag bucket to bathtub, see bear bored': 'click cross lost',
    'drag2 raincoat 0 200, wait 0.2, see raincoat hidden': '',
    'tap 0/230': 'click cross lost',
  },
  LevelSorn5_138: {
    'drag desk 0 -100, see head caught': 'tick won',
    'drag desk 0 -40, see head whistling': 'cross lost',
    'drag desk 100 0': 'cross lost',
    'tap desk': 'click cross lost',
    'tap head': 'click cross lost',
  },
  LevelSorn5_139: {
    'drag coat 200 0, drag fairy to onTheClouds, see fairy cheering': 'tick won',
    'drag coat 200 0, drag fairy 0 60': 'click cross lost',
    'drag coat 200 0, see light shown, drag clouds.0 to fairy.feet, see fairy cheering': 'tick won',
    'drag clouds.0 to fairy.feet, see heavy shown': '',
    'press 0/-90, pull 0/-90 0 200, see heavy shown, lift 0/-90': '',
    'drag wands.0 to fairy, see rabbit shown': 'click cross lost',
    'tap clouds.0': 'click cross lost',
  },
  LevelSorn5_140: {
    'drag2 stoneGrip 220 0, drag dress to woman, see dress worn': 'tick won',
    'drag2 stoneGrip 220 0, drag dress 0 250, wait 0.2, tap stoneGrip, wait 1.2, see stone shocked': 'tick won',
    // One finger on the hem that peeps out.
    'press -140/-345, see stone laughing, pull -140/-345 to woman, lift -140/-345, see dress lying': '',
    'tap woman, see woman pouting': 'click cross lost',
    'drag -220/340 300 0, drag sun to woman, see coat hidden': '',
    'drag -220/340 300 0, drag sun 0 -600': 'click cross lost',
    'drag -220/340 300 0, drag sun 60 0': 'click cross lost',
  },
};
