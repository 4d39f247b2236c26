import { line } from '../../../../kit/clues/speech';

export const BUNDLE = 'ZhongHunGuiXiang';

/** The bubbles: hero, 红玉. */
export const LINES = {
  flag: line(1, '殿下，你看……旗没倒。我一下都没松手。'),
  xianYing: line(0, '冼英，饭都趁热吃了。衣裳，我也加了。'),
  hongYu: line(1, '姐睡着了……小声点，今天不敲鼓了。'),
  hero: line(0, '点名。冼英，红玉……一个不少。回家。', { mood: 'sad' }),
};
