import { line, NARRATOR, narration } from '../shared';

const [REPORTER, INTERCOM] = [0, 1];

export const MESSAGE = '记者同志：\n三年前，后山实验室\n出过一场怪病。\n昨晚，那里的灯又亮了……';

export const AT_THE_GATE = {
  setOut: narration('照着匿名短信的地址，我连夜摸上了后山。'),
  arrive: line(NARRATOR, '就是这儿。怎么阴森森的？', { delayTime: 2 }),
  conclusion: narration('这地方根本没有废弃。来都来了，进去看看！'),
  乌鸦: narration('这只乌鸦长了三只眼睛，还全都盯着我。'),
  封条: narration('封条断了，而且是从里面撕开的！'),
  脚印: narration('一串发光的绿脚印，还冒着热气。'),
};

export const IN_THE_YARD = {
  fright: line(REPORTER, '各、各位，我只是来采访的！', { mood: 'scared' }),
  plan: narration('是感染者！快看看身边有什么能用的。'),
  welcome: line(INTERCOM, '门禁解除，欢迎光临。', { delayTime: 2.5 }),
  conclusion: narration('门自己开了。有人在里面等我。'),
};

export const zombieLog = {
  牛肉: narration('厨师抱起牛肉就走，说要回去炖上三个钟头。'),
  砖: narration('工人一见砖头就条件反射，连夜搬砖去了。'),
  打火机: narration('草帽大爷最怕火星子，捂着帽子逃了。'),
  手电筒: narration('灯光一照，女孩尖叫：“我还没化妆！”'),
  鞋子道具: narration('跑了三天新闻的鞋，连感染者都受不了。'),
  符咒: narration('戴官帽的那位接过符咒：不好意思，走错片场了。'),
};

export const IN_THE_LAB = {
  enter: narration('机器全都开着。得赶紧找到证据！'),
  实验日期: narration('封了三年的实验室，实验日期竟然是昨天。'),
  培养罐: narration('罐子里泡着一棵白菜，它还冲我龇牙！'),
  监控: narration('监控拍的是大门口，我早就被盯上了。'),
  实验记录: narration('记录上写着：“感染者不用睡觉，不要工资。”'),
  绿色药桶: narration('绿药水的桶上，竟贴着“员工饮料”。'),
  解药配方: narration('垃圾桶里有张配方：解药是蓝色的，一针见效。'),
};

export const THE_DIRECTOR = {
  enter: narration('“别怕，我是所长，也是这里唯一的正常人。”'),
  绿色汁液: narration('他脖子上淌着绿色的汁液。“这是……菠菜汁。”'),
  红眼睛: narration('眼睛红得像灯泡。“熬夜熬的。”'),
  绿爪子: narration('一只手又绿又尖。“新做的美甲。”'),
  尾巴: narration('白大褂底下拖着一条尾巴。\n“是腰带，腰带！”'),
  大门钥匙: narration('大门钥匙就挂在他身上，是他把大家关在这里的！'),
  offer: narration('“把证据交给我，我就送你出去，好不好？”'),
  believed: narration('“真乖，喝杯饮料再走吧。”\n我眼前一绿……'),
  refused: narration('“那就留下来加班吧！”他喷出一口绿雾……'),
  cured: narration('一针见效！所长交出大门钥匙，出门认错去了。'),
  escape: narration('天亮了，大家都打上了解药。明天的头条有了！'),
};

export const CHOICE = { btnArray: ['相信他', '拒绝他'], isRow: true };

/** Takes the place of the last tip once the director is searched. */
export const DIRECTOR_TIP = '脖子上的绿色汁液';
