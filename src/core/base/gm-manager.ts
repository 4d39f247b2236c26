/** Switches of the developer panel. They last until the game is closed. */
export const GMManager = {
  /** Every place counts as opened. */
  GMToggle_AllGameOpen: false,

  getToggleStatus_AllGameOpen: (): boolean => GMManager.GMToggle_AllGameOpen,
};
