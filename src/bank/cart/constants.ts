/** Where the phone keeps the id of the cart item that was added or edited last. */
export const CART_ITEM_ID = 'CART_ITEM_ID';

/** Why the bank refuses an item. */
export const CART_SYSTEM_CODE = { INSTRUMENT_ID_ALREADY_EXIST: 1538, CART_ITEM_NOT_ONE: 1539 } as const;
