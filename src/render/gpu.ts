// PixiJS otherwise makes code while it runs, which servers and mini-game platforms forbid.
import 'pixi.js/unsafe-eval';
import {
  AbstractRenderer,
  DOMAdapter,
  GCSystem,
  type Geometry,
  GlBufferSystem,
  GlContextSystem,
  GlGeometrySystem,
  GlLimitsSystem,
  type GlProgram,
  GlRenderTargetSystem,
  GlShaderSystem,
  GlStateSystem,
  GlTextureSystem,
  GlUniformGroupSystem,
  RendererType,
  ViewSystem,
  type WebGLOptions,
  type WebGLRenderer,
} from 'pixi.js';
import type { Screen } from '../hosts/host';

/**
 * PixiJS wants the GPU to remember where the corners lie in a buffer. Some phones can't, or only
 * claim to, so nowhere is it asked to.
 */
class Context extends GlContextSystem {
  protected override getExtensions(): void {
    super.getExtensions();
    this.extensions.vertexArrayObject = {
      createVertexArrayOES: () => ({}),
      bindVertexArrayOES() {},
      deleteVertexArrayOES() {},
    } as unknown as OES_vertex_array_object;
  }
}

/** Tells it instead whenever a geometry is bound: once a frame. */
class Corners extends GlGeometrySystem {
  override bind(geometry: Geometry, program: GlProgram): void {
    super.bind(geometry, program);
    this.activateVao(geometry, program);
  }
}

/** The PixiJS systems in use: the WebGL core, without scene graph and batching. */
const SYSTEMS = [
  ViewSystem,
  GCSystem,
  Context,
  GlLimitsSystem,
  GlBufferSystem,
  GlTextureSystem,
  GlRenderTargetSystem,
  Corners,
  GlUniformGroupSystem,
  GlShaderSystem,
  GlStateSystem,
];

/** A PixiJS renderer with only the systems above. */
export type Gpu = Pick<
  WebGLRenderer,
  | 'resize'
  | 'runners'
  | 'view'
  | 'context'
  | 'limits'
  | 'texture'
  | 'renderTarget'
  | 'geometry'
  | 'shader'
  | 'state'
>;

export async function openGpu({ canvas, context }: Screen): Promise<Gpu> {
  if (!context) throw new Error('The device has no WebGL');
  // PixiJS creates a canvas of its own only to probe the device, so give it our context.
  const probe = { getContext: () => context } as never;
  DOMAdapter.set({ ...DOMAdapter.get(), createCanvas: () => probe });
  const gpu = new AbstractRenderer({
    name: 'webgl',
    type: RendererType.WEBGL,
    systems: SYSTEMS.map((value) => ({ name: value.extension.name, value: value as never })),
    renderPipes: [],
    renderPipeAdaptors: [],
  });
  const options: Partial<WebGLOptions> = {
    canvas,
    context: context as WebGL2RenderingContext,
    skipExtensionImports: true,
    // The renderer frees textures itself, by when they were last shown.
    gcActive: false,
  };
  await gpu.init(options);
  return gpu as unknown as Gpu;
}
