import { glide, type Node, type Script } from '../../../../engine';
import { Level } from '../../shared';
import { ChoicePanel } from './choice-panel';

const FADE_SECONDS = 1;

/** The frame of the levels that are a row of choices, judged only at the end. `begin` tells them. */
export abstract class ChoiceLevel extends Level {
  readonly choices = new ChoicePanel();

  override onLoad(): void {
    super.onLoad();
    this.scene.root.addChild(this.choices.node);
  }

  /** Fades one picture of the story out, and shows the next in its place. */
  *changeScene(from: Node, to: Node): Script {
    yield glide(from, FADE_SECONDS, { opacity: 0 });
    this.hush();
    from.destroy();
    this.scene.root.addChild(to, 0);
  }
}
