import { afterEach, expect, it } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { layer } from '../../../core/base/layers';
import { GameType, openCanvas, PrefabManage, provideScreen, screen } from '../../../core/screens';
import { Node, stage } from '../../../engine';
import { Area, moveTo } from './area';

const game = new Headless();
afterEach(() => stage.clear());

class Town extends Area {
  protected override refresh() {}
}

it('leaves a reward that has opened during the ride on top of the next map', async () => {
  openCanvas();
  const build = (name: string) => new Node(name).addChildren(new Node('guide'));
  const town = (name: string) => screen({ build: () => build(name).with(Town) });
  let arrive = () => {};
  const ride = new Promise<void>((done) => {
    arrive = done;
  });
  provideScreen(GameType.ShiQuPrefab, async () => ({ default: town('old') }));
  provideScreen(GameType.CityPrefab, () => ride.then(() => ({ default: town('new') })));
  provideScreen(GameType.GetAward, async () => ({
    default: screen({ build: () => build('reward') }),
  }));
  const opened = () => layer('prefabLayer')?.children.map(({ name }) => name);

  moveTo(GameType.ShiQuPrefab);
  await game.play(0.1);
  moveTo(GameType.CityPrefab);
  PrefabManage.open(GameType.GetAward);
  await new Promise((done) => setTimeout(done, 20));
  stage.step(0.1);
  expect(opened()).toEqual(['old', 'reward']);
  arrive();
  await game.play(0.1);
  expect(opened()).toEqual(['new', 'reward']);
});
