/*
 * Holds what is said in the level and its hints. The path of each voice is built from the words
 * themselves, so changing a text changes its path too.
 */
import { cheer, stamp } from '../../../../people/movements/feelings';
import { type Line, line } from '../shared';

const says = (text: string, how: Partial<Line>) =>
  line(0, text, { effectUrl: `sound/chounvnixi/${text}`, ...how });

export const SAYS = {
  aim: says('订婚了？我要美过他的未婚妻！', { mood: 'angry', gesture: stamp }),
  bath: says('泡完澡，浑身都是玫瑰香！', { mood: 'happy' }),
  shaved: says('胳肢窝凉飕飕的，舒服多了！', { mood: 'happy' }),
  vacuum: says('减肥要这么容易，健身房早关门了！', { mood: 'laughing', gesture: cheer }),
  coach: says('教练这么帅，我还能再练十组！', { mood: 'love' }),
  makeUp: says('这粉底真白，还防水防潮！', { mood: 'smug' }),
  stockings: says('腿毛一遮，这叫复古风！', { mood: 'happy' }),
  wig: says('纯天然真发，这发型我喜欢！', { mood: 'love' }),
  tooSoon: says('现在还穿不上，再捯饬捯饬！', { mood: 'worried' }),
  mat: says('垫子太好睡，不减肥了……', {}),
  triumph: says('今天，全场我最美！', { mood: 'laughing' }),
  tooLate: says('想复合？现在的我你高攀不起！', { mood: 'smug' }),
};

/**
 * The level asks for hints by position, from 0 for the bath to 7 for the dress; a new or moved
 * entry needs the numbers there changed.
 */
export const HINTS = [
  '把电视柜上的玫瑰拖进浴缸，再把女孩拖进浴缸',
  '把吸尘器拖到女孩身上',
  '把菜刀拖到女孩的腋毛上',
  '把剃下的毛拖到缝纫机上，再把假发拖给女孩',
  '把毛线球拖到女孩的腿上',
  '把遥控器拖到电视上，再点击教练',
  '把菜刀拖到墙上的裂缝，再把石灰拖到女孩脸上',
  '把剪刀拖到海报上，最后把裙子拖给女孩',
];
