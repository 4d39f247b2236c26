import { pictures } from '../../../../art/drawing';
import { dishes } from '../../../../art/goods/recipes';

/** By the names of the stalls. */
export default pictures(dishes, { onDemand: true });
