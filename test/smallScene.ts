/** A scene that has every kind of part, to try the engine and the browser with. */
import { forever, hopBy, inTurn, moveTo, place } from '#engine/actions';
import { onClick } from '#engine/button';
import { Component } from '#engine/component';
import { gameEvents } from '#engine/events';
import { isTap } from '#engine/fingers';
import { meets } from '#engine/geometry';
import { Label } from '#engine/label';
import { grid } from '#engine/layout';
import { library } from '#engine/loader';
import { worldBox } from '#engine/node';
import { button, INK, label, mask, picture, richLabel, scene, scrollView, textBox } from '#engine/scene';
import { playEffect } from '#engine/sound';
import { ResRequirer } from '#shell/resRequirer';
import { samples } from './samples';

/**
 * Both where the dog starts and where it glides back to.
 */
const home = { x: -170, y: 250 };
/**
 * The order matters: the light starts with the first picture and flips through to the last, which
 * the note calls green.
 */
const lights = ['levelScene.white', 'levelScene.amber', 'levelScene.green'] as const;

const parts = scene({
  back: picture('commentImage.mainbg'),
  title: richLabel('把<color=#E22332><b>小狗</b></color>拖到纸上，看<tap=help><u>提示</u></tap>', { y: 500 }),
  paper: picture('commentImage.smallbg', { x: 110, y: 250, scale: 0.6 }),
  dog: picture('LoadingScene.dog', home),
  rabbit: picture('LoadingScene.rabbit', { x: -170, y: 60 }),
  more: button('levelScene.green', { x: -170, y: -100 }, { count: label('0', { tint: 0xffffff }) }),
  light: picture(lights, { x: 0, y: -100 }),
  window: mask({ x: 170, y: -100, width: 120, height: 84 }, { passer: picture('LoadingScene.question', { x: -130 }) }),
  sheet: picture('levelScene.sheet', { x: -110, y: -260 }),
  answer: textBox({ x: -110, y: -260, width: 120, height: 88, placeholder: '名字', maxLength: 2 }),
  list: scrollView({ x: 110, y: -330, width: 200, height: 230 }),
});

const note = (what: string): void => gameEvents.send('note', what);

/** A tapped word asks the components of its own label. */
class Title extends Component {
  /**
   * The tag `<tap=help>` in the title finds this method by its name, so the two must be renamed
   * together.
   */
  help(): void {
    note('help');
  }
}

export class SmallScene extends ResRequirer.on(parts) {
  #count = 0;

  override onLoad(): void {
    this.title.attach(Title);
    const lines = [...'一二三四五六七八'].map((sign, i) => {
      // The names `line1` to `line8` let sentences such as `tap line2` find labels that are made
      // here and not in `parts`.
      const line = Object.assign(new Label(`第${sign}行`), { name: `line${i + 1}`, tint: INK });
      onClick(line, () => note(`${line.name} chosen`));
      return line;
    });
    const { content } = this.list;
    // Eight lines of 60 make 480 units in a window of 230, so the last lines are out of sight
    // until the list is dragged.
    Object.assign(content, { width: 200, height: 8 * 60 });
    for (const line of lines) content.add(line);
    grid(lines, { columns: 1, stepX: 0, stepY: 60 });
    this.list.toStart();
  }

  override onReady(): void {
    const { dog, rabbit, more, light, passer, answer } = this;
    dog.on('move', ({ step }) => {
      dog.position = { x: dog.x + step.x, y: dog.y + step.y };
    });
    // A touch that is broken off counts as a drop too; otherwise the dog would stay wherever it
    // was.
    dog.on(['end', 'cancel'], () => {
      const there = meets(worldBox(dog), worldBox(this.paper));
      note(there ? 'the dog is there' : 'the dog goes home');
      if (!there) dog.run(moveTo(home, 0.3));
    });
    rabbit.on('end', (event) => {
      // The rabbit hops after a rub as well; just the first note differs. The hop takes 0.5 s, and
      // the tour waits 1 s, so the rabbit sits before the next touch.
      note(isTap(event) ? 'the rabbit hops' : 'the rabbit is rubbed');
      rabbit.runAs('hop', hopBy({ y: 0 }, 0.5, { height: 40, hops: 2 }), () => note('the rabbit sits'));
    });
    // A long press counts like a short one: the tour taps and then holds this button, and expects
    // two clicks.
    onClick(more, () => {
      playEffect('click');
      this.#count += 1;
      this.count.text = `${this.#count}`;
    });
    // The tour drops the dog on the paper without causing this error, since that touch began on
    // the dog and ends there.
    this.paper.on('end', () => {
      throw new Error('torn');
    });
    // The box takes two characters at most, so typing 小白兔 is noted as 小白.
    answer.node.on('ended', () => note(`called ${answer.text}`));
    light.on('end', () => {
      light.flip(lights, { fps: 10, done: () => note('the light is green') });
    });
    // Crosses the window in 2 s, from 130 left of its middle to 130 right, then jumps back. It
    // never ends, so nothing may wait for it to finish.
    passer.run(forever(inTurn(moveTo({ x: 130 }, 2), place({ x: -130 }))));
  }
}

/** A player tries every part, and what is noted meanwhile. */
export const tour = {
  sentences: `
    tap rabbit, wait 1, drag rabbit 30 0, wait 1, drag dog -60 40, wait 0.5, drag dog to paper,
    tap more, hold more 0.5, tap light, wait 0.5, tap title, tap 185/500,
    tap line2, drag list 0 200, wait 1, tap line8, type answer 小白兔, wait 1`,
  noted: [
    ...['the rabbit hops', 'the rabbit sits', 'the rabbit is rubbed', 'the rabbit sits'],
    ...['the dog goes home', 'the dog is there', 'click', 'click', 'the light is green', 'help'],
    ...['line2 chosen', 'line8 chosen', 'called 小白'],
  ],
};

/** Makes the scenes of the tests known to a game that has begun. */
export function offerTestScenes(): Promise<void> {
  // Each entry is a function that gives an object with the scene's class under its own name, as an
  // import does. The scenes of `./plates` and `./changes` are thus loaded when their function is
  // called.
  const scenes = {
    SmallScene: async () => ({ SmallScene }),
    Plates: () => import('./plates'),
    Changes: () => import('./changes'),
    ...samples,
  };
  // Offered first, since `openBundle` looks the bundle up by this name. Callers must await the
  // promise before they open one of these scenes.
  library.offer({ tests: async () => ({ scenes }) });
  return library.openBundle('tests');
}
