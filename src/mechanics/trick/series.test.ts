import { area } from '#engine/scene';
import { answerBox, counter, levelScene } from '#level/scene/levelScene';
import { openWith, playing } from '#plays';
import { FirstLevel, Ka1Level, KaLevel, Sorn13Level, SornLevel } from './series';
import { TrickLevel } from './trickLevel';

const size = { width: 100, height: 100 };
const scene = levelScene('一个场景，五种脾气', {
  spot: area({ x: -150, y: 250, ...size }),
  layer: area({ y: 250, ...size }),
  curtain: area({ x: 150, y: 250, ...size }),
  target: area({ x: 150, y: 50, ...size }),
  thing: area({ x: -150, y: 50, ...size }),
  toy: area({ x: 0, y: 50, ...size }),
  number: counter({ y: -130 }),
  text: answerBox({ y: -400 }),
});

const TestLevel = TrickLevel.on(scene);
const rule = (level: InstanceType<typeof TestLevel>) => {
  const { spot, layer, curtain, target, thing, toy, number, text } = level;
  level.decoy(spot);
  level.rubAway(layer, (touch) => level.right(touch));
  level.swipe(curtain, 'left', 25, (touch) => level.right(touch));
  level.drag(thing, { to: target, hit: (touch) => level.right(touch) });
  level.drag(toy);
  level.answer(number, 2);
  level.answer(text, '门');
};

const series = { SornLevel, Sorn13Level, KaLevel, Ka1Level, FirstLevel };
const table: Record<string, readonly string[]> = {
  'press spot': ['', '', 'cross lost', 'click cross lost', ''],
  'tap spot': ['click cross lost', 'click cross lost', 'cross lost', 'click cross lost', 'cross lost'],
  'drag spot 20 0': ['click cross lost', '', 'cross lost', 'click cross lost', 'cross lost'],

  'tap toy': ['click cross lost', 'click cross lost', 'cross lost', 'cross lost', 'cross lost'],
  // It hops.
  'tap thing, wait 0.15, see thing at -150/74': [
    'click cross lost',
    'click cross lost',
    'cross lost',
    'cross lost',
    'cross lost',
  ],
  'drag thing 0 -60': ['cross lost', 'click cross lost', 'cross lost', 'cross lost', ''],
  'drag thing to target, drag thing 0 -150': Array(5).fill('tick won'),

  'rub layer 25': ['', '', 'tick won', 'tick won', 'tick won'],
  'rub layer 68': ['', '', 'tick won', 'tick won', 'tick won'],
  'rub layer 69': Array(5).fill('tick won'),
  'drag curtain -60 0': ['tick won', 'tick won', '', '', ''],
  'sweep curtain left 30': Array(5).fill('tick won'),

  'type number 2': ['tick won', 'tick won', 'click tick won', 'click tick won', 'click tick won'],
  'tap -88/-236': ['', '', 'click', 'click', 'click'],
  'type text 窗, type text 门': Array(5).fill('cross lost tick won'),
};

for (const [i, [name, Series]] of Object.entries(series).entries()) {
  const said = Object.entries(table).map(([sentences, all]) => [sentences, all[i] ?? '']);
  playing(name, () => openWith((Series as typeof TrickLevel).on(scene), rule), Object.fromEntries(said));
}
