/** A small tapping game: two friends on planks meet and touch noses, if the player stops them at the same height. */
import { eased, hide, moveBy, moveTo } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { curtain, label, layer, picture, scene } from '#engine/scene';
import { captionButton, paper } from '#level/overlays/dialog';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';
import { EagerResRequirer } from '#shell/resRequirer';

/** How far a plank moves up and down from the middle, in units. */
const REACH = 70;
/** The speed of the moving plank, in units a second. */
const SPEED = 200;
/** The distances of a plank from the middle, in units: at the start, just before the meeting, and at the end. */
const BAR_X = { start: 150, near: 80, end: 66 };
/** The distances of a friend from the middle, in units. */
const FRIEND_X = { start: 128, near: 58, end: 44 };
/** The seconds of the way to the middle, and its share before the last short leg. */
const SLIDE = { seconds: 0.35, share: 0.833333333 };
/** The seconds from a touch of noses to the next try. */
const NEXT_TRY = 1;

const bar = { whiteFrame: 'restingPlank', blackFrame: 'movingPlank' } as const;
const friend = (name: 'blue' | 'pink') =>
  picture({ happy: name, inLove: `${name}InLove`, dizzy: `${name}Dizzy` }, { life: 'breathe' });

const parts = scene({
  backdrop: picture('meadow'),
  title: picture('title', { y: 452 }),
  rule: label('一样高时，点一下', { y: 372, fontSize: 30 }),
  scoreText: label('0', { y: 270, fontSize: 90 }),
  field: layer(
    {
      lineArray: [picture(bar, { scaleX: -1 }), picture(bar)],
      masterArray: [friend('blue'), friend('pink')],
      blood: picture('bump', { active: false }),
      heart: picture('heart', { active: false }),
    },
    { scale: 1.45 },
  ),
  gameOverLayer: layer(
    {
      shade: curtain({ opacity: 0 }),
      sheet: paper(300, 460),
      gameOverTitle: picture('missed', { y: 150 }),
      gameOverScore: label('', { y: 48, fontSize: 40 }),
      refresh: captionButton('再来一次', { colour: 'green', width: 230, y: -56 }),
    },
    { y: -330, active: false },
  ),
});

/** 0 for the left friend and plank, 1 for the right ones. */
type Side = 0 | 1;
/** Places a distance from the middle on a side. */
const onSide = (side: Side, distance: number): number => (side === 0 ? -distance : distance);

/** The scene of the tapping game. No button of the game leads to it. */
export class PPGame_MainScene extends EagerResRequirer.on(parts) {
  #score = 0;
  /** Whether a plank moves and a touch counts. */
  #trying = false;
  #moving: Side = 0;
  #direction = 1;

  override onStart(): void {
    this.openTouch();
    onClick(this.refresh, () => this.clickRefresh());
    this.resetInfo();
  }

  /** Begins a new try: both friends at their sides, one of the planks moving. */
  resetInfo(): void {
    const coin = () => (engine.random() < 0.5 ? 0 : 1);
    this.blood.active = this.heart.active = false;
    this.#moving = coin();
    this.#direction = coin() || -1;
    for (const side of [0, 1] as const) {
      const plank = this.lineArray[side];
      const moves = side === this.#moving;
      plank.picture = moves ? 'blackFrame' : 'whiteFrame';
      plank.active = true;
      plank.x = onSide(side, BAR_X.start);
      this.masterArray[side].picture = 'happy';
      this.masterArray[side].x = onSide(side, FRIEND_X.start);
      this.#raise(side, moves ? Math.floor(2 * REACH * engine.random()) - REACH : 0);
    }
    this.#trying = true;
  }

  /** Moves the plank, which turns back at the ends of its way. */
  override update(seconds: number): void {
    if (!this.#trying) return;
    const next = this.lineArray[this.#moving].y + this.#direction * SPEED * seconds;
    if (Math.abs(next) > REACH) this.#direction *= -1;
    else this.#raise(this.#moving, next);
  }

  /** Lets a touch anywhere stop the plank. */
  openTouch(): void {
    this.node.on('start', () => this.#meet());
  }

  /** Ends the try: the friends slide to the middle and meet. */
  #meet(): void {
    if (!this.#trying) return;
    this.#trying = false;
    AudioManager.Instance.playEffectWX('click');
    const [left, right] = this.lineArray;
    const won = Math.abs(left.y - right.y) <= left.height / 2;
    const [moving, resting] = [this.#moving, this.#moving === 0 ? 1 : 0] as const;
    const first = SLIDE.seconds * SLIDE.share;
    this.#slide(resting, 'end', first);
    this.#slide(moving, 'near', first);
    this.after(first, () => {
      this.#slide(moving, 'end', SLIDE.seconds - first, won ? 0 : undefined);
      this.after(SLIDE.seconds - first, () => (won ? this.#touchNoses() : this.#bump()));
    });
  }

  /** Adds one to the score and shows it. */
  refreshScore(): void {
    this.#score += 1;
    this.scoreText.text = String(this.#score);
  }
  /** Shows the score and the button for another game. */
  showGameOver(): void {
    this.gameOverScore.text = `碰了${this.#score}次鼻子`;
    this.gameOverLayer.active = true;
  }
  /** Hides what `showGameOver` shows. */
  hideGameOver(): void {
    this.gameOverLayer.active = false;
  }
  /** Handles the button of the final sheet: begins the game anew. */
  clickRefresh(): void {
    goTo('PPGame_MainScene');
  }

  /** Puts a plank at this height, with its friend standing on it. */
  #raise(side: Side, y: number): void {
    this.lineArray[side].y = y;
    this.masterArray[side].y = this.#standingOn(side, y);
  }
  #standingOn(side: Side, y: number): number {
    return y + (this.lineArray[side].height + this.masterArray[side].height) / 2;
  }

  /** Moves a plank and its friend towards the middle, and to `height` if that is given. */
  #slide(side: Side, to: 'near' | 'end', seconds: number, height = this.lineArray[side].y): void {
    this.lineArray[side].run(moveTo({ x: onSide(side, BAR_X[to]), y: height }, seconds));
    const friend = { x: onSide(side, FRIEND_X[to]), y: this.#standingOn(side, height) };
    this.masterArray[side].run(moveTo(friend, seconds));
  }

  /** The planks fall away, a heart rises, and another try begins. */
  #touchNoses(): void {
    AudioManager.Instance.playEffectWX('win');
    for (const friend of this.masterArray) friend.picture = 'inLove';
    for (const plank of this.lineArray) {
      const falling = this.field.add(plank.copy(), { index: 0 });
      falling.run(eased(moveBy({ y: -720 }, 0.9), 'in'), () => falling.destroy());
      plank.active = false;
    }
    this.heart.position = { x: 0, y: this.masterArray[0].y };
    this.heart.active = true;
    this.heart.run(moveBy({ y: 50 }, 0.3), hide());
    this.refreshScore();
    this.after(NEXT_TRY, () => this.resetInfo());
  }

  /** One friend has met the edge of the other's plank: stars show where, and the game is over. */
  #bump(): void {
    AudioManager.Instance.playEffectWX('lose');
    for (const friend of this.masterArray) friend.picture = 'dizzy';
    const [left, right] = this.lineArray;
    const higher = left.y === right.y ? this.lineArray[this.#moving] : left.y > right.y ? left : right;
    this.blood.position = { x: 0, y: higher.y };
    this.blood.active = true;
    this.showGameOver();
  }
}
