const modules = new Map<string, object>();

/** Each subpackage calls this with its exports when its code runs. */
export function deliver(name: string, module: object): void {
  modules.set(name, module);
}

/** Fetches a subpackage. Builds for mini games put this in the place of every `import()`. */
export function fetchSubpackage(name: string): Promise<object> {
  return new Promise((done, fail) => {
    const answer = () => {
      const module = modules.get(name);
      if (module) done(module);
      else fail(new Error(`The subpackage "${name}" brought nothing`));
    };
    if (modules.has(name)) answer();
    else PLATFORM_API.loadSubpackage({ name, success: answer, fail });
  });
}
