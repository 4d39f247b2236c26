import { expect, it } from 'vitest';
import { canvas, layer } from '../core/base/layers';
import { facesOf } from '../core/base/sight';
import { openCanvas } from '../core/screens/canvas';
import { PrefabManage } from '../core/screens/prefab-manage';
import { sharedArea } from '../engine';
import { HERO } from '../people/family';
import { person } from '../people/person';

it('keeps tips off a face in the middle of the screen, and off each other', () => {
  openCanvas();
  const hero = person('hero', HERO, { y: -260 });
  layer('prefabLayer')?.addChild(hero);
  PrefabManage.showTextTips('金币不足');
  PrefabManage.showTextTips('元宝不足');
  const tips = canvas()?.children.filter(({ name }) => name === 'tips') ?? [];
  const boxes = [...facesOf(hero), ...tips.map((tip) => tip.worldBox())];
  expect(boxes).toHaveLength(3);
  for (const [index, box] of boxes.entries()) {
    for (const other of boxes.slice(0, index)) expect(sharedArea(box, other)).toBe(0);
  }
});
