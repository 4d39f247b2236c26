import { Blocker, Component, clock, Node, stage } from '../../engine';
import { layer } from '../base/layers';
import type { VideoPhase } from '../platform/viewing';
import { Adapt } from './adapt';
import { loadingLayer } from './loading-layer';

/** A touch within this time may still have been meant for the game that the video is covering. */
const OPENING_SECONDS = 1;

/**
 * Covers the game from the press until the rewarded video is over: it takes all touches, and time
 * stands still for the screens beneath. While the video loads, it shows that.
 */
export class VideoLayer extends Component {
  loading!: Node;
  #dismiss = () => {};
  #openSince = 0;
  #beneath: (Node | undefined)[] = [];

  override onLoad(): void {
    this.node.onTouch('start', () => this.#touched(), this);
  }

  override onEnable(): void {
    this.#beneath = [layer('prefabLayer'), layer('popLayer')];
    stage.pause(...this.#beneath);
  }

  override onDisable(): void {
    stage.resume(...this.#beneath);
  }

  turn(phase: VideoPhase, dismiss: () => void): void {
    this.#dismiss = dismiss;
    this.#openSince = clock.time;
    this.loading.active = phase === 'loading';
    this.node.active = phase !== 'over';
    // A late video can cover a finger that is down, and the host won't report its end.
    if (phase === 'playing') stage.touches.cancelAll();
  }

  /** A video covers the whole device: who can touch the game has none before him. */
  #touched(): void {
    const isOpen = !this.loading.active && clock.time - this.#openSince > OPENING_SECONDS;
    if (isOpen) this.#dismiss();
  }
}

/** The node "videoLayer", hidden until a video is asked for. */
export function videoLayer(): Node {
  const loading = loadingLayer();
  return new Node('videoLayer')
    .set({ active: false })
    .with(Adapt)
    .with(VideoLayer, { loading })
    .with(Blocker)
    .addChildren(loading);
}
