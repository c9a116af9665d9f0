import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa12_42: {
    'tap directStart, drag boy 220 0, see boy out, see girl relieved': 'tick won 1.5',
    'tap directStart, drag boy 60 0': '',
    'tap directStart, tap boy': 'click cross lost',
    'tap directStart, tap girl': 'click cross lost',
  },
  LevelKa12_43: {
    // He stands behind "directStart", where a press right after it would be the second half of a double tap.
    'tap directStart, wait 0.4, drag boy to rage, wait 0.6, see girl calm, see rage hidden, wait 1, see girl treated':
      'tick won 1.5',
    'tap directStart, drag boy to girl': 'tick won 1.5',
    'tap directStart, drag boy 60 200': 'click cross lost',
    'tap directStart, drag boy -30 0': 'click cross lost',
    'tap directStart, drag girl to boy': 'click cross lost',
  },
  LevelKa12_44: {
    'tap directStart, drag 0/250 240 0, drag cannon to friend, wait 1.5, see puzzledFaces shown': 'won 3 tick',
    'tap directStart, drag 0/250 240 0, drag cannon 40 0, see tooHeavy shown, drag cannon to friend': 'won 3 tick',
    'tap directStart, drag 0/250 240 0, tap cannon, see tooHeavy shown': 'click cross lost',
    'tap directStart, drag 0/250 240 0, drag friend to cannon, see tooHeavy shown': 'click cross lost',
    'tap directStart, tap couple, see wish shown': 'click cross lost',
  },
  LevelKa12_45: {
    'tap directStart, sweep canAndMan down 150, see man watering, see couple asleep': 'tick won 2',
    'tap directStart, sweep canAndMan down 60': '',
    'tap directStart, sweep canAndMan up 150': '',
    'tap directStart, tap canAndMan': 'click cross lost',
    'tap directStart, drag couple -100 0, see soDry shown': 'click cross lost',
  },
  LevelKa12_46: {
    'tap directStart, drag friend to 165/-235, see herFace laughing': 'tick won 2',
    'tap directStart, drag friend to friendsDate': 'click cross lost',
    'tap directStart, tap couple, see playing shown': 'click cross lost',
  },
  LevelKa12_47: {
    'tap directStart, drag hair 90 0, see girl leaving': 'tick won 1.5',
    'tap directStart, drag hair 40 0, see hair at 22/-290': 'click cross lost',
    'tap directStart, tap friend': 'click cross lost',
  },
  LevelKa12_48: {
    'drag horse to hooves, see horse whole, drag fish to tail, see person whole': 'click cross lost tick won 1.5',
    'drag fish to horse, see fish whole, drag horse to person, see person whole': 'click cross lost tick won 1.5',
    'drag fish 0 -60, see fish at 125/235': 'click cross lost',
    // A half that is dropped beside all three keeps its place.
    'drag person 180 -300, drag horse to hooves, see person at -125/235': 'click cross lost click cross lost',
    'tap tail': 'click cross lost',
  },
  LevelKa12_49: {
    'drag bucket to elephant, wait 0.7, see elephant spraying, see bucket full': 'tick won 2',
    'drag bucket to girl, wait 0.5, see sailor shown, wait 1.7, see bucket at -40/-370': '',
    'drag bucket to -170/-310, see dry shown': 'click cross lost',
    'tap valve, see valve on': 'click',
    'tap elephant': 'click cross lost',
    'drag elephant -60 -200, see bring shown': '',
  },
  LevelKa12_50: {
    'drag frontLeg -320 40, see reading 1 kg': 'click tick won 2',
    'drag frontLeg -150 0': 'click tick won 2',
    'drag frontLeg -30 0': 'click',
    'drag frontLeg 0 100, see reading 1 kg': 'click tick won 2',
    'drag farLeg 60 0, see remark standing': '',
    'drag scales 90 0, see remark stuck': '',
    'drag frontLeg 120 0, see reading 1001 kg, see remark careful': 'click',
    'drag mouse to stink, see mouse fainting': '',
    'drag mouse 0 25, see stink hidden': 'click cross lost',
    'drag snacks.0 -100 -60': 'click cross lost',
  },
  LevelKa12_51: {
    'drag dog to suitcase, see dog riding, tap confirm': 'click tick won 1.5',
    'drag phone to suitcase, drag dog to suitcase, see phone at 128/-400, tap confirm': 'click tick won 1.5',
    'drag phone to suitcase, tap confirm, wait 0.3, see phone at 128/-400': 'click cross',
    'drag dog to suitcase, tap dog, see dog standing, tap confirm': 'click cross lost click cross',
    'drag dog to suitcase, tap confirm, tap dog, see dog riding': 'click tick won 1.5',
    'drag dog 30 0, see dog standing': 'click cross lost',
    'tap confirm': 'click cross',
  },
  LevelKa12_52: {
    'drag head -110 20, see head drinking': 'tick won 1.5',
    'drag head -40 0': 'click cross lost',
    'drag glass to head, see hint noLifting': 'click cross lost',
    'tap rabbit, see hint yourself': 'click cross lost',
  },
  LevelKa12_53: {
    'drag glass by lens to sock, see girl relieved': 'tick won 1.5',
    'drag glass by lens to money': '',
    'press torch, pull torch 210 -170, see sister shown, lift torch, see sister hidden': 'click cross lost',
    'tap girl, see notMe girl': 'click cross lost',
    'tap boxes.0, see notMe taped, see whiff shown': '',
    'tap boxes.1, see whiff hidden': '',
  },
  LevelKa12_54: {
    'tap eyes, see hider shown': 'click tick won 1.5',
    'drag quilt 0 200, tap lump': 'click cross lost click cross lost',
    'drag pyjamas -60 0': 'click cross lost',
  },
  LevelKa12_55: {
    'sweep flap left 80, drag battery to charger, wait 0.2, drag battery to remote, tap remote, wait 1.2, see drone landed':
      'click tick won 2',
    'tap flap, see flap open': 'click',
    'sweep flap left 80, drag battery to remote, see remark flat': 'click cross lost',
    'tap remote, see remark empty': 'click cross',
    'tap charger, see nothingToCharge shown': 'click cross lost',
    'drag torch to remote, see torchTooLarge shown': '',
    'sweep flap right 80, see flap open, drag battery to charger, wait 0.2, drag battery to remote, drag remote to drone':
      'tick won 2',
    'drag remote to drone, see remark empty': '',
    'tap drone': 'click cross lost',
    'drag drone 0 -200, see remark deaf': '',
  },
  LevelKa12_56: {
    'drag statue -60 0, see money shown': 'tick won 1.5',
    'drag statue 60 0': '',
    'tap statue, see statue winking': 'click cross lost',
    'tap boy 5, see photo shown': 'click click click click click',
    'tap neighbour': 'click cross lost',
  },
  LevelKa12_57: {
    'tap diabolo, see star shown': 'click tick won 1.5',
    'drag usher -60 0, see shyGirl shown, drag usher 60 0, see shyGirl hidden': '',
    'drag phone to director, see remark noAnswer': 'click cross lost',
    'tap director': 'click cross lost',
  },
  LevelKa12_59: {
    'drag bone to dog, drag letterBox to post, drag letter to letterBox, see admirer happy': 'tick won 1.5',
    'drag letterBox to post, see letterBox at 143/-315, see dog growling, see bark shown': 'click cross lost',
    'drag bone to dog, drag letter to letterBox': 'click cross lost',
    'drag letter to door, see notice shown': 'click cross lost',
    'shake, see door hidden': '',
  },
};
