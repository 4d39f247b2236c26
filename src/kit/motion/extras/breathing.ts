import { Component, type Node } from '../../../engine';
import { breathe } from '../breathe';

/** Makes a node breathe as soon as it is shown. */
export class BreathingAnimation extends Component {
  /** By default the component's own node. */
  breathingNode?: Node;

  override onLoad(): void {
    breathe(this.breathingNode ?? this.node);
  }
}
