import { DOMAdapter } from 'pixi.js';
import type { Screen } from '../hosts/host';

/** PixiJS tests with `instanceof` whether a context is WebGL 1; here every context is. */
const FirstWebGL = { [Symbol.hasInstance]: () => true };

/** Lets PixiJS draw on a screen outside of a page. */
export function drawWithoutPage({ canvas }: Screen): void {
  const getWebGLRenderingContext = () => FirstWebGL as never;
  DOMAdapter.set({ ...DOMAdapter.get(), getWebGLRenderingContext });
  canvas.addEventListener ??= () => {};
  canvas.removeEventListener ??= () => {};
}
