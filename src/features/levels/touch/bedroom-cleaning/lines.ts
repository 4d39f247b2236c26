import { line } from '../shared';

export const HINTS = [
  '把拖鞋拖给女孩',
  '把墙上的围裙拖给女孩',
  '点击被子，把它叠好',
  '向右滑开洗衣机，把床沿的上衣和地上的裤子拖进去',
  '把扫把拖给女孩',
  '把喷雾拖给女孩',
  '喷过以后，把拖把拖给女孩',
  '向下滑开最上面的抽屉，把胶带拖到漏水的墙上',
  '把易拉罐和外卖盒拖进垃圾桶',
  '把抹布拖到电脑上',
  '点击擦干净的电脑，把“学习资料”拖进回收站',
];

/** She is the only speaker, in bed or out of it. */
export const LINES = [
  line(0, '明天开学，我妈十分钟后来查房！', { mood: 'scared' }),
  line(0, '有鞋了，终于能下床了！', { mood: 'happy' }),
  line(0, '这地，光脚可不敢踩。', { mood: 'disgusted' }),
  line(0, '围裙一系，睡衣保住了。', { mood: 'happy' }),
  line(0, '不行，会弄脏我的睡衣！', { mood: 'worried' }),
  line(0, '原来被子是方的呀。', { mood: 'shocked' }),
  line(0, '它俩都能自己站着了，快洗！', { mood: 'disgusted' }),
  line(0, '这瓜子皮，是除夕那天的。', { mood: 'shy' }),
  line(0, '我家地板原来是这个颜色！', { mood: 'laughing' }),
  line(0, '干拖拖不掉，得先喷点什么。', { mood: 'tired' }),
  line(0, '没有胶带修不好的房子。', { mood: 'smug' }),
  line(0, '再见了，我的寒假。', { mood: 'sad' }),
  line(0, '擦亮了……里面好像还有脏东西。', { mood: 'sly' }),
  line(0, '八十个G的电视剧，永别了！', { mood: 'crying' }),
  line(0, '妈，请进！我一直这么爱干净！', { mood: 'laughing' }),
];
