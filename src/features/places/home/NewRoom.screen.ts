// Until the second home is built, the player keeps the first.
export { default } from './MyRoom.screen';
