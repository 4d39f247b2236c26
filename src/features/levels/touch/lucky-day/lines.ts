import { line, numbered } from '../shared';

/** The matchmaker calls out; each call has the name of its voice. */
const call = (str: string, voice = str) => line(0, str, { effectUrl: `sound/${voice}` });

export const CALLS = {
  parents: call('高堂入座！', '高堂入座'),
  couplet: call('是喜联，不是挽联呢！', '是喜联不是挽联呢'),
  carpet: call('吉时已到！', 'jishiyidao'),
  firstBow: call('一拜天地！', '一拜天地'),
  secondBow: call('二拜高堂！', '二拜高堂'),
  thirdBow: call('夫妻对拜！', '夫妻对拜'),
  chamber: call('送入洞房！', '送入洞房'),
};

export const TIP = '把“帘”字拖到房梁下光秃秃的帘杆上';

export const ANSWER = numbered([
  '“帘”拖到帘杆上',
  '两把椅子上各放一个“堂”',
  '“耳”和“关”拖到左边的对联上',
  '“喜”拖到横批上',
  '“吉”拖到地上',
  '两个“喜”拖到墙上',
  '“火”点燃两支蜡烛',
  '“拜”拖给新人三次，每两次之间点他们转身',
  '“氵”和“同”拖到房门上',
]);
