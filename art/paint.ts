/**
 * Gradients without definitions: `fill="${down('#fff', '#ccc')}"`. The name of the reference says
 * all about the gradient, and the build adds the definitions that a drawing refers to. So pieces
 * of markup can be put together freely, and no two ids ever clash.
 *
 * Colours are '#rgb' or '#rrggbb', with a last digit or two for the opacity ('#fff0' is clear).
 */
export const down = (...colours: string[]) => reference('down', colours);
export const across = (...colours: string[]) => reference('across', colours);
/** From the middle outward. */
export const glow = (...colours: string[]) => reference('glow', colours);

const reference = (kind: string, colours: string[]) =>
  `url(#${kind}${colours.join('').replaceAll('#', '-')})`;

const SHAPES: Record<string, [tag: string, attributes: string]> = {
  down: ['linearGradient', 'x2="0" y2="1"'],
  across: ['linearGradient', ''],
  glow: ['radialGradient', ''],
};

/** The definitions of all gradients that the markup refers to. */
export function gradients(svg: string): string {
  const names = new Set(svg.match(/(?<=url\(#)(down|across|glow)(-[0-9a-f]+)+(?=\))/g));
  return [...names]
    .map((name) => {
      const [kind = '', ...colours] = name.split('-');
      const [tag, attributes] = SHAPES[kind] as [string, string];
      const stops = colours.map((colour, i) => {
        const [, rgb, alpha = 'f'] = /^(.{6}|.{3})(.*)$/.exec(colour) ?? [];
        const opacity = Number.parseInt(alpha, 16) / (alpha.length > 1 ? 255 : 15);
        const offset = i / (colours.length - 1);
        return `<stop offset="${offset}" stop-color="#${rgb}" stop-opacity="${opacity}"/>`;
      });
      return `<${tag} id="${name}" ${attributes}>${stops.join('')}</${tag}>`;
    })
    .join('');
}
