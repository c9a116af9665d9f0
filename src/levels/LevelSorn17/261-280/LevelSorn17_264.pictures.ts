import { bubble, card, clock, draw, group, type PersonOptions, panel, person, place, states, table, word } from '#draw';

const rabbit = (options: PersonOptions) => person('rabbit', 290, options);
const dose = (hour: number, caption: string) =>
  group(panel(124, 150), clock(92, { time: [hour, 0] }).at(0, 20), word(caption, 28).at(0, -50));

export const pictures = {
  clinic: card(place('clinic', 510, 590, { ground: 0.3, colouring: 'mint' })),
  ...states({
    doctor: person('doctor', 350, { pose: 'wave', face: 'talk' }),
    doctorPuzzled: person('doctor', 350, { pose: 'think', face: 'puzzled' }),
    doctorGlad: person('doctor', 350, { face: 'happy' }),
    doctorSneezing: person('doctor', 350, { face: 'sneeze', pose: 'fold', clothes: 'jumper', tilt: 12 }),
  }),
  ...states({
    rabbit: rabbit({ face: 'sick', pose: 'fold' }),
    rabbitSneezing: rabbit({ face: 'sneeze', pose: 'coverMouth', tilt: -14 }),
    rabbitChewing: rabbit({ face: 'strain', pose: 'cheeks' }),
    rabbitWaiting: rabbit({ face: 'bored', pose: 'fold', extra: ['beard', 'moustache'], hair: 'none' }),
    rabbitCured: rabbit({ face: 'happy', pose: 'cheer' }),
    /** In the doctor's coat, with a hot cup for him. */
    rabbitPrescribing: rabbit({
      face: 'wink',
      pose: 'wave',
      clothes: 'coat',
      colour: 'white',
      hold: draw('🍵', 84),
    }).flip(),
  }),
  /** "May I take the first one yet?" */
  stillWaiting: bubble('第一颗能吃了吗？', 'middle'),
  /** "How bitter! The next one in an hour." */
  bitter: bubble('好苦！下一颗\n过一小时再吃', 'middle'),
  /** The doctor: "Me? I'm never ill!" */
  notMe: bubble('我可从不生病！', 'middle'),
  /** The rabbit: "Drink plenty of hot water!" */
  hotWater: bubble('多喝热水！', 'middle'),
  table: table(240, 80),
  pill: draw('💊', 68),
  doseNow: dose(12, '马上吃'),
  doseAfterOne: dose(1, '1小时'),
  doseAfterTwo: dose(2, '2小时'),
};
