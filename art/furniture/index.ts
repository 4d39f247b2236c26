/** Lamps, windows and what hangs on walls: `place` it on a backdrop, or use it as a picture. */
export * from './lights';
export * from './walls';
export * from './windows';
