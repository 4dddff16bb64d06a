import { useTranslation } from 'react-i18next';
import { Box } from '../Box';
import { Text } from '../Text';

interface SipSuitableCardProps {
  isRecommended?: boolean;
  isSuitable?: boolean;
}

/** Warns about a scheme that the bank doesn't recommend, or that doesn't suit the customer. */
export function SipSuitableCard({ isRecommended, isSuitable }: SipSuitableCardProps) {
  const { t } = useTranslation();
  const warnings = [
    !isRecommended && t('diy.this_scheme_is_not_recommended'),
    !isSuitable && t('fund_details.fund_not_suitable'),
  ].filter(Boolean);
  if (warnings.length === 0) return null;
  return (
    <Box
      width="100%"
      backgroundColor="yellow_shadow"
      paddingHorizontal="spacing20"
      paddingVertical="spacing10"
    >
      {warnings.map(warning => (
        <Box key={String(warning)} flexDirection="row">
          {warnings.length > 1 && (
            <Text variant="text12M" color="whiteText" width="4%">
              •
            </Text>
          )}
          <Text variant="text12" color="whiteText" flex={1}>
            {warning}
          </Text>
        </Box>
      ))}
    </Box>
  );
}
