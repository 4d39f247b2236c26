import type { GameInfo } from '../../core/common5/level-list';

/** What a video adds to a countdown. */
const VIDEO_SECONDS = 60;

/** A level with its name, the text of its title bar and, if it has a countdown, its seconds. */
function level(bundle: string, title2: string, gameTitle = '', timeInit = 0): GameInfo {
  return {
    bundle,
    title2,
    titleUrl: title2,
    gameTitle,
    isNeedTime: timeInit > 0,
    timeInit,
    timeVideoAdd: VIDEO_SECONDS,
    isTer: false,
  };
}

export { level as levelRecord };

/** A number that was given up. Saves hold levels by their numbers, so none may move. */
const EMPTY = level('', '');

/** All levels. The key is a level's number everywhere. */
export const zmGameConfig: readonly GameInfo[] = Object.values({
  0: level('gongzhuqingqichuang', '公主请起床', '叫醒室友', 180),
  1: level('chuanyifu', '穿衣服', '穿衣服'),
  2: { ...level('zhaoChaCommon', '西游演唱会', '找出所有代表歌曲的物品', 120), gameId: 519 },
  3: level('laoshijiafang', '老师家访', '老师家访'),
  4: { ...level('zhaoChaCommon', '乱飙谈判', '找出所有的气', 90), gameId: 10054 },
  5: level('aideqiulao', '爱的囚牢'),
  6: level('nannvsuoxiang', '男女所想', '男女所想', 120),
  7: level('hunlizhaopian', '婚礼照片', '婚礼照片', 120),
  8: level('shangbanchidao', '上班迟到'),
  9: level('shiyoumaodun', '室友矛盾'),
  10: level('nixirensheng', '逆袭人生'),
  11: level('boboji', '钵钵鸡', '钵钵鸡'),
  12: level('zhaochuzhenxiong', '找出真凶', '找出真凶'),
  13: level('bihaitaosheng', '碧海逃生'),
  14: level('luonanlaotai', '落难老太', '帮助爷爷奶奶', 90),
  15: level('jingtianhuozai', '惊天火灾'),
  16: level('shengsijueze', '生死抉择', '生死抉择'),
  17: level('Level1', '第一关'),
  18: level('Level4', ''),
  19: EMPTY,
  20: EMPTY,
  21: EMPTY,
  22: level('gexinvyou', '各系女友', '帮她们选择合适的衣服', 90),
  23: level('zhouwangdekuaile', '纣王的快乐'),
  24: level('bangxinlangjieqin', '帮新郎接亲'),
  25: level('zhaochuzhanan', '渣女的男友', '找出渣女的50个男友', 120),
  26: level('chounvnixi', '丑女逆袭', '帮助小姐姐变美', 90),
  27: level('zhiboyijie', '直播一姐', '直播一姐', 180),
  28: level('baodabaoxiao', '保大保小', '找出婆婆和妈妈的区别', 180),
  29: level('wananbaobei', '宝贝晚安', '宝贝晚安', 90),
  30: EMPTY,
  31: level('shenggezuqiudui', '生个足球队', '生个足球队', 120),
  32: level('fenshoujiezhang', '分手结账', '分手结账'),
  33: level('xigounixi', '细狗逆袭'),
  34: level('gongchangxingxiang', '工厂形象', '工厂形象', 180),
  35: { ...level('ZhaoCha_Version4', '别样童年', '帮助小女孩开心起来'), gameId: 1308 },
  36: level('LV10045_LCJR', '良辰吉日', '拖动文字完成拜堂'),
  37: { ...level('ZhaoCha_Version2', '生命的力量', '让老公站起来', 90), gameId: 1212 },
  38: level('xiyouweiji', '西游危机', '西游危机', 180),
  39: level('dainanyoubainian', '带男友拜年', '带男友拜年'),
  40: level('bingxuedashijie', '冰雪大世界', '冰雪大世界'),
  41: level('xinbai30nian', '新白三十周年', '新白三十周年'),
  42: level('gongyedamodi', '工业大摸底', '工业大摸底'),
  43: level('liugoubuqiansheng', '文明遛狗'),
  44: level('shuaihuoguo', '涮火锅', '涮火锅'),
  45: level('cunkouqingbaoyuan', '村口情报员', '村口情报员'),
  46: level('lingjianfeiji', '减肥记'),
  47: level('baodanchaofan', '爆蛋炒饭', '爆蛋炒饭'),
  48: level('quanjiadaiwa', '全家带娃', '全家带娃'),
  49: level('zhuroudunfentiao', '猪肉炖粉条', '猪肉炖粉条'),
  50: level('dasaowoshi', '打扫卧室'),
  51: level('nianhoujiannanyou', '年后见男友', '年后见男友'),
  52: level('tiepixiangtaosheng', '铁箱逃生'),
  53: level('jixiantaosheng', '极限逃生', '极限逃生'),
  54: level('dakaixinfang', '打开心房', '打开心房', 180),
  55: level('bairizuomeng', '白日做梦'),
  56: level('jingdiaoxiaba', '惊掉下巴'),
});

/** The levels of the list, in its order. */
// biome-ignore format: a line for each page
export const LEVEL_ORDER: readonly number[] = [
  14, 0, 1, 2, 4, 5,
  6, 7, 9, 10, 12, 13,
  15, 16, 22, 23, 24, 25,
  26, 27, 28, 29, 33, 34,
  35, 36, 37, 38, 39, 40,
  41, 42, 43, 44, 45, 48,
  54, 56, 49, 50, 53, 8,
  11, 47, 51,
];

export function recordOf(number: number): GameInfo {
  const record = zmGameConfig[number];
  if (!record) throw new Error(`There is no level ${number}`);
  return record;
}

/** The name of a level's series in reports. */
export const seriesOf = ({ bundle }: GameInfo): string =>
  bundle.includes('Level') ? '失物招领' : 'vivad';

/** The name under which a level is built: its bundle, or for a find-the-items map "map519". */
export function levelName({ bundle, gameId }: GameInfo): string {
  return gameId ? `map${gameId}` : bundle;
}
