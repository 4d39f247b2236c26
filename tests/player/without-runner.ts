// For the camera and the robot, this takes the place of the test runner and of `playThrough`.
import { JestAsymmetricMatchers, JestChaiExpect, JestExtend } from '@vitest/expect';
import * as chai from 'chai';
import type { Beginning, PlayThrough, Script } from './beginning';

chai.use(JestExtend);
chai.use(JestChaiExpect);
chai.use(JestAsymmetricMatchers);
export const { expect } = chai;

export const playThroughs: PlayThrough[] = [];

export function playThrough(title: string, beginning: Beginning, script: Script): void {
  playThroughs.push({ title, beginning, script });
}
