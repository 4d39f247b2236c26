import { wires } from '../../core/base/wires';
import { User } from '../../core/save';
import { offerVideo } from '../../core/screens';
import { Component, type Label, type Node } from '../../engine';
import { HERO_IN_VEST } from '../../people/cast';
import { cry, kneel } from '../../people/movements/basics';
import { person } from '../../people/person';
import { group, labelOf, picture, text, textButton } from '../../ui/build';
import { videoButton } from '../../ui/buttons';
import { popup } from '../../ui/popup';
import art from './last-chance.pictures';

/** The game is lost: a video saves it, or a new one begins. There is no other way to close it. */
export abstract class LastChance extends Component {
  abstract readonly videoTag: string;
  contentStr!: Label;
  /** No button counts while a video is under way: a new game would lose its reward. */
  #isLocked = false;

  /** Lets the game go on. */
  protected abstract extend(): void;

  /** Called just before the save is reset. */
  protected givenUp(): void {}

  onBtnADClick = (): void => {
    if (this.#isLocked) return;
    this.#isLocked = true;
    offerVideo({
      tag: this.videoTag,
      whenOver: () => {
        this.#isLocked = false;
      },
      reward: (keep) => {
        if (this.destroyed) return keep();
        this.extend();
        this.node.destroy();
      },
    });
  };

  onBtnRestart = (): void => {
    if (this.#isLocked) return;
    this.givenUp();
    wires.reopenMainScene(User.restartGame);
  };
}

interface Plan {
  title: string;
  message: string;
  offer: { name: string; caption: string };
  /** What is shown above the message, standing on y = 0. */
  scene: Node[];
}

export const weepingHero = (x: number): Node =>
  person('男主', HERO_IN_VEST, { x, scale: 0.85 }).starts(kneel).loop(cry);

export function lastChancePopup(name: string, script: new () => LastChance, plan: Plan): Node {
  const { title, message, offer, scene } = plan;
  const content = text(
    'contentStr',
    message,
    { y: -116, width: 540, height: 90 },
    { size: 30, bold: true },
  );
  const button = (x: number) => ({ x, y: -226, width: 250 });
  const root = popup(name, title, { width: 590, height: 650 }, [
    picture('dusk', art.dusk, { y: 100 }),
    group('scene', { y: -44 }, scene),
    content,
    textButton('btnRestart', '重新开始', 'red', () => chance.onBtnRestart(), button(-135)),
    videoButton(offer.name, offer.caption, 'green', () => chance.onBtnADClick(), button(135)),
  ]);
  const chance = root.add(script, { contentStr: labelOf(content) });
  return root;
}
