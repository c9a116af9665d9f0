import { expect, test, vi } from 'vitest';
import { loadPrefab, type PrefabNode, type PrefabPath } from '#engine/loader';
import type { Node } from '#engine/node';
import { open } from '#play';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';

/** The start scene, which only notes for which panel it is to show the policy. */
async function begin() {
  const play = await open('StartScene');
  const showPolicy = vi.fn<(from: Node) => void>();
  Object.assign(play.component, { showPrivacyAgreementDetails: showPolicy });
  /** Opens a panel, whose code has been loaded by now. */
  const add = <Path extends PrefabPath>(path: Path): PrefabNode<Path> => {
    loadPrefab(path, (panel) => panel && play.root.add(panel, { z: 10 }));
    return play.wait(0.1).root.children.at(-1) as PrefabNode<Path>;
  };
  return { play, showPolicy, add };
}

test('Consent can be refused for ever, and is given once', async () => {
  const { play, showPolicy, add } = await begin();
  const panel = add('common/PrivacyAgreement/PrivacyAgreement');
  const consent = () => [panel.active, GameConfig.Instance.getUserReadPrivacyAgreement()];
  expect(() => play.tap('bt')).toThrow('does not get the touch');
  play.tap('refuse').tap('refuse');
  expect([play.root.child('Toast'), consent()]).toEqual([expect.anything(), [true, 0]]);
  const { x, y } = play.point('richText');
  play.tap({ x: x + 80, y });
  expect(showPolicy).toHaveBeenCalledWith(panel);
  play.tap('agree');
  expect(consent()).toEqual([false, 1]);
});

test('The policy returns to the panel that it was opened from, once', async () => {
  const { play, add } = await begin();
  const [feedback, policy] = [add('common/Feedback/Feedback'), add('common/PrivacyAgreement/PrivacyAgreementDetails')];
  feedback.active = false;
  policy.components[0].showPreNode = feedback;
  const close = policy.child('container/close')!;
  play.tap(close);
  expect([policy.active, feedback.active]).toEqual([false, true]);
  Object.assign(policy, { active: true });
  Object.assign(feedback, { active: false });
  play.tap(close);
  expect([policy.active, feedback.active]).toEqual([false, false]);
});

test('The feedback panel shows the number of customer service, and leads to the policy', async () => {
  const { play, showPolicy, add } = await begin();
  OnlineConfig.Instance.feedback.qqCode = '10000';
  const panel = add('common/Feedback/Feedback');
  expect(play.node('qqText')).toMatchObject({ text: '10000' });
  play.tap('richText');
  expect(showPolicy).toHaveBeenCalledWith(panel);
  play.tap('close');
  expect(panel.active).toBe(false);
});
