import { answerBox, bob, layer, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';

/** The scale of the layer in which the pieces and their places are measured. */
const ZOOM = 1.4;
const piece = (key: string, x: number, y: number) => picture(key, { x, y, scale: 1 / ZOOM });

const scene = levelScene('老师的保险箱，密码是哪四个字？', {
  library: picture('library', { y: 75 }),
  frame: picture('frame', { y: 185 }),
  teacher: picture(
    { stern: 'teacherStern', smug: 'teacherSmug', caught: 'teacherCaught' },
    { x: -170, y: -88, life: 'breathe' },
  ),
  safe: picture({ shut: 'safeShut', open: 'safeOpen' }, { x: 125, y: -115 }),
  pupils: picture('pupils', { x: -28, y: -139, active: false }),
  note: layer(
    {
      pieces: [
        piece('part1', 96, -82),
        piece('part2', -92, 76),
        piece('part3', 0, 68),
        piece('part4', -118, -52),
        piece('part5', 98, 52),
        piece('part6', 62, -28),
        piece('part7', -48, -48),
      ],
    },
    { x: 10, y: 168, scale: ZOOM },
  ),
  remark: picture({ none: null, excuse: 'excuse', lesson: 'lesson' }, { x: -15, y: -35 }),
  code: answerBox({ hint: '请输入答案' }),
});

/** Where each piece lies in the four characters. */
const PLACES = [
  { x: -69.9, y: 71.3 },
  { x: 47.7, y: 68.6 },
  { x: -69.9, y: 41.5 },
  { x: 20.2, y: -48.8 },
  { x: 56.2, y: -50.6 },
  { x: 47.1, y: 29.1 },
  { x: -69.9, y: -49 },
];

/** "Which four characters open the teacher's safe?" Type 众志成城: the seven pieces of the hint make them up. */
export class LevelSorn17_235 extends SornLevel.on(scene) {
  openTouch() {
    const { teacher, safe, remark, pieces, code, pupils } = this;
    // The pieces can be tried together on the board.
    this.drag(pieces, { tap: 'nothing', miss: 'stay', within: ({ x, y }) => Math.abs(x) < 125 && Math.abs(y) < 90 });
    this.answer(code, '众志成城', {
      delay: 3.2,
      solved: () => {
        for (const [i, one] of pieces.entries()) this.put(one, PLACES[i]!, 0.7);
        safe.run(wait(0.9), 'open');
        teacher.run(wait(0.9), 'caught');
        remark.run(wait(0.9), 'excuse', wait(1.1), 'lesson');
        pupils.run(wait(2), show(), bob(3, 16));
      },
      missed: () => {
        safe.run(wobble(2, 3));
        this.react(teacher, 'smug');
      },
    });
  }
}
