import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_103: {
    'hold powerButton 1.6, see robot awake, see doll drowsy': 'click tick won 2.8',
    'hold powerButton 1': 'click cross lost',
    'tap powerButton, see robot drowsy, wait 1.1, hold powerButton 1.6': 'click cross lost click tick won 2.8',
    'drag quilt 0 -100, see robot shivering, wait 1, see quilt at 0/-270': 'click cross lost',
    'tap -180/200': 'click cross lost',
  },
  LevelSorn5_104: {
    'drag truth to frame, wait 0.3, see truth at frame, see photo confessing, wait 1, see detective caught':
      'tick won 3',
    'drag photo to frame, see demand noPhoto': 'click cross lost',
    'tap photo 4, wait 1.5, tap photo': 'click click click click click cross lost',
    'tap 0/180': 'click cross lost',
    'tap 60/-50': 'click cross lost', // the frame, above his head
    'drag truth 0 -100': '',
    'drag truth to photo, see photo giggling': '',
  },
  LevelSorn5_105: {
    'rub doorway 10, wait 1.6, see butler blissful, see puppy shown': 'click tick won 2.8',
    'rub doorway 10 up': 'click tick won 2.8',
    'rub doorway 4, wait 0.7, see goOn shown': '',
    'drag eraser to smudge, see smudge spread': 'click cross lost',
    'tap knocker 3, see ghost shown, wait 1, see ghost hidden, see smudge small, tap knocker, see ghost shown':
      'click click click click',
    'tap knocker 2': 'click click cross lost',
    'tap knocker 3, wait 0.4, tap knocker, wait 1': 'click click click click',
    'tap knocker 3, rub doorway 9, wait 1, rub doorway 9': 'click click click click click tick won 2.8',
    'tap knocker 3, wait 0.5, tap knocker, wait 0.5, tap knocker 3, see ghost shown':
      'click click click click cross lost click click click',
    'tap doorway': 'click cross lost',
    'tap 72/-96, see butler shocked': 'click cross lost', // his arm, in front of the door
    'drag bucket to smudge, see bucket occupied': 'click cross lost',
    'drag eraser to bucket, see bucket scrubbing, wait 2.1, see bucket brown, see eraser muddy': 'click cross lost',
  },
  LevelSorn5_106: {
    'drag table 0 300, wait 0.6, see table at 0/-300, see table flattered, see newRope cosy': 'tick won 2.9',
    'drag mirror 0 -200, see mirror relieved': 'tick won 2.9',
    'drag mirror 0 -60, wait 0.5, see strand hidden': '',
    'drag table 0 135, drag table 0 35': 'click cross lost tick won 2.9',
    'tap mirror, see mirror tickled': '',
    'rub handkerchief on mirror 8': 'click cross lost',
    'tap handkerchief': 'click cross lost',
    'drag newRope to rope, see newRope awake': '',
    'tap newRope, see newRope awake': '',
    // The table's leg, and the room between its legs.
    'tap -132/-400': 'click cross lost',
    'tap 0/-390': '',
  },
  LevelSorn5_107: {
    'sweep box right 90, see box side, wait 2, see courier startled': 'tick won 2.6',
    'drag courier to -230/-150, see box front': '',
    'sweep box left 90, see courier straining, see box front': '',
    'drag -230/-110 -60 0, see remark ouch': '',
    'shake, see remark giddy, wait 3.1, shake, see remark giddy': '',
    'tap box, see remark mySide': 'click cross lost',
    'drag axe to box, see courier straining': 'click cross lost',
    'drag 0/300 450 0, see chest side, sweep chest right 90, see chest front': 'cross lost',
    'drag 0/300 450 0, tap chest, see gossip shown': 'click cross lost',
    'tap courier, see courier straining': '',
  },
  LevelSorn5_108: {
    'pinch cabinet 100 300, see rabbit caught': 'tick won',
    'press -92/-130, pull -92/-130 -150 0, see rightDoor at 68/-130, lift -92/-130, see cabinet giggling, wait 0.5, see rightDoor at 92/-130':
      'click cross lost',
    'drag -92/-130 -90 0, wait 0.4, drag 92/-130 90 0, see rabbit waiting': 'click cross lost click cross lost',
    'press -150/-100, press 150/-100, pull -150/-100 60 0, lift -150/-100, lift 150/-100':
      'cross lost click cross lost click',
    'tap cabinet, see cabinet giggling, see occupied shown': 'click cross lost',
  },
  LevelSorn5_109: {
    'drag wallet to crack, see thief stumped, wait 1.8, see thief snubbed': 'tick won 3.4',
    'drag money to crack, see crack teasing': 'cross lost',
    'drag apple 0 100, see thief gloating': 'cross lost',
    'drag thief 60 0, see thief gloating': '',
    'drag 0/330 200 0, tap apple': 'cross lost',
    'drag 0/330 450 0, drag gold to crack, wait 0.7, see eyes shown, wait 3, see eyes hidden': '',
    'tap crack': 'click cross lost',
    'drag crack to wallet, see crack teasing': '',
    'tap wallet': '',
  },
  LevelSorn5_110: {
    'drag 0/-230 300 0, drag latchkey to leftFrame, drag latchkey to middleFrame, see middleDoor open, see stuckSign at leftFrame, wait 2.2, see occupied shown':
      'click cross lost tick won 3.4',
    'drag 0/-230 300 0, drag latchkey to middleFrame, see stuckSign doubtful, drag latchkey to middleFrame, tap middleFrame':
      'click cross lost click cross lost click cross lost',
    'tap leftFrame, see dog disappointed': 'click cross lost',
    'tap rightFrame, see hen shown, see henSays alreadyOpen, wait 1.5, see henSays tryShut': 'click cross lost',
    'see latchkey hidden, drag -240/-330 to 200/-60': '',
    'wait 1, drag key to leftFrame, see dog disappointed, see henSays myDiary': '',
  },
  LevelSorn5_115: {
    'drag pear to thought, see grandma delighted, wait 1.4, see pear scared': 'click tick won 2',
    'drag screwdriver to thought, see grandma grumbling': 'click cross lost',
    'drag pear 0 -150': 'click cross lost',
    'drag pear to 101/264': 'click cross lost', // in the corner, where the thought doesn't reach
    'drag pear to 95/60': 'click tick won 2',
    'drag pear to 55/-100': 'click tick won 2', // on its small bubble
    'drag2 curtain 0 -160, see curtain at -110/-485': 'click click',
    'drag curtain 80 0, see tv at -30/-300': 'click',
    'tap curtain': 'click cross lost',
    'drag curtain 250 0, tap grandma': 'click click cross lost',
    'drag2 curtain 0 -160, drag curtain 250 0, tap 140/-280': 'click click click click cross lost',
    'drag apple to thought, wait 0.6, see grandma bumped, wait 1.5, see apple at 183/114': '',
  },
  LevelSorn5_118: {
    'rub signPlace 14, see cat relieved': 'click tick won 2.8',
    'rub signPlace 14 up': 'click tick won 2.8',
    'rub signPlace 9, wait 0.7, see mane nearlyGone, see cat wondering, rub signPlace 9': '',
    'drag cat to hotel, see lionsPlace shown': '',
    'tap signPlace, see cat refusing': 'click cross lost',
    'tap cat, see cat refusing': 'click cross lost',
    'tap hole 5, see hole large, wait 0.8, tap hole': 'click click click click click click cross lost',
    'tap hole 3': 'click click click cross lost',
  },
};
