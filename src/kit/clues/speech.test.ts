/*
 * Checks that a line for bubble -1 shows in the log panel and leaves on time, with no speakers at
 * all.
 */
import { afterEach, expect, it } from 'vitest';
import { box, play } from '../../../tests/kit-fixture';
import { Label, stage } from '../../engine';
import { logPrefabScript } from '../log-bubble';
import { Speech } from './speech';

afterEach(() => stage.clear());

// `delayTime` 5 outranks the default hold of 3: still shown at 4.9 seconds, gone at 5.1.
it('a line without a bubble goes to the log panel, for its own time', () => {
  const duihuaNode = box('duihua').set({ active: false });
  const tabLab = duihuaNode.add(Label);
  const log = box('logPrefab').add(logPrefabScript, { tabLab, duihuaNode });
  new Speech([], { bundle: '', log }).say({ str: '门外有人', qiPaoPos: -1, delayTime: 5 });
  play(4.9);
  expect([duihuaNode.active, tabLab.text]).toEqual([true, '门外有人']);
  play(0.2);
  expect(duihuaNode.active).toBe(false);
});
