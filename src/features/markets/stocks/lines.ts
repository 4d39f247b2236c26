/** What the broker says, by the occasion. */
export const BROKER = {
  greeting: '红的涨，绿的跌！',
  bought: '成交！股神您好！',
  owner: '整家公司都归您了！',
  profit: '落袋为安，高！',
  loss: '这不叫亏，叫学费。',
  poor: '本店不收欠条。',
  refreshed: '开盘喽！坐稳了！',
};

export type Occasion = keyof typeof BROKER;

export const RUMOUR = '悄悄告诉你，据可靠消息，买下边这几只股票明日必涨！不要告诉别人哦';
