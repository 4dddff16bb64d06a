import { createAction } from '@reduxjs/toolkit';

/** Another customer comes, or this one has left: nothing of theirs stays. */
export const forgetCustomer = createAction('forgetCustomer');
