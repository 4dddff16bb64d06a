import { useState } from 'react';
import { TextInput } from 'react-native';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { Button } from '#/components/global/buttons/Button';
import { InfoIcon } from '#/components/global/buttons/InfoIcon';
import { DebitCardDetail } from '#/components/global/lists/DebitCardDetail';
import { RedirectingBox } from '#/components/global/notices/RedirectingBox';
import { AdvisoryModal } from '#/components/global/sheets/AdvisoryModal';
import { BottomSheetModal } from '#/components/global/sheets/BottomSheetModal';
import { CapitalGainFeatureModal } from '#/components/global/sheets/CapitalGainFeatureModal';
import { ChoiceSheet } from '#/components/global/sheets/ChoiceSheet';
import { EnableNotificationModal } from '#/components/global/sheets/EnableNotificationModal';
import { ExpenseRatiomodal } from '#/components/global/sheets/ExpenseRatiomodal';
import { FeedbackModal } from '#/components/global/sheets/FeedbackModal';
import { GoalDetailModal } from '#/components/global/sheets/GoalDetailModal';
import { InflationAdjustmentModal } from '#/components/global/sheets/InflationAdjustmentModal';
import { InvestMoreModal } from '#/components/global/sheets/InvestMoreModal';
import { ScrollableSwipeableModal } from '#/components/global/sheets/ScrollableSwipeableModal';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { AppUpdateModal } from '#/components/global/unused/AppUpdateModal';
import { SelectPortfolioModal } from '#/components/global/unused/SelectPortfolioModal';
import { SuggestedInvestmentModal } from '#/components/global/unused/SuggestedInvestmentModal';
import { showErrorToast } from '#/core/toasts';
import { FlatList } from '#/platform/lists';
import type { KitSample } from '../sample';

const LONG_TEXT =
  'The expense ratio is the yearly fee that a scheme takes for its management, its registrar and its distributors. It is taken from the scheme’s value every day, so the returns that you see are what is left after it. ';

const FUNDS = Array.from({ length: 200 }, (_, index) => `Fund ${index + 1}`);

/** What a sheet has to work with: a controlled text field, a toast, and another sheet above it. */
function SheetContent({ hide }: { hide: () => void }) {
  const [text, setText] = useState('');
  const [isAboveOpen, setIsAboveOpen] = useState(false);
  return (
    <Box gap={16}>
      <Text variant="text18SB">A note for your bank</Text>
      <TextInput
        accessibilityLabel="Note"
        value={text}
        onChangeText={setText}
        placeholder="Type here"
        style={{ borderWidth: 1, borderColor: '#ccc', borderRadius: 12, padding: 16 }}
      />
      <Button
        type="outlined"
        label="Show a toast"
        onPress={() => showErrorToast({ message: LONG_TEXT.repeat(2) })}
      />
      <Button type="outlined" label="Open another" onPress={() => setIsAboveOpen(true)} />
      <Button
        label="Toast and close"
        onPress={() => {
          showErrorToast('It could not be saved');
          hide();
        }}
      />
      <ExpenseRatiomodal
        isVisible={isAboveOpen}
        onClose={() => setIsAboveOpen(false)}
        title="Above the other"
      />
    </Box>
  );
}

/** Shows the amount that was chosen in the sheet. */
function Inflation({ isVisible, hide }: { isVisible: boolean; hide: () => void }) {
  const [amount, setAmount] = useState('10,00,000');
  return (
    <>
      <Text variant="text14">{amount}</Text>
      <InflationAdjustmentModal
        isVisible={isVisible}
        targetAmount={amount}
        targetMonth={60}
        selectedRate="6"
        setInflationAmount={adjusted => setAmount(adjusted ?? 'nothing')}
        onClose={hide}
      />
    </>
  );
}

function Payout({ isVisible, hide }: { isVisible: boolean; hide: () => void }) {
  const [chosen, setChosen] = useState('Monthly');
  return (
    <ChoiceSheet
      isVisible={isVisible}
      title="Interest Payout"
      subTitle="When would you like to receive your interest"
      choices={['On Maturity', 'Monthly', 'Quarterly'].map(value => ({
        value,
        label: value,
        isDisabled: value === 'Quarterly',
        testIdKey: value,
      }))}
      chosen={chosen}
      onChoose={setChosen}
      onClose={hide}
    >
      <Button label="Confirm" onPress={hide} />
    </ChoiceSheet>
  );
}

/** One sheet closes, and the next one opens. */
function OneAfterAnother({ isVisible, hide }: { isVisible: boolean; hide: () => void }) {
  const [step, setStep] = useState(1);
  return (
    <>
      <ExpenseRatiomodal
        isVisible={isVisible && step === 1}
        onClose={() => setStep(2)}
        title="The first"
        des={LONG_TEXT}
      />
      <ExpenseRatiomodal
        isVisible={isVisible && step === 2}
        onClose={() => {
          setStep(1);
          hide();
        }}
        title="The second"
        des="It came when the first had gone."
      />
    </>
  );
}

const group = 'Sheets';

