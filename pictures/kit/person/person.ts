import type { Art } from '../art';
import { rect } from '../shapes';
import { melt } from '../together';
import { bodyOf } from './body';
import type { Look, Who } from './cast';
import { figureOf } from './figure';
import { hairBehind, hairInFront } from './hair';
import { hatOf } from './hats';
import { headOf } from './head';
import { when } from './pen';

/** The middle of the head above the neck, and half of its height with hair. */
const HEAD = 27;
const CROWN = 42;

/** A figure of the cast. `height` is that of the standing figure, hat left out, whatever the pose. */
export function person(who: Who, height: number, look: Look = {}): Art {
  const figure = figureOf(who, look);
  const { feet } = figure;
  const body = bodyOf(figure);
  const shown = (...parts: readonly Look['only'][]) => look.only === undefined || parts.includes(look.only);
  const parts = [
    ...(shown('head', 'hair') ? onHead(hairBehind(figure)) : []),
    ...(shown('body') ? body.parts : []),
    ...when(shown() && !figure.ears, rect(14, 13, figure.skinShade, 5).at(0, 1.5)),
    ...(shown('head') ? onHead(headOf(figure)) : []),
    ...(shown('head', 'hair') ? onHead(hairInFront(figure)) : []),
    ...(shown('head', 'hat') ? onHead(hatOf(figure)) : []),
  ];
  const standing = HEAD + CROWN + feet + 5;
  const middle = (feet + 5 - HEAD - CROWN) / 2;
  // Whoever does not jump stands or sits on the same ground.
  const sunk = shown('body') && figure.pose !== 'jump' ? feet + 4.5 - body.lowest : 0;
  return melt(...parts)
    .at(0, middle - sunk)
    .scale(height / standing);
}

const onHead = (parts: readonly Art[]): readonly Art[] => parts.map((part) => part.at(0, HEAD));
