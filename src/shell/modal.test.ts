/*
 * Hands `Modal` different hosts and records which of the two button callbacks runs, if any.
 */
import { expect, it } from 'vitest';
import { findHosts, type Hosts } from '#hosts/hosts';
import { Modal } from './modal';

/**
 * A host whose dialog answers at once with the given choice, so that the callbacks have run before
 * the test looks.
 */
const asks = (confirmed: boolean): Hosts => ({ weChat: { confirm: (_, done) => done(confirmed) } });

it.each<[string, Hosts, string[]]>([
  ['the player on a host with a dialog: yes', asks(true), ['confirmed']],
  ['the player on a host with a dialog: no', asks(false), ['cancelled']],
  ['nobody on a chat host without one', { weChat: {} }, []],
  ['nobody elsewhere, and takes that for a yes', {}, ['confirmed']],
])('asks %s', (_, hosts, answers) => {
  findHosts({ hosts });
  const heard: string[] = [];
  // `cancel.show` isn't set, so no caption for a cancel button is passed on; a "no" from the host
  // still reaches `cancel.click`.
  Modal.showPrimordial('', '', { click: () => heard.push('confirmed') }, { click: () => heard.push('cancelled') });
  expect(heard).toEqual(answers);
});
