import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa10_1: {
    'drag tubTree -170 0, see boy glad': 'tick won 1.5',
    'drag tubTree 0 220': 'tick won 1.5',
    'drag tubTree -130 0': 'cross lost',
    // To the edge of a narrow phone, and up beside the bird.
    'drag tubTree to 260/-290': 'tick won 1.5',
    'drag tubTree to 30/-180': 'tick won 1.5',
    'tap tubTree, see tail shown, tap tubTree': 'cross lost cross lost',
    'tap music, see tail shown': '',
    'tap appleTree, see owl shown, see boy bumped': 'cross lost',
    // The garden beside the trunk.
    'tap -180/-72': '',
  },
  LevelKa10_2: {
    'drag rock 200 0, tap lamb, wait 2.2, see lamb bouncing': 'tick won 1.5',
    'drag rock 200 0, drag rock -200 0, tap lamb, wait 2.2': 'tick won 1.5',
    'drag rock 80 0, see rock at -10/-335': 'cross lost',
    'tap rock': 'cross lost',
    'tap lamb 2, wait 0.7, see lamb bumped': 'cross lost',
    'drag grass -180 -80, see grass prickly, see grass at 175/-205': '',
  },
  LevelKa10_3: {
    'drag axe to stones.0, see diamond lying, wait 1.4, see miner rich': 'tick won 2.6',
    'drag axe to stones.3, see finds.2 shown, drag axe to stones.0': 'cross lost tick won 2.6',
    'drag axe to -70/0, see finds.0 shown, see finds.1 shown': 'cross lost',
    'drag glove to stones.0, see diamond hidden': 'cross lost',
    'tap miner, see miner glum': '',
    'drag axe to stones.3, tap stones.3': 'cross lost cross lost',
    'tap 80/20': 'cross lost',
    // The stone that he sits on.
    'tap 195/-280': 'cross lost',
    'tap stones.1': 'cross lost',
  },
  LevelKa10_4: {
    'tap chargeWord, wait 1.1, see faces.1 full': 'tick won 2.6',
    'tap chargeWord 2, drag batteries.0 0 200, wait 1': 'tick won 2.6',
    'drag batteries.0 to -120/140, see robot amazed, see remark meToo, tap chargeWord, wait 1.1, see faces.0 full':
      'cross lost tick won 2.6',
    'tap robot 3, see remark read, see robot hinting': '',
    'drag batteries.0 to chargeWord': 'cross lost',
  },
  LevelKa10_5: {
    'drag carrot to elephant, tap gold, drag gold to man': 'cross lost tick won 2.8',
    'drag carrot to elephant, drag gold to man, see man rich, wait 1.5, see man biting': 'tick won 2.8',
    'drag gold to man, see elephant crying, drag carrot to elephant, see tears hidden': 'cross lost tick won 2.8',
    // The gold on his arm, with its edge at the elephant's ear.
    'drag carrot to elephant, drag gold to 113/-5': 'tick won 2.8',
    'drag gold to elephant, see man crying, see gold at elephant': 'cross lost',
    'tap carrot, see elephant peckish, wait 1.1, see elephant calm': 'cross lost',
    'tap elephant, see elephant peckish': '',
    'drag carrot to man, see carrot at -45/-392': 'cross lost',
    'drag carrot to elephant, drag carrot 0 300, drag gold to man': 'cross lost cross lost',
    'drag gold to carrot, see gold at 20/-258': 'cross lost',
  },
  LevelKa10_6: {
    'drag -100/300 via -190/215 -100/125 -10/215 -100/305 -190/215, see rabbit caught, see wolf hidden': 'tick won 2.4',
    'drag -100/300 via -190/215 -100/125, drag -100/125 via -10/215 -100/305 -150/290': 'tick won 2.4',
    // Let go 5° and 10° short of the full hour.
    'drag -100/300 via -190/215 -100/125 -10/215 -92/305': 'tick won 2.4',
    'drag -100/300 via -190/215 -100/125 -10/215 -84/305': '',
    'drag -100/300 to -10/215, drag -10/215 via -100/305 -190/215 -100/125 -10/215': '',
    'drag lens to safe, see objection smell': 'cross lost',
    'tap wolf, see wolf hurt': 'cross lost',
    'tap rabbit': 'cross lost',
    // The foot of the safe, beside its ears.
    'tap 105/-100': '',
    'drag -100/300 via -190/215 -100/125, tap rabbit': 'cross lost',
    'drag safeKey to safe, see objection open': 'cross lost',
    'drag -55/190 to -50/225, see objection orders': '',
  },
  LevelKa10_7: {
    'drag 85/110 -8 55, see player sure, tap ball, wait 1.1, see penguin balancing, wait 2, see penguin dunked':
      'tick won 3',
    'tap penguin, see penguin laughing, tap 145/-130': '',
    'tap ball 2, wait 2.1, see penguin laughing': 'cross lost',
    'drag 85/110 -30 100, tap ball, wait 2.1': 'cross lost',
    'press 75/125, tap ball, lift 75/125, wait 2.1, drag 85/110 -8 55, tap ball, wait 1.1': 'cross lost tick won 3',
  },
  LevelKa10_8: {
    'drag moon to river, see river lower, drag moon to river, see river lowest, drag moon to river, see chest open':
      'tick won 2',
    'drag moon via river 0/240 river 0/240 river 0/240': 'tick won 2',
    // Lifted out of the river, the moon has spilled its water.
    'drag moon via river 0/0, see river lower': 'cross lost',
    'drag moon to 20/-105, see river lower': '',
    // The water has sunk.
    'drag moon to river, drag moon to 20/-105': 'cross lost',
    'tap moon': 'cross lost',
    'tap river, see monkey shivering': '',
  },
  LevelKa10_9: {
    'drag cat to cushion, see cat asleep, tap snore, wait 1.5, see letters.2 at 112/183': 'tick won 3.2',
    'drag cushion to cat, tap snore': 'tick won 3.2',
    // The vase stands right beside the snores.
    'drag cat to cushion, tap 145/-90': '',
    // The air above its ear, and the smallest snore.
    'drag cat to cushion, tap -25/-175': '',
    'drag cat to cushion, tap 113/-155': 'tick won 3.2',
    'drag cat to cushion, drag blackboard 0 -150, tap snore, wait 0.4, see blackboard at 0/195': 'tick won 3.2',
    'drag cushion to -150/-220, see cat asleep, see cushion at -90/-220, tap snore': 'tick won 3.2',
    'drag cat to cushion, drag cat -280 0, see snore hidden': 'cross lost',
    'tap smudge, see smudge wiped, see cat sneezing': 'cross lost',
    'rub smudge 5': 'cross lost',
    'tap blackboard': 'cross lost',
    'tap cushion, tap cat, drag cat to cushion, tap snore': 'cross lost cross lost tick won 3.2',
  },
  LevelKa10_10: {
    'tap startButton, wait 0.5, tap pig, see pig saved, tap startButton, wait 1.3, see frog glum': 'tick won 2.8',
    'tap pit, see frogSays taunt, tap startButton 2, wait 2.1, see pig muddy': 'cross lost',
    'tap startButton, wait 1.4, tap 0/-60, wait 1': 'cross lost',
    'tap 0/170, see notYet shown': '',
    'press 0/20, tap startButton, wait 2.1': 'cross lost',
    'drag pillow to pit, see frog shown, wait 1, see pig hit': '',
    'tap startButton, wait 1, drag pillow to pit, wait 0.3, see pillow at pit, wait 0.8, see pig muddy': 'cross lost',
    // Behind the pillow that the frog has thrown.
    'drag pillow to pit, wait 0.2, tap startButton, wait 0.4, tap 0/150': 'tick won 2.8',
  },
  LevelKa10_11: {
    'drag hat 240 0, wait 0.5, see hat hidden, see rabbit pleased, wait 2.2, see frog croaking': 'tick won 3',
    'drag hat -240 -100, wait 0.5': 'tick won 3',
    'drag hat 30 540': 'cross lost',
    'drag hat 0 310, see tooDark shown, wait 0.3, see hat at 0/-180': 'cross lost',
    'drag hat 80 0, see magician puzzled, drag hat 80 0': 'cross lost cross lost',
    'drag wand to hat, see frog shown': 'cross lost',
    'drag drapes.0 180 0, see boo shown, wait 0.5, see curtains.0 hidden': '',
    'tap 0/120, see magician puzzled': 'cross lost',
  },
  LevelKa10_12: {
    'tap clocks.3, see ashamed shown, wait 1.3, see excuse shown': 'tick won 3',
    'tap 158/-80, see nap shown': 'cross lost',
    'tap -158/-80': 'cross lost',
  },
  LevelKa10_13: {
    'drag twigs.0 to fire, see couple warm, wait 1, see snowman alarmed': 'tick won 2.6',
    'drag twigs.1 to fire': 'tick won 2.6',
    'drag fire to twigs.0, tap snowman, see snowman winking': 'cross lost',
    // In the air above the fire.
    'drag twigs.0 to 135/-200': 'cross lost',
    // In the snow beside it.
    'drag twigs.1 to -20/-310': 'cross lost',
    'drag smallFir to fire, see wet shown, see snowman winking': '',
    'drag snowman to fire, see snowman melting': '',
    'drag word to fire, see couple sneezing': '',
    'tap fire, see couple sneezing': 'cross lost',
    'tap 2/-8': '',
    // The end of a twig.
    'tap 15/-33': 'cross lost',
  },
  LevelKa10_14: {
    'tap remote, see advert shown, tap phone, type pad 517, see pizza shown, wait 1.4, see tower shown': 'tick won 3.4',
    'tap phone, type pad 0517, see dialPanel shown': 'cross lost',
    'tap phone, tap 5, tap 挂断, see dialPanel hidden, tap phone, type pad 517': 'tick won 3.4',
    'tap remote 2, see advert hidden': '',
    'tap phone, tap 拨打': 'cross lost',
  },
  LevelKa10_15: {
    'drag coins.5 to coins.0, see tally four, wait 1.6, see tally secret, see seventh shown': 'tick won 2.6',
    'drag coins.0 to coins.5, wait 1, see coins.0 at 0/-190': 'tick won 2.6',
    'drag coins.5 to 0/-410, see emperor laughing, see tally down': 'cross lost',
    'drag coins.5 to 225/-190, see tally across': 'cross lost',
    'drag coins.3 to coins.0': 'cross lost',
    'drag coins.5 to 85/-190': 'cross lost',
  },
  LevelKa10_16: {
    'tilt over, wait 2.4, see marks shown, tap plainBall, see boastfulBall flat': 'tick won 2',
    'tap plainBall, see bat laughing, see sellerSays tooEarly': 'cross lost',
    'drag plainBall 0 200, tilt over, wait 2.4, tap plainBall': 'cross lost tick won 2',
    'tap bat, see bat laughing, tap seller': '',
    'tilt over, wait 1.9, tap plainBall': 'cross lost',
    'tap plainLabel, see bat laughing, tilt over, wait 2.4, tap plainLabel': 'tick won 2',
    'tilt over, wait 2.4, tap boastfulBall': 'cross lost',
    'tap boastLabel, see bat laughing': '',
    'tilt left 2, tilt over, wait 2.4, tap plainBall': 'tick won 2',
  },
  LevelKa10_17: {
    'tilt right, wait 0.3, see penguin sliding': 'tick won 2.8',
    'tilt 0.35/0/0.9': 'tick won 2.8',
    'tilt 0.25/0/0.9': '',
    'tilt 0.4/-0.5/0.7': '',
    'tilt left, see wrongWay shown': '',
    'tap penguin, see warning shown': '',
    'drag pointer to globe, see byHandToo shown, see penguin dizzy': '',
    'tap globe, see warning shown': 'cross lost',
    'tap foot': 'cross lost',
    'shake, see penguin dizzy, see wrongWay hidden': '',
  },
  LevelKa10_18: {
    'tap mushroom, see lives full': 'tick won 2.9',
    // The stalk, beside the rabbit.
    'tap 170/-25': 'tick won 2.9',
    'tap vegetables.0, see hero sick': 'cross lost',
    'drag potion to hero, see hero onFire, see spicy shown': '',
    // The rabbit's ears, below the cap.
    'tap 150/20, see keeper hot': '',
  },
  LevelKa10_19: {
    'tilt over, wait 0.3, see cat smitten': 'tick won 2.8',
    'tilt left, see cat scared': '',
    'tap mask, see cat scared': 'cross lost',
    'tap 35/-100': 'cross lost',
    'drag brush to mask, see scribble shown, see worse shown': '',
    'tap maskBox, see cat scared': '',
  },
  LevelKa10_20: {
    'press balloon, pull balloon via -200/-200 -60/-200 -200/-200 -60/-200 -200/-200 -60/-200 -200/-200 -60/-200 -200/-200 -60/-200 -200/-200 -60/-200 wall, lift balloon, see kid amazed':
      'tick won 2.9',
    'rub balloon on hair 40, see sparks shown, wait 1.2, see kidSays crackles, drag balloon to wall':
      'cross lost tick won 2.9',
    'drag balloon to wall, wait 0.6, see balloon at 0/-180, see kidSays nothing': 'cross lost',
    'drag balloon to hair, wait 0.7, see kidSays dontStop': 'cross lost',
    'drag -25/-345 to 261/100, wait 0.6, see balloon at 262/-180': 'cross lost',
    'tap cook': 'cross lost',
    'tap kid, see kid tickled': 'cross lost',
    'tap balloon, see balloon at 35/-345': 'cross lost',
  },
};
