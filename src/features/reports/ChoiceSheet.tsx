import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Separator } from '#/components/global/blanks';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { ScrollableSwipeableModal } from '#/components/global/sheets/ScrollableSwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { scale } from '#/components/global/theme/scale';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';

const { cta } = analyticsKeys;

interface ChoiceProps {
  title: string;
  /** The texts to choose from; each stands for its number, counted from 1. */
  options: string[];
  /** The number that holds until another is saved. */
  chosen: number;
  onSave: (chosen: number) => void;
  onClose: () => void;
  /** Leads away from the choice. */
  link?: { label: string; onPress: () => void; testId: string };
  /** As the analytics call the sheet. */
  page: string;
  ids: { title: string; option: string; cancel: string; done: string };
}

/** A choice that holds once it is confirmed. Only its own buttons close the sheet. */
export const ChoiceSheet = ({ isVisible, ...choice }: ChoiceProps & { isVisible: boolean }) => (
  <ScrollableSwipeableModal isVisible={isVisible} isVisibileModalOverlyTitle>
    <Choice {...choice} />
  </ScrollableSwipeableModal>
);

/** Is drawn anew at each opening. */
function Choice({ title, options, chosen, onSave, onClose, link, page, ids }: ChoiceProps) {
  const { t } = useTranslation();
  const { handlePageLoadEvent, handleClickEvent } = useHandleAdobeEvents(page);
  useEffect(handlePageLoadEvent, []);
  const [marked, setMarked] = useState(chosen);
  const press = (name: string, run: () => void) => () => {
    handleClickEvent(name);
    run();
  };
  return (
    <Box>
      <Text variant="text18SB" color="primaryText" marginBottom="spacing12" {...testID(ids.title)}>
        {title}
      </Text>
      {options.map((label, index) => (
        <RadioButton
          key={label}
          isChecked={marked === index + 1}
          disabled={marked !== index + 1}
          label={label}
          radioBtnKey={`${index + 1}`}
          valueKey={`${ids.option}${index + 1}`}
          onPress={() => setMarked(index + 1)}
        />
      ))}
      {link && (
        <>
          <Separator />
          <ClickableText
            variant="text14SB"
            color="activeTint"
            textAlign="center"
            onPress={link.onPress}
            testIdkey={link.testId}
          >
            {link.label}
          </ClickableText>
        </>
      )}
      <Separator />
      <DualHorizontalButtons
        containerStyle={{ marginTop: scale(12) }}
        leftButtonLabel={t('common.cancel')}
        leftButtonKey={ids.cancel}
        onPressLeftButton={press(cta.No, onClose)}
        rightButtonLabel={t('common.done')}
        rightButtonKey={ids.done}
        onPressRightButton={press(cta.Done, () => onSave(marked))}
      />
    </Box>
  );
}
