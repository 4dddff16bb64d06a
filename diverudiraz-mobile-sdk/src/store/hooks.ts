import { useSyncExternalStore } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from './state';
import { store } from './store';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

export const useAppSelector = useSelector.withTypes<RootState>();

/** The passbook's texts by their keys. */
export const useTranslations = () => useAppSelector(state => state.app.translations);

/** The same for the banners on the app's own screens, which are outside the passbook's provider. */
export const useBannerTexts = () =>
  useSyncExternalStore(store.subscribe, () => store.getState().app.translations);
