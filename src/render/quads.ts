import {
  Buffer,
  BufferUsage,
  Geometry,
  GlProgram,
  Shader,
  State,
  type TextureSource,
  UniformGroup,
} from 'pixi.js';
import type { Gpu } from './gpu';
import { Layers } from './layers';

/** Textures that one draw call uses at most. Some old devices can take only eight. */
const MOST_TEXTURES = 16;
/** More than any screen shows; what goes beyond isn't drawn. */
const MAX_QUADS = 12_000;
/** Effects for `ink`: greyscale, or a flat silhouette in the tint. */
export const GREY = 1 << 8;
export const FLAT = 1 << 16;
/** Numbers of a vertex: x, y, u, v, colour, texture slot and effects. */
const VERTEX_LENGTH = 6;
const QUAD = VERTEX_LENGTH * 4;
const TRANSPARENT = [0, 0, 0, 0] as [number, number, number, number];

const VERTEX_SHADER = `
attribute vec2 aPosition;
attribute vec2 aPlace;
attribute vec4 aColor;
attribute vec4 aKind;
uniform vec2 uScreen;
varying vec2 vPlace;
varying vec4 vColor;
varying vec3 vKind;

void main() {
  gl_Position = vec4(aPosition * vec2(2.0, -2.0) / uScreen + vec2(-1.0, 1.0), 0.0, 1.0);
  vPlace = aPlace;
  vColor = aColor;
  vKind = aKind.xyz;
}`;

const fragmentShader = (slots: number) => `
varying vec2 vPlace;
varying vec4 vColor;
varying vec3 vKind;
uniform sampler2D uTextures[${slots}];

void main() {
  vec4 color;
  ${readSlot(0, slots - 1)}
  color.rgb = mix(color.rgb, vec3(dot(color.rgb, vec3(0.3, 0.59, 0.11))), vKind.y);
  color.rgb = mix(color.rgb, vec3(color.a), vKind.z);
  gl_FragColor = color * vColor;
}`;

/** Finds the pixel's texture among these slots in few comparisons. */
function readSlot(first: number, last: number): string {
  if (first === last) return `color = texture2D(uTextures[${first}], vPlace);`;
  const middle = (first + last) >> 1;
  return `if (vKind.x < ${middle}.5) { ${readSlot(first, middle)} }
  else { ${readSlot(middle + 1, last)} }`;
}

/** What is drawn on, and which part of it. */
type Target = Pick<Parameters<Gpu['renderTarget']['renderStart']>[0], 'target' | 'frame'>;

interface DrawCall {
  /** Index of the first quad. */
  start: number;
  textures: TextureSource[];
  /** In how many layers it lies; 0 is the screen. */
  depth: number;
}

/** The quads of one frame, as the GPU takes them. */
class Sheet {
  readonly floats = new Float32Array(MAX_QUADS * QUAD);
  readonly words = new Int32Array(this.floats.buffer);
  readonly buffer = new Buffer({
    data: this.floats,
    usage: BufferUsage.VERTEX | BufferUsage.COPY_DST,
  });
  readonly geometry: Geometry;
  count = 0;
  calls: DrawCall[] = [];

  constructor(indexBuffer: Buffer) {
    const { buffer } = this;
    const stride = VERTEX_LENGTH * 4;
    this.geometry = new Geometry({
      attributes: {
        aPosition: { buffer, format: 'float32x2', stride, offset: 0 },
        aPlace: { buffer, format: 'float32x2', stride, offset: 8 },
        aColor: { buffer, format: 'unorm8x4', stride, offset: 16 },
        aKind: { buffer, format: 'uint8x4', stride, offset: 20 },
      },
      indexBuffer,
    });
  }

  equals(other: Sheet): boolean {
    if (this.count !== other.count || this.calls.length !== other.calls.length) return false;
    for (let i = 0; i < this.calls.length; i++) {
      const { start, textures, depth } = this.calls[i] as DrawCall;
      const call = other.calls[i] as DrawCall;
      if (start !== call.start || depth !== call.depth) return false;
      if (textures.length !== call.textures.length) return false;
      for (let t = 0; t < textures.length; t++) if (textures[t] !== call.textures[t]) return false;
    }
    for (let i = this.count * QUAD - 1; i >= 0; i--) {
      if (this.words[i] !== other.words[i]) return false;
    }
    return true;
  }
}

/**
 * Collects the quads of a frame and draws them in as few calls as their textures allow. Corners are
 * in pixels of the screen, from its top left.
 */
export class Quads {
  readonly #shader: Shader;
  readonly #screen = new UniformGroup({ uScreen: { value: [1, 1], type: 'vec2<f32>' } });
  readonly #state = State.for2d();
  #sheet: Sheet;
  #former: Sheet;
  readonly #layers = new Layers();
  /** Of the layer that takes the next quads. */
  #depth = 0;
  #color = 0;
  #kind = 0;
  readonly #slots: number;

