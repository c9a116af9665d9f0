import {
  area,
  bob,
  isTap,
  levelScene,
  moveTo,
  offer,
  picture,
  Slots,
  show,
  WriteLevel,
  wait,
  wobble,
  worldBox,
} from '#kit';

const PLACES = [-180, -60, 60, 180];
const cardAt = (key: string, i: number) => picture(key, { x: PLACES[i]!, y: -275 });

const scene = levelScene('彩蛋小姐按什么顺序化的妆？', {
  room: picture('room', { y: -40 }),
  girl: picture({ proud: 'girl', pouting: 'girlPouting', tickled: 'face' }, { x: -85, y: 136, life: 'breathe' }),
  face: picture({ giggling: 'face', hatched: 'girlHappy' }, { x: -85, y: 136, active: false, life: 'breathe' }),
  mum: picture('mum', { x: 142, y: 190, active: false }),
  dialog: picture('dialog', { x: 146, y: 225, life: 'float' }),
  frames: picture('frames', { y: -152 }),
  // Narrower than their frames, so that a card never reaches two.
  slots: PLACES.map((x) => area({ x, y: -152, width: 40, height: 90 })),
  powder: cardAt('text1', 0),
  eyeShadow: cardAt('text2', 1),
  rouge: cardAt('text3', 2),
  lipstick: cardAt('text4', 3),
  bt: picture('bt', { y: -395 }),
});

/**
 * "In which order did Miss Easter Egg put on her make-up?" Each layer lies over the one before, so the cards go into
 * the slots the other way round than every beautician would say: lipstick, rouge, eye shadow, powder. What hatches
 * wears it all, and her mother is shocked.
 */
export class LevelSorn7_39 extends WriteLevel.on(scene) {
  openTouch() {
    const { girl, face } = this;
    this.rubTarget({
      elementNode: girl,
      axis: 'any',
      showLose: true,
      progressCallback: (_share, wearsOff) => !wearsOff && girl.runIfIdle(wobble(1, 2)),
      rubCallback: () => {
        face.active = true;
      },
    });
    girl.on('start', () => this.react(girl, 'tickled', 1));
    this.clickBt(this.clickText());
  }

  clickText() {
    const slots = new Slots(this.slots);
    for (const card of [this.powder, this.eyeShadow, this.rouge, this.lipstick])
      this.clickTarget({
        elementNode: card,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: (event) => {
          if (isTap(event)) offer(card);
          else slots.drop(card, this.changeRectByScaleValue(worldBox(card), 0.8, 0.5));
        },
      });
    return slots;
  }

  clickBt(slots: Slots) {
    const { girl, face, mum, dialog, powder, eyeShadow, rouge, lipstick, bt } = this;
    this.clickCallBack({
      elementNode: bt,
      endCallback: (event) => {
        if (!slots.hold([lipstick, rouge, eyeShadow, powder])) {
          this.wrong(event);
          this.react(girl, 'pouting');
          return;
        }
        this.right(event, 2.6);
        dialog.active = false;
        girl.active = false;
        face.active = true;
        face.run('hatched', bob(3));
        // Mother hen has seen it.
        mum.run(wait(0.9), show(), moveTo({ y: 70 }, 0.2), bob());
      },
    });
  }
}
