/*
 * Stacks two buttons and owns the sheet that the second one opens. The first button passes its
 * press on to the caller. The second calls `showModal`, which makes `RevokeModal` visible, and the
 * sheet gets `hideModal` as its `dismiss`, so opening and closing share the state in `useModal`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { useSdkTheme } from '#/components/packages/theme';
import { TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { Button } from '../buttons/Button';
import { getIcons } from '../icons';
import { useModal } from '../sheets/useModal';
import { RevokeModal } from './RevokeModal';

interface ConsentButtonsProps {
  primaryButtonLabel?: string;
  primaryButtonOnPress?: () => void;
  /**
   * Affects the first button alone; consents can still be revoked in the meantime.
   */
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The buttons that add accounts and revoke consents. */
export function ConsentButtons({
  primaryButtonLabel = '',
  primaryButtonOnPress,
  loading = false,
  style,
}: ConsentButtonsProps) {
  const { revokeConsent } = useTranslations();
  const { PRIMARY } = useSdkTheme().theme.colors;
  const { PlusRound } = getIcons(true);
  const { modalVisible, showModal, hideModal } = useModal();
  // Both buttons have a transparent background, so their texts share the primary colour to stay
  // readable.
  const label = { color: PRIMARY[500] };
  return (
    <Box gap={8} style={style}>
      <Button
        testID={TestID.addNewAccountCard}
        label={primaryButtonLabel}
        icon={<PlusRound />}
        loading={loading}
        onPress={primaryButtonOnPress}
        style={[styles.outlined, { borderColor: PRIMARY[500] }]}
        buttonTextStyle={label}
      />
      <Button
        testID={TestID.addNewAccountCard}
        label={revokeConsent}
        onPress={showModal}
        style={styles.plain}
        buttonTextStyle={label}
      />
      <RevokeModal visible={modalVisible} dismiss={hideModal} />
    </Box>
  );
}

const styles = StyleSheet.create({
  outlined: { borderWidth: 1, backgroundColor: 'transparent' },
  plain: { backgroundColor: 'transparent' },
});
