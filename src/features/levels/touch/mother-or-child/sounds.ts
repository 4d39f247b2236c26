import {
  after,
  bell,
  dialogue,
  effect,
  effects,
  lines,
  repeat,
  soundBank,
  voice,
} from '../../../../sound';
import {
  BaDaSound,
  BaXiaoSound,
  ChaNode,
  DuiHuaArray,
  HUSBAND_SAYS,
  SPECIALIST_SAYS,
  WIFE_SAYS,
} from './lines';

export const sounds = soundBank({
  ...dialogue(
    ['narrator', 'old-woman', 'dry-woman'],
    [...DuiHuaArray, ...Object.values(ChaNode).map(({ line }) => line)],
  ),
  ...dialogue(
    ['old-woman', 'loud-girl', 'old-man'],
    [BaDaSound, BaXiaoSound].flatMap((talk) =>
      talk.map(({ str }, qiPaoPos) => ({ str, qiPaoPos })),
    ),
  ),
  ...lines('old-man', SPECIALIST_SAYS.str),
  ...lines('man', HUSBAND_SAYS.str),
  ...lines('woman', WIFE_SAYS.str),
  打开: effects.swoosh,
  门铃: effect(0.3, bell(988, 0.6), after(0.3, bell(784, 1))),
  心跳: effects.heart,
  婴儿哭: effect(0.3, repeat(3, 0.45, voice(520, 0.36, { to: 430, vowels: 'ua', throat: 0.55 }))),
});
