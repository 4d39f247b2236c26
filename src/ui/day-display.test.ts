import { expect, it } from 'vitest';
import { Common5 } from '../core/common5';
import { User } from '../core/save/user';
import { Label, stage } from '../engine';
import { dayDisplay } from './day-display';

it('shows day and time also when it is made while the clock stands still', () => {
  User.setDay(3);
  User.setTime(8, 5);
  Common5.isVideoAdStopTime = true;
  const display = stage.root.addChild(dayDisplay());
  Common5.isVideoAdStopTime = false;
  const texts = ['day', 'time'].map((name) => display.child(name).get(Label)?.text);
  expect(texts).toEqual(['第3天', '8:05']);
});
