import { VELTRASearchInput } from '../kit/VELTRASearchInput';
import { useTranslations } from '../state/SdkContext';

interface Props {
  searchText: string;
  onChangeText: (text: string) => void;
}

/** Searches the banks. */
export function SearchBar({ searchText, onChangeText }: Props) {
  const translate = useTranslations();
  return (
    <VELTRASearchInput
      value={searchText}
      onChangeText={onChangeText}
      label={translate('searchSelectBank')}
      placeholder={translate('searchBank')}
      subtitle={translate('typeFirstFiveLetters')}
    />
  );
}
