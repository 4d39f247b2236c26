/** Copies the named fields where they differ; answers whether any did. */
export function renew<T extends object>(copy: T, from: T, fields: readonly (keyof T)[]): boolean {
  let changed = false;
  for (const field of fields) {
    if (copy[field] === from[field]) continue;
    copy[field] = from[field];
    changed = true;
  }
  return changed;
}
