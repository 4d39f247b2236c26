import { line, narration } from '../shared';

export const CLUES = {
  猫: narration('宿舍不许养猫。它说它是交换生。'),
  电火锅: narration('违章电器，还是鸳鸯锅！'),
  插排: narration('一个插排插了五个头，都冒火星了。'),
  臭袜子: narration('这双袜子，比学长还早入学。'),
  蜡烛: narration('在被子上点蜡烛，胆子不小。'),
  替身: narration('被窝里是个冬瓜，人早翻墙出去了。'),
  麻将: narration('抽屉里的“复习资料”，正好一百三十六张。'),
  外校同学: narration('衣柜里这位，是三缺一请来的。'),
  垃圾: narration('床底下，是一整个学期的外卖。'),
  吊篮: narration('熄灯以后，外卖走的是空运。'),
};

export const EXCUSE = line(0, '柜子里没人！真的没人！', { delayTime: 1.5, mood: 'scared' });

export const ANSWER = [
  '点击猫',
  '点击电火锅',
  '点击插排',
  '点击臭袜子',
  '点击蜡烛',
  '右滑下铺的被子，点击冬瓜',
  '下滑抽屉，点击麻将',
  '点开挡路的同学，左滑衣柜，点击里面的人',
  '把扫把拖到床底，点击垃圾',
  '最后点击窗外出现的吊篮',
];
