/** The units from 10^4 upward, one for every four digits. */
const UNITS = (
  '万 亿 兆 京 垓 秭 穰 沟 涧 正 载 极 恒河沙 阿僧祗 那由他 不可思议 无量 大数 无量级 亦 王 肤 张 战 ' +
  '古尔戈 古戈尔哥 星 巨'
).split(' ');

/**
 * Formats an amount: 9999, 1.9万, 1.2亿. It is truncated, never rounded up, so the player never seems
 * able to afford what he can't.
 */
export function getNumberChangeHanzi(
  value: number | null | undefined,
  asText?: string,
  decimals?: number,
): string;
/** The same in parts: the number, its unit and an empty text. */
export function getNumberChangeHanzi(
  value: number | null | undefined,
  asText: false,
  decimals?: number,
): [string, string, string];
export function getNumberChangeHanzi(
  value: number | null | undefined,
  asText: string | false = '1',
  decimals = 1,
): string | [string, string, string] {
  const [number, unit] = withUnit(value, decimals);
  return asText === false ? [number, unit, ''] : number + unit;
}

function withUnit(value: number | null | undefined, decimals: number): [string, string] {
  if (typeof value !== 'number' || !Number.isFinite(value)) return ['', ''];
  const sign = value < 0 ? '-' : '';
  const size = Math.abs(value);
  // Worked out from its digits, because a computed quotient can be inexact: 2.2999 for 2.3.
  const [digits, exponent] = size.toExponential().split('e');
  const power = Math.min(Math.floor(Number(exponent) / 4), UNITS.length);
  if (power < 1) return [`${sign}${Math.floor(size)}`, ''];
  const timesTenTo = (shift: number) => Number(`${digits}e${Number(exponent) - power * 4 + shift}`);
  const unit = UNITS[power - 1] as string;
  if (power === UNITS.length) return [sign + timesTenTo(0).toExponential(0), unit];
  return [`${sign}${Math.floor(timesTenTo(decimals)) / 10 ** decimals}`, unit];
}

/** An amount with all its decimals in 亿 or 万; nothing below 1万. */
export function formatNumber(value: number): string {
  if (value >= 1e8) return `${value / 1e8}亿`;
  return value >= 1e4 ? `${value / 1e4}万` : '';
}
