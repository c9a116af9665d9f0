import {
  area,
  customNames,
  isTap,
  levelScene,
  meet,
  meetAlone,
  moveTo,
  nameTag,
  offer,
  picture,
  pulse,
  scaleTo,
  show,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('他想坐到她旁边看书，怎样才自然？', {
  library: picture('library', { y: -40 }),
  beauty: picture(
    { reading: 'girl2', frowning: 'girl3', pleased: 'girlPleased' },
    { x: 160, y: 70, life: 'breathe' },
    { herName: nameTag('小美', { y: 162 }) },
  ),
  // Both seats end just above the tables, so that nobody sits down in mid-air, and are narrow enough that nobody at the
  // other table is taken for seated.
  freeSeat: area({ x: -170, y: 70, anchorY: 1, width: 70, height: 130 }),
  // Reaches towards her, for somebody who is let go close beside her.
  seatBesideHer: area({ x: 15, y: 70, anchorX: 0.3, anchorY: 1, width: 100, height: 130 }),
  reader: picture('girl1', { x: 135, y: -305, life: 'breathe' }),
  man: picture(
    { shy: 'man', happy: 'manHappy', startled: 'manStartled' },
    { x: -110, y: -305, life: 'breathe' },
    {
      hisName: nameTag('阿强', { y: 166 }),
    },
  ),
  freeTable: picture('smallTable', { x: -170, y: -40 }),
  herTable: picture('table', { x: 88, y: -40 }),
  bear: picture('bear', { x: -20, y: -300, scale: 0, active: false, life: 'breathe' }),
  aloud: picture('aloud', { x: 92, y: -95, active: false }),
  reply: picture({ none: null, refusal: 'bubble', welcome: 'bubbleWelcome' }, { x: 106, y: 306 }),
  names: customNames(2, { premise: '他在图书馆看见了她，\n她身边正好空着……' }),
});

/**
 * "He wants to read at her side. How does that look natural?" First seat the other reader at the free table: as long as
 * there is another seat, the beauty sends him there. Then a bear sits down on the carpet, and reads aloud.
 */
export class LevelSorn5_228 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName];
  }

  openTouch() {
    const { beauty, freeSeat, seatBesideHer, reader, man, freeTable, herTable, bear, aloud, reply } = this;
    for (const table of [freeTable, herTable]) this.clickError({ elementNode: table });

    this.clickTarget({
      elementNode: beauty,
      endType: 'none',
      startCallback: () => this.react(beauty, 'frowning', 1),
    });

    let otherSeatTaken = false;
    this.clickTarget({
      elementNode: reader,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => {
        otherSeatTaken = meet(reader, freeSeat);
        return otherSeatTaken;
      },
      endCallback: () => this.moveTargetTo(reader, freeSeat.position),
    });

    const pin = (pinned: boolean) => {
      reader.isNotMove = man.isNotMove = pinned;
    };
    const sendAway = () => {
      this.flash(reply, { picture: 'refusal' });
      this.flash(beauty, { picture: 'frowning' });
      man.run(wait(1), moveTo(man.startPos, 0.1), () => pin(false));
    };
    this.clickTarget({
      elementNode: man,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          return offer(man);
        }
        if (man.isNotMove) return;
        if (!meetAlone(man, seatBesideHer)) return this.moveTargetTo(man);
        pin(true);
        man.position = seatBesideHer.position;
        if (!otherSeatTaken) return sendAway();
        this.right(man, 3);
        man.picture = 'happy';
        beauty.picture = 'pleased';
        reply.picture = 'welcome';
        // The carpet was free as well.
        bear.run(wait(1), show(), scaleTo(1, 0.3), () => {
          aloud.active = true;
          aloud.run(pulse());
          man.picture = 'startled';
        });
      },
    });
  }
}
