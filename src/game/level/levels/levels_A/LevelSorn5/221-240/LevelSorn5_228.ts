import { area, customNames, isTap, levelScene, meet, moveTo, picture, WriteLevel, wait } from '#kit';
import { nameTag } from './nameTag';

const scene = levelScene('他想坐到她旁边看书，怎么开口？', {
  library: picture('library', { y: -40 }),
  girl2: picture(
    { reading: 'girl2', frowning: 'girl3', pleased: 'girlPleased' },
    { x: 160, y: 50, life: 'breathe' },
    { herName: nameTag('小美', { y: 145 }) },
  ),
  girlCheckNode: area({ x: -170, y: 50, width: 140, height: 260 }),
  boyCheckNode: area({ x: 15, y: 50, width: 130, height: 260 }),
  girl1: picture('girl1', { x: 135, y: -305, life: 'breathe' }),
  man: picture(
    { shy: 'man', happy: 'manHappy' },
    { x: -110, y: -305, life: 'breathe' },
    {
      hisName: nameTag('阿强', { y: 145 }),
    },
  ),
  table1: picture('table', { x: -170, y: -60, scaleX: 0.46 }),
  table2: picture('table', { x: 88, y: -60 }),
  bubble: picture({ none: null, refusal: 'bubble', welcome: 'bubbleWelcome' }, { x: 120, y: 255 }),
  names: customNames(2, { premise: '他在图书馆看见了她，\n她身边正好空着……' }),
});

/**
 * "He wants to read at her side. What can he say?" First seat the other reader at the free table: as long as there is
 * another seat, the beauty sends him there.
 */
export class LevelSorn5_228 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName];
  }

  openTouch() {
    const { girl2, girlCheckNode, boyCheckNode, girl1, man, table1, table2, bubble } = this;
    for (const table of [table1, table2]) this.clickError({ elementNode: table });

    let otherSeatTaken = false;
    this.clickTarget({
      elementNode: girl1,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => {
        otherSeatTaken = meet(girl1, girlCheckNode);
        return otherSeatTaken;
      },
      endCallback: () => this.moveTargetTo(girl1, girlCheckNode.position),
    });

    const pin = (pinned: boolean) => {
      girl1.isNotMove = man.isNotMove = pinned;
    };
    const sendAway = () => {
      this.flash(bubble, { picture: 'refusal' }, 1);
      this.flash(girl2, { picture: 'frowning' }, 1);
      man.run(wait(1), moveTo(man.startPos, 0.1), () => pin(false));
    };
    this.clickTarget({
      elementNode: man,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.gameOver || man.isNotMove) return;
        if (isTap(event)) return this.wrong(event, 'click');
        if (!meet(man, boyCheckNode)) return this.moveTargetTo(man);
        pin(true);
        man.position = boyCheckNode.position;
        if (!otherSeatTaken) return sendAway();
        this.right(man);
        man.picture = 'happy';
        girl2.picture = 'pleased';
        bubble.picture = 'welcome';
      },
    });
  }
}
