import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { ScrollIntoView } from '#/components/global/layout/ScrollIntoView';
import { ExitLoadBox } from '#/components/global/notices/ExitLoadBox';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { Text } from '#/components/global/Text';
import { spacing } from '#/components/global/theme/spacing';
import { useHasElapsed } from '#/components/global/useHasElapsed';
import { useHasBeen } from '#/core/hooks/useHasBeen';
import { CutoffMessage } from '../CutoffMessage';
import type { usePendingTotal } from './pendingOrders';
import type { OrderKind } from './review/order';

interface OrderFormProps {
  type: OrderKind;
  title: string;
  pending: ReturnType<typeof usePendingTotal>;
  /** Something has been entered. */
  isDirty: boolean;
  /** Notes on the cost of a sale, or on why it isn't possible. */
  notes?: (string | undefined)[];
  canContinue: boolean;
  onContinue: () => void;
  buttonKey?: string;
  screenKey?: string;
  children: ReactNode;
}

/** The layout of all forms for orders from a holding. */
export function OrderForm({
  type,
  title,
  pending,
  isDirty,
  notes = [],
  canContinue,
  onContinue,
  buttonKey,
  screenKey,
  children,
}: OrderFormProps) {
  const { t } = useTranslation();
  // The pending orders are only a note. If the bank doesn't respond, the customer can do without.
  const isLate = useHasElapsed(10_000);
  const isReady = useHasBeen(isLate || !pending.isLoading);
  if (!isReady) {
    return (
      <ScreenFrame title={title} isList>
        <PageLoader />
      </ScreenFrame>
    );
  }
  return (
    <ScreenFrame
      title={title}
      screenKey={screenKey}
      contentStyle={styles.content}
      footer={
        <>
          <CutoffMessage type={type} />
          <Button
            label={t('common.continue')}
            disabled={!canContinue}
            onPress={onContinue}
            buttonKey={buttonKey}
          />
        </>
      }
    >
      {children}
      {notes.filter(Boolean).map(note => (
        <ExitLoadBox key={note} exitLoad={note} mainContainerStyle={styles.note} />
      ))}
      {isDirty && pending.total > 0 && (
        <ScrollIntoView>
          <Box backgroundColor="homeBorder" borderRadius="radius4" padding="spacing12">
            <Text variant="text12" color="primaryText">
              {`${t('stp.pending_order')} - ₹${pending.total}`}
            </Text>
          </Box>
        </ScrollIntoView>
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 0, gap: spacing.spacing20 },
  // The note has margins of its own, so the surrounding ones are removed.
  note: { marginHorizontal: -spacing.spacing20, marginBottom: -spacing.spacing20 },
});
