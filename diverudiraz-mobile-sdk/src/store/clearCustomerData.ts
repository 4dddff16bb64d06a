import { createAction } from '@reduxjs/toolkit';

/** Another customer comes, or this one has left: nothing of theirs stays. */
export const clearCustomerData = createAction('clearCustomerData');
