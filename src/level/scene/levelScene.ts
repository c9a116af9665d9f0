/** How a level's scene is written: its question, and its things by name. `docs/levels.md` tells where they belong. */

import { buildParts } from '#engine/buildParts';
import type { Component } from '#engine/component';
import type { Label } from '#engine/label';
import { Picture } from '#engine/picture';
import type { Part, Scene, SceneParts } from '#engine/scene';
import { inRow, sentence } from './question';

export { AnswerInput, answerBox, counter, digits } from './answerInputs';
export { button, choices, keypad } from './buttons';

/** The question, or its words by name where the player acts on one of them. */
export type Question = string | { readonly [name: string]: string };
type WordsOf<Q> = Q extends string ? unknown : { readonly [K in keyof Q]: Part<Label> };

export function levelScene<const Q extends Question, const P extends SceneParts>(
  question: Q,
  parts: P,
): Scene<P & WordsOf<Q>> {
  const words = typeof question === 'string' ? {} : inRow(question);
  return {
    parts: { ...words, ...parts } as P & WordsOf<Q>,
    build(level) {
      const background = level.node.add(ground(level));
      Object.assign(level, { background });
      if (typeof question === 'string') level.node.add(sentence(question));
      buildParts(level, words, parts);
    },
  };
}

/** All levels share it, and none waits for it. */
function ground(level: Component): Picture {
  const picture = Object.assign(new Picture(), { name: 'background' });
  picture.show(level.addressOf('commentImage.mainbg'));
  return picture;
}
