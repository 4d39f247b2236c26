import { line, NARRATOR, narration } from '../shared';

const step = (hint: string, words: string, delayTime = 2) => ({
  hint,
  line: line(NARRATOR, words, { delayTime }),
});

/** By the names of their nodes, in the order of the hints. */
export const STEPS = {
  垃圾桶: step('把垃圾桶拖给她', '有点味儿，总比被咬一口强！', 3),
  狗狗: step('把狗狗拖给她', '对不起，出去给你买十根火腿肠！', 3),
  石墩: step('把石墩拖给她', '稳是稳，就是不够高！'),
  路灯: step('把路灯拖给她', '还差一截，再来！'),
  配电箱: step('把墙上的配电箱拖给她', '脚底板麻麻的……'),
  消防栓: step('把消防栓拖给她', '别喷水，别喷水！'),
  井盖子: step('把井盖拖给她', '这也太薄了，不够高！'),
  铁桶: step('把丧尸头上的铁桶拖给她', '大哥，帽子借我踩一下！', 3),
  相册: step('向左滑开墙后的窗户，把里面的相框拖给她', '谁家的全家福，得罪了！'),
  玻璃窗: step('把滑开的玻璃窗拖给她', '我很轻的，你别碎！'),
};

/** The bubbles: the girl, the zombie with the newspaper. */
export const LINES = {
  plea: line(0, '救命！快找东西给我垫脚！', { delayTime: 2, mood: 'scared' }),
  thanks: line(0, '得救啦！狗狗，火腿肠我记着呢！', { mood: 'laughing' }),
  anger: line(1, '谁动我报纸！就差一个字，我就猜出来了！', { mood: 'angry' }),
  relief: narration('够着了！够着了！'),
};
