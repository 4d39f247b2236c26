export { buildHut, type Hut } from './hut';
export * from './lines';
export { type HutLook, lookOf, showLook } from './looks';
export { hammer } from './movements';
