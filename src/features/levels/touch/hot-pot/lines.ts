import { line } from '../shared';

export const LINES = [
  line(0, '锅都开了，菜没买！家里有啥涮啥吧！'),
  line(0, '这个好，下锅！', { mood: 'happy' }),
  line(0, '整个儿的咋涮？牙都硌掉了！', { mood: 'hurt' }),
  line(0, '家是空了点，锅可满了！开吃！', { mood: 'laughing' }),
];

/** With their hints, in the order of the list. */
export const FOODS = {
  黄瓜片: '把妈妈脸上的黄瓜片拖进锅里',
  魔芋枕头: '把沙发上的魔芋枕头拖进锅里',
  香菜: '把花盆里的香菜拖进锅里',
  小孩头发: '把孩子的泡面卷发拖进锅里',
  鱼: '把鱼缸里的鱼拖进锅里',
  海带: '把鱼缸里的海带拖进锅里',
  窗帘: '窗帘是宽粉，拖进锅里',
  藕: '向左滑开门，在水缸上向上滑，把藕拖进锅里',
  猪脑: '用刀敲开存钱罐，把猪脑拖进锅里',
  金针菇: '用刀劈开墙上的裂缝，把金针菇拖进锅里',
  土豆片: '用刀撬开地上的裂缝，再用刀把土豆切成片，拖进锅里',
  羊肉卷: '向左滑开冰箱，把羊肉卷拖进锅里',
  牛肉裤子: '向左滑开柜子，把肥牛花纹的裤子拖进锅里',
  拖把: '拖把头是鸭肠，把拖把拖进锅里',
  萝卜: '把画里兔子抱着的萝卜拖进锅里',
};
export type Food = keyof typeof FOODS;
export const FOOD_NAMES = Object.keys(FOODS) as Food[];
