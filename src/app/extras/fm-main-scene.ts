import { Component } from '../../engine';
import { type Device, startGame } from '../start';

/** Goes on to the load scene, for a scene that comes before it. The game has no such scene yet. */
export class FMMainScene extends Component {
  device!: Device;

  override start(): void {
    startGame(this.device);
  }
}
