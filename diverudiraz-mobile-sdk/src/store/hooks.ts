import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from './state';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

export const useAppSelector = useSelector.withTypes<RootState>();

/** The passbook's texts by their keys. */
export const useTranslations = () => useAppSelector(state => state.app.translations);
