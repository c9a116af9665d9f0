import {
  answerBox,
  bob,
  fadeTo,
  hide,
  hopBy,
  KaLevel,
  label,
  levelScene,
  markFound,
  moveTo,
  picture,
  scaleTo,
  show,
  together,
  turnBy,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const ALPHABET = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];
const COLUMNS = 7;

const scene = levelScene('大多数人最爱听哪两个字母？', {
  room: picture('room', { y: 75 }),
  player: picture({ empty: 'player', playing: 'playerPlaying' }, { x: 130, y: -158 }),
  parrot: picture({ perched: 'parrot', dancing: 'parrotDancing' }, { x: 135, y: -62, life: 'breathe' }),
  advice: picture('advice', { x: 78, y: 27, life: 'float' }),
  disc: picture('disc', { y: 215, scale: 0 }),
  notes: picture('notes', { x: 32, y: 10, active: false, life: 'float' }),
  listener: picture(
    {
      bored: 'listener',
      deafened: 'listenerDeafened',
      karaoke: 'listenerSinging',
      dancing: 'listenerDancing',
      stuck: 'listenerStuck',
    },
    { x: -105, y: -82, life: 'breathe' },
  ),
  karaoke: picture('karaoke', { x: 100, y: 14, active: false }),
  stuck: picture('stuck', { x: 82, y: 32, active: false }),
  letters: ALPHABET.map((letter, i) => {
    const inRow = i < 21 ? i % COLUMNS : (i % COLUMNS) + 1;
    return label(letter, {
      x: 70 * inRow - 210,
      y: 325 - 75 * Math.floor(i / COLUMNS),
      fontSize: 64,
      life: i % 2 ? 'float' : 'sway',
    });
  }),
  input: answerBox({ hint: '请输入两个字母', keepsText: true }),
});

/** The seconds after which a wrong answer is cleared away. */
const CLEARED_AFTER = 0.3;

/**
 * "Which two letters do most people like to listen to?" C and D, as on a CD. A letter that is tapped is typed. Grandpa
 * tries the answers out in his headphones; at OK, which the parrot keeps advising, he sings karaoke, which nobody likes
 * to listen to.
 */
export class LevelKa5_12 extends KaLevel.on(scene) {
  openTouch() {
    const { player, parrot, advice, disc, notes, listener, karaoke, stuck, letters, input } = this;
    wobbleAtTouch(parrot, listener, player);
    this.touch(letters, (_touch, letter) => {
      letter.runIfIdle(bob());
      input.value += letter.text;
    });
    // Chinese keyboards may write full-width letters.
    this.answer(input, (text) => text.normalize('NFKC').toLowerCase() === 'cd', {
      delay: 2.6,
      solved: () => {
        for (const letter of letters) {
          if (!'CD'.includes(letter.text)) {
            letter.run(fadeTo(0, 0.3));
            continue;
          }
          markFound(letter);
          letter.z = 1;
          letter.run(together(moveTo({ x: letter.text === 'C' ? -80 : 80, y: 215 }, 0.5), scaleTo(2, 0.5)));
        }
        // The disc gets stuck, and so does whoever is dancing to it.
        disc.run(scaleTo(1, 0.4));
        player.run('playing', bob(3));
        listener.run('dancing', hopBy({ y: 15 }, 0.3, { height: 40 }), turnBy(900, 1.1), 'stuck');
        parrot.run('dancing', wait(1.4), 'perched');
        notes.run(show(), wait(1.4), hide());
        stuck.run(wait(1.4), show());
        advice.active = false;
      },
      missed: () => {
        if (input.value.toLowerCase() === 'ok') {
          this.react(listener, 'karaoke', 2.5);
          this.showBriefly(karaoke, 2.5);
          this.flash(advice, { active: false }, 2.5);
        } else this.react(listener, 'deafened');
        for (const letter of letters) letter.runIfIdle(wobble());
        this.after(CLEARED_AFTER, () => input.clear());
      },
    });
  }
}
