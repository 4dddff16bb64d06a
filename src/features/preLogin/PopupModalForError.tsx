import { useTranslation } from 'react-i18next';
import { Button } from '#/components/global/buttons/Button';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';

interface PopupModalForErrorProps {
  title: string;
  isVisible: boolean;
  onClose: () => void;
}

/** A message that the customer has to confirm. */
export function PopupModalForError({ title, isVisible, onClose }: PopupModalForErrorProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal isVisible={isVisible} alignItems="center">
      <Text variant="text16SB" color="primaryText" width="100%" marginBottom="spacing24">
        {title}
      </Text>
      <Button size="large" label={t('common.okay')} onPress={onClose} style={{ width: '100%' }} />
    </SwipeableModal>
  );
}
