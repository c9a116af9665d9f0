import type { Node } from '#engine/node';

/** The result dialog's rules for its buttons. The dialog applies them by itself and needs none of these members. */
export const LevelPlayedResultStyle = {
  /** Shows or hides the badge that promises a key for sharing the recording. */
  setShareVideoRewardNodeActive({ key }: { readonly key: Node }, active: boolean): void {
    key.active = active;
  },
  /** Hides the button that shares the recording. */
  hideShareVideo({ shareVideo }: { readonly shareVideo: Node }): void {
    shareVideo.active = false;
  },
  /** Does nothing: a loss changes no further button. */
  changeNodeActiveOnLose(): void {},
  /** Does nothing: a win changes no further button. */
  changeNodeActiveOnWin(): void {},
  /** Lays out the buttons that a loss shows. */
  changeNodeTransformOnLose(dialog: { arrange(): void }): void {
    dialog.arrange();
  },
  /** Lays out the buttons that a win shows. */
  changeNodeTransformOnWin(dialog: { arrange(): void }): void {
    dialog.arrange();
  },
  /** Shows the sign of the large button. */
  manageTraitFunctionIcon(icon: Node): void {
    icon.active = true;
  },
  /** Hides the caption of the large button. */
  manageTraitFunctionTitle(title: Node): void {
    title.active = false;
  },
};
