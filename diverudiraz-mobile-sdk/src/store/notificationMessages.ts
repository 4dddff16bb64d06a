import { createSlice } from '@reduxjs/toolkit';
import { type Read, record, text } from '#/core/records';
import { type ApiStatus, InitialApiStatus } from '../settings/constants';

export const InboxMessage = record({
  title: text,
  message: text,
  image: text,
  triggerTime: text,
  categoryId: text,
});
export type InboxMessage = Read<typeof InboxMessage>;

export interface NotificationCategory {
  /** "0" for all messages. */
  id: string;
  /** With the number of its messages. */
  title: string;
  noIcon: true;
}

export interface NotificationMessagesState {
  notificationMessagesData: InboxMessage[];
  notificationCategories: NotificationCategory[];
  notificationStatus: ApiStatus;
}

const initialState: NotificationMessagesState = {
  notificationMessagesData: [],
  notificationCategories: [],
  notificationStatus: InitialApiStatus,
};

export const notificationMessagesSlice = createSlice({
  name: 'notificationMessages',
  initialState,
  reducers: {},
});
