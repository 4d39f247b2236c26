import { ui } from '../../../../core/pictures';
import type { SceneSet } from '../../../../props/set';
import { picture, text } from '../../../../ui/build';
import { AboveBubbles } from '../../../../ui/speech-bubble';

/** A sentence under the title that says where the story stands. It goes with its layer. */
export function tellSituation(set: SceneSet, words: string): void {
  const bar = picture('tiao', ui.cell, { ...set.at(500, 186), width: 510, height: 96 });
  const describe = text(
    'describe',
    words,
    { width: 470, height: 76 },
    { size: 28, lineHeight: 36, bold: true },
  );
  set.addChild(bar.addChildren(describe).with(AboveBubbles));
}
