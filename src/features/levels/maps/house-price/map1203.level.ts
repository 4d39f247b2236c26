import { formatNumber } from '../../../../core/common5/numbers';
import { level, VERSION_2 } from '../shared';
import { HousePrice, PRICE, sounds } from './house-price';

class HousePriceV2 extends HousePrice {
  readonly profile = VERSION_2;
  override counter = { ...PRICE, format: formatNumber };
}

export default level({ script: HousePriceV2, sounds });
