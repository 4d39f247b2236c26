/** What the old foreman says when the boss comes in. */
export const GREETINGS = {
  ore: '炉火正旺，老板，开炼吧！',
  noOre: '没矿啦，火苗光燎我胡子！',
  jades: '三块玉进炉，保管以假乱真！',
  noJades: '玉还不齐，三缺一可不开炉！',
  closed: '今天没活儿，老板改天再来。',
};
