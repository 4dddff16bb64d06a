import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Message } from '#/components/global/notices/Message';
import { spacing } from '#/components/global/theme/spacing';

interface StepFailedProps {
  onRetry: () => void;
  onLater: () => void;
}

/** Shown when a step can't be loaded. The customer can retry, or continue another time. */
export function StepFailed({ onRetry, onLater }: StepFailedProps) {
  const { t } = useTranslation();
  return (
    <Box flex={1} alignItems="center" justifyContent="center" padding="spacing20">
      <Message title={t('common.sorry_about_that')} text={t('common.api_failure_error')} />
      <Box flexDirection="row" gap={16} marginTop="spacing24" alignItems="center">
        <Button type="ternary" label={t('common.do_it_later')} onPress={onLater} />
        <Button
          label={t('common.retry')}
          onPress={onRetry}
          style={{ paddingHorizontal: spacing.spacing24 }}
        />
      </Box>
    </Box>
  );
}
