import { bob, KaLevel, keypad, layer, levelScene, picture, shield, show, wait, wobble } from '#kit';

/** The number that the sun shows in the mirror. */
const CODE = '7359';

const scene = levelScene('密码就在屋里，帮她打开柜子', {
  room: picture('bg', { y: -40 }),
  sunbeam: picture('sunbeam', { x: 10, y: 222, active: false, life: 'flicker' }),
  window: picture({ shut: 'window_1', open: 'window_2' }, { x: -125, y: 222 }),
  mirror: picture({ blank: 'mirror_1', lit: 'mirror_2' }, { x: 135, y: 222 }),
  cabinet: picture({ shut: 'desk_1', open: 'cabinetOpen', proud: 'cabinetProud' }, { x: 70, y: -250 }),
  codeLock: picture('desk_3', { x: 70, y: -245, life: 'breathe' }),
  clerk: picture(
    { puzzled: 'clerk', dizzy: 'clerkDizzy', pleased: 'clerkPleased' },
    { x: -162, y: -262, life: 'breathe' },
  ),
  mine: picture('mine', { x: 75, y: -112, active: false }),
  outcry: picture('outcry', { x: -100, y: 25, active: false }),
  tooDark: picture('tooDark', { x: -100, y: 25, active: false }),
  panel: layer(
    {
      backing: picture('secret_1'),
      pad: keypad({
        prompt: '请输入密码',
        ok: '确定',
        clear: '清除',
        on: 'press',
        faces: { digit: 'secret_4', ok: 'secret_3' },
      }),
      closeButton: picture('secret_2', { x: 210, y: 280 }),
    },
    { y: -190, active: false },
  ),
});

/** "The code is somewhere in the room: open the cabinet." Open the shutters, and the sun shows it in the mirror. */
export class LevelKa9_102 extends KaLevel.on(scene) {
  openTouch() {
    const { room, sunbeam, window, mirror, cabinet, codeLock, clerk, outcry, mine, tooDark } = this;
    const { panel, backing, pad, closeButton } = this;
    this.decoy([room, mirror], (_touch, touched) => {
      this.react(clerk, 'dizzy');
      if (touched === mirror && mirror.picture === 'blank') this.showBriefly(tooDark);
    });
    this.touch(window, () => {
      window.picture = 'open';
      mirror.picture = 'lit';
      sunbeam.active = true;
    });

    shield(backing);
    this.touch(codeLock, () => {
      panel.active = true;
    });
    this.touch(closeButton, () => {
      panel.active = false;
    });
    pad.onOk = () => {
      if (pad.value !== CODE) {
        pad.clear();
        this.wrong(pad.display);
        return;
      }
      this.right(pad.display, 3);
      panel.active = false;
      codeLock.active = false;
      clerk.run('pleased', bob());
      outcry.active = true;
      // And who has set the code?
      cabinet.run('open', wait(1.4), 'proud', wobble(2, 2));
      mine.run(wait(1.4), show());
    };
  }
}
