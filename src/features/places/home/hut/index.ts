export { buildHut, type Hut } from './hut';
export * from './lines';
export { lookOf, RoomLook, showLook } from './looks';
export { hammer } from './movements';
