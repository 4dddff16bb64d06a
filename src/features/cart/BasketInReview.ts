import { createContext } from 'react';

/** The number of the goal's basket whose orders are under review. Those of the cart belong to none. */
export const BasketInReview = createContext<number | undefined>(undefined);
