// What other screens ask of the rooms and maps.
export { goHome } from './shared/area';