export const sheets: KitSample[] = [
  {
    name: 'SwipeableModal',
    group,
    open: (isVisible, hide) => (
      <SwipeableModal
        isVisible={isVisible}
        isVisibileModalOverlyTitle
        onBackdropPress={hide}
        onSwipeComplete={hide}
      >
        <SheetContent hide={hide} />
      </SwipeableModal>
    ),
  },
  {
    name: 'ChoiceSheet',
    group,
    open: (isVisible, hide) => <Payout isVisible={isVisible} hide={hide} />,
  },
  {
    name: 'OneAfterAnother',
    group,
    open: (isVisible, hide) => <OneAfterAnother isVisible={isVisible} hide={hide} />,
  },
  {
    name: 'ScrollableSwipeableModal',
    group,
    open: (isVisible, hide) => (
      <ScrollableSwipeableModal
        isVisible={isVisible}
        onBackdropPress={hide}
        header={
          <Text variant="text18SB" paddingBottom="spacing12">
            Commission terms
          </Text>
        }
        footer={
          <Box paddingTop="spacing16">
            <Button label="Okay" onPress={hide} />
          </Box>
        }
      >
        <Text variant="text14">{LONG_TEXT.repeat(20)}</Text>
      </ScrollableSwipeableModal>
    ),
  },
  {
    name: 'BottomSheetModal',
    group,
    open: (isVisible, hide) => (
      <BottomSheetModal visible={isVisible} snapPoints={['90%']} onDismiss={hide}>
        <Text variant="text18SB" padding="spacing20">
          Funds
        </Text>
        <FlatList
          data={FUNDS}
          keyExtractor={name => name}
          renderItem={({ item }) => (
            <Text variant="text14" padding="spacing16">
              {item}
            </Text>
          )}
        />
      </BottomSheetModal>
    ),
  },
  {
    name: 'ExpenseRatiomodal',
    group,
    open: (isVisible, hide) => (
      <ExpenseRatiomodal
        isVisible={isVisible}
        onClose={hide}
        title="Expense ratio"
        des={LONG_TEXT}
        isVisibileModalOverlyTitle
      />
    ),
  },
  {
    name: 'ExpenseRatiomodal, to update',
    group,
    open: (isVisible, hide) => (
      <ExpenseRatiomodal
        isVisible={isVisible}
        onClose={hide}
        title="Your nominee"
        des="The nominee of this account has changed at the bank."
        buttonLabel="common.update"
        isUpdateNominee
        onPressUpdate={hide}
        leftButtonLabel="common.skip"
        isSkipBtNVisible
        onPressSkip={hide}
      />
    ),
  },
  {
    name: 'AdvisoryModal',
    group,
    open: (isVisible, hide) => <AdvisoryModal isVisible={isVisible} submitBtn={hide} />,
  },
  {
    name: 'RedirectingBox',
    group,
    open: (isVisible, hide) => <RedirectingBox isVisible={isVisible} onClose={hide} isNTB />,
  },
  {
    name: 'InflationAdjustmentModal',
    group,
    open: (isVisible, hide) => <Inflation isVisible={isVisible} hide={hide} />,
  },
  {
    name: 'GoalDetailModal',
    group,
    open: (isVisible, hide) => <GoalDetailModal isVisible={isVisible} submitBtn={hide} />,
  },
  {
    name: 'InvestMoreModal',
    group,
    open: (isVisible, hide) => (
      <InvestMoreModal isVisible={isVisible} onClose={hide} goalId={7} goalItem={{}} />
    ),
  },
  {
    name: 'SuggestedInvestmentModal',
    group,
    open: (isVisible, hide) => <SuggestedInvestmentModal isVisible={isVisible} onClose={hide} />,
  },
  {
    name: 'FeedbackModal',
    group,
    open: (isVisible, hide) => <FeedbackModal isVisible={isVisible} onClose={hide} />,
  },
  {
    name: 'DebitCardDetail',
    group,
    open: (isVisible, hide) => <DebitCardDetail isVisible={isVisible} handleProceed={hide} />,
  },
  {
    name: 'EnableNotificationModal',
    group,
    open: (isVisible, hide) => (
      <EnableNotificationModal isVisible={isVisible} notificationPopupCallback={hide} />
    ),
  },
  {
    name: 'CapitalGainFeatureModal',
    group,
    states: [false, true].map(isStatementDownloaded => ({
      label: isStatementDownloaded ? 'a statement is ready' : 'announced',
      element: (
        <Box height={260}>
          <CapitalGainFeatureModal
            isVisible
            capitalGainPopupCallback={() => {}}
            isStatementDownloaded={isStatementDownloaded}
            popupShowingForTenure="Current FY (2025-2026)"
          />
        </Box>
      ),
    })),
  },
  {
    name: 'AppUpdateModal',
    group,
    open: (isVisible, hide) => <AppUpdateModal isVisible={isVisible} onClose={hide} />,
  },
  {
    name: 'SelectPortfolioModal',
    group,
    open: (isVisible, hide) => (
      <SelectPortfolioModal
        isVisible={isVisible}
        onClose={hide}
        folioData={['12345678/90', '98765432/10', '55501234'].map(folioNumber => ({ folioNumber }))}
      />
    ),
  },
  {
    name: 'InfoIcon',
    group: 'Icons',
    states: [{ label: 'in a colour', element: <InfoIcon color="#1C3FCA" /> }],
  },
  {
    name: 'ArrowRight',
    group: 'Icons',
    states: [{ label: 'plain', element: <ArrowRight /> }],
  },
];
