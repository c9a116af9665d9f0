import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa6_21: {
    'tilt over, wait 0.8, tap shortest, see cat happy': 'tick won 2',
    'tap -46/-150, see remark doubt': 'cross lost',
    'tilt over, wait 0.2, tap -46/-150': 'cross lost',
    'drag boxWall 150 0, tilt left, wait 0.8, see remark heavy, see poured hidden': '',
    'tilt over, wait 0.8, tap 124/-167, see cat unsure': 'cross lost',
    'drag -46/-150 0 120, wait 0.8, see poured hidden': 'cross lost',
  },
  LevelKa6_22: {
    'drag bone to doorway, wait 0.4, see dog asleep, see dog at 60/72, wait 1.6, see crowd shown': 'tick won 3.2',
    'drag doorway to bone, wait 0.6, see dog asleep': 'tick won 3.2',
    'drag house to dog, see dog chased': '',
    'press bone, pull bone to doorway, tap stone, wait 0.4, see dog asleep, see bone at 62/-8': 'tick won 3.2',
    'drag dog to doorway, see dog stubborn': 'cross lost',
    'drag baseball to doorway, wait 0.7, see dog fetching, wait 0.7, see remark again': 'cross lost',
    'drag baseball to doorway, wait 0.7, drag bone to doorway, wait 1, see dog asleep, see dog at 60/72':
      'cross lost tick won 3.2',
    // On the roof, on its right end, and on the grass beside the kennel.
    'drag bone to 0/260, see dog hungry': 'cross lost',
    'drag bone to 187/217': 'cross lost',
    'drag bone to 190/-55': 'cross lost',
    'tap stone, wait 0.2, tap dog, wait 0.2, tap baseball': 'cross lost cross lost cross lost',
    'drag baseball to doorway, wait 0.3, tap dog, see dog at -92/-215': 'cross lost cross lost',
  },
  LevelKa6_23: {
    'drag woods.0 to cabin, drag woods.1 to cabin, drag woods.2 to cabin, see snake moving': 'tick won 2.8',
    'drag woods.2 to cabin, see woods.2 hidden, see snake curious': '',
    'tap cabin': 'cross lost',
    'drag hammer to snake, see remark notThat': 'cross lost',
    // The tent beside the snake.
    'tap 205/-30': '',
    // On the snake, beside the roof.
    'drag woods.0 to cabin, drag woods.1 to cabin, drag woods.2 to 45/-120, see remark notThat': 'cross lost',
    'drag hammer to cabin, see woods.0 shown': 'cross lost',
  },
  LevelKa6_24: {
    'drag skills.1 to skills.0, drag skills.2 to skills.0, tap skills.0, see monster beaten': 'tick won 2.8',
    'drag skills.2 to skills.0, see skills.0.name 技能4, see skills.2 hidden, tap skills.0, see hitPoints 3000':
      'cross lost',
    'tap skills.2, see hitPoints 5000, see damage -5000, wait 0.6, see hitPoints 10000': 'cross lost',
    'tap skills.0+skills.1+skills.2, see monster laughing': 'cross lost cross lost cross lost',
    'drag skills.0 to monster, see remark tickled': 'cross lost',
    'tap monster, see remark tickled': '',
    'drag skills.1 to skills.0, drag skills.2 to skills.0, drag skills.0 to monster, tap skills.0':
      'cross lost tick won 2.8',
    // A finger still rests on the skill that the first one takes in.
    'press skills.2, drag skills.0 to skills.2, lift skills.2': '',
  },
  LevelKa6_25: {
    'drag 120/-137 0 -300, tap grandma, wait 0.7, see grandma champion': 'tick won 2.4',
    'drag 120/-137 0 -190, tap grandma, wait 0.3, see grandma baffled': 'cross lost',
    'tap grandma, wait 0.7, see grandma at -110/-270': 'cross lost',
  },
  LevelKa6_34: {
    'pinch wall 380 160, see poster shown': 'tick won 2',
    'pinch wall 380 260, see tease shown, pinch wall 380 260': 'cross lost tick won 2',
    'drag -180/0 100 0, see tease shown': 'cross lost',
    'drag2 0/0 200 0': 'cross lost',
    'pinch wall 100 400': 'cross lost',
    'tap -134/-220, see denial shown': 'cross lost',
  },
  LevelKa6_35: {
    'sweep finish left 60, see finish slanted, tap go, wait 2.1, see tortoise proud': 'tick won 2.8',
    'tap go, wait 1.8, sweep 185/-45 left 60': 'tick won 2.8',
    'tap go, wait 2.1, see rabbit gloating, see rabbit at -175/-45': 'cross lost',
    'sweep finish right 60, see finish straight': '',
    'sweep 110/-200 left 60, see finish straight': '',
    'tap go, wait 1, drag 0/-45 to -70/-45, see myTail shown': 'cross lost',
    'tap tortoise, see tortoise hiding, see plea shown': '',
  },
  LevelKa6_36: {
    'tap door, see door open, wait 1, see rabbit gifted, wait 1, see rabbit selling': 'tick won 3',
    'tap sign': 'tick won 3',
    'drag rabbit to door, see door open': 'tick won 3',
    'tap rabbit, see rabbit wondering, see ears shown': '',
    'tap big, wait 2.1, see light small, see fox gloating': 'cross lost',
    'tap small, wait 2.1, see light big, tap small': 'cross lost',
    'drag rabbit 0 40': '', // still below the door
  },
  LevelKa6_37: {
    'drag 0/250 -200 0, drag stone to 60/-90, tap go, wait 5.1, see tortoise proud, see rabbit dizzy': 'tick won 2.4',
    'drag 0/250 -200 0, tap go, wait 1, drag stone to 60/-90, wait 4.1': 'tick won 2.4',
    'tap tortoise, see remark myself': '',
    'drag barrier to -60/-90, see remark tooLow, wait 2, see barrier at 214/45': '',
    'drag barrier to -60/-90, wait 0.3, tap go, wait 1, see barrier at 214/45, wait 2.1, see rabbit at -190/-70':
      'cross lost',
    'tap go, wait 3.1, see rabbit gloating': 'cross lost',
    'drag 0/250 -200 0, tap go, wait 3.6, see rabbit at -190/-70': 'cross lost',
    'drag 0/250 -200 0, drag stone 0 150': '',
    'drag 0/250 -200 0, drag stone 0 -30, tap go, wait 3.1': 'cross lost',
  },
  LevelKa6_39: {
    'rub forehead 60, see judge2 proud': 'tick won 2.6',
    'rub forehead 3, see judge1 nervous, wait 0.6, see remark1 phew, tap 122/-200': 'cross lost cross lost',
    'rub forehead 5, wait 0.6, rub forehead 60': 'cross lost tick won 2.6',
    'tap judge2, see remark2 objection': 'cross lost',
    'tap 122/-8, see remark2 genuine': 'cross lost',
  },
};
