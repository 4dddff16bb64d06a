import { StyleSheet, Switch } from 'react-native';
import { Box } from '#/components/global/Box';
import { Spinner } from '#/components/global/notices/Spinner';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';

interface SettingSwitchProps {
  label: string;
  isOn: boolean;
  /** The bank is being asked. A spinner replaces the switch. */
  isBusy?: boolean;
  disabled?: boolean;
  onChange: (turnOn: boolean) => void;
}

/** A switch without an optimistic update: it only moves once the bank has accepted the change. */
export const SettingSwitch = ({ label, isOn, isBusy, disabled, onChange }: SettingSwitchProps) => (
  <Box style={styles.frame}>
    {isBusy ? (
      <Spinner accessibilityLabel={label} />
    ) : (
      <Switch
        accessibilityLabel={label}
        value={isOn}
        disabled={disabled}
        onValueChange={onChange}
        trackColor={{ false: colors.lightGrayBorder, true: colors.primaryColorLight }}
        thumbColor={isOn ? colors.primaryColor : colors.whiteText}
        {...WEB}
      />
    )}
  </Box>
);

/** In the browser, the thumb has a separate colour for "on". */
const WEB = { activeThumbColor: colors.primaryColor };

const styles = StyleSheet.create({
  frame: { minWidth: scale(48), height: scale(28), alignItems: 'center', justifyContent: 'center' },
});
