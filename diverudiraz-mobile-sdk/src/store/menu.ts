import { createSlice } from '@reduxjs/toolkit';
import { type ApiStatus, InitialApiStatus } from '../settings/constants';

export interface MenuState {
  /** Monthly averages; `type` is a code of `MenuStringMap`. */
  menuEntities: { type: string; monthlyAvg?: number }[];
  menuEntityStatus: ApiStatus;
}

const initialState: MenuState = { menuEntities: [], menuEntityStatus: InitialApiStatus };

export const menuSlice = createSlice({ name: 'menu', initialState, reducers: {} });
