/** The stall keeper never tires of it. */
export const PITCH = '全是商周的货！最次也是上周的！';

/** What the appraiser says, by the occasion. */
export const APPRAISER = {
  arrival: '泥比东西还沉，鉴定见真章！',
  firstStep: '嗯？这包浆，有点意思。',
  cheaper: '面上这层不值钱，里头难说。',
  secondStep: '就差一层窗户纸，敢捅吗？',
  genuine: '真品！老夫的手都抖了！',
  fake: '底下印着：微波炉适用。',
  recipe: '失传的方子！闻着都香。',
};

export const UNKNOWN_PIECE = '古玩';

export const TIPS = { poor: '金币不足！', appraised: '当前物品不需要鉴定' };
