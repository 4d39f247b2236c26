import { beforeEach, expect, it } from 'vitest';
import { Component, clock, Node, stage, tween } from '.';

beforeEach(() => stage.clear());

class Diary extends Component {
  lines: string[] = [];
  override onLoad() {
    this.lines.push('load');
  }
  override start() {
    this.lines.push('start');
  }
  override update() {
    this.lines.push('update');
  }
  override onEnable() {
    this.lines.push('enable');
  }
  override onDisable() {
    this.lines.push('disable');
  }
  override onDestroy() {
    this.lines.push('destroy');
  }
}

it('leads a component through its life', () => {
  const node = new Node('a');
  const diary = node.add(Diary);
  node.active = false;
  stage.root.addChild(node);
  stage.step(0.1);
  expect(diary.lines).toEqual([]);
  node.active = true;
  expect(diary.lines).toEqual(['load', 'enable']);
  stage.step(0.1);
  node.active = false;
  stage.step(0.1);
  node.destroy();
  expect(diary.lines.slice(2)).toEqual(['start', 'update', 'disable', 'destroy']);
});

it('plays tweens step by step', () => {
  const node = stage.root.addChild(new Node('a'));
  tween(node).to(1, { x: 10 }).delay(1).by(1, { x: 5 }).repeat(2).start();
  for (let i = 0; i < 10; i++) stage.step(0.1);
  expect(node.x).toBeCloseTo(10);
  for (let i = 0; i < 20; i++) stage.step(0.1);
  expect(node.x).toBeCloseTo(15);
  expect(clock.time).toBeCloseTo(3);
});
