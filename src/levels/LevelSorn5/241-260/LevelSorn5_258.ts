import { area, hopBy, hopTo, levelScene, meet, type Point, picture, pulse, set, stir, WriteLevel, wait } from '#kit';

const scene = levelScene('他不能越过黄线，怎么过去？', {
  hall: picture('hall', { y: -40 }),
  // Behind everybody's feet and hats.
  lineGrip: area({ y: -135, width: 510, height: 110 }),
  sign: picture({ noCrossing: 'sign', noWiping: 'signNoWiping' }, { x: -185, y: 60 }),
  sentry: picture(
    { stern: 'girl1', saluting: 'guardSaluting', lookingAway: 'guardLookingAway' },
    { x: -65, y: 45, life: 'breathe' },
  ),
  friend: picture({ beckoning: 'girl2', relieved: 'flirt', served: 'served' }, { x: 150, y: 45, life: 'breathe' }),
  line: picture('line', { y: -135 }),
  chalkDust: picture('chalkDust', { active: false }),
  man: picture(
    { obedient: 'man', protesting: 'manProtesting', flying: 'manFlying', across: 'manAcross' },
    { x: 120, y: -300, life: 'breathe' },
  ),
  flyingCounts: picture('flyingCounts', { x: -65, y: 230, active: false }),
  refusal: picture({ lawful: 'bubble', goOn: 'goOn' }, { x: -85, y: -250, life: 'float' }),
  balloon: picture('balloon', { x: -195, y: -365, life: 'sway' }),
});

/**
 * "He must not cross the yellow line. How does he get over?" The emperor keeps his own law, though dinner is ready on
 * the other side: rub the chalk line away. If two fingers push the sentry off the screen, he goes after her to
 * apologise.
 */
export class LevelSorn5_258 extends WriteLevel.on(scene) {
  openTouch() {
    const { sign, sentry, friend, line, lineGrip, chalkDust, man, balloon, flyingCounts, refusal } = this;
    const protest = () => this.react(man, 'protesting');

    for (const one of [man, friend]) stir(one);
    // The soup doesn't come to him: he wants to go to it.
    friend.on('move', () => {
      if (!this.gameOver) protest();
    });
    this.clickTarget({ elementNode: man, endType: 'error', startCallback: protest });
    for (const thing of [friend, refusal, sign]) this.clickError({ elementNode: thing });
    this.clickTarget({
      elementNode: sentry,
      limitedRange: 'default',
      twoFinger: true,
      startCallback: () => this.react(sentry, 'saluting'),
      moveCallback: () => {
        if (!this.isOutScreen({ elementNode: sentry })) return;
        sentry.isNotMove = true;
        for (const gone of [sentry, man, refusal]) gone.active = false;
        friend.x -= 70;
        friend.picture = 'relieved';
      },
    });
    // Flying counts too, says the sentry, and stamps her foot so that the line goes up in dust.
    this.clickTarget({
      elementNode: balloon,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(balloon);
        if (!meet(balloon, man)) return protest();
        this.react(man, 'flying', 1.4);
        man.runIfIdle(hopBy({}, 1.2, { height: 90 }));
        this.showBriefly(flyingCounts, 2.4);
        sentry.runIfIdle(hopBy({}, 0.3, { height: 24 }));
        this.flash(balloon, { opacity: 0 }, 1.4);
        chalkDust.position = { x: sentry.x, y: line.y + 20 };
        this.showBriefly(chalkDust, 1.6);
      },
    });
    const raiseDust = ({ point }: { readonly point: Point }) => {
      chalkDust.position = { x: this.node.fromWorld(point).x, y: line.y + 20 };
      this.showBriefly(chalkDust, 0.5);
    };
    lineGrip.on('move', raiseDust);
    this.clickError({ elementNode: lineGrip, wrongCallback: raiseDust });
    this.rubTarget({
      elementNode: lineGrip,
      stopPropagation: true,
      axis: 'any',
      progressCallback: (share) => {
        // The first strokes show most.
        line.opacity = 255 * (1 - 0.85 * share ** 0.6);
        if (share > 0) this.react(refusal, 'goOn', 2);
      },
      rubCallback: () => {
        this.right(sign, 3);
        line.active = refusal.active = false;
        man.run(set({ active: true }), 'across', hopTo({ x: 52, y: 12 }, 0.7, { height: 60, hops: 2 }));
        friend.run('served', set({ x: 176 }));
        if (sentry.active) sentry.picture = 'lookingAway';
        // A law that can be wiped away needs another.
        sign.run(wait(1.5), set({ x: -178 }), 'noWiping', pulse());
      },
    });
  }
}
