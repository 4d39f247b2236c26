import { beforeEach, expect, it } from 'vitest';
import { play } from '../../tests/kit-fixture';
import { Label, Node, stage } from '../engine';
import { showQiPao, speechBubble } from './speech-bubble';

beforeEach(() => stage.clear());

it('types a line, holds it for three seconds, and starts anew with the next one', () => {
  const bubble = speechBubble(0, 0, 0);
  const bubbles = stage.root.addChild(new Node('qiPao').addChildren(bubble, speechBubble(1, 0, 0)));
  const label = bubble.child('str').get(Label) as Label;
  const done: string[] = [];
  const say = (str: string) => showQiPao('', bubbles, { str, qiPaoPos: 0 }, () => done.push(str));

  say('妈，求您别打了，他是我丈夫啊！');
  play(0.36);
  expect(label.text).toBe('妈，求您别');
  say('他走到哪里，我就跟他到哪里！');
  play(0.08);
  expect(label.text).toBe('他');
  play(3.1);
  expect([label.text, bubble.active, done]).toEqual(['他走到哪里，我就跟他到哪里！', true, []]);
  play(0.1);
  expect([bubble.active, done]).toEqual([false, ['他走到哪里，我就跟他到哪里！']]);
});
