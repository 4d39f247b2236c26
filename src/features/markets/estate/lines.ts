/** What the estate agent says, by the occasion. */
export const AGENT = {
  greeting: '还在犹豫什么？机会不要错过',
  bought: '恭喜！钥匙您拿好！',
  profit: '赚了！再来一套？',
  loss: '就当交了房租嘛。',
  poor: '这点钱，够买个门把手。',
  refreshed: '新价出炉，手慢无！',
};
