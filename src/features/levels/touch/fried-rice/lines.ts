import { line } from '../shared';

export const LINES = {
  order: line(0, '师傅，来份最臭的臭蛋炒饭', { mood: 'happy' }),
  more: line(0, '不够臭!', { delayTime: 1, mood: 'cross' }),
  enough: line(0, '就是这个味，爱死了', { delayTime: 2, mood: 'love' }),
  refusal: line(0, '你敢拿这不臭的糊弄我', { delayTime: 2 }),
};

/** What counts, with its hint. */
export const SMELLY = {
  臭米饭打开: '向上滑开下面的饭盒，把馊米饭拖进锅',
  臭鸭蛋: '把臭鸭蛋拖进锅',
  酸笋: '把酸笋拖进锅',
  榴莲: '把榴莲拖进锅',
  鲱鱼罐头: '把鲱鱼罐头拖进锅',
  猪大肠: '把挂着的猪大肠拖进锅',
  牛瘪火锅: '把后面客人的牛瘪火锅拖进锅',
  臭豆腐: '向左滑开垃圾桶，把臭豆腐拖进锅',
  鞋垫: '向右滑开顾客的鞋，把鞋垫拖进锅',
};

export const HARMLESS = ['白菜', '米饭打开_', '胡萝卜丝'] as const;
