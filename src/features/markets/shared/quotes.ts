import { Common5 } from '../../../core/common5';
import type { Price } from '../../../core/save';

const [RED, GREEN] = [0xd20d00, 0x03a239];

/** As on Chinese exchanges, a rise or a gain is red, and a fall or a loss green. */
export const colourOf = (change: number): number => (change < 0 ? GREEN : RED);

/** The day's change with its arrow, such as "▼15.0%". */
export const trendOf = ({ curRate }: Price): string =>
  `${Number(curRate) < 0 ? '▼' : '▲'}${curRate.replace('-', '')}%`;

/** A sum in short, such as "1.5万". */
export const short = (sum: number): string => Common5.getNumberChangeHanzi(sum);
