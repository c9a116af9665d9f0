/** The game of `Tavrimo_clickInputBox`: an answer is picked from boxes with one text each. */
import type { Label } from '#engine/label';
import type { Node } from '#engine/node';
import type { WriteLevel } from '../writeLevel';

/**
 * A level whose answer is picked text by text. Its scene has these parts, and the level sets the two lists of texts.
 */
export interface AnswerPickingLevel extends WriteLevel {
  /** The places of the answer, in order. Each has a child named `Label`, which is a label. */
  readonly answerArr: readonly Node[];
  /** The boxes to pick from. Each has a child named `Label`, which is a label. */
  readonly inputBoxArr: readonly Node[];
  /** The node whose height the marks appear at. */
  readonly answerLayer: Node;
  /** The button that takes back the last text. */
  readonly clearBt: Node;
  /** The text of each box. */
  readonly btText: readonly string[];
  /** The texts of the answer, in order. */
  readonly rightText: readonly string[];
  /** The texts that are picked so far. */
  targetText: string[];
  /** The labels of `answerArr`. */
  answerLabelArr: readonly Label[];
  /** The labels of `inputBoxArr`. */
  inputBoxLabelArr: readonly Label[];
  /** Whether texts can be picked: not while a wrong answer is being cleared. */
  isCanTouch: boolean;
}

/** The seconds for which a wrong answer stays. */
const WRONG_ANSWER_STAYS = 1.2;
/** The seconds from an answer to the result dialog. */
const RESULT_AFTER = 1.8;

/** Finds the labels, and writes the texts on the boxes. */
export function prepareAnswer(level: AnswerPickingLevel): void {
  const labelsOf = (nodes: readonly Node[]) => nodes.map((node) => node.child('Label') as Label);
  level.answerLabelArr = labelsOf(level.answerArr);
  level.inputBoxLabelArr = labelsOf(level.inputBoxArr);
  for (const [i, label] of level.inputBoxLabelArr.entries()) label.text = level.btText[i] ?? '';
  level.isCanTouch = true;
}

/** Lets the player pick texts and take them back, until the level is over. */
export function pickAnswer(level: AnswerPickingLevel): void {
  const pick = (text: string) => {
    if (level.targetText.length >= level.answerArr.length) return;
    level.play('click');
    setAnswer(level, [...level.targetText, text]);
    const { targetText, rightText } = level;
    const mark = { x: 0, y: level.answerLayer.y };
    if (rightText.every((one, i) => one === targetText[i])) level.right(mark, RESULT_AFTER);
    else if (targetText.length === rightText.length) {
      level.wrong(mark, RESULT_AFTER);
      level.isCanTouch = false;
      level.after(WRONG_ANSWER_STAYS, () => {
        setAnswer(level, []);
        level.isCanTouch = true;
      });
    }
  };
  const onRelease = (elementNode: Node, act: () => void) =>
    level.clickTarget({
      elementNode,
      endType: 'userCallback',
      endCallback() {
        if (level.isCanTouch) act();
      },
    });
  for (const [i, box] of level.inputBoxArr.entries()) onRelease(box, () => pick(level.inputBoxLabelArr[i]?.text ?? ''));
  onRelease(level.clearBt, () => setAnswer(level, level.targetText.slice(0, -1)));
}

function setAnswer(level: AnswerPickingLevel, texts: string[]): void {
  level.targetText = texts;
  for (const [i, label] of level.answerLabelArr.entries()) label.text = texts[i] ?? '';
}
