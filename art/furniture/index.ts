/** Furniture and what else stands in rooms: `place` it on a backdrop, or use it as a picture. */
export * from './lights';
export * from './seats';
export * from './walls';
export * from './windows';
