import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { TextKey } from '#/core/i18n/i18n';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import type { ColorName } from '../theme/colors';
import { SwipeableModal } from './SwipeableModal';

const ids = testIds.dashboardFlow.goalTab;

interface GoalStatus {
  labelKey: TextKey;
  descriptionKey: TextKey;
  bgColor: ColorName;
  textColor: ColorName;
}

const statuses: GoalStatus[] = [
  {
    labelKey: 'goal.on_track',
    descriptionKey: 'goal.on_track_description',
    bgColor: 'successBackgroundColor',
    textColor: 'successStatusText',
  },
  {
    labelKey: 'goal.needs_attention',
    descriptionKey: 'goal.need_attention_description',
    bgColor: 'errorBackgroundColor',
    textColor: 'failedStatusText',
  },
];

interface GoalDetailModalProps {
  isVisible: boolean;
  submitBtn: () => void;
}

/** Explains what a goal's status means. */
export function GoalDetailModal({ isVisible, submitBtn }: GoalDetailModalProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal isVisible={isVisible} alignItems="flex-start">
      <Text
        accessibilityRole="header"
        variant="text18SB"
        {...testID(ids.dashboardFlow_goal_status_modal_title)}
      >
        {t('goal.understanding_goal_status')}
      </Text>
      {statuses.map(status => (
        <StatusBlock key={status.labelKey} {...status} />
      ))}
      <Button label={t('common.okay')} onPress={submitBtn} style={styles.button} />
    </SwipeableModal>
  );
}

function StatusBlock({ labelKey, descriptionKey, bgColor, textColor }: GoalStatus) {
  const { t } = useTranslation();
  return (
    <Box marginTop="spacing20">
      <Box
        alignSelf="flex-start"
        backgroundColor={bgColor}
        borderRadius="radius24"
        paddingHorizontal="spacing12"
        paddingVertical="spacing4"
      >
        <Text variant="text12M" color={textColor} {...testID(ids.dashboardFlow_goal_status_label)}>
          {t(labelKey)}
        </Text>
      </Box>
      <Text
        variant="text14"
        color="infoText"
        marginTop="spacing8"
        {...testID(ids.dashboardFlow_goal_status_description)}
      >
        {t(descriptionKey)}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({ button: { width: '100%', marginTop: 24 } });
