import { OptionContextProvider } from '#/core/masterData/OptionContext';
import { useParams } from '#/core/navigation/navigation';
import { NomineeForm } from './form/NomineeForm';

/** Adds a nominee or changes one, for the investment account or for a deposit. */
export function AddNomineeScreen() {
  const params = useParams<'auth', 'cnuNominee'>();
  return (
    <OptionContextProvider isDepositFlow={params.FDJounery}>
      <NomineeForm {...params} />
    </OptionContextProvider>
  );
}
