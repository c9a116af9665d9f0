import type { Art } from '../art';
import { melt } from '../together';
import type { Worn } from './wearing';

/** Drawings to put before a head with `wearing`. Their origin is the middle of the head, which is 68 units wide. */
export const onHead = (...parts: readonly Art[]): Worn => ({ spot: 'head', front: melt(...parts) });

/** Drawings to put before a body with `wearing`. Their origin is the foot of the neck; a man's belt lies at y -35. */
export const onBody = (...parts: readonly Art[]): Worn => ({ spot: 'neck', front: melt(...parts) });
