import { Button } from '#/components/global/buttons/Button';
import type { ButtonSize, ButtonType } from '#/components/global/buttons/buttonStyle';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { DualHorizontalButtons, DualVerticalButtons } from '#/components/global/buttons/DualButtons';
import { ProgressBar } from '#/components/global/charts/ProgressBar';
import {
  BottomModalWithDualButton,
  BottomModalWithSingleButton,
} from '#/components/global/sheets/BottomModal';
import type { KitSample } from '../sample';

const TYPES: ButtonType[] = [
  'primary',
  'secondary',
  'outlined',
  'ternary',
  'primaryText',
  'sellBtn',
  'buyBtn',
  'danger',
];
const SIZES: ButtonSize[] = ['large', 'medium', 'small', 'xs'];
const nothing = () => {};
const MORE = 'Know more';

export const basics: KitSample[] = [
  {
    name: 'Button',
    group: 'Buttons',
    states: [
      ...TYPES.flatMap(type => [
        { label: type, element: <Button type={type} label="Continue" onPress={nothing} /> },
        { label: `${type}, disabled`, element: <Button type={type} label="Continue" disabled /> },
        { label: `${type}, loading`, element: <Button type={type} label="Continue" isLoading /> },
      ]),
      ...SIZES.map(size => ({ label: size, element: <Button size={size} label="Continue" /> })),
      { label: 'bold', element: <Button boldText label="Continue" /> },
      { label: 'small variant', element: <Button smallVariant size="small" label="Continue" /> },
      {
        label: 'at the bottom of a screen',
        element: <Button showScrollSeparator addBottomSpacing label="Continue" />,
      },
      {
        label: 'a long label',
        element: <Button label="Continue with the account that ends in 5678 and accept the terms" />,
      },
    ],
  },
  {
    name: 'DualHorizontalButtons',
    group: 'Buttons',
    states: [
      {
        label: 'pair',
        element: <DualHorizontalButtons leftButtonLabel="Cancel" rightButtonLabel="Okay" />,
      },
      {
        label: 'at the bottom of a screen, with a long label',
        element: (
          <DualHorizontalButtons
            showScrollSeparator
            addBottomSpacing
            leftButtonLabel="Remind me again tomorrow"
            rightButtonLabel="Okay"
          />
        ),
      },
    ],
  },
  {
    name: 'DualVerticalButtons',
    group: 'Buttons',
    states: [
      { label: 'pair', element: <DualVerticalButtons topButtonLabel="Okay" bottomButtonLabel="Cancel" /> },
    ],
  },
  {
    name: 'ClickableText',
    group: 'Buttons',
    states: [
      {
        label: 'plain',
        element: (
          <ClickableText variant="text14" color="primaryColor">
            {MORE}
          </ClickableText>
        ),
      },
      {
        label: 'underlined',
        element: (
          <ClickableText variant="text14" isUnderLineRequired>
            {MORE}
          </ClickableText>
        ),
      },
    ],
  },
  {
    name: 'ProgressBar',
    group: 'Small',
    states: [
      { label: 'a third', element: <ProgressBar progress={33} /> },
      {
        label: 'half, and more in progress',
        element: (
          <ProgressBar progress={50} inProgress={25} inProgressColor="starYellow" height={8} isInnerCurve />
        ),
      },
    ],
  },
  {
    name: 'BottomModalWithDualButton',
    group: 'Sheets',
    open: (isVisible, hide) => (
      <BottomModalWithDualButton
        isVisible={isVisible}
        title="Are you sure?"
        description="The oldest phone of your account will be forgotten."
        onClose={hide}
        onPressLeftButton={hide}
        onPressRightButton={hide}
      />
    ),
  },
  {
    name: 'BottomModalWithDualButton, stacked',
    group: 'Sheets',
    open: (isVisible, hide) => (
      <BottomModalWithDualButton
        isVerticalButton
        isVisible={isVisible}
        title="Are you sure?"
        description="The oldest phone of your account will be forgotten."
        onClose={hide}
        onPressLeftButton={hide}
        onPressRightButton={hide}
      />
    ),
  },
  {
    name: 'BottomModalWithSingleButton',
    group: 'Sheets',
    open: (isVisible, hide) => (
      <BottomModalWithSingleButton
        isVisible={isVisible}
        title="Done"
        description="We have written it down."
        onClose={hide}
        onPress={hide}
      />
    ),
  },
];
