import { area, bob, levelScene, meet, picture, RED, WriteLevel } from '#kit';

const scene = levelScene(
  { place: '在车上', plea: '被打劫，请报警。', task: '怎样求救才不惊动劫匪？' },
  {
    street: picture('night', { y: -40 }),
    taxi: picture({ robbed: 'car', hushed: 'taxiHushed', saved: 'taxiSaved' }, { y: 20, springy: false }),
    board: area({ y: 165, width: 350, height: 90 }),
    officer: picture({ strolling: 'officer', coming: 'officerComing' }, { x: 165, y: -250, life: 'breathe' }),
    hush: picture('hush', { x: -70, y: 165, active: false }),
    rescue: picture('rescue', { x: 90, y: -90, active: false }),
    tools: [
      picture('bomb', { x: -190, y: -370 }),
      picture('horn', { x: -75, y: -370 }),
      picture('stone', { x: 40, y: -370 }),
    ],
  },
);

/**
 * "In a taxi: 'I am being robbed, please call the police.' How does one call for help so that the robber doesn't notice?"
 * Drag those words of the question to the display board on the roof.
 */
export class LevelSorn7_85 extends WriteLevel.on(scene) {
  openTouch() {
    const { plea, taxi, board, officer, hush, rescue, tools } = this;
    const alarmRobber = () => {
      this.react(taxi, 'hushed');
      this.showBriefly(hush);
    };
    for (const tool of tools)
      this.clickTarget({ elementNode: tool, limitedRange: 'default', wrongCallback: alarmRobber });
    this.clickError({ elementNode: taxi, wrongCallback: alarmRobber });

    plea.z = 1;
    this.clickTarget({
      elementNode: plea,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      crashResultFun: () => meet(plea, board),
      endCallback: () => {
        plea.scale = board.width / plea.width;
        plea.tint = RED;
        plea.position = board.position;
        this.right(officer);
        taxi.picture = 'saved';
        officer.picture = 'coming';
        officer.run(bob());
        rescue.active = true;
      },
    });
  }
}
