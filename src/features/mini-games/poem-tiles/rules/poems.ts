/** Ten quatrains of the Tang, as the schoolbooks print them. */
const POEMS = {
  静夜思: '床前明月光 疑是地上霜 举头望明月 低头思故乡',
  春晓: '春眠不觉晓 处处闻啼鸟 夜来风雨声 花落知多少',
  登鹳雀楼: '白日依山尽 黄河入海流 欲穷千里目 更上一层楼',
  悯农: '锄禾日当午 汗滴禾下土 谁知盘中餐 粒粒皆辛苦',
  相思: '红豆生南国 春来发几枝 愿君多采撷 此物最相思',
  江雪: '千山鸟飞绝 万径人踪灭 孤舟蓑笠翁 独钓寒江雪',
  鹿柴: '空山不见人 但闻人语响 返景入深林 复照青苔上',
  寻隐者不遇: '松下问童子 言师采药去 只在此山中 云深不知处',
  池上: '小娃撑小艇 偷采白莲回 不解藏踪迹 浮萍一道开',
  登乐游原: '向晚意不适 驱车登古原 夕阳无限好 只是近黄昏',
};

/** Their lines, poem after poem. */
export const LINES: readonly string[] = Object.values(POEMS).join(' ').split(' ');
