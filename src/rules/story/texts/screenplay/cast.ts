import type { Mood } from '../../../../people/look';
import type { ContentType } from '../types';

export interface Line {
  /** "me", or a person's `jsonName` without its channel. */
  who: string;
  text: string;
  kind: ContentType;
  mood?: Mood;
}

/** One conversation. */
export class Script {
  /** The story index that follows at once; absent where a task comes first. */
  next?: string;

  constructor(
    readonly index: string,
    readonly lines: readonly Line[],
  ) {}

  leadsTo(next: string): this {
    this.next = next;
    return this;
  }
}

export const script = (index: string, lines: Line[]): Script => new Script(index, lines);

const voice =
  (who: string) =>
  (text: string, mood?: Mood): Line => ({ who, text, kind: 'word', mood });

export const 我 = voice('me');
export const 林珊 = voice('LinShan');
export const 林邪 = voice('LinXie');
export const 厉娜 = voice('LiNa');
export const 林霸 = voice('LinBa');
export const 村长 = voice('CunZhang');
export const 楚靓 = voice('ChuLiang');
export const 楚丽 = voice('ChuLi');
export const 楚瑶 = voice('ChuYao');
export const 冼英 = voice('XianYing');
export const 红玉 = voice('HongYu');
export const 妇好 = voice('FuHao');
export const 妙真 = voice('MiaoZhen');
export const 木兰 = voice('MuLan');

/** The player pays. */
export function transfer(yuanBao: number): Line {
  return { who: 'me', text: String(yuanBao), kind: 'zhuanZhang' };
}
