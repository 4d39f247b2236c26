/*
 * Opens four story screens directly by name and checks that their expected words appear without an
 * opener's data.
 */
import { playThrough } from '../../../tests/player';

for (const [scene, words] of [
  ['TaskResult', '母子平安'],
  ['JuQingTipView', '第一幕'],
  ['XiaoYanZhanChangTipBox', '20万元宝'],
  ['ChongFanHaoMen', '惊天秘密'],
] as const) {
  playThrough(`${scene} isn't empty without an opener`, { scene }, async (player) => {
    await player.see(words);
  });
}
