/*
 * Runs forgottenThings on a small project that exists only in memory, and holds the answer against
 * the scene itself. ENGINE and SCENE are source files written as text, and what follows " // " on
 * a line of SCENE is the report expected for that line. The test builds its list from those
 * comments, so a new case is just a new line there. Lines without a comment are checked too: a
 * report about one of them makes the two lists differ.
 */
import { createFileSystemWithLib } from 'typescript/fs';
import { API } from 'typescript/sync';
import { expect, it } from 'vitest';
import { forgottenThings } from './forgotten';

/**
 * Level.start has a statement in its body, so Bedroom must call super.start(). Component.onLoad is
 * a mere declaration, so Bedroom.onLoad may leave it out. Names such as Tween, tween, Component,
 * after and seconds have to stay as they are, because the checks look for them by their text.
 */
const ENGINE = `
export type Script = Generator<number | undefined, void, void>;
export declare class Tween { to(seconds: number): this; start(): this; play(): () => void }
export declare function tween(target: object): Tween;
export declare function run(script: Script): void;
export declare function after(seconds: number, callback: () => void, owner?: object): void;
export declare function react(reaction: () => Script | void): void;
export declare function talk(text: string, how: { seconds: number }): void;
export declare function place(x: number, y: number): void;
export enum Task { None, Clean = 501, Cook = 502, Wash = 503 }
export declare function currentTask(): Task | undefined;
export declare class Component { start?(): void; onLoad(): void }
export class Level extends Component {
  override start(): void { after(1, () => {}, this); }
  begin?(): Script | void;
}
`;

// A comment tells what is to be reported about its line, and about no other.
const SCENE = `
import { after, Component, currentTask, Level, place, react, run } from './engine';
import { type Script, Task, talk, type Tween, tween } from './engine';
declare function tap(): Promise<void>;
declare const isOpen: boolean;
const PAUSE = 1_500;
const WINK = 80;
const BREATH = 2;
const waiting: Script[] = [];

function* slap(): Script {
  slap(); // slap() is a script
  yield* slap();
  run(slap());
  waiting.push(slap());
  waiting.shift();
  if (isOpen) slap(); // slap() is a script
  isOpen && slap(); // slap() is a script
  isOpen ? run(slap()) : slap(); // slap() is a script
  after(2, () => slap()); // slap() is a script
  after(2, () => run(slap()));
  react(() => slap());
}

function move(way: Tween): () => void {
  tween({}).to(2); // never started
  tween({}).to(2).start();
  way.to(3);
  return tween({}).to(2).play();
}

async function play(): Promise<void> {
  tap(); // nothing waits for tap()
  await tap();
  void tap();
  tap().catch(move);
}

function* wait(): Script {
  yield 500; // this takes seconds, not milliseconds
  after(300, () => place(300, 200)); // this takes seconds, not milliseconds
  yield PAUSE; // this takes seconds, not milliseconds
  after(PAUSE, () => place(PAUSE, BREATH)); // this takes seconds, not milliseconds
  yield WINK; // this takes seconds, not milliseconds
  yield BREATH;
  yield 1200 + BREATH * 0.5; // this takes seconds, not milliseconds
  yield waiting.length * 170; // this takes seconds, not milliseconds
  yield 80; // this takes seconds, not milliseconds
  talk('Hello', { seconds: 2500 }); // this takes seconds, not milliseconds
  talk('Hello', { seconds: 120 });
  place(Math.random(), 500); // take the engine's random()
  setTimeout(tap, 500); // take the engine's random(), now() or after()
}

const task = currentTask();
export const isClean = task && task > 501; // 501 has a name in its enum
export const isCooked = (id: number) => task !== Task.Cook && id > 502;

export class Bedroom extends Level {
  override onLoad(): void {}
  override start(): void { move(tween({})); } // call super.start()
}
export class Kitchen extends Level {
  override start(): void { super.start(); this.begin?.(); } // begin() is a script
}
export class Lamp extends Component { override start(): void { play().then(() => {}); } }
export class Pram extends Level {
  rock(): void {
    after(1, () => {}); // add "this" as the owner
    after(1, () => {}, this);
  }
}
`;

it('names what was forgotten, with its line, and nothing else', () => {
  // Reports give paths relative to this folder, which is why src/scene.ts is expected below.
  const api = new API({ cwd: '/house' });
  // The library has to be there: the checks know scripts and promises by the types Generator and
  // Promise, and isStored lets waiting.shift() pass because its declaration is in a library file.
  const files = createFileSystemWithLib([
    ['/house/tsconfig.json', '{ "compilerOptions": { "strict": true, "target": "ES2022" } }'],
    ['/house/src/engine.ts', ENGINE],
    ['/house/src/scene.ts', SCENE],
  ]);
  const snapshot = api.createSnapshot({
    openProjects: ['/house/tsconfig.json'],
    fileSystem: files,
  });
  const [project] = snapshot.getProjects();
  const found = project && forgottenThings(project);
  // The answer consists of strings by now, so nothing below needs the compiler.
  api.close();
  const expected = SCENE.split('\n').flatMap((line, index) => {
    const text = line.split(' // ')[1];
    return text ? [[`src/scene.ts:${index + 1}: `, text] as const] : [];
  });
  // The reports come grouped by check, not by place. The part between the first two colons is the
  // line, compared as a number: as text, 9 would come after 12.
  const byLine = (one: string, other: string) =>
    Number(one.split(':')[1]) - Number(other.split(':')[1]);
  // A comment quotes only a piece of the report, so .* skips what stands before it. Without the
  // escapes, the parentheses of "slap()" would be an empty group, and the pattern would miss the
  // real ones.
  expect(found?.sort(byLine)).toEqual(
    expected.map(([place, text]) =>
      expect.stringMatching(new RegExp(`^${place}.*${text.replace(/[().]/g, '\\$&')}`)),
    ),
  );
});
