/** The cache key for the id of the cart item that was added or edited last. */
export const CART_ITEM_ID = 'CART_ITEM_ID';

/** The bank's codes for why it refuses an item. */
export const CART_SYSTEM_CODE = { INSTRUMENT_ID_ALREADY_EXIST: 1538, CART_ITEM_NOT_ONE: 1539 } as const;
