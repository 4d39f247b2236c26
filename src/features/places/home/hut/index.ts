export { buildHut, type Hut } from './hut';
export * from './lines';
export { lookOf, ON_THE_RUG, RoomLook, showLook } from './looks';
export { hammer } from './movements';
