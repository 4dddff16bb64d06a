/*
 * Gives the KYC screens a common frame and a common button to move on. The frame adds the help
 * icon and the spacing; the button opens a named screen of the `kyc` journey.
 */
import type { ReactNode } from 'react';
import { Button, type ButtonProps } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { spacing } from '#/components/global/theme/spacing';
import { pushOnce } from '#/core/navigation/navigation';
import type { ScreenName } from '#/core/navigation/routes';
import { HelpIcon } from '../HelpIcon';

interface KycScreenProps {
  showProgress?: boolean;
  footer: ReactNode;
  children: ReactNode;
}

/**
 * `frame` carries the footer and the children to `ScreenFrame`.
 */
export const KycScreen = ({ showProgress = true, ...frame }: KycScreenProps) => (
  <ScreenFrame
    showProgress={showProgress}
    suffix={<HelpIcon />}
    contentStyle={{ gap: spacing.spacing24 }}
    {...frame}
  />
);

interface NextButtonProps extends Pick<ButtonProps, 'label' | 'type'> {
  /**
   * Limited to the names of the `kyc` journey, so a misspelt screen fails to compile.
   */
  screen: ScreenName<'kyc'>;
}

/**
 * `onPress` comes after the spread, so no prop of the caller can replace the navigation.
 */
export const NextButton = ({ screen, ...button }: NextButtonProps) => (
  <Button size="large" {...button} onPress={() => pushOnce('kyc', { screen })} />
);
