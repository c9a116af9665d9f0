import type { LevelPlays } from '#plays';

/** The clicks of as many touches. */
const clicks = (count: number) => Array(count).fill('click').join(' ');

export const plays: LevelPlays = {
  LevelSorn13_12: {
    'drag archer to step, tap archer, wait 1, see archer cheering, see rabbit dizzy': 'click tick won 2.4',
    'tap archer, wait 1, see fox startled, wait 0.8, see arrow hidden': 'click cross lost',
    'tap archer, drag 180/-100 to 10/-10, wait 0.6, tap archer': 'click cross lost click tick won 2.4',
    'drag archer 0 150': 'click cross lost',
    'drag archer to 15/120': 'click cross lost',
    'drag archer 0 -60, see archer at 170/6': 'click cross lost',
    'press archer, pull archer 60 0, see archer drawing, lift archer, wait 0.9, see fox startled': 'click cross lost',
    'drag archer -70 0, tap archer': 'click tick won 2.4',
    // Only his head is over the stump, or his back.
    'drag archer to 15/-277, tap archer': 'click tick won 2.4',
    'drag archer to -115/-202, tap archer': 'click tick won 2.4',
    'drag arrowGrip to target, see fox teasing': 'click cross lost',
    'drag step to archer, see step at 15/-127, drag archer to step, tap archer': 'click tick won 2.4',
    'tap target': 'click cross lost',
    'drag cloud1 60 0': 'click cross lost',
  },
  LevelSorn13_17: {
    'tap jumpOver, wait 1.1, see rabbit at 165/-8': 'click won 2.8 tick',
    'drag jumpOver to rabbit, see remark dragged': '',
    'drag rabbit to jumpOver': 'click cross lost',
    'tap rabbit, wait 1.1, see duck scoring, wait 2, see rabbit standing, see remark notThat': 'click cross lost',
    'tap rabbit, wait 2.6, tap jumpOver': 'click cross lost click won 2.8 tick',
    'tap help, tap jumpOver': 'click click cross lost cross lost',
  },
  LevelSorn13_19: {
    'drag 230/-480 -450 0, tap farRight, drag -230/-480 470 0, drag -230/-480 470 0, tap farLeft, drag 245/-480 -490 0, tap balloons.0, tap balloons.1, tap balloons.2, tap balloons.3, tap balloons.4, tap balloons.5, tap fillUp 22': `${clicks(30)} tick won 2.4`,
    'tap balloons.0, tap balloons.1, tap balloons.2, tap balloons.3, tap balloons.4, tap balloons.5, see farRight hidden, wait 0.35, see farRight shown, wait 0.6, see farLeft shown':
      clicks(6),
    'drag balloons.0 to basket, see numLabel 00/30': '',
    'tap fillUp 23, see numLabel 22/30': clicks(22),
    'hold fillUp 3, see numLabel 1/30': 'click',
    'drag fillUp to basket, see numLabel 00/30': '',
    'tap duck, see grandma splashed': 'click cross lost',
    'drag duck 60 0, see duck squirting': '',
  },
};
