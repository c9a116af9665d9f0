/**
 * What a player does, in words: `tap rabbit, drag dog paper, drag dog -100 0, hold rabbit 1, type answer 小白, wait 0.5`.
 * The headless driver and a real page both understand it.
 */
export interface Player {
  tap(at: string): unknown;
  drag(from: string, to: string | { readonly by: { readonly x: number; readonly y: number } }): unknown;
  hold(at: string, seconds: number): unknown;
  type(at: string, text: string): unknown;
  wait(seconds: number): unknown;
}

const acts: { readonly [name: string]: (player: Player, words: readonly string[]) => unknown } = {
  tap: (player, [at = '']) => player.tap(at),
  drag: (player, [from = '', to = '', y]) =>
    player.drag(from, y === undefined ? to : { by: { x: Number(to), y: Number(y) } }),
  hold: (player, [at = '', seconds]) => player.hold(at, Number(seconds)),
  type: (player, [at = '', ...text]) => player.type(at, text.join(' ')),
  wait: (player, [seconds]) => player.wait(Number(seconds)),
};

export async function perform(player: Player, steps: string): Promise<void> {
  for (const step of steps.split(',')) {
    const [name = '', ...words] = step.trim().split(/\s+/);
    const act = acts[name];
    if (!act) throw new Error(`"${name}" is none of ${Object.keys(acts).join(', ')}`);
    await act(player, words);
  }
}
