/** How a level's scene is written: its question, and its things by name. `docs/levels.md` tells where they belong. */

import { buildParts } from '#engine/buildParts';
import type { Component } from '#engine/component';
import type { Label } from '#engine/label';
import { Picture } from '#engine/picture';
import type { Part, Scene, SceneParts } from '#engine/scene';
import { questionLabel, questionWords } from './question';

export { AnswerInput, answerBox, counter, digits, Stepper } from './answerInputs';
export { button, choices } from './buttons';
export { keypad } from './keypad';

/** A level's question: one text, or its pieces by name if the player touches or drags one of them. */
export type Question = string | { readonly [name: string]: string };
type WordsOf<Q> = Q extends string ? unknown : { readonly [K in keyof Q]: Part<Label> };

/**
 * Describes a level's scene: the shared background, the question at the top, and the level's own parts. Pass it to
 * `.on(scene)`, and each part becomes a property of the level. Positions are in units, with (0, 0) in the middle of the
 * screen and y upwards.
 * @param question The text, laid out in one line or two; a `\n` in it is refused. If it is given in named pieces, each
 * becomes a `Label` part.
 * @param parts The parts by name; later ones lie in front. A name that a member of the level has is refused.
 * @example
 * const scene = levelScene('救救小人', { boy: picture('boy', { y: -50 }), fire: picture('fire', { x: 180 }) });
 * const inPieces = levelScene({ verb: '点', word: '这里' }, {});
 */
export function levelScene<const Q extends Question, const P extends SceneParts>(
  question: Q,
  parts: P,
): Scene<P & WordsOf<Q>> {
  const words = typeof question === 'string' ? {} : questionWords(question);
  return {
    parts: { ...words, ...parts } as P & WordsOf<Q>,
    build(level) {
      const background = level.node.add(backgroundOf(level));
      Object.assign(level, { background });
      const whole = typeof question === 'string' ? [level.node.add(questionLabel(question))] : [];
      buildParts(level, words, parts);
      const pieces = Object.keys(words).map((name) => Reflect.get(level, name) as Label);
      Object.assign(level, { questionLabels: [...whole, ...pieces] });
      for (const part of level.node.children) if (part !== background) part.springy ??= true;
    },
  };
}

/** The background that all levels share. A level does not wait for it to load. */
function backgroundOf(level: Component): Picture {
  const picture = Object.assign(new Picture(), { name: 'background' });
  picture.show(level.addressOf('commentImage.mainbg'));
  return picture;
}
