import {
  AbstractRenderer,
  DOMAdapter,
  GCSystem,
  GlBufferSystem,
  GlContextSystem,
  GlGeometrySystem,
  GlLimitsSystem,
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

/** The PixiJS systems in use: the WebGL core, without scene graph and batching. */
const SYSTEMS = [
  ViewSystem,
  GCSystem,
  GlContextSystem,
  GlLimitsSystem,
  GlBufferSystem,
  GlTextureSystem,
  GlRenderTargetSystem,
  GlGeometrySystem,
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
