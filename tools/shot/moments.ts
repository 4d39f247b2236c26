/** A moment of a play-through: some seconds after a step, in which the player does nothing. */
export interface Moment {
  /** Counted from 1; 0 is the beginning. */
  step: number;
  seconds: number;
}

/**
 * Reads a list like "1,4-7,12+0.5,the slap,last". `steps` are the names of the steps that were
 * played, the beginning first; a text stands for all steps whose name contains it.
 */
export function momentsOf(list: string, steps: string[]): Moment[] {
  return list.split(',').flatMap((entry) => {
    const [, name = '', seconds = 0] = /^(.*?)(?:\+([\d.]+))?$/.exec(entry.trim()) ?? [];
    return stepsCalled(name, steps).map((step) => ({ step, seconds: Number(seconds) }));
  });
}

function stepsCalled(name: string, steps: string[]): number[] {
  const all = [...steps.keys()];
  if (name === 'all') return all;
  const range = /^(\d+)(?:-(\d+))?$/.exec(name.replace(/\blast$/, `${steps.length - 1}`));
  if (!range) return all.filter((step) => steps[step]?.includes(name));
  const [, from, to = from] = range;
  return all.slice(Number(from), Number(to) + 1);
}
