import type { Target } from './event-bus';
import type { Node } from './node';
import { type Atlas, type PictureSet, unfetchedAtlases } from './picture';
import type { SoundBank } from './sound';
import { stage } from './stage';

/** What the game can ask a bundle for by a path. Code that knows what it wants imports it. */
export interface BundleContent {
  pictures?: PictureSet;
  /** Functions that build screens and shared pieces ("prefabs"). */
  scenes?: Record<string, () => Node>;
  sounds?: SoundBank;
  /** Tables of the game. */
  tables?: Record<string, unknown>;
}

/** Fetches the code of a bundle. The content can be the module itself or its default export. */
export type BundleSource = () => Promise<BundleContent | { default: BundleContent }>;

/** A piece has arrived, but its code throws: to fetch it again doesn't help. */
export class BrokenCode extends Error {
  constructor(cause: unknown) {
    // The stack names the file.
    super(`The code is broken: ${cause}\n${(cause as Partial<Error> | null)?.stack}`);
  }
}

type Answer = (error: unknown, content?: BundleContent) => void;

/**
 * Loads pieces of the game by name, each with the picture files that its code imports. A failed
 * load can be tried again. Answers come on a later frame, in the order in which the loads finish.
 *
 * A bundle can have parts, named "Bundle/path", which load singly: one screen of a bundle doesn't
 * cost the others. What a part brings joins the content of its bundle.
 */
export class Bundles {
  readonly #sources = new Map<string, BundleSource>();
  readonly #loading = new Map<string, Promise<void>>();
  readonly #loaded = new Map<string, BundleContent>();
  readonly #underWay = new Set<Promise<void>>();
  /** The pictures that came with each piece. */
  readonly #atlases = new Map<string, Atlas[]>();
  /** Loads that have not answered yet. */
  pending = 0;
  /** Runs the `import()` of a source; a page sees to it that files which hang are fetched anew. */
  fetchCode: (source: BundleSource) => ReturnType<BundleSource> = (source) => source();
  /** Called when the player has to do without something that he asked for. */
  whenMissed: (error: unknown) => void = () => {};
  /** Downloads the files of an atlas; the renderer sets it. */
  fetchPictures: (atlas: Atlas) => Promise<void> = async () => {};
  /** Makes the pictures of an atlas ready for the next frame; the renderer sets it. */
  preparePictures: (atlas: Atlas) => Promise<void> = async () => {};

  /** Says where a bundle or a part comes from. */
  provide(name: string, source: BundleSource): void {
    this.#sources.set(name, source);
  }

  /** Whether there is such a part, or such a bundle, be it only by its parts. */
  has(name: string): boolean {
    return this.#sources.has(name) || [...this.#sources.keys()].some((it) => bundleOf(it) === name);
  }

  /** What is loaded of a bundle. */
  get(bundle: string): BundleContent | undefined {
    return this.#loaded.get(bundle);
  }

  /**
   * Loads a bundle without its parts. With "Bundle/path" it also loads that part, if the path is
   * one. With an owner, the answer is dropped when the owner is gone by then.
   */
  load(name: string, answer: Answer, owner?: Target): void {
    this.pending++;
    const reply: Answer = (error, content) =>
      stage.nextFrame(() => {
        this.pending--;
        if (!owner?.destroyed) answer(error, content);
      });
    const bundle = bundleOf(name);
    const pieces = new Set(this.#sources.has(name) ? [bundle, name] : [bundle]);
    const loading = Promise.all(
      // Its pictures may have been freed since the piece was loaded.
      [...pieces].map((piece) => this.#bring(piece, (atlas) => this.preparePictures(atlas))),
    ).then(
      () => reply(undefined, this.get(bundle)),
      (error) => reply(error ?? new Error(`Bundle "${name}" did not load`)),
    );
    this.#follow(loading);
  }

  /** Downloads a bundle or a part, so that it loads quickly later. A failure shows only then. */
  preload(name: string): void {
    this.#follow(this.#bring(name, (atlas) => this.fetchPictures(atlas)).catch(() => {}));
  }

  /** Resolves when every load under way has finished; the answers follow on the next frame. */
  async settled(): Promise<void> {
    await Promise.all(this.#underWay);
  }

  /** Forgets a bundle and its parts; the next load fetches them anew. */
  remove(bundle: string): void {
    this.#loaded.delete(bundle);
    for (const name of this.#loading.keys()) {
      if (bundleOf(name) === bundle) this.#loading.delete(name);
    }
  }

  #follow(loading: Promise<void>): void {
    this.#underWay.add(loading);
    loading.then(() => this.#underWay.delete(loading));
  }

  /** Fetches the code of a piece, and deals with the pictures that came with it. */
  async #bring(name: string, deal: (atlas: Atlas) => Promise<void>): Promise<void> {
    await this.#fetch(name);
    const dealing = (this.#atlases.get(name) ?? []).map(async (atlas) => {
      await deal(atlas);
      unfetchedAtlases.delete(atlas);
    });
    await Promise.all(dealing);
  }

  #fetch(name: string): Promise<void> {
    const known = this.#loading.get(name);
    if (known) return known;
    const loading = this.#start(name);
    this.#loading.set(name, loading);
    loading.catch(() => this.#loading.delete(name));
    return loading;
  }

  async #start(name: string): Promise<void> {
    if (!this.has(name)) throw new Error(`There is no bundle "${name}"`);
    const source = this.#sources.get(name);
    const module = source ? await this.fetchCode(source) : {};
    this.#atlases.set(name, [...unfetchedAtlases]);
    const bundle = bundleOf(name);
    const content = 'default' in module ? module.default : module;
    this.#loaded.set(bundle, joined(this.get(bundle) ?? {}, content));
  }
}

function bundleOf(name: string): string {
  return name.split('/', 1)[0] as string;
}

function joined(older: BundleContent, newer: BundleContent): BundleContent {
  return {
    pictures: { ...older.pictures, ...newer.pictures },
    scenes: { ...older.scenes, ...newer.scenes },
    sounds: (path, track) => newer.sounds?.(path, track) ?? older.sounds?.(path, track),
    tables: { ...older.tables, ...newer.tables },
  };
}

export const bundles = new Bundles();
