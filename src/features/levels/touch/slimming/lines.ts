import { line } from '../shared';

export const HINTS = [
  '把她的大衣服向上拖走',
  '向左滑开冰箱，把黄瓜拖到她脸上',
  '把地上的沙袋拖给她',
  '把饮水机上的水桶拖给她',
  '练过腿和手臂后，把瑜伽垫拖给她',
  '向下滑开抽屉，把梳子拖给她',
  '把西蓝花拖给她',
  '用剪刀剪下窗帘，把线团拖上去，最后把做好的裙子拖给她',
];

export const LINES = {
  opening: line(0, '我要减肥100斤', { mood: 'determined' }),
  undressed: line(0, '勇敢面对自己才能成功', { mood: 'determined' }),
  notYet: line(0, '我这么胖，怎么可能减肥成功', { mood: 'sad' }),
  face: line(0, '美白补水，还能消除痘', { mood: 'happy' }),
  legs: line(0, '进行一下有氧运动', { mood: 'happy' }),
  arms: line(0, '感觉身体充满了力量', { mood: 'smug' }),
  body: line(0, '我的水桶腰不见了', { mood: 'laughing' }),
  bodyRefused: line(0, '我的手臂跟腿部没有力气，做不了', { mood: 'tired' }),
  hair: line(0, '我还是适合大波浪', { mood: 'smug' }),
  head: line(0, '我现在最喜欢吃西蓝花', { mood: 'happy' }),
  steak: line(0, '减肥失败了', { mood: 'crying' }),
  bald: line(0, '我这还怎么见人啊', { mood: 'crying' }),
  dress: line(0, '这才配的上我的身材', { mood: 'laughing' }),
  dressRefused: line(0, '我还不配穿这么漂亮的衣服', { mood: 'sad' }),
};
