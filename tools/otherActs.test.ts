import { expect, test } from 'vitest';
import { otherActs } from './otherActs';

test.each([
  ['tap left+right', ['tap left, wait 0.3, tap right']],
  ['tap egg 2', ['rub egg 6', 'tap egg, wait 0.5, tap egg']],
  ['drag hat to cat', ['drag cat to hat', 'tap hat']],
  ['drag rope 0 -120', ['drag rope 0 -80', 'drag rope 0 120', 'drag rope 120 0', 'drag rope -120 0', 'tap rope']],
  ['sweep hair left 60', ['drag hair -60 0', 'sweep hair right 60', 'sweep hair up 60', 'sweep hair down 60']],
  ['rub lamp 7', ['rub lamp 7 up', 'rub lamp 4, wait 0.3, rub lamp 4', 'rub lamp 5']],
  ['pinch girl 300 100', ['pinch girl 300 166']],
  ['rub cloth on face 10', []],
])('%s', (act, others) => expect(otherActs(act)).toEqual(others));
