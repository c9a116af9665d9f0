import { type Art, dialog, mainbg } from '#draw';

/** The recipes of the pictures that all screens share: the background, and the paper of small dialogs. */
export const pictures: Record<string, Record<string, Art>> = {
  commentImage: { mainbg: mainbg(), smallbg: dialog(470, 560) },
};
