import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { TextKey } from '#/core/i18n/i18n';
import { isAndroid } from '#/platform/build';
import { Box } from '../Box';
import { Text } from '../Text';
import { ChangeIndicatorText } from '../text/ChangeIndicatorText';
import { deviceWidth } from '../theme/scale';
import { spacing } from '../theme/spacing';
import type { TextVariant } from '../theme/textVariants';

interface CardKeyValueTextProps {
  keyText: TextKey;
  valueText?: string;
  /** A change, shown beside the value. */
  extraText?: string;
  extraTextVariant?: TextVariant;
}

/** A label and its value, on a dark card. */
export default function CardKeyValueText({
  keyText,
  valueText,
  extraText,
  extraTextVariant = 'text14M',
}: CardKeyValueTextProps) {
  const { t } = useTranslation();
  return (
    <Box style={styles.row}>
      <Text variant="text12" color="buttonDisabled" style={styles.key}>
        {`${t(keyText)} :`}
      </Text>
      <Text variant="text14Bold" color="whiteText" flexShrink={1}>
        {valueText}
        {Boolean(extraText) && ' '}
        {Boolean(extraText) && (
          <ChangeIndicatorText bgVariant="dark" variant={extraTextVariant} color="whiteText">
            {extraText}
          </ChangeIndicatorText>
        )}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: isAndroid ? spacing.spacing4 : spacing.spacing6,
  },
  key: { width: deviceWidth * 0.3 },
});
