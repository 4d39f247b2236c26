/** What runs each module of a subpackage, by the module's name. */
type Modules = Record<string, () => Promise<object>>;

const delivered = new Map<string, Modules>();
const fetching = new Map<string, Promise<unknown>>();

/** Each subpackage calls this when it has arrived. */
export function deliver(name: string, modules: Modules): void {
  delivered.set(name, modules);
}

/** Screens that open together share one download; one that failed is tried anew the next time. */
function fetchSubpackage(name: string): Promise<unknown> {
  const known = fetching.get(name);
  if (known) return known;
  const download = new Promise<void>((success, fail) => {
    PLATFORM_API.loadSubpackage({ name, success, fail });
  });
  fetching.set(name, download);
  download.catch(() => fetching.delete(name));
  return download;
}

/**
 * Builds for mini games put this in the place of the `import()` of a screen, bundle or level. The
 * first subpackage holds the module; the others hold pictures that it may show.
 */
export async function importFrom(names: [string, ...string[]], module: string): Promise<object> {
  await Promise.all(names.map(fetchSubpackage));
  const run = delivered.get(names[0])?.[module];
  if (!run) throw new Error(`The subpackage "${names[0]}" didn't bring ${module}`);
  return run();
}
