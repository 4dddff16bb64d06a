import { useOnChange } from '#/core/useOnChange';
import { getIsinDetails } from '../store/equity';
import { useAppDispatch, useAppSelector } from '../store/hooks';

/** Gives the address of a stock's logo. Those that aren't known are asked for whenever the stocks change. */
export function useLogos(isins: (string | undefined)[]) {
  const dispatch = useAppDispatch();
  const details = useAppSelector(state => state.equity.isinDetails);
  const shown = [...new Set(isins)].filter(isin => isin !== undefined);
  useOnChange(shown.join(), () => {
    const missing = shown.filter(isin => !details[isin]);
    if (missing.length) dispatch(getIsinDetails(missing));
  });
  return (isin = '') => details[isin]?.content;
}
