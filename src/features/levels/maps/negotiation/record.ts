import { laugh, nod, point } from '../../../../people/movements/basics';
import { fidget, startle } from '../../../../people/movements/feelings';
import { type ItemOf, line, type MapRecord } from '../shared';

/** Who speaks, in the order of the level's speakers. */
const [POTATO, GARLIC, GUARD, COOK, LACKEY, LANDLADY] = [0, 1, 2, 3, 4, 5];

export const RECORD = {
  ChaNode: {
    jiaoqi: { desc: '脚气', lines: [line(LACKEY, '我穿上还不行吗', { mood: 'shy' })] },
    nvqi: { desc: '怒气', lines: [line(LANDLADY, '肯加菜？早说嘛！', { mood: 'happy' })] },
    kouqi: {
      desc: '口气',
      isCanTouch: false,
      lines: [line(POTATO, '好大的口气！', { mood: 'disgusted', gesture: point })],
    },
    anqi: {
      desc: '氨气',
      isCanTouch: false,
      lines: [line(GARLIC, '说好不带暗器的！', { mood: 'dizzy', gesture: startle })],
    },
    qishui: { desc: '汽水', lines: [line(LACKEY, '谁摇的汽水？！', { gesture: startle })] },
    zhengqi: { desc: '蒸汽', lines: [line(COOK, '不争馒头争口气！', { gesture: nod })] },
    nuanqi: { desc: '暖气', lines: [line(POTATO, '我说咋越谈越上火', { mood: 'worried' })] },
    wuqi: { desc: '雾气', lines: [line(GARLIC, '妈？您咋来了！', { mood: 'scared' })] },
    ranqi: { desc: '燃气', lines: [line(COOK, '火候……到了', { mood: 'dizzy' })] },
    shaqi: {
      desc: '杀气',
      lines: [line(GUARD, '没瞪人，我近视', { mood: 'shy', gesture: fidget })],
    },
  },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

export const LINES = {
  claim: line(GARLIC, '摊位归我！碰我试试'),
  hunger: line(POTATO, '饿着呢，免谈！'),
  sign: line(LANDLADY, '和气？他俩一进门就没了！', { mood: 'cross' }),
  peace: line(POTATO, '气消了，合伙干！', { gesture: laugh }),
};
