import { expect, test } from 'vitest';
import { dialogue, soundBank } from './bank';
import { commonSounds } from './common';
import { effects } from './effects';
import { music, speech } from './recipe';

const bank = soundBank({
  第二幕背景: music('sad'),
  ...dialogue(['man', 'boy'], [{ str: '快走！', qiPaoPos: 1 }]),
});

test.each([
  ['a sound of its own', 'MyRoom/sound/第二幕背景', 'music', music('sad')],
  ['a line of a named speaker', 'sound/快走！', 'effects', speech('快走！', 'boy')],
  ['a common effect', 'sound/打巴掌', 'effects', effects.slap],
] as const)('a bundle finds %s', (_, path, track, recipe) => {
  expect(bank(path, track)).toEqual(recipe);
});

test('a bundle has nothing for a name that nobody gave it', () => {
  const silent = soundBank({});
  expect(silent('sound/我不走。', 'effects')).toBeUndefined();
  expect(silent('sound/toString', 'effects')).toBeUndefined();
  expect(silent('sound/背景音乐', 'music')).toBeUndefined();
});

test('the common sounds answer to the names that the game uses', () => {
  const paths =
    '写字 冰壶碰撞 地摊吆喝 失败 弓弩 成功 手机信息 按键点击 枪声 烟花 绳子 钱币入账 ui click 点击音效 success2';
  const missing = paths
    .split(' ')
    .filter((name) => !commonSounds(name, 'effects') || !commonSounds(`sound/${name}`, 'effects'));
  const tunes = ['冰雪世界', '开头引导音乐', '狩猎背景', '背景音'];
  expect([...missing, ...tunes.filter((name) => !commonSounds(`sound/${name}`, 'music'))]).toEqual(
    [],
  );
});
