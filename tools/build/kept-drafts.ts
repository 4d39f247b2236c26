import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { mkdir, readFile } from 'node:fs/promises';
import { dirname, join, relative } from 'node:path';
import { writeWhole } from '../draw/draw-set.ts';

/** The code that stands for a set of pictures, and the full paths of all files that it came from. */
export interface Draft {
  code: string;
  sources: string[];
}

/**
 * Running all the drawing code takes longer than bundling the game. So what came of it is kept on
 * the disk, and holds for as long as its sources read the same.
 */
export class KeptDrafts {
  readonly #digests = new Map<string, string>();

  /** `makers` are sources of every draft. The paths in a record are relative to `root`. */
  constructor(
    private readonly root: string,
    private readonly makers: string[],
  ) {}

  async get(record: string, make: () => Promise<Draft>): Promise<Draft> {
    const kept: (Draft & { key: string }) | undefined = await readFile(record, 'utf8').then(
      JSON.parse,
      () => {},
    );
    const former = kept?.sources.map((path) => join(this.root, path)) ?? [];
    if (kept?.key === this.#keyOf(former)) return { code: kept.code, sources: former };

    const { code, sources } = await make();
    const paths = sources.map((path) => relative(this.root, path));
    await mkdir(dirname(record), { recursive: true });
    await writeWhole(record, JSON.stringify({ key: this.#keyOf(sources), code, sources: paths }));
    return { code, sources };
  }

  noteChange(): void {
    this.#digests.clear();
  }

  #keyOf(sources: string[]): string {
    return digest([...this.makers, ...sources].map((path) => this.#digestOf(path)).join());
  }

  #digestOf(path: string): string {
    const known = this.#digests.get(path) ?? (existsSync(path) ? digest(readFileSync(path)) : '');
    this.#digests.set(path, known);
    return known;
  }
}

const digest = (content: string | Buffer) => createHash('sha1').update(content).digest('hex');
