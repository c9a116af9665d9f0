import { beyondEdge, bob, fadeTo, hide, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('枕头大战，大灰狼是怎么输的？', {
  bedroom: picture('bedroom', { y: -40 }),
  shadow: picture('shadow', { y: -95 }),
  feathers: [
    picture('feather', { x: 25, y: -215, life: 'float' }),
    picture('feather', { x: 70, y: -330, rotation: 70, life: 'sway' }),
  ],
  // His anchor lies beyond his pillow: she strikes from there.
  champion: picture(
    { smug: 'bill', laughing: 'billLaughing', alarmed: 'billAlarmed' },
    {
      x: 130,
      y: -200,
      anchorX: 1.13,
      life: 'breathe',
      emptyCorners: { upperRight: [170, 85], lowerRight: [185, 300] },
    },
  ),
  challenger: picture('wife', { y: -265, life: 'breathe' }),
  strike: picture('kill', { y: -350, anchorY: 0.1, active: false }),
  hereIAm: picture('hereIAm', { x: 150, y: 62, active: false }),
  taunt: picture({ daring: 'taunt', fanned: 'fanned', onlyShadow: 'onlyShadow' }, { x: -85, y: 90, life: 'float' }),
  threat: picture('threat', { y: 165, life: 'shiver' }),
});

/** The units by which the shadow of the challenger's head and pillow shows at the edge. */
const SHADOW_SHOWS = 300;

/** How far the challenger has come in when the champion notices her, in units. */
const NOTICED = 90;

/** How long the two face each other, in seconds. */
const STARE = 0.7;

/**
 * "A pillow fight: how was the wolf bowled over?" Swipe left to bring in his challenger, who waits beyond the right
 * edge.
 */
export class LevelSorn17_268 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    beyondEdge(this.challenger, 'right');
    beyondEdge(this.threat, 'right', -this.threat.width);
    beyondEdge(this.shadow, 'right', -SHADOW_SHOWS);
  }

  openTouch() {
    const { champion, challenger, shadow, strike, hereIAm, taunt, threat, feathers } = this;
    const waitingX = challenger.x;
    const shadowAhead = waitingX - shadow.x;
    const laugh = () => {
      this.react(champion, 'laughing');
      this.react(taunt, 'fanned');
      champion.runIfIdle(bob(2, 16));
    };

    this.decoy([champion, challenger], { pass: true }, laugh);
    this.touch(shadow, { on: 'tap', silent: true, pass: true }, () => {
      threat.runIfIdle(wobble(3, 8));
      // In place of what he says to any touch.
      this.after(0, () => this.react(taunt, 'onlyShadow'));
    });
    // As long as nobody comes, he laughs at whatever is tried.
    this.touch(this.node, { on: 'lift', silent: true, when: () => challenger.x === waitingX }, laugh);
    this.touch(this.node, 'move', ({ step }) => {
      challenger.x = Math.min(challenger.x + step.x, waitingX);
      shadow.x = challenger.x - shadowAhead;
      const noticed = waitingX - challenger.x > NOTICED;
      champion.picture = noticed ? 'alarmed' : 'smug';
      for (const words of [taunt, threat]) words.active = !noticed;
      if (challenger.x > champion.x) return;
      this.right(strike, 2.5);
      // Without her shadow she is tiny, and he laughs too early.
      shadow.run(fadeTo(0, 0.2));
      champion.run('laughing', bob(2, 16));
      for (const thing of [champion, challenger, ...feathers]) thing.run(wait(STARE), hide());
      strike.run(wait(STARE), show(), wobble(2, 3));
      hereIAm.run(wait(STARE + 0.5), show());
    });
  }
}
