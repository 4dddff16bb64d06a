import { useOnChange } from '#/core/hooks/useOnChange';
import { getIsinDetails } from '../../store/equity';
import { useAppDispatch, useAppSelector } from '../../store/hooks';

/** Returns a function that looks up the URL of a stock's logo. When the stocks change, missing logos are requested. */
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
