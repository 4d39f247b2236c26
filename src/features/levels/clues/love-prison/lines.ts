import { narration } from '../shared';

export const IN_THE_CELL = {
  foot: narration('脚上锁着链子和大球……等等，这链子怎么是彩色塑料的？'),
  eyes: narration('好重的黑眼圈！每晚被提审三次，每次都得讲一个故事。'),
  tally: narration('墙上画满了“正”字，他已经熬了整整三百天。'),
  conclusion: narration('吃不好，睡不着，一步也走不开。到底是谁把他关在了这里？'),
};

export const IN_THE_MESS = {
  girl: narration('地上躺着个女孩！别慌，她只是拆家拆累了，手里还攥着钥匙。'),
  scribble: narration('墙上的通缉令画的是爸爸，罪名：不给吃糖。'),
  photo: narration('妈妈是南极科考队员，照片都被亲得褪色了。'),
  calendar: narration('日历上，明天被画了一颗大大的红心。'),
  dishes: narration('碗摞得比人还高，再放一只就要塌了。'),
  laundry: narration('一天换八套衣服，洗衣机都想辞职。'),
  cat: narration('这位狱友昨天还是一只白猫。'),
  conclusion: narration('原来“典狱长”今年才四岁。妈妈远在南极，家里全靠他一个人。'),
};

export const AT_NIGHT = {
  bag: narration('黑袋子鼓鼓囊囊，还会动！里面藏的竟是……气球？'),
  sheet: narration('床单被剪开了，要结绳翻窗？不对，是一串彩旗。'),
  phone: narration('神秘人发来消息：“船已靠岸，天亮就到。”'),
  cake: narration('布底下藏着越狱工具？是个烤歪了的蛋糕。'),
  conclusion: narration('鬼鬼祟祟忙了一整夜，他根本没打算逃。天亮了，有人敲门……'),
};

export const AT_HOME = {
  tools: narration('拖把磨秃了，扫帚扫弯了，这是他三百天的军功章。'),
  door: narration('是妈妈回来了！“辛苦啦，我来陪你一起坐牢。”'),
  conclusion: narration('这座囚牢的名字叫做家。门从来没锁过，是他舍不得走。'),
};
