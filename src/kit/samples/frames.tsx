import { Box } from '#/components/global/Box';
import { CollapsibleHeading } from '#/components/global/buttons/CollapsibleHeading';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { LabelValue } from '#/components/global/lists/LabelValue';
import { ListRow } from '#/components/global/lists/ListRow';
import { Slides } from '#/components/global/lists/Slides';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { QueryGate, type QueryState } from '#/components/global/notices/QueryGate';
import { Text } from '#/components/global/Text';
import { CasIcon } from '#/icons';
import type { KitSample } from '../sample';

const nothing = () => {};
const LOADING: QueryState = { isFailing: false, tryAgain: nothing };
const FAILING: QueryState = { ...LOADING, isFailing: true };
const LONG = 'Veltra Banking and Financial Services Fund - Regular Plan - Growth Option';
const HINDI = 'म्यूचुअल फ़ंड पूंजीगत लाभ/हानि और लेनदेन रिपोर्ट';
const TAMIL = 'மியூச்சுவல் ஃபண்டுகளின் மூலதன ஆதாயம் மற்றும் பரிவர்த்தனை அறிக்கை';

/** Characters that reach far below the baseline. */
const LOW_LETTERS = {
  Telugu: 'నిర్ధారణ స్థితి సబ్‌స్క్రిప్షన్',
  Kannada: 'ರಿಜಿಸ್ಟ್ರಾರ್ ತಿರಸ್ಕೃತ',
  Hindi: 'इंस्ट्रूमेंट हूँ हुआ',
  English: 'Statement',
};

const rowsOf = (names: string[]) => names.map(name => <ListRow key={name} title={name} onPress={nothing} />);

const collapsibleHeading = (isOpen: boolean, title: string) => (
  <CollapsibleHeading key={String(isOpen)} isOpen={isOpen} onPress={nothing}>
    <Text variant="text16SB" flex={1}>
      {title}
    </Text>
  </CollapsibleHeading>
);

/** The building blocks of a new screen. */
export const frames: KitSample[] = [
  {
    name: 'ScreenFrame',
    group: 'Screens',
    states: [
      {
        label: 'with a scrolling body, and a footer with two buttons',
        element: (
          <Box height={480}>
            <ScreenFrame
              title="Order details"
              footer={<DualHorizontalButtons leftButtonLabel="Cancel" rightButtonLabel="Save" />}
            >
              {rowsOf(['Amount', 'Folio', LONG, HINDI, TAMIL, 'Date', 'Status'])}
            </ScreenFrame>
          </Box>
        ),
      },
      {
        label: 'loading, without a footer',
        element: (
          <Box height={480}>
            <ScreenFrame title={LONG} showBorderBottom>
              <QueryGate queries={[LOADING]} />
            </ScreenFrame>
          </Box>
        ),
      },
    ],
  },
  {
    name: 'QueryGate',
    group: 'Screens',
    states: [
      { label: 'loading', element: <QueryGate queries={[LOADING]} /> },
      { label: 'loading, as a part of a screen', element: <QueryGate queries={[LOADING]} isSmall /> },
      {
        label: 'loading, with a skeleton',
        element: (
          <QueryGate queries={[LOADING]} skeleton={<ListRow title="Your investment profile is …" />} />
        ),
      },
      { label: 'failed', element: <QueryGate queries={[LOADING, FAILING]} /> },
      {
        label: 'empty, or no account',
        element: (
          <QueryGate queries={[LOADING]} data={[]} empty={<NoDataFound />}>
            {rowsOf}
          </QueryGate>
        ),
      },
      {
        label: 'loaded',
        element: (
          <QueryGate queries={[LOADING]} data={['Veltra Flexi Cap Fund', 'Veltra Small Cap Fund']}>
            {rowsOf}
          </QueryGate>
        ),
      },
    ],
  },
  {
    name: 'Text',
    group: 'Small',
    states: Object.entries(LOW_LETTERS).map(([label, text]) => ({
      label,
      element: (
        <Box backgroundColor="balanceBlueBox" gap={4}>
          {(['text10', 'text12SB', 'text14', 'text16SB', 'text20B'] as const).map(variant => (
            <Text key={variant} variant={variant} numberOfLines={1}>
              {text}
            </Text>
          ))}
        </Box>
      ),
    })),
  },
  {
    name: 'ListRow',
    group: 'Lists',
    states: [
      {
        label: 'can be pressed',
        element: <ListRow icon={<CasIcon />} title="Statement" subTitle="All your funds" onPress={nothing} />,
      },
      {
        label: 'with a value',
        element: <ListRow title="Nominees" end={<Text variant="text14SB">2</Text>} />,
      },
      {
        label: 'disabled',
        element: <ListRow icon={<CasIcon />} title="Statement" disabled onPress={nothing} />,
      },
      {
        label: 'long',
        element: (
          <ListRow
            icon={<CasIcon />}
            title={HINDI}
            subTitle={TAMIL}
            end={<Text variant="text14SB">₹12,50,000</Text>}
            onPress={nothing}
          />
        ),
      },
    ],
  },
  {
    name: 'CollapsibleHeading',
    group: 'Lists',
    states: [
      {
        label: 'open, and closed',
        element: [true, false].map(isOpen => collapsibleHeading(isOpen, 'Bank Details')),
      },
      { label: 'long', element: collapsibleHeading(false, LONG) },
      { label: 'only the arrow', element: <CollapsibleHeading isOpen accessibilityLabel="Less" /> },
    ],
  },
  {
    name: 'Slides',
    group: 'Lists',
    states: [
      {
        label: 'advance by themselves',
        element: (
          <Slides
            turnAfter={2000}
            pages={['Choose', 'Pay', 'Done'].map(step => (
              <Text key={step} variant="text20B" textAlign="center" padding="spacing20">
                {step}
              </Text>
            ))}
          />
        ),
      },
    ],
  },
  {
    name: 'LabelValue',
    group: 'Lists',
    states: [
      {
        label: 'value below the label, several in a row',
        element: (
          <Box flexDirection="row" justifyContent="space-between" gap={12}>
            <LabelValue label="Invested" value="₹12,50,000" />
            <LabelValue label="Folio number" value="New" isLast />
          </Box>
        ),
      },
      {
        label: 'value beside the label',
        element: (
          <Box gap={12}>
            <LabelValue isBeside label="Order number" value="98234571" />
            <LabelValue isBeside label="Scheme" value={LONG} />
            <LabelValue isBeside label={TAMIL} value={HINDI} />
          </Box>
        ),
      },
    ],
  },
];
