import atlas from '../../../build/art/MainPrefab/atlas.json';
import type { Atlas, BundleContent } from '../../engine';
import { HERO_LINES, WIFE_LINES } from '../../features/places/home/lines';
import { myRoom } from '../../features/places/home/my-room';
import { dialogue, soundBank } from '../../sound';

export default {
  atlas: atlas as unknown as Atlas,
  sounds: soundBank(dialogue(['man', 'woman'], [...HERO_LINES, ...WIFE_LINES])),
  scenes: {
    'MyRoom/prefab/myRoom': myRoom,
    // Until the second home is built, nobody shall stand in the street.
    'NewRoom/prefab/NewRoom': myRoom,
  },
} satisfies BundleContent;
