import { afterAll, vi } from 'vitest';

// Test files share a process, which saves its start. Each still gets modules of its own, and leaves
// the globals as it found them. Use `vi.spyOn`: a `vi.mock` would outlast its file.
vi.resetModules();

afterAll(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
  vi.useRealTimers();
});
