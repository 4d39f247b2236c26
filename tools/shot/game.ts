// The game with its renderer, as the camera runs it in a page.
export { BrowserHost } from '../../src/hosts/browser';
export { openRenderer } from '../../src/render/renderer';
export * from '../../tests/player/game';
