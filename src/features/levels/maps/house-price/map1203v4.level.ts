import { level, VERSION_4 } from '../shared';
import { HousePrice, PRICE, sounds } from './house-price';

class HousePriceV4 extends HousePrice {
  readonly profile = VERSION_4;
  override counter = PRICE;
}

export default level({ script: HousePriceV4, sounds });
