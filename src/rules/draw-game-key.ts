/** Names a place that yields goods by a draw. */
export type DrawGameKey =
  | 'Dustbin'
  | 'Diaoyu'
  | 'IceWorld'
  | 'NiFengKuaidi'
  | 'ShouLie'
  | 'TaoFen'
  | 'XiaoMaibu'
  | 'ChaChang'
  | 'BaiCaoJi'
  | 'GuShu'
  | 'JiaLiGong'
  | 'QinWangLing';
