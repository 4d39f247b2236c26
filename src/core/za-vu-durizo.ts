/** Takes down what the player does. No sender is connected: reports go nowhere. */
export const ZaVuDurizo = {
  /** A button was pressed or a thing touched, in the named group. */
  BtnsReport(_button: string, _group = '普通按钮点击集合'): void {},
};
