import { useState } from 'react';
import { Pressable } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { Theme, useSdkTheme } from '#/components/packages/theme';
import { TestID } from '../settings/testIds';
import { CheckBox } from './CheckBox';
import { ThemeOverride } from './ThemeOverride';

interface CheckboxWithTextProps {
  agreeLabel?: string;
  /** Follows `agreeLabel`, styled like a link. */
  label?: string;
  onChange: (isChecked: boolean) => void;
  theme?: Theme;
}

/** A checkbox with the text that the customer agrees to. */
export function CheckboxWithText({ agreeLabel, label, onChange, theme = Theme }: CheckboxWithTextProps) {
  const [isChecked, setIsChecked] = useState(false);
  const { scale } = useSdkTheme();
  const toggle = () => {
    setIsChecked(!isChecked);
    onChange(!isChecked);
  };
  return (
    <ThemeOverride theme={theme}>
      <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={{ paddingBottom: scale(10) }}>
        <Box flexDirection="row" alignItems="center" paddingVertical={8} gap={12}>
          <CheckBox
            checked={isChecked}
            onPress={toggle}
            theme={theme}
            accessibilityLabel={[agreeLabel, label].join(' ')}
          />
          <Text color="NEUTRAL.700" style={{ flexShrink: 1 }}>
            {agreeLabel}
            <Text
              font="semibold"
              size="xsmall"
              color="PRIMARY.DEFAULT"
              testID={TestID.agreeTermsCondictionCheck}
            >
              {label}
            </Text>
          </Text>
        </Box>
      </Pressable>
    </ThemeOverride>
  );
}
