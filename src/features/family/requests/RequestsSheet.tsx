import { Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Separator } from '#/components/global/layout/separators';
import { BottomSheetModal } from '#/components/global/sheets/BottomSheetModal';
import { useLastOpened } from '#/components/global/sheets/useLastOpened';
import { Text } from '#/components/global/Text';
import { spacing } from '#/components/global/theme/spacing';
import { ScrollView } from '#/platform/lists';

interface RequestsSheetProps<Item> {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  data: Item[];
  renderItem: (item: Item, index: number) => ReactNode;
}

/** The sheet for sent or for received requests. It closes when there are none left. */
export function RequestsSheet<Item>({
  isVisible,
  onClose,
  title,
  data,
  renderItem,
}: RequestsSheetProps<Item>) {
  const open = isVisible && data.length > 0 ? data : null;
  const requests = useLastOpened(open).open ?? [];
  return (
    <BottomSheetModal
      visible={Boolean(open)}
      onDismiss={onClose}
      snapPoints={[requests.length > 2 ? '80%' : '50%']}
    >
      <Text accessibilityRole="header" variant="text18SB" color="primaryText" style={styles.title}>
        {title}
      </Text>
      <Separator marginVertical="spacing0" />
      <ScrollView contentContainerStyle={styles.rows}>
        {requests.map((item, index) => (
          <Fragment key={index}>
            {index > 0 && <Separator marginVertical="spacing0" />}
            {renderItem(item, index)}
          </Fragment>
        ))}
      </ScrollView>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: spacing.pageSpacing, paddingVertical: spacing.spacing20 },
  rows: { paddingHorizontal: spacing.pageSpacing },
});
