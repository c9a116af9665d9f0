import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa10_1: {
    'drag tubTree -170 0, see boy glad': 'tick won 1.5',
    'drag tubTree 0 220': 'tick won 1.5',
    'drag tubTree -40 0': 'cross lost',
    'tap appleTree, see owl shown, see boy bumped': 'cross lost',
  },
  LevelKa10_2: {
    'drag rock 200 0, tap lamb, wait 2.2, see lamb bouncing': 'tick won 1.5',
    'drag rock 200 0, drag rock -200 0, tap lamb, wait 2.2': 'tick won 1.5',
    'drag rock 80 0, see rock at -10/-335': 'cross lost',
    'tap lamb 2, wait 0.7, see lamb bumped': 'cross lost',
  },
  LevelKa10_3: {
    'drag axe to stones.0, see diamond shown': 'tick won 1.5',
    'drag axe to stones.3, see finds.2 shown, drag axe to stones.0': 'cross lost tick won 1.5',
    'drag axe to -70/0, see finds.0 shown, see finds.1 shown': 'cross lost',
    'drag glove to stones.0, see diamond hidden': 'cross lost',
    'tap stones.1': 'cross lost',
  },
  LevelKa10_4: {
    'tap chargeWord, wait 1.1, see faces.1 full': 'tick won 1.5',
    'tap chargeWord 2, drag batteries.0 0 200, wait 1': 'tick won 1.5',
    'drag batteries.0 to -120/140, see robot awake': 'cross lost',
  },
  LevelKa10_5: {
    'drag carrot to elephant, drag gold to man, see man rich': 'tick won 1.5',
    'drag gold to man, see elephant crying, drag carrot to elephant, see tears hidden': 'cross lost tick won 1.5',
    'drag gold to elephant, see man crying, see gold at elephant': 'cross lost',
    'drag carrot to elephant, tap carrot, see elephant sulking, drag carrot to elephant, drag gold to man':
      'cross lost tick won 1.5',
    'drag carrot to man, see carrot at -45/-392': 'cross lost',
    'drag carrot to elephant, drag carrot 0 300, drag gold to man': 'cross lost cross lost',
    'drag gold 0 35, see gold at 20/-258': 'cross lost',
  },
  LevelKa10_6: {
    'drag -100/300 via -190/215 -100/125 -10/215 -100/305 -190/215, see rabbit caught, see wolf hidden': 'tick won 2',
    'drag -100/300 via -190/215 -100/125, drag -100/125 via -10/215 -100/305 -150/290': 'tick won 2',
    'drag -100/300 to -10/215, drag -10/215 via -100/305 -190/215 -100/125 -10/215 -60/290': '',
    'tap wolf, see wolf hurt': 'cross lost',
    'tap rabbit': 'cross lost',
    'drag safeKey to safe': 'cross lost',
  },
  LevelKa10_7: {
    'drag 85/110 -8 55, see player sure, tap ball, wait 1.1, see penguin balancing': 'tick won 2',
    'tap ball 2, wait 2.1, see penguin laughing': 'cross lost',
    'drag 85/110 -30 100, tap ball, wait 2.1': 'cross lost',
    'press 75/125, tap ball, lift 75/125, wait 2.1, drag 85/110 -8 55, tap ball, wait 1.1': 'cross lost tick won 2',
  },
  LevelKa10_8: {
    'drag moon to river, see river lower, drag moon to river, see river lowest, drag moon to river, see chest open':
      'tick won 2',
    'drag moon via river 0/240 river 0/240 river 0/240': 'tick won 2',
    'drag moon via river -150/50, see river lower': '',
    'drag moon via river 0/240, see river lower': 'cross lost',
    'drag moon to 20/-105, see river lower': '',
    'tap moon': 'cross lost',
    'tap river, see monkey shivering': '',
  },
  LevelKa10_9: {
    'drag cat to cushion, see cat asleep, tap snore': 'tick won 2',
    'drag cushion to cat, tap snore': 'tick won 2',
    'drag cat to cushion, drag blackboard 0 -150, tap snore, wait 0.4, see blackboard at 0/195': 'tick won 2',
    'drag cat to cushion, drag cat -280 0, see snore hidden': 'cross lost',
    'tap blackboard': 'cross lost',
  },
  LevelKa10_10: {
    'tap startButton, wait 0.5, tap pig, see pig saved, tap startButton': 'tick won 2',
    'tap pit, see taunt shown, tap startButton 2, wait 2.1, see pig muddy': 'cross lost',
    'tap startButton, wait 1.4, tap 0/-60, wait 1': 'cross lost',
    'tap 0/170': '',
  },
  LevelKa10_11: {
    'drag hat 240 0, wait 0.5, see hat hidden, see rabbit pleased': 'tick won 1.5',
    'drag hat -240 -100, wait 0.5': 'tick won 1.5',
    'drag hat 80 0, see magician puzzled, drag hat 80 0': 'cross lost cross lost',
    'drag wand to hat, see frog shown': '',
    'tap 0/120, see magician puzzled': 'cross lost',
  },
  LevelKa10_12: {
    'tap clocks.3, see confession shown': 'tick won 1.5',
    'tap 158/-80, see cuckoo shown': 'cross lost',
    'tap -158/-280': 'cross lost',
  },
  LevelKa10_13: {
    'drag twigs.0 to fire, see couple warm': 'tick won 2',
    'drag twigs.1 to fire': 'tick won 2',
    'drag twigs.0 to -160/-200': 'cross lost',
    'drag smallFir to fire, see wet shown, see snowman winking': '',
    'tap fire, see couple sneezing': 'cross lost',
  },
  LevelKa10_14: {
    'tap remote, see advert shown, tap phone, type pad 517, see pizza shown': 'tick won 2',
    'tap phone, type pad 0517, see dialPanel shown': 'cross lost',
    'tap phone, tap 5, tap 挂断, see dialPanel hidden, tap phone, type pad 517': 'tick won 2',
    'tap remote 2, see advert hidden': '',
  },
  LevelKa10_15: {
    'drag coins.5 to coins.0, see tally four': 'tick won 2',
    'drag coins.0 to coins.5, wait 1, see coins.0 at 0/-190': 'tick won 2',
    'drag coins.5 to 0/-410, see emperor laughing': 'cross lost',
    'drag coins.3 to coins.0': 'cross lost',
  },
  LevelKa10_16: {
    'tilt over, wait 2.4, see marks shown, tap plainBall': 'tick won 2',
    'tap plainBall, see bat laughing': 'cross lost',
    'tilt over, wait 1.9, tap plainBall': 'cross lost',
    'tilt over, wait 2.4, tap boastfulBall': 'cross lost',
  },
  LevelKa10_17: {
    'tilt right, wait 0.3, see penguin sliding': 'tick won 2',
    'tilt 0.35/0/0.9': 'tick won 2',
    'tilt 0.25/0/0.9': '',
    'tilt 0.5/-0.5/0.7': '',
    'tilt left': '',
    'tap globe, see warning shown': 'cross lost',
  },
  LevelKa10_18: {
    'tap mushroom, see lives full': 'tick won 2',
    'tap vegetables.0, see hero sick': 'cross lost',
  },
  LevelKa10_19: {
    'tilt over, wait 0.3, see cat smitten': 'tick won 1.5',
    'tilt left': '',
    'tap mask, see cat scared': 'cross lost',
  },
  LevelKa10_20: {
    'press balloon, pull balloon via -200/-200 -60/-200 -200/-200 -60/-200 -200/-200 -60/-200 -200/-200 -60/-200 -200/-200 -60/-200 -200/-200 -60/-200 wall, lift balloon, see kid amazed':
      'tick won 2',
    'rub balloon on hair 40, see sparks shown, wait 0.6, drag balloon to wall': 'cross lost tick won 2',
    'drag balloon to wall, wait 0.6, see balloon at 0/-180': 'cross lost',
    'drag -25/-345 to 261/100, wait 0.6, see balloon at 262/-180': 'cross lost',
    'tap cook': 'cross lost',
  },
};
