import type { Head } from '../../../../kit/clues/act';
import { type Person, person } from '../../../../people/person';
import { HAN, QIAN, WEN, ZHUANG } from './looks';
import art from './pictures';

export const FACES = [art.zhuang, art.qian, art.han, art.wen];

/** The four of room 404, anew for each picture. `all` has the order of the bubbles and the buttons. */
export function roommates() {
  const all = [
    person('大壮', ZHUANG),
    person('钱少', QIAN),
    person('小寒', HAN),
    person('阿文', WEN),
  ] as const;
  const [zhuang, qian, han, wen] = all;
  const heads = FACES.map((icon, index): Head => {
    const figure = all[index] as Person;
    return { name: figure.name, icon, figure };
  });
  return { all, heads, zhuang, qian, han, wen };
}
