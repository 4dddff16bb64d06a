import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Text } from '#/components/global/Text';

interface StepFailedProps {
  onRetry: () => void;
  onLater: () => void;
}

/** A step that the bank couldn't be asked about: again, or another time. */
export function StepFailed({ onRetry, onLater }: StepFailedProps) {
  const { t } = useTranslation();
  return (
    <Box flex={1} alignItems="center" justifyContent="center" padding="spacing20">
      <Text variant="text18SB" color="primaryText" textAlign="center">
        {t('common.sorry_about_that')}
      </Text>
      <Text variant="text14" color="greyText" textAlign="center" marginTop="spacing8">
        {t('common.api_failure_error')}
      </Text>
      <Box flexDirection="row" gap={16} marginTop="spacing24" alignItems="center">
        <Button type="ternary" label={t('common.do_it_later')} onPress={onLater} />
        <Button label={t('common.retry')} onPress={onRetry} />
      </Box>
    </Box>
  );
}
