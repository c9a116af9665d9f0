import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa6_4: {
    'type pad 1225, see santa happy, wait 1, see reindeer shown': 'tick won 3',
    'type pad 12256, see santa happy': 'tick won 3',
    'type pad 1224, see santa shrugging, see pad 1224, tap 清除, type pad 1225': 'cross lost tick won 3',
    'type pad 1225, wait 0.1, see pad hidden': 'tick won 3',
  },
  LevelKa6_5: {
    'drag road 0 250, wait 1.4, see car happy, see car at -165/8, wait 1.2, see spectator whale': 'tick won 3.2',
    'drag road 0 100, see remark higher, drag road 0 90, wait 0.2, see car happy': 'tick won 3.2',
    'drag road 0 -100, see remark shaky, see ache hidden, drag road 0 60, see ache shown': '',
    'tap car, wait 0.9, see whale shown, wait 1.6, see remark stuck, see car at 166/-88': 'cross lost',
    'drag spectator to -130/-150, see noRides shown': '',
    'tap car, wait 0.9, drag road 0 250, wait 1.4, see car at -165/8': 'cross lost tick won 3.2',
    'tap car, tap car': 'cross lost cross lost',
  },
  LevelKa6_6: {
    'drag balloons.1 to sun, wait 0.4, drag balloons.0 to sun, wait 0.4, drag balloons.2 to sun, see sun beaten':
      'cross lost cross lost tick won',
    'drag balloons.1 to sun, see remark popped, wait 0.4, see balloons.1 hidden, wait 1.6, see headband at -120/-398':
      'cross lost',
    'drag balloons.1 0 60': 'cross lost',
    'drag balloons.0 to -190/-55, see remark dare': 'cross lost',
    'drag balloons.2 to -191/4': 'cross lost', // beside the sun, and below
    'drag sun to 0/-320, see remark popped, wait 0.5, drag sun to 0/-320, wait 0.5, drag sun to balloons.2, wait 0.5':
      'cross lost cross lost tick won',
    'tap balloons.1': 'cross lost',
    'drag balloons.1 to sun, tap 0/195, drag balloons.0 to sun': 'cross lost cross lost tick won',
  },
  LevelKa6_11: {
    'drag -200/-144 to -205/-300, see dog happy, wait 1.1, see dog tickled': 'tick won 3',
    'drag -200/-144 to -205/-175, see remark nearly': '',
    'tilt left': 'tick won 3',
    'drag -5/-234 to -100/-300, see remark tooFar': '',
    'drag -200/-144 to 60/-60, see remark tooHeavy': '',
    'drag 60/-249 0 60': '',
    'drag 120/-278 0 60': '',
    'drag 205/-310 0 60, see remark tooHeavy': '',
    'drag dog 0 -80, see dog dizzy': 'cross lost',
    'drag hippo 0 90, see remark heavy': 'cross lost',
    'tap hippo': 'cross lost',
  },
  LevelKa6_14: {
    'sweep 0/-350 down 90, wait 1, see quilt hidden, see sheep up': 'tick won 2',
    // By its hem.
    'sweep 0/-240 down 90': 'tick won 2',
    'drag 0/-350 0 -8': '',
    'drag bun 0 -200, see remark smellsGood': '',
    'drag 0/-260 0 -190, see remark tooSlow': '',
    'sweep 0/-350 right 160, see remark refusal': '',
    'drag 0/-350 0 300, see remark coldFeet, wait 2.5, see quilt at 0/-40, sweep 0/-350 down 90': 'tick won 2',
    // While the quilt is still over their heads.
    'drag 0/-350 0 300, sweep 0/-170 down 90, wait 1.9, see quilt hidden': 'tick won 2',
    'drag 0/-190 0 100, see remark refusal': 'cross lost',
  },
  LevelKa6_15: {
    'tap 74/-44': '',
    'tap -94/-32, see remark mine': '',
    // His sleeve, beside the rabbit.
    'tap 80/-125, see host sulking': 'cross lost',
    'drag napkin to face, see host dancing, see napkin worn': 'tick won 2.2',
    'drag host by face to napkin': 'tick won 2.2',
    'drag napkin to 0/-180, see host sulking': 'cross lost',
    'drag sunglasses to face, see remark known': 'cross lost',
    'drag cupcake to host, see remark bite': 'cross lost',
  },
  LevelKa6_17: {
    'drag car to parking, see car happy': 'tick won 2.4',
    'hold rightButton 0.5, see car at 20/-58, drag car to parking': 'tick won 2.4',
    'hold leftButton 1, see words bump': '',
    'tap liftSign, see words light, tap parking, see words ifOnly': '',
    'hold rightButton 0.5, tap car, see car at -70/-58': 'cross lost',
    'drag car to bear': 'cross lost',
    // Straight up, which is the bear's place.
    'drag car 0 150': 'cross lost',
  },
  LevelKa6_18: {
    'drag bulb2 to bulb1, see grandma happy': 'tick won 2.4',
    // The post of the street lamp.
    'tap -130/-300, see complaint shown': 'cross lost',
    'drag bulb2 to grandma, see halo at 170/42': 'cross lost',
  },
  LevelKa6_19: {
    'drag balloons.2 to hearts.0, wait 0.3, drag balloons.0 to hearts.1, wait 0.3, drag balloons.1 to hearts.2':
      'cross lost cross lost tick won 2.4',
    'drag balloons.0 to hearts.1, wait 0.4, see balloons.0 hidden': 'cross lost',
    'tap balloons.0': 'cross lost',
    'tap hearts.0': '',
  },
  LevelKa6_20: {
    'tap 38/-32': 'cross lost',
    'drag questionMark to foot, wait 0.3, see walker dry': 'tick won 2.4',
    'drag props.1 to foot, see walker sneezing': 'cross lost',
    'drag questionMark 0 -60': 'cross lost',
    'drag questionMark to 43/27': 'cross lost', // the middle of the shaft
    'drag questionMark to 0/-53': 'cross lost', // her ear, beside the shaft
    'tap umbrella': 'cross lost',
    'tap questionMark, wait 0.7, drag questionMark to foot': 'cross lost tick won 2.4',
  },
};
