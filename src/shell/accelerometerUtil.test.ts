import { expect, it } from 'vitest';
import { Component } from '#engine/component';
import { deviceEvents } from '#engine/events';
import type { Motion } from '#engine/motion';
import { findHosts, type Hosts } from '#hosts/hosts';
import { show } from '#play';
import { AccelerometerUtil } from './accelerometerUtil';

it.each<[string, Hosts, Motion]>([
  ['the chat host', { weChat: {} }, { x: 1, y: 2, z: -3 }],
  ['vivo', { weChat: {}, kind: 'vivo' }, { x: -1, y: -2, z: 3 }],
  ['OPPO', { weChat: {}, kind: 'oppo' }, { x: 1, y: 2, z: 3 }],
  ['the short-video host on an Apple phone', { kuaishou: {}, system: 'ios' }, { x: 1, y: 2, z: -3 }],
  ['the short-video host elsewhere', { kuaishou: {}, system: 'android' }, { x: 1, y: 2, z: 3 }],
])("gives the readings of %s the game's signs, each once", (_, hosts, reading) => {
  show(class extends Component {});
  const listeners = new Set<(raw: Motion) => void>();
  const motion = (listener: (raw: Motion) => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  findHosts({ hosts: { ...hosts, motion } });
  const heard: Motion[] = [];
  deviceEvents.on<Motion>(AccelerometerUtil.EventUpdate, (one) => heard.push(one));
  for (const on of [true, false, true, true]) AccelerometerUtil[on ? 'enabled' : 'disabled']();
  for (const listener of listeners) listener({ x: 1, y: 2, z: 3 });
  expect(heard).toEqual([reading]);
});
