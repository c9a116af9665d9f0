import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa12_42: {
    'tap directStart, drag boy 220 0, see girl relieved, wait 1, see boy hidden, see hand shown': 'tick won 2.2',
    'tap directStart, drag boy 60 0, see remark inSight': '',
    'tap directStart, drag boy 0 -230, see boy at 108/-195': '',
    'tap directStart, tap boy': 'click cross lost',
    'tap directStart, tap girl': 'click cross lost',
    'tap directStart, tap cards, wait 0.4, see boy at 58/-195, wait 1, see boy at 108/-195': '',
    'tap directStart, drag redCard to boy, see boy grateful': '',
    'tap directStart, drag redCard to girl, see remark thickSkin, see boy peeping': '',
  },
  LevelKa12_43: {
    // He stands behind "directStart", where a press right after it would be the second half of a double tap.
    'tap directStart, wait 0.4, drag boy to rage, see boy puffing, wait 1.2, see girl calm, see rage hidden, wait 0.4, see girl treated':
      'tick won 2.4',
    'tap directStart, drag boy to girl': 'tick won 2.4',
    'tap directStart, drag boy 60 200': 'click cross lost',
    'tap directStart, wait 0.4, tap tea': 'click cross lost',
    'tap directStart, wait 1, drag tea to rage': 'tick won 2.4',
    'tap directStart, drag girl to boy': 'click cross lost',
  },
  LevelKa12_44: {
    'tap directStart, drag 0/250 240 0, drag cannon to friend, wait 1.5, see puzzledFaces shown, wait 0.4, see doubt here':
      'won 3.4 tick',
    'tap directStart, drag 0/250 240 0, drag cannon 15 0, see tooHeavy shown, drag cannon to friend':
      'click cross lost won 3.4 tick',
    'tap directStart, drag 0/250 240 0, tap cannon': 'click cross lost',
    'tap directStart, drag 0/250 240 0, drag friend to cannon, see tooHeavy shown': 'click cross lost',
    'tap directStart, tap couple, see wish shown': 'click cross lost',
  },
  LevelKa12_45: {
    'tap directStart, sweep canAndMan down 150, see man watering, see couple asleep, wait 1.2, see man asleep':
      'tick won 2.9',
    'tap directStart, sweep canAndMan down 90': '',
    'tap directStart, sweep canAndMan up 150': '',
    'tap directStart, tap canAndMan': 'click cross lost',
    // The sky beside him is nobody.
    'tap directStart, tap -24/192': '',
    'tap directStart, drag pillow to couple, see soSoft shown': '',
    'tap directStart, drag couple -100 0, see soDry shown': 'click cross lost',
  },
  LevelKa12_46: {
    'tap directStart, drag friend to popcorn, see girl laughing, see friend at 165/-235, wait 1.5, see rival shown':
      'tick won 2.6',
    'tap directStart, drag girl to friendsDate, see girl at 0/-235, see lonely shown': '',
    'tap directStart, drag friend to girl': 'tick won 2.6',
    'tap directStart, drag friend to -65/-200': 'click cross lost',
    'tap directStart, drag friend to friendsDate': 'click cross lost',
    'tap directStart, drag friend to boyfriend': 'click cross lost',
    'tap directStart, drag popcorn to girl, see crunching shown, wait 1.9, see popcorn hidden': '',
    'tap directStart, tap boyfriend, see playing shown': 'click cross lost',
    'tap directStart, tap friendsDate, see playing shown': '',
  },
  LevelKa12_47: {
    'tap directStart, drag hair 90 0, see girl leaving, wait 1.8, see phew shown': 'tick won 2.8',
    'tap directStart, drag hair 40 0, wait 0.3, see hair at 22/-290': 'click cross lost',
    'tap directStart, tap hair': 'click cross lost',
    'tap directStart, drag balloons to girl, see girl delighted': '',
    'tap directStart, drag balloons to friend, see doubt behind': '',
    'tap directStart, drag lens 150 90, see doubt larger': '',
    'tap directStart, tap lens': 'click cross lost',
    'tap directStart, tap friend': 'click cross lost',
  },
  LevelKa12_48: {
    'drag horse to hooves, see horse whole, see person mermaid, drag fish to tail, see person whole, wait 0.7, see boast shown':
      'tick won 2.6',
    'drag fish to horse, see fish whole, drag horse to person, see person whole': 'tick won 2.6',
    'drag fish 0 -60, see fish at 125/235': 'click cross lost',
    // A half that is dropped beside all three keeps its place.
    'drag person 180 -300, drag horse to hooves, see person at -125/235': 'click cross lost',
    'drag hooves to horse, see horse lost': 'click cross lost',
    'drag horse to hooves, drag horse to tail, see horse lost': 'click cross lost',
    'tap fish': 'click cross lost',
    'tap wand, see wand bouquet, tap wand, see usedUp shown': '',
    // The floor beside the horse's legs is nobody.
    'tap -170/-250': '',
  },
  LevelKa12_49: {
    'drag bucket to elephant, wait 0.7, see elephant spraying, see bucket full, wait 1.2, see voyage shown':
      'tick won 2.8',
    'drag bucket to girl, wait 0.5, see sailor shown, wait 1.7, see bucket at -40/-370': '',
    // Under the tip of the trunk.
    'drag bucket to -145/-60': 'tick won 2.8',
    // Over her head, too, it is hers and not the elephant's.
    'drag bucket to 173/-190, see girl dreaming': '',
    'drag bucket to sprinkler, see dry shown': 'click cross lost',
    'tap valve, see valve on': 'click',
    'tap elephant, see girl soaked, see bring shown': 'click cross lost',
    'tap cloud, wait 1, see elephant sneezing': '',
  },
  LevelKa12_50: {
    'drag frontLeg -320 40, see reading 1 kg, wait 1.6, see mouse hungry': 'click tick won 2.6',
    'drag frontLeg -60 0': 'click',
    'tap frontLeg, see head ticklish': 'click',
    'drag frontLeg 0 120, see remark heavy': 'click',
    'drag farLeg 60 0, see remark standing': '',
    'drag scales 90 0, see remark stuck': '',
    'drag frontLeg 120 0, see reading 1001 kg, see remark careful': 'click',
    'drag mouse to stink, see mouse fainting': '',
    'drag mouse to frontLeg': 'click cross lost',
    // Below the front leg nothing smells.
    'drag mouse to 12/-215': 'click cross lost',
    'drag mouse to scales': 'click cross lost',
    'drag snacks.0 60 0, see reading 1000 kg': 'click cross lost',
  },
  LevelKa12_51: {
    'drag dog to suitcase, see dog riding, tap confirm, wait 1.3, see cat free': 'click tick won 2.6',
    'drag phone to suitcase, drag dog to suitcase, see phone at 128/-400, tap confirm': 'click tick won 2.6',
    'drag phone to suitcase, tap confirm, wait 0.3, see phone at 128/-400': 'click cross',
    'drag dog to suitcase, tap dog, see dog standing, tap confirm': 'click cross lost click cross',
    'drag dog to suitcase, tap dog, wait 1, drag dog to suitcase, see dog riding': 'click cross lost',
    'drag dog to suitcase, tap confirm, tap dog, see dog riding': 'click tick won 2.6',
    'drag purse 0 60, wait 0.3, see purse at -200/-400': 'click cross lost',
    'tap confirm, see dog forgotten, drag dog to suitcase, tap confirm': 'click cross click tick won 2.6',
    'tap dog, see dog standing, tap confirm': 'click cross lost click cross',
    'drag dog 40 0, see dog standing': 'click cross lost',
  },
  LevelKa12_52: {
    'drag head -110 20, see head drinking, wait 1.3, see glass empty': 'tick won 2.4',
    'drag head -40 0': 'click cross lost',
    'tap head': 'click cross lost',
    'drag glass to head, see hint noLifting': 'click cross lost',
    'tap rabbit, see hint yourself': 'click cross lost',
  },
  LevelKa12_53: {
    'drag glass by lens to sock, see girl relieved': 'tick won 2',
    'no unsteady hand': 'the lens has to sit right on the sock',
    'drag glass by lens to money': '',
    'press torch, pull torch 210 -170, see sister shown, lift torch, see sister hidden': 'click cross lost',
    'tap girl, see notMe girl': 'click cross lost',
    // Her feet, just above the first box.
    'tap -150/-280': 'click cross lost',
    'tap boxes.0': '',
    'tap boxes.1, see notThisTime shown': '',
    'drag glass by lens to wardrobe, see notMe dark': '',
    'tap glass': 'click cross lost',
  },
  LevelKa12_54: {
    'tap eyes, see hider shown': 'click tick won 2.2',
    'tap teddy, see hush shown': '',
    'drag quilt 0 200, tap lump': 'click cross lost click cross lost',
    // Moved a little, it covers the seeker's elbow.
    'drag quilt 0 60, tap -130/-30': 'click cross lost click cross lost',
    'drag pyjamas -60 0': 'click cross lost',
  },
  LevelKa12_55: {
    'sweep flap left 80, drag battery to charger, wait 0.2, drag battery to remote, tap remote, see drone blind, wait 1.8, see drone walking':
      'click tick won 2.7',
    'sweep flap right 80, see flap closed, see remark untidy': '',
    'tap flap, see flap closed': 'click cross lost',
    'sweep flap left 80, drag battery to remote, see remark flat': 'click cross lost',
    'tap remote, see remark empty': 'click cross',
    'tap charger, see nothingToCharge shown': 'click cross lost',
    'drag torch to remote, see torchTooLarge shown': '',
    'drag drone 0 -200, see remark deaf': '',
  },
  LevelKa12_56: {
    'drag statue -60 0, see money shown': 'tick won 2',
    'drag statue 60 0, see neighbour sneezing, see money hidden': '',
    'drag neighbour 60 0': '',
    'tap statue, see statue winking': 'click cross lost',
    'tap boy 5, see photo shown': 'click click click click click',
    'tap boy 2': 'click click cross lost',
    'tap neighbour': 'click cross lost',
    'tap drain, see drain open': '',
  },
  LevelKa12_57: {
    'tap diabolo, wait 0.6, see star shown, wait 1, see director tossed': 'click tick won 3',
    'drag usher -60 0, see shyGirl shown, drag usher 60 0, see shyGirl hidden': '',
    'drag phone to director, see remark noAnswer': 'click cross lost',
    'tap bell, see applicant bear, see remark lunch': '',
    'drag baseball to bell, see applicant seal': 'click cross lost',
    'drag diabolo 0 -400, see remark gently': '',
    'tap director': 'click cross lost',
  },
  LevelKa12_59: {
    'drag bone to dog, drag letterBox to post, drag letter to letterBox, wait 1.4, see neighbour reading, see admirer happy, wait 0.6, see bark newHome':
      'tick won 3',
    'drag letterBox to post, see letterBox at 143/-315, see dog growling, see bark whatForIt': 'click cross lost',
    'drag letter to letterBox, see dog growling, see bark myHome': 'click cross lost',
    'drag bone to dog, drag letterBox to post, drag letterBox 150 0, wait 0.2, see letterBox at 143/-315':
      'click cross lost',
    // Not at the post yet.
    'drag bone to dog, drag letterBox -40 20': 'click cross lost',
    'drag letter to door, see notice shown': 'click cross lost',
    'drag bone to dog, drag letterBox to post, drag letter to door': 'click cross lost',
    'tap dog, see dog growling': '',
    'shake, see door hidden': '',
    'shake, drag letter to door, see notice hidden': 'click cross lost',
  },
};
