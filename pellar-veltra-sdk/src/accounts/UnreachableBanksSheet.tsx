import { useSdkTheme } from '#/components/packages/theme';
import { BottomSheetModal } from '../kit/BottomSheetModal';
import { renderIcon } from '../kit/renderIcon';
import { useTranslations } from '../state/SdkContext';

interface Props {
  visible: boolean;
  /** The names of the banks that couldn't be reached. */
  names: string[];
  onProceed: () => void;
  secondaryText: string;
  onSecondary: () => void;
}

/** Says which banks couldn't be reached. Only its buttons close it. */
export function UnreachableBanksSheet({ visible, names, onProceed, secondaryText, onSecondary }: Props) {
  const translate = useTranslations();
  const { theme } = useSdkTheme();
  return (
    <BottomSheetModal
      visible={visible && names.length > 0}
      icon={renderIcon(theme.dark, 'SuccessRatioAlert')}
      title={translate('discoveryErrorTitleNew', { bankName: names.join(',') })}
      primaryActionText={translate('proceedAnyway')}
      onPrimaryAction={onProceed}
      secondaryActionText={secondaryText}
      onSecondaryAction={onSecondary}
    />
  );
}
