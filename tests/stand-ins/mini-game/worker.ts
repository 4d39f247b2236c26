import type { Launch } from '../../../src/hosts/platform-api';
import { Douyin } from './douyin';
import type { DeviceOptions } from './fake-device';
import { WeChat } from './wechat';

const DEVICES = { tt: Douyin, wx: WeChat };

/**
 * Runs a package for a mini-game platform in a worker of a browser, after taking away all that such
 * platforms lack.
 */
export interface Begin extends DeviceOptions {
  /** Name of the platform's global object. */
  api: keyof typeof DEVICES;
  /** From where the player opens the game. */
  launch?: Launch | undefined;
  subpackages: { name: string; root: string }[];
}

type Code = (require: (path: string) => unknown, module: Module, exports: unknown) => void;
interface Module {
  exports: unknown;
}

/** The globals that stay: those of JavaScript itself, and the few that platforms add. */
const KEPT =
  /^(Object|Function|Array|Number|Boolean|String|Symbol|BigInt|Date|Promise|RegExp|JSON|Math|Reflect|Proxy|\w*Error|(Weak)?(Map|Set)|WeakRef|FinalizationRegistry|(Shared)?ArrayBuffer|DataView|(Big)?(Uint|Int|Float)\d+(Clamped)?Array|Atomics|Iterator|globalThis|undefined|NaN|Infinity|parseInt|parseFloat|isNaN|isFinite|(en|de)codeURI(Component)?|(un)?escape|eval|console|(set|clear)(Timeout|Interval)|(request|cancel)AnimationFrame|constructor)$/;

/** The files of the package, which the server puts before this code. */
declare const files: Record<string, Code>;

/** Seconds of the game per real second; each frame advances the clock that much further. */
const HASTE = 3;
const { now } = Date;
const begin = now();
Date.now = () => Math.round(begin + (now() - begin) * HASTE);

const modules = new Map<string, Module>();

function run(path: string): unknown {
  const known = modules.get(path);
  if (known) return known.exports;
  const code = files[path];
  if (!code) throw new Error(`The package has no file ${path}`);
  const module: Module = { exports: {} };
  modules.set(path, module);
  const folder = path.slice(0, path.lastIndexOf('/') + 1);
  code((relative) => run(join(folder, relative)), module, module.exports);
  return module.exports;
}

function join(folder: string, relative: string): string {
  const steps: string[] = [];
  for (const step of `${folder}${relative}`.split('/')) {
    if (step === '..') steps.pop();
    else if (step !== '.' && step !== '') steps.push(step);
  }
  return steps.join('/');
}

function takeAway(): void {
  for (
    let level = self as object;
    level !== Object.prototype;
    level = Object.getPrototypeOf(level)
  ) {
    for (const name of Object.getOwnPropertyNames(level)) {
      if (!KEPT.test(name) && !Reflect.deleteProperty(level, name)) {
        console.warn(`Could not take away ${name}`);
      }
    }
  }
}

self.onmessage = ({ data }: MessageEvent<Begin>) => {
  const device = new DEVICES[data.api](data);
  device.requirePackage = (wanted) => {
    const found = data.subpackages.find(({ name }) => name === wanted);
    run(`${found?.root}game.js`);
  };
  takeAway();
  Object.assign(globalThis, { [data.api]: device.api, device });
  run('game.js');
  // Only those who listen by now hear of it.
  device.show(data.launch);
};
