import 'pixi.js/unsafe-eval';
import { type Adapter, DOMAdapter } from 'pixi.js';
import type { Screen } from '../hosts/host';

/** PixiJS asks whether a context is of the first WebGL: here all are. */
const FirstWebGL = { [Symbol.hasInstance]: () => true };

/** Lets PixiJS draw on a screen where there is neither a page nor `eval`. */
export function drawWithoutPage({ canvas }: Screen): void {
  const adapter: Partial<Adapter> = {
    getWebGLRenderingContext: () => FirstWebGL as never,
    getNavigator: () => ({ userAgent: '', gpu: null }),
  };
  DOMAdapter.set(adapter as Adapter);
  canvas.addEventListener ??= () => {};
  canvas.removeEventListener ??= () => {};
}
