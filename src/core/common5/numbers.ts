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
  let power = 0;
  while (power < UNITS.length && size >= tenTo(power * 4 + 4)) power++;
  if (power === 0) return [`${sign}${Math.floor(size)}`, ''];
  const unit = UNITS[power - 1] as string;
  const one = tenTo(power * 4);
  if (power === UNITS.length) return [sign + (size / one).toExponential(0), unit];
  const steps = 10 ** decimals;
  // Multiplied before it is divided, so that 2.3 doesn't become 2.2999.
  return [`${sign}${Math.floor((size * steps) / one) / steps}`, unit];
}

/** Parsed, because a computed power of 10 can be inexact. */
function tenTo(exponent: number): number {
  return Number(`1e${exponent}`);
}

/** An amount with all its decimals in 亿 or 万; nothing below 1万. */
export function formatNumber(value: number): string {
  if (value >= 1e8) return `${value / 1e8}亿`;
  return value >= 1e4 ? `${value / 1e4}万` : '';
}
