import { Common5 } from '../../../core/common5';

const TIP_SECONDS = 1;

export const tellTooPoor = () => Common5.showTips_customTime('余额不足挣钱去吧', TIP_SECONDS);
