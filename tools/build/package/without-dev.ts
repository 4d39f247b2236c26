import type { Plugin } from 'vite';

/** Fails the build when code of src/dev, which can open any screen, gets into a package. */
export const withoutDev: Plugin = {
  name: 'without-dev',
  renderChunk(_code, { modules }) {
    for (const [id, { renderedLength }] of Object.entries(modules)) {
      if (renderedLength > 0 && id.includes('/src/dev/'))
        this.error(`${id} must not reach players`);
    }
  },
};
