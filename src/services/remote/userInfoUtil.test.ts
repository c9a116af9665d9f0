/*
 * Runs the profile button through its life against a fake chat host and a fake partner module. The
 * fake button writes each call into `heard`, so one list checks both which calls were made and
 * their order.
 */
import { afterEach, expect, it } from 'vitest';
import { Component } from '#engine/component';
import { Node } from '#engine/node';
import { findHosts } from '#hosts/hosts';
import { show } from '#play';
import { ProductConfig } from '#shell/productConfig';
import { RididezoPartnerUtil } from '../partner';
import { UserInfoButtonBlockInputEvents, UserInfoUtil } from './userInfoUtil';

// The switch and the partner module are shared by whatever runs next, so both are put back.
afterEach(() => {
  Object.assign(ProductConfig, { UseRididezoPartnerSdk: false });
  RididezoPartnerUtil.module = undefined;
});

it('offers the button until the player has given the permission, and keeps it clear of a panel', () => {
  const { root } = show(class extends Component {});
  const heard: string[] = [];
  const act = (what: string) => () => void heard.push(what);
  const button = { show: act('show'), hide: act('hide'), destroy: act('destroy') };
  const profile = { nickName: '小白', avatarUrl: '' };
  findHosts({ hosts: { weChat: { profileButton: () => button, profile: (done) => done(profile) } } });
  let permitted = false;
  RididezoPartnerUtil.module = {
    whenReady: (listener) => listener(),
    isProfilePermitted: () => permitted,
    CloseCrashGame: act('close'),
    OpenCrashGame: act('open'),
  };
  const ranking = { x: 0, y: 0, width: 100, height: 100 };

  // The switch is still off, so there is no partner: nothing is drawn and no permission is seen.
  UserInfoUtil.attemptShowUserInfoButton(ranking);
  expect([heard, UserInfoUtil.canGetUserInfo()]).toEqual([[], false]);
  Object.assign(ProductConfig, { UseRididezoPartnerSdk: true });
  UserInfoUtil.attemptShowUserInfoButton(ranking);
  const panel = new Node();
  panel.attach(UserInfoButtonBlockInputEvents);
  root.add(panel);
  panel.active = false;
  permitted = true;
  // Permission is now given, so this call asks for the profile and destroys the button instead of
  // making another.
  UserInfoUtil.attemptShowUserInfoButton(ranking);
  expect(heard).toEqual(['show', 'hide', 'show', 'destroy']);
});
