import { useOnMount } from '#/core/hooks/useOnMount';
import { ToastType } from '../../settings/constants';
import { showToast } from '../../store/app';
import { useAppDispatch, useAppSelector, useTranslations } from '../../store/hooks';

/** Warns once, when a screen opens, that its data may be out of date. The content settings can switch it off. */
export function useLateDataToast(isLate: boolean) {
  const dispatch = useAppDispatch();
  const { transactionsFetchFailure } = useTranslations();
  const isEnabled = useAppSelector(state => state.app.cmsCommonMisc.features?.showFetchFailed);
  useOnMount(() => {
    if (isLate && isEnabled)
      dispatch(showToast({ type: ToastType.WARNING, message: transactionsFetchFailure, timer: 5000 }));
  });
}
