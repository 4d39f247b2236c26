export { buildHut, type Hut } from './hut';
export * from './lines';
export { type HutLook, lookOf, ON_THE_RUG, showLook } from './looks';
export { hammer } from './movements';
