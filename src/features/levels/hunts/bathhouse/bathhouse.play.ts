import { playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { findPills, questionEverybody } from './bathhouse.steps';

playThrough(
  'every blame fails, and the pills tell the truth',
  { level: 'zaotangyian' },
  async (player) => {
    await questionEverybody(player);
    for (const [index, retort] of ['凑齐', '腰围', '拾金不昧'].entries()) {
      await player.tap(`她是${index + 1}`);
      await player.see(retort);
      await lost(player, 4.5);
      await player.tap('复活');
      await player.wait(1);
    }
    await findPills(player);
    await won(player, 8);
  },
);
