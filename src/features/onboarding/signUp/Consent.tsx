import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { ContinousTextWithBoldAndLink } from '#/components/global/text/ContinousTextWithBoldAndLink';
import { withoutTags } from '#/components/global/text/markup';

interface ConsentProps {
  /** Contains a link to the notice. */
  text: string;
  isGiven: boolean;
  onPress: () => void;
  onOpenNotice: (address: string) => void;
  checkboxKey: string;
  linkKey: string;
}

/** A check box for a consent, with a link to the notice about it. */
export const Consent = ({ text, isGiven, onPress, onOpenNotice, checkboxKey, linkKey }: ConsentProps) => (
  <Box flexDirection="row" alignItems="flex-start" gap={10}>
    <CheckBoxField
      checked={isGiven}
      onChecked={onPress}
      checkStyle={styles.box}
      accessibilityLabel={withoutTags(text)}
      checkboxKey={checkboxKey}
    />
    <Box flex={1}>
      <ContinousTextWithBoldAndLink
        textString={text}
        isSingleLineForBoxView={false}
        mainTextStyle={styles.text}
        onLinkPress={onOpenNotice}
        linkTestIdKeys={[linkKey]}
      />
    </Box>
  </Box>
);

const styles = StyleSheet.create({
  box: { marginBottom: 0, marginTop: 2 },
  text: { textAlign: 'left' },
});