  /** The device's limit of textures for a draw call. */
  constructor(maxTextures: number) {
    this.#slots = Math.min(maxTextures, MOST_TEXTURES);
    const indices = new Uint16Array(MAX_QUADS * 6);
    const corners = [0, 1, 2, 0, 2, 3];
    for (let i = 0; i < indices.length; i++) {
      indices[i] = Math.floor(i / 6) * 4 + (corners[i % 6] as number);
    }
    const indexBuffer = new Buffer({
      data: indices,
      usage: BufferUsage.INDEX | BufferUsage.STATIC,
    });
    this.#sheet = new Sheet(indexBuffer);
    this.#former = new Sheet(indexBuffer);
    this.#shader = new Shader({
      glProgram: GlProgram.from({
        vertex: VERTEX_SHADER,
        fragment: fragmentShader(this.#slots),
        // Medium precision can't tell the pixels of a large texture apart.
        preferredFragmentPrecision: 'highp',
      }),
      resources: {
        screen: this.#screen,
        samplers: new UniformGroup(
          {
            uTextures: {
              value: Int32Array.from({ length: this.#slots }, (_, i) => i),
              type: 'i32',
              size: this.#slots,
            },
          },
          { isStatic: true },
        ),
      },
    });
  }

  /** Starts a new frame. */
  begin(screenWidth: number, screenHeight: number): void {
    [this.#sheet, this.#former] = [this.#former, this.#sheet];
    this.#sheet.count = 0;
    this.#sheet.calls = [];
    this.#screen.uniforms.uScreen = [screenWidth, screenHeight];
  }

  /** What comes until `endLayer` is put together first, and laid on the rest as one picture. */
  beginLayer(): void {
    this.#depth++;
    this.#beginCall();
  }

  endLayer(alpha: number): void {
    const layer = this.#layerAt(this.#depth);
    const { width, height } = layer;
    this.#depth--;
    this.#beginCall();
    this.ink(layer, 0xffffff, alpha);
    // The GPU keeps the rows of what it draws itself from the bottom up.
    this.add([0, 0, 0, 1, width, 0, 1, 1, width, height, 1, 0, 0, height, 0, 0]);
  }

  #beginCall(): DrawCall {
    const { calls, count } = this.#sheet;
    const call = { start: count, textures: [], depth: this.#depth };
    calls.push(call);
    return call;
  }

  /** Sets texture, tint and effects for the next quads. */
  ink(texture: TextureSource, tint: number, alpha: number, effect = 0): void {
    const { calls } = this.#sheet;
    let call = calls[calls.length - 1];
    let slot = call ? call.textures.indexOf(texture) : -1;
    if (slot < 0) {
      if (!call || call.textures.length === this.#slots) call = this.#beginCall();
      slot = call.textures.push(texture) - 1;
    }
    const red = (((tint >> 16) & 255) * alpha + 0.5) | 0;
    const green = (((tint >> 8) & 255) * alpha + 0.5) | 0;
    const blue = ((tint & 255) * alpha + 0.5) | 0;
    this.#color = (((alpha * 255 + 0.5) | 0) << 24) | (blue << 16) | (green << 8) | red;
    this.#kind = slot | effect;
  }

  /** Adds a convex polygon, x, y, u, v for each corner, as quads that share its first corner. */
  add(polygon: readonly number[]): void {
    const sheet = this.#sheet;
    const { floats, words } = sheet;
    const last = polygon.length / 4 - 1;
    for (let first = 1; first < last && sheet.count < MAX_QUADS; first += 2) {
      let at = sheet.count++ * QUAD;
      for (let corner = 0; corner < 4; corner++, at += VERTEX_LENGTH) {
        const from = corner === 0 ? 0 : Math.min(first + corner - 1, last) * 4;
        floats[at] = polygon[from] as number;
        floats[at + 1] = polygon[from + 1] as number;
        floats[at + 2] = polygon[from + 2] as number;
        floats[at + 3] = polygon[from + 3] as number;
        words[at + 4] = this.#color;
        words[at + 5] = this.#kind;
      }
    }
  }

  get count(): number {
    return this.#sheet.count;
  }

  /** Memory on the GPU. */
  get layerBytes(): number {
    return this.#layers.bytes;
  }

  /** Whether the frame differs from the one before. */
  get changed(): boolean {
    return !this.#sheet.equals(this.#former);
  }

  /** Draws the frame on a screen that is bound already, and returns the number of draw calls. */
  draw(gpu: Gpu, screen: Target): number {
    const { buffer, geometry, calls, count } = this.#sheet;
    if (count === 0) return 0;
    buffer.update(count * QUAD * 4);
    gpu.shader.bind(this.#shader);
    gpu.geometry.bind(geometry, this.#shader.glProgram);
    gpu.state.set(this.#state);
    let drawn = 0;
    let target = 0;
    for (const [index, { start, textures, depth }] of calls.entries()) {
      const end = calls[index + 1]?.start ?? count;
      if (depth !== target) {
        const surface = depth > 0 ? { target: this.#layerAt(depth) } : screen;
        gpu.renderTarget.bind({ ...surface, clear: depth > target, clearColor: TRANSPARENT });
        target = depth;
      }
      // Skip empty batches: PixiJS takes a size of 0 for the whole buffer.
      if (end === start) continue;
      for (const [slot, texture] of textures.entries()) gpu.texture.bindSource(texture, slot);
      gpu.geometry.draw('triangle-list', (end - start) * 6, start * 6);
      drawn++;
    }
    if (calls.every(({ depth }) => depth === 0)) this.#layers.free();
    return drawn;
  }

  #layerAt(depth: number): TextureSource {
    const [width, height] = this.#screen.uniforms.uScreen as [number, number];
    return this.#layers.take(depth, width, height);
  }
}
