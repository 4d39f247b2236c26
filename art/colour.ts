import { ownIds } from './own-ids';

/** Colours are '#rgb' or '#rrggbb'. */
export type Colour = string;

/** Hue in degrees, saturation and lightness from 0 to 1. */
type Hsl = [hue: number, saturation: number, lightness: number];

function channels(colour: Colour): [number, number, number] {
  const hex = colour.length < 7 ? colour.replace(/[^#]/g, '$&$&') : colour;
  const rgb = Number.parseInt(hex.slice(1, 7), 16);
  return [rgb >> 16, (rgb >> 8) & 255, rgb & 255];
}

const toHex = (rgb: number[]): Colour =>
  `#${rgb.map((c) => Math.round(c).toString(16).padStart(2, '0')).join('')}`;

function toHsl(colour: Colour): Hsl {
  const [r, g, b] = channels(colour).map((c) => c / 255) as [number, number, number];
  const high = Math.max(r, g, b);
  const spread = high - Math.min(r, g, b);
  const lightness = high - spread / 2;
  if (!spread) return [0, 0, lightness];
  const sector =
    high === r ? (g - b) / spread : high === g ? 2 + (b - r) / spread : 4 + (r - g) / spread;
  return [sector * 60, spread / (1 - Math.abs(2 * lightness - 1)), lightness];
}

function fromHsl([hue, saturation, lightness]: Hsl): Colour {
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const channel = (n: number) => {
    const k = (((n + hue / 30) % 12) + 12) % 12;
    const value = lightness - reach * Math.max(-1, Math.min(k - 3, 9 - k, 1));
    return value * 255;
  };
  return toHex([channel(0), channel(8), channel(4)]);
}

/** `share` of the second colour (0 to 1), the rest of the first. */
export function mix(one: Colour, other: Colour, share: number): Colour {
  const [a, b] = [channels(one), channels(other)];
  return toHex(a.map((c, i) => c + ((b[i] as number) - c) * share));
}

/** The colour of lit windows and lamps: it shines by itself, in any light. */
export const LAMPLIGHT = '#ffe08c';

/** The colour as it looks in coloured light. */
export function inLight(colour: Colour, light: Colour): Colour {
  if (colour === LAMPLIGHT) return colour;
  const [a, b] = [channels(colour), channels(light)];
  return toHex(a.map((c, i) => (c * (b[i] as number)) / 255));
}

/** The colour in shadow: shades in the game are full and warm, never grey. */
export function darker(colour: Colour, share = 0.2): Colour {
  const [hue, saturation, lightness] = toHsl(colour);
  const full = fromHsl([hue, saturation * (1 - share * 0.3), lightness * (1 - share * 0.5)]);
  return inLight(full, mix('#ffffff', '#4a1c14', share * 0.6));
}
/** Toward a warm white. */
export const lighter = (colour: Colour, share = 0.2) => mix(colour, '#fffaf0', share);

export const turnHue = (colour: Colour, degrees: number) => {
  const [hue, saturation, lightness] = toHsl(colour);
  return fromHsl([hue + degrees, saturation, lightness]);
};

/** The second colour with the light and shade of the first. */
export const dye = (colour: Colour, tint: Colour) => {
  const [hue, saturation] = toHsl(tint);
  return fromHsl([hue, saturation, toHsl(colour)[2]]);
};

/** Markup with each of its colours changed, those in the gradients of `paint.ts` too. */
export const recolour = (svg: string, change: (colour: Colour) => Colour) =>
  ownIds(
    svg.replace(/(?<!href=)"(?:#|url\(#(?:down|across|glow)-)[0-9a-f-]+\)?"/gi, (paint) =>
      paint.replace(
        /([#-])([0-9a-f]{6}|[0-9a-f]{3})([0-9a-f]{0,2})(?![0-9a-f])/gi,
        (_, sign, rgb, alpha) =>
          sign + change(`#${rgb}`).slice(1) + (alpha.length === 1 ? alpha + alpha : alpha),
      ),
    ),
  );

/** Markup in coloured light, for instance '#dca69c' for an evening. */
export const underLight = (light: Colour, svg: string) =>
  recolour(svg, (colour) => inLight(colour, light));
