import { Pressable } from 'react-native';
import { useTranslateIfKey } from '#/core/i18n/i18n';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';

interface ToolTipCompProps {
  /** A translation key, or a text. */
  message: string;
  handleClose: () => void;
}

const messageKey = testIds.dashboardFlow.holdingTab.dashboard_flow_holding_tab_tooltip_message;

/** The text of a coach mark. A press closes it. */
export function ToolTipComp({ message, handleClose }: ToolTipCompProps) {
  const translateIfKey = useTranslateIfKey();
  return (
    <Pressable accessibilityRole="button" onPress={handleClose}>
      <Box backgroundColor="mainBackground" padding="spacing16">
        <Text variant="text14M" color="primaryText" {...testID(messageKey)}>
          {translateIfKey(message)}
        </Text>
      </Box>
    </Pressable>
  );
}
