import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { LockIcon } from '#/icons';

interface SignatureBlockModalProps {
  isVisible: boolean;
  submitBtn: () => void;
}

/** The bank needs a specimen of the customer's signature. Without one, they have to visit a branch first. */
export function SignatureBlockModal({ isVisible, submitBtn }: SignatureBlockModalProps) {
  const { t } = useTranslation();
  const text = t('auth.signature_warning_text');
  return (
    <SwipeableModal isVisible={isVisible} swipeDirection={null}>
      <Box alignItems="center">
        <LockIcon />
      </Box>
      <Box
        borderBottomWidth={1}
        borderColor="separatorColor"
        paddingVertical="spacing24"
        marginBottom="spacing24"
      >
        <Text variant="text14Medium" color="primaryText" {...testID(text)}>
          {text}
        </Text>
      </Box>
      <Button size="large" label={t('common.just_explore_app')} onPress={submitBtn} />
    </SwipeableModal>
  );
}
