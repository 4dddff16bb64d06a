import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextKey } from '#/core/i18n/i18n';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { DualHorizontalButtons } from '../buttons/DualButtons';
import { Text } from '../Text';
import testID from '../testID';
import { SwipeableModal } from './SwipeableModal';

interface ExpenseRatiomodalProps {
  isVisible: boolean;
  onClose?: () => void;
  title?: ReactNode;
  titleKey?: string;
  des?: ReactNode;
  descKey?: string;
  buttonLabel?: TextKey;
  buttonKey?: string;
  /** The main button calls `onPressUpdate`. Otherwise it closes the sheet. */
  isUpdateNominee?: boolean;
  onPressUpdate?: () => void;
  /** Without it there is only one button. */
  leftButtonLabel?: TextKey;
  leftButtonKey?: string;
  /** The left button calls `onPressSkip`. Otherwise it closes the sheet. */
  isSkipBtNVisible?: boolean;
  onPressSkip?: () => void;
  isVisibileModalOverlyTitle?: boolean;
}

/** An explanation: a heading, a text, and one or two buttons. */
export function ExpenseRatiomodal({
  isVisible,
  onClose,
  title,
  titleKey,
  des,
  descKey,
  buttonLabel = 'common.okay',
  buttonKey,
  isUpdateNominee = false,
  onPressUpdate,
  leftButtonLabel,
  leftButtonKey,
  isSkipBtNVisible = false,
  onPressSkip,
  isVisibileModalOverlyTitle,
}: ExpenseRatiomodalProps) {
  const { t } = useTranslation();
  const onPress = isUpdateNominee ? onPressUpdate : onClose;
  return (
    <SwipeableModal
      isVisible={isVisible}
      isVisibileModalOverlyTitle={isVisibileModalOverlyTitle}
      alignItems="center"
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
    >
      <Text
        accessibilityRole="header"
        variant="text18Bold"
        color="primaryText"
        textAlign="center"
        {...testID(titleKey)}
      >
        {title}
      </Text>
      <Text
        variant="text14"
        color="darkGrayText"
        textAlign="center"
        marginTop="spacing12"
        marginBottom="spacing24"
        {...testID(descKey)}
      >
        {des}
      </Text>
      <Box width="100%">
        {leftButtonLabel ? (
          <DualHorizontalButtons
            leftButtonType="ternary"
            leftButtonLabel={t(leftButtonLabel)}
            leftButtonKey={leftButtonKey}
            onPressLeftButton={isSkipBtNVisible ? onPressSkip : onClose}
            rightButtonLabel={t(buttonLabel)}
            rightButtonKey={buttonKey}
            onPressRightButton={onPress}
          />
        ) : (
          <Button label={t(buttonLabel)} buttonKey={buttonKey} onPress={onPress} />
        )}
      </Box>
    </SwipeableModal>
  );
}
