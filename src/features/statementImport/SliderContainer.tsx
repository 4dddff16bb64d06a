import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import type { TextKey } from '#/core/i18n/i18n';

const titleId = testIds.casUploadFlow.generate_cas_inst_modal_slider_title;

export interface InstructionStep {
  picture: ReactNode;
  title: TextKey;
  subtitle?: TextKey;
  /** A link at the end of the title. */
  link?: { text: TextKey; open: () => void };
  /** A button for something that the customer can do here. */
  action?: { label: string; run: () => void };
}

/** One step of the instructions, with a picture. */
export function SliderContainer({ step, number }: { step: InstructionStep; number: number }) {
  const { t } = useTranslation();
  const { picture, title, subtitle, link, action } = step;
  return (
    <Box flex={1} gap={scale(12)} paddingHorizontal="spacing4">
      <Box flexDirection="row" gap={scale(8)}>
        <Text variant="text14SB" color="primaryText">
          {number}.
        </Text>
        <Box flex={1}>
          <Text variant="text14" color="primaryText" {...testID(titleId + number)}>
            {t(title)}
            {link && (
              <Text variant="text14SB" color="primaryColor" onPress={link.open}>
                {t(link.text)}
              </Text>
            )}
          </Text>
          {subtitle && (
            <Text variant="text12" color="greyText" marginTop="spacing4" {...testID(subtitle + number)}>
              {t(subtitle)}
            </Text>
          )}
          {action && (
            <ClickableText
              variant="text14SB"
              color="primaryColor"
              onPress={action.run}
              testIdkey={`${action.label}label tag`}
            >
              {action.label}
            </ClickableText>
          )}
        </Box>
      </Box>
      <Box flex={1} alignItems="center" justifyContent="center">
        {picture}
      </Box>
    </Box>
  );
}
