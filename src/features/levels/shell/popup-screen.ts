import { type Screen, screen } from '../../../core/screens/screen';
import { type Component, Node } from '../../../engine';
import { Game } from './game';
import { startLevel } from './start';

/** Has no record, so a result in it saves nothing. */
const SAMPLE_LEVEL = 'example';

interface Popup<Script> {
  build(): Node;
  script: new () => Script;
  /** Makes a shell open this popup. */
  openIn(shell: Game): void;
}

/** A screen that needs a running shell. Asked for in the address bar, it opens over a sample level. */
export function popupScreen<Script extends Component>(popup: Popup<Script>): Screen<Script> {
  const { build, script, openIn } = popup;
  const awaitShell = () => {
    // Inactive, so that the script doesn't run without a shell.
    const standIn = new Node('standIn').set({ active: false }).with(script);
    startLevel(SAMPLE_LEVEL, (shell) => {
      standIn.destroy();
      openIn(shell);
    });
    return standIn;
  };
  return screen({ build: () => (Game.running ? build() : awaitShell()), script });
}
