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

/** What the game uses of PixiJS: the graphics card, but neither its scene nor its batches. */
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

/** The graphics card by way of PixiJS. Only the parts above are there. */
export type Gpu = Pick<
  WebGLRenderer,
  | 'resize'
  | 'runners'
  | 'view'
  | 'context'
  | 'texture'
  | 'renderTarget'
  | 'geometry'
  | 'shader'
  | 'state'
>;

export async function openGpu({ canvas, context }: Screen): Promise<Gpu> {
  if (!context) throw new Error('The device has no WebGL');
  // PixiJS opens a canvas of its own only to learn what the device can do. Ours knows that, too.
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
    // Textures leave by our own rule, which knows what was shown.
    gcActive: false,
  };
  await gpu.init(options);
  return gpu as unknown as Gpu;
}
