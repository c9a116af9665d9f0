import { bob, hide, levelScene, meet, moveTo, picture, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('小老鼠又要溜进来，快把洞堵上', {
  room: picture('room', { y: -40 }),
  mouseDoor: picture('door', { x: -145, y: -10, springy: false }),
  mouse: picture({ sly: 'mouse', laughing: 'mouseLaughing' }, { x: -145, y: -128, life: 'breathe' }),
  otherDoor: picture('door', { x: 145, y: -10, springy: false }),
  hatch: picture({ shut: 'doorClose', open: 'doorOpen' }, { x: 145, y: -110, springy: false }),
  snore: picture('snore', { x: 125, y: 5, active: false }),
  mouseWords: picture({ none: null, larger: 'larger', flight: 'flight' }, { x: -90, y: 15 }),
  sleeper: picture('sleeper', { x: 145, y: -88, active: false, springy: false }),
  man: picture({ thinking: 'man', annoyed: 'manAnnoyed', happy: 'manHappy' }, { x: 10, y: -265 }),
  wrongDoor: picture('wrongDoor', { x: 130, y: 60, active: false }),
  scissors: picture('scissors', { x: 185, y: -365 }),
  shield: picture('shield', { x: 140, y: 264 }),
});

/** Where the shield comes to rest, in units from the middle of the door: over the hole. */
const HOLE = -100;

/**
 * "The little mouse is about to slip in again: plug the hole." Take the shield off the wall and put it in front of the
 * left door. The other door's hatch, opened with two fingers, only shows a cat that is asleep, to which the mouse
 * flees.
 */
export class LevelSorn5_316 extends WriteLevel.on(scene) {
  openTouch() {
    const { mouseDoor, mouse, otherDoor, hatch, snore, mouseWords, sleeper, wrongDoor, man, scissors, shield } = this;
    const mock = () => {
      this.react(mouse, 'laughing');
      this.react(man, 'annoyed');
    };
    this.clickError({ elementNode: mouseDoor, wrongCallback: mock });
    this.clickTarget({ elementNode: man, limitedRange: 'default', wrongCallback: mock });
    this.clickTarget({
      elementNode: scissors,
      limitedRange: 'default',
      wrongCallback: () => {
        mock();
        if (meet(scissors, mouseDoor)) this.react(mouseWords, 'larger');
      },
    });
    const knock = () => {
      if (hatch.picture !== 'shut') return;
      hatch.runIfIdle(wobble(2));
      this.showBriefly(snore);
    };
    this.slideTarget({
      elementNode: otherDoor,
      twoFinger: true,
      direction: 'leftX',
      repeat: false,
      wrongCallback: knock,
      missCallback: knock,
      endCallback: () => {
        hatch.picture = 'open';
      },
    });
    this.clickTarget({
      elementNode: shield,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(shield, mouseDoor),
      endCallback: () => {
        this.right(mouseDoor, 2.4);
        shield.run(moveTo({ x: mouseDoor.x, y: mouseDoor.y + HOLE }, 0.15));
        mouse.active = false;
        man.run('happy', moveTo({ x: -15 }, 0.2), bob(2));
        // It tries the other door, where a real cat plugs the hole.
        mouseWords.run('flight', wait(0.7), 'none');
        hatch.run(wait(0.7), hide());
        sleeper.run(wait(0.7), show());
        wrongDoor.run(wait(0.7), show());
      },
    });
  }
}
