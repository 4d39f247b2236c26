import { describe, expect, it } from 'vitest';
import { layText, type TextRun } from './text-layout';
import { keepWhole } from './words';

const style = { size: 10, lineHeight: 0, verticalAlign: 'middle', overflow: 'shrink' } as const;
const box = { x: 0, y: 0, width: 110, height: 60 };

/** The lines of a text in a box for eleven signs a line, with letters that are as wide as high. */
function lay(runs: TextRun[], align: 'left' | 'center' = 'center') {
  const { letters } = layText(runs, { ...style, align }, box, () => 1);
  const lines = new Map<number, string>();
  for (const { sign, y } of letters) lines.set(y, (lines.get(y) ?? '') + sign);
  return { lines: [...lines.values()], letters };
}

describe('centred texts', () => {
  it.each([
    [
      'a pause that is near',
      '吃林家的住林家的，你还敢偷懒！',
      ['吃林家的住林家的，', '你还敢偷懒！'],
    ],
    ['an early one', '快走吧，别弄脏了我家的地毯。', ['快走吧，', '别弄脏了我家的地毯。']],
    ['the middle', '从前有一座很高很高很高的山', ['从前有一座很高', '很高很高的山']],
    ['their own breaks', '很久\n以前有一座山', ['很久', '以前有一座山']],
  ])('break at %s', (_, text, lines) => {
    expect(lay([{ text }]).lines).toEqual(lines);
  });

  it('keep the letters in place while they are written', () => {
    const whole = '妈，我的腿受了伤，让我歇一会儿吧。';
    const { letters } = lay([{ text: whole }]);
    for (const written of [0, 3, 12, whole.length]) {
      const text = whole.slice(0, written);
      const begun = lay([{ text }, { text: whole.slice(written), hidden: true }]);
      expect(begun.letters).toEqual(letters.slice(0, written));
    }
  });
});

it.each([
  ['a word', '你们说说看谁现在到底还不服？', ['你们说说看谁现在到底还', '不服？']],
  ['a name', '昨天半夜来的那个人就是老陈。', ['昨天半夜来的那个人就是', '老陈。']],
  ['a quoted expression', '我们今天晚上都要唱“助渡”啊。', ['我们今天晚上都要唱', '“助渡”啊。']],
  ['a word that is too long', '天不怕地不怕就怕老婆的人', ['天不怕地不怕就怕老婆的', '人']],
])('breaks no line inside %s', (_, text, lines) => {
  keepWhole(['老陈', '天不怕地不怕就怕老婆的人']);
  expect(lay([{ text }], 'left').lines).toEqual(lines);
});

it('fills the lines of other texts', () => {
  expect(lay([{ text: '快走吧，别弄脏了我家的地毯。' }], 'left').lines).toEqual([
    '快走吧，别弄脏了我家的',
    '地毯。',
  ]);
});
