import { caption, line, narration, numbered } from '../shared';

export const TITLES = ['发生了什么', '找出可疑的点', '找出可疑的点', '找出可疑的点', '还原真相'];

export const TIPS = [
  '看看她本人，再看看她身边的东西',
  '架子上的包和胳膊上的毛巾都能往上掀',
  '背包下面压着东西',
  '工具箱能往上打开',
  '也许谁都不是凶手，看看她自己的包',
];

export const ANSWERS = [
  numbered(['点击地上的包包', '点击手机', '点击头边的红色污渍', '点击手边的抓痕', '点击她的脸']),
  numbered(['向上滑动架子上的包，点击手机', '向上滑动胳膊上的毛巾，点击抓痕', '点击地上的头发']),
  numbered(['点击墙上的开关', '点击挂着的细皮带', '向上滑动背包，点击手机']),
  numbered(['向上滑动工具箱，点击扳手', '点击条纹衣服', '点击水管上的钱包']),
  numbered(['向右滑开长凳上的包包', '点击药瓶']),
];

export const CRY = caption('哎呀——！');
export const SUMMONS = narration('当时澡堂里还有三个人，挨个问问吧。');
export const DOUBT = caption('怎么一个比一个可疑……');

export const IN_THE_HALL = {
  bag: narration('包扔在地上，钱包不见了，里面还有东西哗啦啦响。'),
  phone: narration('她刚说完眼前发黑，就没了下文。'),
  stain: narration('头上流血了？闻一闻……是火龙果味的染发膏。'),
  nails: narration('地上有指甲的抓痕，她倒下前拼命想抓住什么。'),
  face: narration('脸白得像豆腐，肚子还在咕咕叫。'),
};

export const FRIEND = {
  opening: line(0, '我是她闺蜜，怎么会害她！', { mood: 'worried' }),
  debt: line(0, '是欠她五万……我又没说不还！', { mood: 'shy' }),
  scratch: line(0, '这是搓澡大姐搓的，劲儿太大！', { mood: 'hurt' }),
  hair: line(0, '头发是我掉的，愁的！', { mood: 'crying' }),
};

export const RIVAL = {
  opening: line(0, '同事而已，我跟她不熟。', { mood: 'smug' }),
  light: line(0, '灯是我关的，素颜不能见人！', { mood: 'shy' }),
  belt: line(0, '量腰用的，我俩在比谁瘦。', { mood: 'cross' }),
  chat: line(0, '让她消失……是从瘦身榜上消失！', { mood: 'scared' }),
};

export const PLUMBER = {
  opening: line(0, '俺就是来修水管的。', { mood: 'neutral' }),
  wrench: line(0, '修水管不带扳手，带擀面杖啊？', { mood: 'cross' }),
  stripes: line(0, '这是海魂衫，不是囚服！', { mood: 'angry' }),
  wallet: line(0, '捡的！正要交给前台呢！', { mood: 'shocked' }),
};

export const RETORTS = [
  narration('“我钱都凑齐了，害她干吗！”'),
  narration('“比个腰围也犯法吗？”'),
  narration('“俺拾金不昧，还成凶手了？”'),
] as const;

export const TRUTH = narration(
  '根本没有凶手！她三天没吃饭，光吃减肥药，一泡澡就饿晕了。两碗面下肚，案子结了。',
);
