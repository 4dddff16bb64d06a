import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { Text } from '#/components/global/Text';

interface ConsentCheckBoxProps {
  isChecked: boolean;
  onToggleCheckBox: () => void;
}

/** The customer confirms that projections are no promise. */
export function ConsentCheckBox({ isChecked, onToggleCheckBox }: ConsentCheckBoxProps) {
  const { t } = useTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  const text = t('goal.consent_checkbox_desc');
  return (
    <CheckBoxField
      checked={isChecked}
      onChecked={onToggleCheckBox}
      accessibilityLabel={text}
      checkStyle={styles.row}
      rightTextView={
        <>
          <Text variant="text12" color="greyText" numberOfLines={isExpanded ? undefined : 2}>
            {text}
          </Text>
          <ClickableText variant="text12SB" color="primaryColor" onPress={() => setIsExpanded(!isExpanded)}>
            {t(isExpanded ? 'goal.view_less' : 'goal.view_more')}
          </ClickableText>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'flex-start' } });
