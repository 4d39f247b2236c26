import { screen } from '../../../core/screens';
import { type Award, GetAward, getAward } from './GetAward.screen';

/** What the wife takes off and hands over. It is taken like any reward, and always shows its value. */
export class ShenShangWuPin extends GetAward {
  override initView(goods: readonly Award[], whenClosed?: (() => void) | null): void {
    super.initView(goods, whenClosed);
  }
}

export default screen({ build: () => getAward(ShenShangWuPin), script: ShenShangWuPin });
