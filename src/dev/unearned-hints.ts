import { Level } from '../features/levels/shared/level';
import { running } from '../features/levels/shell/running';
import { Common, HintKind } from '../kit/level';

/** Levels that are also won without some of their steps, or with a mistake, by their bundles. */
const LENIENT = ['gongyedamodi', 'cunkouqingbaoyuan'];

/** The entries of a numbered list that a level has not earned, although it was won. */
export function unearnedHints(): string[] {
  const level = running.shell?.prefabNode.children.flatMap((node) => node.get(Level) ?? [])[0];
  if (!level?.shell.hasResult || level.result !== 'won' || Common.Type !== HintKind.List) return [];
  if (LENIENT.includes(level.bundle)) return [];
  const { finishSub } = level.shell.hints;
  return level.hints.tips.flatMap((tip, step) =>
    finishSub.includes(step)
      ? []
      : [`"${level.bundle}" was won, but never called hint(${step}) for "${tip}"`],
  );
}
