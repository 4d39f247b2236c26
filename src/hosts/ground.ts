/**
 * What libraries look for as they begin, and some platforms don't have. Packages run this before
 * anything else.
 */
const missing: Record<string, unknown> = {
  performance: { now: () => Date.now() },
};

for (const [name, value] of Object.entries(missing)) {
  if (!(name in globalThis)) Object.assign(globalThis, { [name]: value });
}
