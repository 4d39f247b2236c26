export enum TuFaShiJian_Id {
  TFSJ_1 = 0,
  TFSJ_2 = 1,
  TFSJ_3 = 2,
}

export interface SuddenEvent {
  contentStr: string;
  leftBtnStr: string;
  rightBtnStr: string;
  /** Why the wrong answer ends the game. The opener says which one that is. */
  failContentStr: string;
}

export const EVENTS: Record<TuFaShiJian_Id, SuddenEvent> = {
  [TuFaShiJian_Id.TFSJ_1]: {
    contentStr: '是否如期赴约?',
    leftBtnStr: '去',
    rightBtnStr: '不去',
    failContentStr: '重蹈覆辙锒铛入狱，游戏失败',
  },
  [TuFaShiJian_Id.TFSJ_2]: {
    contentStr: '收到摸鱼职业技术学院的录取通知书，是否去报到?',
    leftBtnStr: '是',
    rightBtnStr: '否',
    failContentStr: '痛失所爱与光辉前程擦肩而过，游戏失败',
  },
  [TuFaShiJian_Id.TFSJ_3]: {
    contentStr: '捡到名表一只，价值20万',
    leftBtnStr: '据为己有',
    rightBtnStr: '归还失主',
    failContentStr: '未通过组织考验，游戏失败',
  },
};
