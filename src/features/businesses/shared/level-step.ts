import { Common5 } from '../../../core/common5';

/** How many levels one tap can buy. */
const STEPS = [1, 10, 50];

/** The step of a business's level-ups. It is kept in two fields of `Common5`, and isn't saved. */
function levelStep(
  position: 'ChanYeLevel' | 'FengWeiLevel',
  levels: 'ChanYeLevelUpIndex' | 'FengWeiLevelUpIndex',
) {
  function turnTo(index: number): number {
    Common5[position] = index % STEPS.length;
    Common5[levels] = STEPS[Common5[position]] as number;
    return Common5[levels];
  }
  return {
    levels: (): number => Common5[levels],
    /** Goes on to the next step, and returns its levels. */
    next: (): number => turnTo(Common5[position] + 1),
    reset: (): number => turnTo(0),
  };
}

export const stallStep = levelStep('ChanYeLevel', 'ChanYeLevelUpIndex');
export const restaurantStep = levelStep('FengWeiLevel', 'FengWeiLevelUpIndex');
