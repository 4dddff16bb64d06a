import { createAction } from '@reduxjs/toolkit';

/** Clears the customer's data in all slices, because they have left or another customer has come. */
export const clearCustomerData = createAction('clearCustomerData');
