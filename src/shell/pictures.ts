import { type Art, dialog, mainbg } from '#draw';

/** What all screens share: their ground, and the paper of small dialogs. */
export const pictures: Record<string, Record<string, Art>> = {
  commentImage: { mainbg: mainbg(), smallbg: dialog(470, 560) },
};
