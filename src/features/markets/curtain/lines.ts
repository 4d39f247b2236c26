/** The five who want to be the heroine: a catchphrase, and how the career goes with luck and without. */
export const HOPEFULS = [
  {
    desc: '老板老板！签我！我一集能说八万字！',
    descLab: [
      '楚瑶一口气播了十二个小时，观众谁也没找到机会退出。',
      '首播当晚只有一位观众，楚瑶拉着他聊到了天亮。',
    ],
  },
  {
    desc: '奶奶我今年八岁，后面那个零不算！',
    descLab: [
      '奶奶的广场舞火遍全国，连广场都开始收门票了。',
      '奶奶每晚七点准时睡觉，直播八点开始。',
    ],
  },
  {
    desc: '片酬好说，剧组管饭就行！',
    descLab: [
      '她吃什么什么脱销，饭馆排着队求她来吃。',
      '节目还没开拍，道具和赞助商的样品都被她吃完了。',
    ],
  },
  {
    desc: '女主角怎么了？胡子可以后期修嘛！',
    descLab: [
      '大叔一个回眸看哭百万观众，荣获年度最佳女主角。',
      '后期修胡子修了三个月，经费全花在下巴上了。',
    ],
  },
  {
    desc: '哭戏不会，打戏管够！',
    descLab: [
      '她一拳打出三亿播放，反派演员主动要求加保险。',
      '她第一场戏就踢飞了摄像机，全剧只有四秒。',
    ],
  },
] as const;

/** When the fifth at the queen's palace turns out to be the hero. */
export const FOUND =
  '找到了，瘪的这位就是顾嘉！王后亲自上台颁奖，刚一伸手，就被木兰拿下。快去找林霸换回儿子！';
