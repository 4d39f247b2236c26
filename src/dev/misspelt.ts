/** Whether a name may be a misspelt other one: up to a quarter of its letters differ, or one. */
export function isMisspelt(name: string, other: string): boolean {
  return distance([...name], [...other]) <= Math.ceil(name.length / 4);
}

/** How many letters must be added, left out or replaced. */
function distance(from: string[], to: string[]): number {
  let row = to.map((_, index) => index + 1);
  for (const [line, letter] of from.entries()) {
    let [before, corner] = [line + 1, line];
    row = row.map((above, index) => {
      const changed = corner + (letter === to[index] ? 0 : 1);
      corner = above;
      before = Math.min(changed, above + 1, before + 1);
      return before;
    });
  }
  return row[row.length - 1] ?? from.length;
}
