// What other places show of the goods: each piece looks after itself once it is in a scene.
export { CangKuItem, CELL, goodsCell } from './bag/cell';
export { daoyeBtnScript, dealerButton } from './dealer/dealer-button';
export { purchaseList } from './lists/purchase-list';
export { shoppingList } from './lists/shopping-list';
export { sourceScreen } from './source-screen';
export { wishListButton } from './wish-list/button';
