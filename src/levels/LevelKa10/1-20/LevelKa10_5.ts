import {
  area,
  bob,
  hide,
  KaLevel,
  levelScene,
  meet,
  middleOf,
  moveTo,
  type Node,
  picture,
  show,
  type Touch,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('把金子分给大叔，谁也不许哭', {
  village: picture('village', { y: -40 }),
  elephant: picture(
    {
      calm: 'elephant',
      peckish: 'elephantPeckish',
      crying: 'elephantCrying',
      fed: 'elephantFed',
      fooled: 'elephantFooled',
    },
    { x: -105, y: -88, life: 'breathe' },
    { elephantEyes: area({ x: 30, y: 35, width: 10, height: 10 }) },
  ),
  man: picture(
    { eager: 'role', crying: 'manCrying', rich: 'manRich', biting: 'manBiting' },
    { x: 160, y: -5, life: 'breathe' },
    { manEyes: area({ y: 85, width: 10, height: 10 }) },
  ),
  desk: picture('desk', { y: -365 }),
  carrot: picture('radish', { x: -45, y: -392 }),
  gold: picture('gold', { x: 20, y: -258, life: 'breathe' }),
  tears: picture('tears', { active: false, life: 'shiver' }),
  sayingSo: picture('sayingSo', { x: -115, y: 85, active: false }),
});

/** Where the elephant holds the carrot. */
const IN_TRUNK = { x: 14, y: -66 };

/**
 * "Give the gold to the man, and let nobody cry." First give the elephant the carrot from under the table: it cries if
 * it is left with nothing, though nothing in its face says so before. The gold turns out to be chocolate, and the
 * carrot a bad bargain.
 */
export class LevelKa10_5 extends KaLevel.on(scene) {
  openTouch() {
    const { elephant, elephantEyes, man, manEyes, carrot, gold, tears, sayingSo } = this;
    let fed = false;
    let weeper: Node | undefined;
    const showMoods = () => {
      elephant.picture = fed ? 'fed' : weeper === elephant ? 'crying' : 'calm';
      man.picture = weeper === man ? 'crying' : 'eager';
    };
    const checkCarrot = () => {
      if (fed === meet(carrot, elephant)) return;
      fed = !fed;
      showMoods();
    };
    const upset = (touch: Touch, who: Node, eyes: Node) => {
      if (who === elephant) carrot.runIfIdle(wobble());
      weeper = who;
      tears.position = eyes.placeIn(this.node);
      tears.active = true;
      showMoods();
      this.wrong(touch);
    };
    const rejoice = () => {
      this.right(gold, 2.8);
      tears.active = false;
      // Under the foil the gold is chocolate.
      gold.run(moveTo({ x: man.x, y: 218 }, 0.3), wait(1), hide());
      man.run('rich', wait(1.3), 'biting');
      elephant.run('fed', wait(1.7), 'fooled');
      sayingSo.run(wait(1.7), show());
    };
    /** The two stand close together: an edge of the gold over the elephant is meant for the man. */
    const elephantGets = () => meet(middleOf(gold, 0.5), elephant);
    const manGets = () => meet(gold, man);
    const lickLips = () => {
      if (elephant.picture === 'calm') this.react(elephant, 'peckish', 1);
    };
    this.touch(elephant, () => {
      lickLips();
      elephant.runIfIdle(wobble(2, 3));
    });
    this.touch(man, () => man.runIfIdle(bob()));
    this.drag([gold, carrot], {
      picked: (_touch, gift) => {
        if (gift === carrot) lickLips();
      },
      drop: (touch, gift) => {
        const wasFed = fed;
        checkCarrot();
        if (fed && !wasFed) {
          this.put(carrot, IN_TRUNK, 0.2);
          if (manGets()) rejoice();
        } else if (elephantGets()) upset(touch, man, manEyes);
        else if (manGets() && fed) rejoice();
        else if (manGets() && gift === gold) upset(touch, elephant, elephantEyes);
        else {
          this.reject(touch, gift);
          // A carrot that has gone back under the table can be given again.
          checkCarrot();
        }
      },
    });
  }
}
