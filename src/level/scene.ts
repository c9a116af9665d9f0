/**
 * How a level's scene is written: its question, and its things by name.
 *
 * The screen of a level is 1136 high and at least 524 wide, with (0, 0) in its middle. From the top:
 *
 *     above 470     the top bar
 *     390 to 470    the question
 *     below 380     the level's own things, down to -560
 *
 * What is needed lies within 255 to either side; wider screens only show more of the background. What is to be touched
 * is at least 75 wide and high. Places (`card`) are 510 wide, mostly from 300 down to -340, with loose things below.
 */
import type { Component } from '#engine/component';
import type { Label } from '#engine/label';
import { Picture } from '#engine/picture';
import { type Part, type Scene, type SceneParts, scene } from '#engine/scene';
import { inRow, sentence } from './question';

export { button, choices, keypad } from './buttons';
export { answerBox, counter, digits, Entry } from './entries';

/** The question, or its words by name where the player acts on one of them. */
export type Question = string | { readonly [name: string]: string };
type WordsOf<Q> = Q extends string ? unknown : { readonly [K in keyof Q]: Part<Label> };

export function levelScene<const Q extends Question, const P extends SceneParts>(
  question: Q,
  parts: P,
): Scene<P & WordsOf<Q>> {
  const words = typeof question === 'string' ? {} : inRow(question);
  const all = scene({ ...words, ...parts });
  return {
    parts: all.parts as P & WordsOf<Q>,
    build(level) {
      const background = level.node.add(ground(level));
      Object.assign(level, { background });
      if (typeof question === 'string') level.node.add(sentence(question));
      all.build(level);
    },
  };
}

/** All levels share it, and none waits for it. */
function ground(level: Component): Picture {
  const picture = Object.assign(new Picture(), { name: 'background' });
  picture.show(level.addressOf('commentImage.mainbg'));
  return picture;
}
