import { createContext } from 'react';

/** The number of the goal's basket that is under review. Undefined for the cart, which has no baskets. */
export const BasketInReviewContext = createContext<number | undefined>(undefined);
