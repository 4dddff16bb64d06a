import { combineReducers, configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { currentVisit, onVisitEnd } from '../session/visit';
import { accountSlice } from './account';
import { appSlice } from './app';
import { clearCustomerData } from './clearCustomerData';
import { equitySlice } from './equity';
import { homeSlice } from './home';
import { menuSlice } from './menu';
import { notificationMessagesSlice } from './notificationMessages';
import { portfolioAnalyserSlice } from './portfolioAnalyser';
import { spendAnalyserSlice } from './spendAnalyser';
import { type AppDispatch, type RootState, registerStore } from './state';
import { userSlice } from './user';

const slices = combineReducers({
  user: userSlice.reducer,
  app: appSlice.reducer,
  home: homeSlice.reducer,
  account: accountSlice.reducer,
  menu: menuSlice.reducer,
  spendAnalyser: spendAnalyserSlice.reducer,
  equity: equitySlice.reducer,
  portfolioAnalyser: portfolioAnalyserSlice.reducer,
  notificationInbox: notificationMessagesSlice.reducer,
});

export const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState =>
  // The `app` slice decides for itself which of its fields belong to the customer.
  slices(state && clearCustomerData.match(action) ? { app: state.app } : state, action);

/** Cancels the requests that still run when a visit ends, so that nothing seems to be loading in the next one. */
const endWithVisit: Middleware = () => next => action => {
  const running = next(action) as { abort?: () => void; finally: (run: () => void) => void } | undefined;
  if (running?.abort && currentVisit()) running.finally(onVisitEnd(() => running.abort?.()));
  return running;
};

/** The passbook's own store. It keeps its state between visits, until the app is closed. */
export const store = configureStore({
  reducer: rootReducer,
  middleware: getDefault =>
    getDefault({ serializableCheck: false, immutableCheck: false }).prepend(endWithVisit),
});

registerStore(store as { getState: () => RootState; dispatch: AppDispatch });
