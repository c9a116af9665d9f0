import { type Art, frame, oval, panel, path, shade } from '#draw';

const rows = Array.from({ length: 12 }, (_, row) => row);
const columns = Array.from({ length: 9 }, (_, column) => column);
const dots = rows.flatMap((row) =>
  columns.map((column) => oval(16, 16, '#FFEFCB').at(column * 100 - 400 + (row % 2) * 50, 540 - row * 98)),
);
const wave = path('M-426 90V-10C-260 -70 -120 10 20 -20S300 -60 426 0V90Z', 852, 180, '#FFE6BC').at(0, -478);

/** What all screens share: their ground, and the paper of small dialogs. */
export const pictures: Record<string, Record<string, Art>> = {
  commentImage: {
    mainbg: frame(852, 1136, shade(852, 1136, '#FFF8E8', '#FFF1D6'), ...dots, wave),
    smallbg: panel(470, 560, 'paper'),
  },
};
