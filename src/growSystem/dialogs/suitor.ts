/** The hero in front of the three doors: he waits shyly, then jumps for joy or weeps a puddle. */
import { fadeTo, forever, hopBy, inTurn, moveBy, place, scaleTo, together, turnTo, wait } from '#engine/actions';
import { label, layer, type PartsOf, picture } from '#engine/scene';
import { heroFigure, heroManager } from '../hero/heroManager';
import { confetti } from './arrivals';

const SCALE = 1.5;
/** The heights of his soles and his eyes, measured from the middle of his body. */
const [SOLES, EYES] = [-82, 148];

/** The scene parts of the hero, his feelings and his question. */
export const suitor = {
  suitor: layer(
    {
      puddle: picture('puddle', { y: SOLES }),
      hero: heroFigure({ scale: SCALE }),
      tears: picture('tears', { y: EYES }),
      hearts: [-1, 1].map((side) => picture('hearts', { x: 128 * side })),
      question: picture('bubble', { x: 196, y: 106 }, { words: label('选哪扇门呢？', { y: 10, fontSize: 28 }) }),
    },
    { x: -62, y: -264 },
  ),
  party: confetti(),
};

/** Shows what the hero feels, beside the expression of his mouth: `shy`, `laugh` or `cry` of `heroManager.State`. */
export function feel(parts: PartsOf<typeof suitor>, mood: number): void {
  const { hero, question, hearts, party, tears, puddle } = parts;
  const { shy, laugh, cry } = heroManager.State;
  const { node } = hero;
  question.active = mood === shy;
  for (const part of [...hearts, party]) part.active = mood === laugh;
  for (const part of [tears, puddle]) part.active = mood === cry;
  Object.assign(node, { position: node.startPos, scale: SCALE, rotation: 0 });
  if (mood === shy) node.runAs('feel', forever(inTurn(turnTo(-3, 0.5), turnTo(3, 0.5))));
  if (mood === laugh) {
    node.runAs('feel', forever(inTurn(hopBy({}, 0.4, { height: 46 }), hopBy({}, 0.4, { height: 30 }), wait(0.3))));
    const rise = together(moveBy({ y: 130 }, 1.1), inTurn(wait(0.7), fadeTo(0, 0.4)));
    for (const [i, some] of hearts.entries()) {
      some.opacity = 0;
      some.runAs('feel', wait(0.5 * i), forever(inTurn(place({ y: 0 }), fadeTo(255, 0), rise)));
    }
  }
  if (mood === cry) {
    node.runAs('feel', forever(inTurn(scaleTo({ y: 0.92 * SCALE }, 0.12), scaleTo({ y: SCALE }, 0.12))));
    tears.runAs('feel', forever(inTurn(scaleTo(0.85, 0), scaleTo(1.25, 0.3))));
    puddle.scale = 0.1;
    puddle.runAs('feel', scaleTo(1, 4));
  }
}
