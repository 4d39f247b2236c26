import type { Target } from './event-bus';
import type { Node } from './node';
import type { Atlas } from './picture';
import type { SoundBank } from './sound';
import { stage } from './stage';

/** What a bundle brings. All paths are relative to the bundle. */
export interface BundleContent {
  atlas?: Atlas;
  /** Functions that build screens and shared pieces ("prefabs"). */
  scenes?: Record<string, () => Node>;
  sounds?: SoundBank;
  /** Tables of the game. */
  tables?: Record<string, unknown>;
}

/** Fetches the code of a bundle. The content can be the module itself or its default export. */
export type BundleSource = () => Promise<BundleContent | { default: BundleContent }>;

type Answer = (error: unknown, content?: BundleContent) => void;

/**
 * Loads pieces of the game by name. What is loaded stays; a failed load can be tried again.
 * Answers come on a later frame, in the order in which the loads finish.
 */
export class Bundles {
  readonly #sources = new Map<string, BundleSource>();
  readonly #loading = new Map<string, Promise<BundleContent>>();
  readonly #loaded = new Map<string, BundleContent>();
  /** Loads that have not answered yet. */
  pending = 0;
  /** Fetches the pictures of a bundle; the renderer sets it. */
  preparePictures: (bundle: string, atlas: Atlas) => Promise<void> = async () => {};

  provide(name: string, source: BundleSource): void {
    this.#sources.set(name, source);
  }

  has(name: string): boolean {
    return this.#sources.has(name);
  }

  /** The bundle, if it is loaded. */
  get(name: string): BundleContent | undefined {
    return this.#loaded.get(name);
  }

  /** With an owner, the answer is dropped when the owner is gone by then. */
  load(name: string, answer: Answer, owner?: Target): void {
    this.pending++;
    const reply: Answer = (error, content) =>
      stage.nextFrame(() => {
        this.pending--;
        if (!owner?.destroyed) answer(error, content);
      });
    this.#fetch(name).then(
      (content) => reply(undefined, content),
      (error) => reply(error ?? new Error(`Bundle "${name}" did not load`)),
    );
  }

  /** Comes when every load under way has finished; the answers follow on the next frame. */
  async settled(): Promise<void> {
    await Promise.allSettled(this.#loading.values());
  }

  /** Forgets a bundle; the next load fetches it anew. */
  remove(name: string): void {
    this.#loaded.delete(name);
    this.#loading.delete(name);
  }

  #fetch(name: string): Promise<BundleContent> {
    const known = this.#loading.get(name);
    if (known) return known;
    const loading = this.#start(name);
    this.#loading.set(name, loading);
    loading.catch(() => this.#loading.delete(name));
    return loading;
  }

  async #start(name: string): Promise<BundleContent> {
    const source = this.#sources.get(name);
    if (!source) throw new Error(`There is no bundle "${name}"`);
    const module = await source();
    const content = 'default' in module ? module.default : module;
    if (content.atlas) await this.preparePictures(name, content.atlas);
    this.#loaded.set(name, content);
    return content;
  }
}

export const bundles = new Bundles();
