import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { AccountState } from './account';
import type { AppState } from './app';
import type { EquityState } from './equity';
import type { HomeState } from './home';
import type { MenuState } from './menu';
import type { NotificationMessagesState } from './notificationMessages';
import type { PortfolioAnalyserState } from './portfolioAnalyser';
import type { SpendAnalyserState } from './spendAnalyser';
import type { UserState } from './user';

/** The whole state of the passbook. */
export interface RootState {
  user: UserState;
  app: AppState;
  home: HomeState;
  account: AccountState;
  menu: MenuState;
  spendAnalyser: SpendAnalyserState;
  equity: EquityState;
  portfolioAnalyser: PortfolioAnalyserState;
  notificationInbox: NotificationMessagesState;
}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

interface StoreAccess {
  getState: () => RootState;
  dispatch: AppDispatch;
}

let registered: StoreAccess;

/**
 * Called by the store. The store imports its slices, which need the client, the events and the rules. Those can't
 * import the store in turn, so they access it here.
 */
export function registerStore(store: StoreAccess) {
  registered = store;
}

export const getState = () => registered.getState();

export const dispatch = ((action: UnknownAction) => registered.dispatch(action)) as AppDispatch;
