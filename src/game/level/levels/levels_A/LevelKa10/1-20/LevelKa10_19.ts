import { bob, eased, KaLevel, levelScene, picture, turnTo, upsideDown, wait } from '#kit';

/** The seconds after the win at which the mask swings round, for a player who is turning the phone back. */
const SWING_AFTER = 0.7;

const scene = levelScene('不许动手，让她的面具变好看', {
  shop: picture('shop', { y: -40 }),
  lady: picture('role', { x: -40, y: -115, life: 'breathe' }, { mask: picture('mask', { y: 192 }) }),
  maskBox: picture('maskBox', { x: -175, y: -355 }),
  cat: picture({ bored: 'cat', scared: 'catScared', smitten: 'catSmitten' }, { x: 165, y: -262, life: 'breathe' }),
  hearts: picture('hearts', { x: 170, y: -120, active: false, life: 'float' }),
});

/** "Hands off: make her mask look pretty." Turn the phone over: she wears it upside down, and the right way up it smiles. */
export class LevelKa10_19 extends KaLevel.on(scene) {
  openTouch() {
    const { lady, mask, cat, hearts } = this;
    this.decoy([lady, mask], () => {
      this.react(cat, 'scared');
      cat.runIfIdle(bob(1, 70));
    });
    this.tilt(upsideDown, () => {
      this.right(lady, 1.5);
      cat.picture = 'smitten';
      hearts.active = true;
      mask.run(wait(SWING_AFTER), eased(turnTo(180, 0.5), 'backOut'));
    });
  }
}
