import { expect, test } from 'vitest';
import { bundles } from './bundles';
import { type SoundOutput, SoundPlayer, type SoundRecipe } from './sound';

/** An output that writes down what it is told. */
function recorder() {
  const heard: string[] = [];
  const output: SoundOutput = {
    start: (track, recipe) => heard.push(`${track} ${recipe.kind}`),
    stop: (track, spared = []) => {
      const rest = spared.length > 0 ? ` but ${spared.map((it) => it.kind).join(', ')}` : '';
      heard.push(`stop ${track}${rest}`);
    },
    setVolume: () => {},
    pause: () => heard.push('pause'),
    resume: () => heard.push('resume'),
    unlock: () => {},
    update: () => {},
  };
  /** What was heard since the last question. */
  return { output, heard: () => heard.splice(0) };
}

const recipes: Record<string, SoundRecipe> = {
  tune: { kind: 'tune' },
  march: { kind: 'march' },
  click: { kind: 'click' },
};
bundles.provide('Town', async () => ({ sounds: (path) => recipes[path] }));
bundles.load('Town', () => {});
await bundles.settled();

function player({ unlocked = true } = {}) {
  const { output, heard } = recorder();
  const sounds = new SoundPlayer(output);
  if (unlocked) sounds.unlock();
  return { sounds, heard };
}

test('one music plays at a time, and goes on when it is asked for again', () => {
  const { sounds, heard } = player();
  sounds.playMusic('Town', 'tune');
  sounds.playMusic('Town', 'tune');
  sounds.playMusic('Town', 'missing');
  sounds.playMusic('Town', 'march');
  expect(heard()).toEqual(['music tune', 'music march']);
  sounds.stopAll();
  sounds.playMusic('Town', 'march');
  expect(heard()).toEqual(['stop music', 'stop effects', 'music march']);
});

test('a voice cuts off what is older, but nothing that begins in its own frame', () => {
  const { sounds, heard } = player();
  const say = (kind: string) => {
    sounds.cutIn();
    sounds.playRecipe({ kind });
  };
  say('hello');
  sounds.playEffect('Town', 'click');
  heard();
  say('bye');
  expect(heard()).toEqual(['stop effects but hello, click', 'effects bye']);
  sounds.update();
  say('again');
  expect(heard()).toEqual(['stop effects', 'effects again']);
});

test('what is missing is silent, and the log tells', () => {
  const { sounds, heard } = player();
  sounds.playEffect('Town', 'missing');
  sounds.playEffect('Not loaded', 'click');
  sounds.playEffect('Town', 'click');
  expect(heard()).toEqual(['effects click']);
  expect(sounds.log.map((request) => request.found)).toEqual([false, false, true]);
});

test('before the first touch only the music is kept for later', () => {
  const { sounds, heard } = player({ unlocked: false });
  sounds.playMusic('Town', 'tune');
  sounds.playMusic('Town', 'march');
  sounds.playEffect('Town', 'click');
  expect(heard()).toEqual([]);
  sounds.unlock();
  sounds.unlock();
  expect(heard()).toEqual(['music march']);
});

test('all sounds wait until every reason to be quiet is gone', () => {
  const { sounds, heard } = player();
  sounds.pause('video');
  sounds.pause('hidden');
  sounds.resume('hidden');
  sounds.resume('hidden');
  expect(heard()).toEqual(['pause', 'pause']);
  sounds.resume('video');
  expect(heard()).toEqual(['resume']);
});

test('effects of a silent time are not made up for', () => {
  const { sounds, heard } = player();
  sounds.pause('video');
  sounds.playEffect('Town', 'click');
  sounds.playMusic('Town', 'tune');
  sounds.resume('video');
  sounds.playEffect('Town', 'click');
  expect(heard()).toEqual(['pause', 'music tune', 'resume', 'effects click']);
});
