import { describe, expect, it } from 'vitest';
import { addressOf, namedTables } from './addresses';

const levels = '_old_version_/vorsk/file/new/levels/';
const screens = '_old_version_/vorsk/file/new/periphery/AllPlatforms-k4-27/';
const hexadecimal = expect.stringMatching(/^_old_version_\/vorsk\/file\/1808\/[0-9a-f]{32}\.png$/);

describe('the address of', () => {
  it.each<[table: string, key: string, address: unknown, index?: number]>([
    // files with names of their own
    ['levelSorn17_129', 'bird', `${levels}LevelSorn17/level474_bird.png`],
    ['levelSorn17_131', 'wood', `${levels}LevelSorn17/level467_wood.png`],
    ['levelSorn17_131', 'bird1', `${levels}LevelSorn17/level476_bird2.png`],
    ['levelSorn17_143', 'boy3', `${levels}LevelSorn17/level508_boy1.png`],
    ['levelSorn17_148', 'house', `${levels}LevelSorn17/levecl79_house.png`],
    ['levelSorn17_153', 'num6', `${levels}LevelSorn17/level84_6.png`],
    ['levelSorn17_171', 'tongue', `${levels}LevelSorn17/level102_.png`],
    ['levelSorn17_187', 'key13', `${levels}LevelSorn17/level118_13.png`],
    ['levelSorn17_203', 'stick', `${levels}LevelSorn17/level_254_stick.png`],
    ['levelSorn17_236', 'circle', `${levels}LevelSorn17/level388_circle.png`],
    ['levelSorn17_309', 'ant', `${levels}LevelSorn17/leel552_ant.png`],
    ['levelKa4_5', 'eggs_3', `${levels}LevelKa4/level_5/Level_qv3_70_eggs_3.png`],
    ['LevelKa8_149', 'box_2', `${levels}LevelKa8/level_149/level209_box_2.png`],
    ['LevelKa9_41', 'role_12', `${levels}LevelKa9/level_41/level321_role_12.png`],
    ['LevelKa9_48', 'soap', `${levels}LevelKa9/level_48/level327_soap.png`],
    ['LevelKa9_86', 'bg', `${levels}LevelKa9/level_86/level366_picture.png`],
    ['LevelKa10_16', 'ball', `${levels}LevelKa10/level_16/level716_ball.png`],
    ['levelSorn5_9', 'girl4', `${levels}LevelSorn5/level22_girl_2_1.png`],
    ['levelSorn5_18', 'circle', `${levels}LevelSorn13/level282_circle.png`],
    ['levelSorn5_31', 'clothing4', `${levels}LevelSorn5/level_clothing_4.png`],
    ['levelSorn5_58', 'phone2', `${levels}LevelSorn5/level_58_mobile_phone_2.jpg`],
    // files named by the rule
    ['levelSorn5_32', 'girl', `${levels}LevelSorn5/level_32_girl.png`],
    ['levelSorn5_296', 'girl', `${levels}LevelSorn5/level_296/level_296_girl.png`],
    ['levelKaIP1_3', 'man', `${levels}LevelKaIP1/level_3/level_3_man.png`],
    ['LevelKa6_18', 'road', `${levels}LevelKa6/level_18/level_18_road.jpg`],
    ['level3_10', 'bt1', `${levels}LevelSorn17/level_93_bt1.png`],
    ['levelSorn1_18', 'phoneNum', hexadecimal, 11],
    // screens
    ['commentImage', 'mainbg', `${screens}common/common_bg_V2.png`],
    ['levelImageV2', 'background', addressOf('startImage', 'bg')],
    ['startImage', 'gift.button', hexadecimal],
    ['startImage', 'bt', undefined],
    // names that the catalogue doesn't know
    ['levelSorn17_129', 'Bird', undefined],
    ['levelSorn17_264', 'icon', undefined],
    ['LevelSorn17_129', 'bird', undefined],
    ['StartScene', 'bird', undefined],
  ])('%s %s', (table, key, address, index) => {
    expect(addressOf(table, key, index)).toEqual(address);
  });
});

it('No picture is lost among those with names of their own', () => {
  const addresses = Object.values(namedTables).flatMap((table) => Object.values(table));
  expect(Object.keys(namedTables)).toHaveLength(391);
  expect(addresses).toHaveLength(1697);
  expect(new Set(addresses).size).toBe(1671);
});

it('Each picture of a list has a file of its own', () => {
  const keys = Array.from({ length: 12 }, (_, i) => addressOf('levelSorn1_18', 'phoneNum', i));
  expect(new Set(keys).size).toBe(12);
});
