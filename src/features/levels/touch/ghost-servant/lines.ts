/** All that the ghosts say. Each is also the name of its sound. */
export const SAYS = {
  sealed: '契约已成',
  onHerWay: ['我快到啦，准备好了吗', '你好慢啊', '别紧张，我很美的'],
  hand: '要不要也供奉我呀~',
  relight: '好好玩呀，能把蜡烛再点上吗',
  accepted: '以后，你就是我的专职仆人了~',
} as const;

/** Why she turns a servant down. */
export const REASONS = {
  child: '你敢动我的孩子',
  candle: '连小孩都哄不好。要你有什么用！',
  seat: '这里有你坐的份吗',
  quilt: '你不会暖床吗？',
  incense: '每日的供奉忘了吗？',
  queller: '床头放钟馗，你居心叵测呀？',
  other: '看来你并不合格呀',
} as const;

export const TIP = '娃娃守门，美人上墙，铺床上香，再摆好饭桌。红布不要掀，最后摇铃。';
export const ANSWER = `1.两个娃娃放到门口，美人图挂上墙
2.卷起钟馗像，铺好被子
3.打开柜子，摆好香炉和香
4.擦燃火柴点香，用符纸赶走鬼手
5.主人位摆碗、筷、杯并倒酒
6.孩子位只摆碗筷，仆人位空着
7.点击铃铛`;
