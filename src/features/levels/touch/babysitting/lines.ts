import { line } from '../shared';

const [DAD, MUM, GRANNY, WINDOW, DOG] = [0, 1, 2, 3, 4];

export const LINES = [
  line(MUM, '十三个一起哭！左右找找，都来带娃！'),
  line(MUM, '我抱一个，剩下的别看我！', { mood: 'happy' }),
  line(DAD, '我才蹲了俩钟头，催啥呀……', { mood: 'shy' }),
  line(DAD, '一个娃，小意思！', { mood: 'smug' }),
  line(DAD, '一手一个，就当举铁。', { mood: 'determined' }),
  line(DAD, '背上还能挂？我的腰！', { mood: 'worried' }),
  line(DAD, '头上都长娃了，真满了！', { mood: 'dizzy' }),
  line(DAD, '没地儿了，找你妈去！'),
  line(DOG, '汪汪！', { effectUrl: 'sound/小狗叫声' }),
  line(GRANNY, '乖孙，奶奶抱！', { mood: 'love' }),
  line(GRANNY, '再背一个，奶奶还硬朗！', { mood: 'laughing' }),
  line(GRANNY, '不行喽，老骨头要散架喽！', { mood: 'tired' }),
  line(WINDOW, '嘿嘿，送上门的娃，归我喽！', { mood: 'laughing' }),
  line(WINDOW, '坏人赶跑啦！我来接一个宝宝上学。'),
];

/** How to make room for all thirteen: by the spot that is then full, or by what is opened. */
export const HOW = {
  妈妈: { tip: '妈妈还空着手呢。', answer: '妈妈带一个' },
  左滑门: { tip: '厕所里好像躲着个人，往左滑开门看看。', answer: '向左滑开厕所的门' },
  男4: { tip: '爸爸的两手、后背和头顶，都能带娃。', answer: '爸爸带四个' },
  奶奶2: { tip: '奶奶能抱一个，再背一个。', answer: '奶奶带两个' },
  狗: { tip: '人手不够，狗也能带娃。', answer: '狗带一个' },
  老鼠: { tip: '别小看那只老鼠，它举得动。', answer: '老鼠带一个' },
  蜘蛛网: { tip: '蜘蛛网够结实，能当秋千。', answer: '蜘蛛网带一个' },
  玩具车: { tip: '往右看看，木马还空着。', answer: '木马带一个' },
  裂缝: { tip: '墙上有道裂缝，拿锤子敲敲看。', answer: '用锤子砸墙上的裂缝' },
  水管: { tip: '墙里喷出的水柱，托得住一个娃。', answer: '水柱带一个' },
  右滑窗户: { tip: '幼儿园的窗，能往右滑开。', answer: '向右滑开幼儿园的窗' },
  坏人: { tip: '窗里那个不是老师，拿锤子赶走他！', answer: '用锤子赶走窗里的坏人' },
  老师: { tip: '幼儿园的老师，等着接一个娃。', answer: '老师带一个' },
};
