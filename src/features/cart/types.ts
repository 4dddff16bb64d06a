export interface CartItem {
  id: number;
  instrumentId: number;
}

export interface Cart {
  id: number;
  /** Goes with every change: the bank refuses one that was made to an older cart. */
  uniqueId: string;
  cartItems?: CartItem[];
}

/** Which of the cart's items are meant; an empty list leaves a field open. */
export interface CartFilter {
  productIds?: number[];
  transactionTypeIds?: number[];
  goalIds?: number[];
  goalTypeIds?: number[];
  transactionSubtypes?: number[];
  cartItemIds?: number[];
  instrumentBosCode?: string[];
}
