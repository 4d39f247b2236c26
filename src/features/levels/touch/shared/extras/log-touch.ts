import type { Node } from '../../../../../engine';
import type { logPrefabScript } from '../../../../../kit/log-bubble';

/** Lets a touch on the background close the log panel. Call the returned function to stop that. */
export function closeLogOnTouch(background: Node, log: logPrefabScript): () => void {
  const close = () => {
    log.duihuaNode.active = false;
  };
  const phases = ['end', 'cancel'] as const;
  for (const phase of phases) background.onTouch(phase, close, log);
  return () => {
    for (const phase of phases) background.offTouch(phase, close, log);
  };
}
