import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: { include: ['{art,src,tests,tools}/**/*.{test,play}.ts'] },
});
