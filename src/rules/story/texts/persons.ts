import type { ChatChannel, ChatPerson } from './types';

type Row = Omit<ChatPerson, 'id'>;

/** A chat with one person. `numbers` are those of its story indexes: 5 in "DH" is "DH_5". */
function single(type: ChatChannel, name: string, chatPersonName: string, numbers?: number[]): Row {
  return {
    chatPersonName,
    type,
    jsonName: `${type}_${name}`,
    imgPath: chatPersonName,
    qunLiaoType: 'single',
    ...(numbers && { eventIndexStr: numbers.map((number) => `${type}_${number}`) }),
  };
}

const ROWS: Row[] = [
  single('DH', 'LinShan', '林珊(老婆)', [1, 2, 3, 4, 6, 7, 8, 9, 10, 11, 13, 14, 15]),
  single('DH', 'ChuLiang', '楚靓(商人)', [5]),
  single('WX', 'LinXie', '林邪(林家儿子)', [1, 4, 6, 13]),
  single('WX', 'ChuYao', '楚瑶(小网红)', [15, 17, 18]),
  single('WX', 'LiNa', '厉娜(林家媳妇)', [7, 16]),
  single('WX', 'CunZhang', '楚峰(村长)', [2, 3, 5, 8, 9, 11, 12, 14, 19, 20, 23, 24, 26, 28, 30]),
  single('WX', 'ChuLiang', '楚靓(商人)', [10, 22, 25, 29]),
  single('DH', 'ChuLi', '楚丽(楚靓妹妹)', [12]),
  single('WX', 'LinShan', '林珊(老婆)', [21, 27]),
  { ...single('XG', 'LinXie', '林邪(伪储君)', [2, 7, 11, 18, 20, 26]), imgPath: '林邪(林家儿子)' },
  single('XG', 'LinShan', '林珊(老婆)', [1, 9, 27, 29]),
  single('XG', 'ChuLiang', '楚靓(商人)', [5, 8, 12, 16, 24]),
  single('XG', 'CunZhang', '楚峰(村长)', [3, 4, 6, 14, 17, 19, 21, 23, 28, 30]),
  {
    ...single('XG', 'NvJiang', '木兰女将(10)'),
    imgPath: '木兰女将',
    qunLiaoType: 'group',
    eventIndexStr: Array.from({ length: 13 }, (_, n) => `XG_QL${n + 1}`),
  },
  single('XG', 'XianYing', '冼英(青龙符)'),
  single('XG', 'FuHao', '妇好(朱雀符)'),
  single('XG', 'HongYu', '红玉(白虎符)'),
  single('XG', 'MiaoZhen', '妙真(玄武符)'),
  single('XG', 'MuLan', '木兰(麒麟符)'),
  single('XG', 'ChuLi', '楚丽(楚靓妹妹)', [13]),
  single('XG', 'ChuYao', '楚瑶'),
  single('XG', 'LinBa', '林霸(林王)', [25]),
];

/** Every chat, in the order of the messenger's list. */
export const CHAT_PERSONS: readonly ChatPerson[] = ROWS.map((row, n) => ({ id: n + 1, ...row }));
