import 'pixi.js/unsafe-eval';
import { type Adapter, DOMAdapter } from 'pixi.js';
import type { Screen } from '../hosts/host';

/** PixiJS asks whether a context is of the first WebGL: here all are. */
const FirstWebGL = { [Symbol.hasInstance]: () => true };

/** Lets PixiJS draw on a screen where there is neither a page nor `eval`. */
export function drawWithoutPage({ canvas, context }: Screen): void {
  const adapter: Partial<Adapter> = {
    // It asks for a canvas only to learn what the device can do. Some devices have but one context.
    createCanvas: () => ({ getContext: () => context }) as never,
    getWebGLRenderingContext: () => FirstWebGL as never,
    getNavigator: () => ({ userAgent: '', gpu: null }),
  };
  DOMAdapter.set(adapter as Adapter);
  canvas.addEventListener ??= () => {};
  canvas.removeEventListener ??= () => {};
}
