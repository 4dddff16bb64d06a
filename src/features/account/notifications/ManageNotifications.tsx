import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { CollapsibleHeading } from '#/components/global/buttons/CollapsibleHeading';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Separator } from '#/components/global/layout/separators';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { Text } from '#/components/global/Text';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useAsyncLock } from '#/core/hooks/useAsyncLock';
import { showErrorToast } from '#/core/toasts';
import { currentAccountId } from '#/core/user/account';
import { FlatList } from '#/platform/lists';
import { SettingSwitch } from '../SettingSwitch';
import {
  type CommunicationMatrixEntry,
  type Modes,
  updateNotificationMode,
  useFetchCommunicationMatrix,
} from './api';
import { CHANNEL_LABELS, isOn, type Mode, onePerKind, withModeChanged } from './modes';

const { pages, channel } = analyticsKeys;

/** Notification settings: the channels for each kind of news. */
export function ManageNotifications() {
  const { t } = useTranslation();
  const { data: entries, ...load } = useFetchCommunicationMatrix();
  const { handleClickEvent } = usePageLoad(pages.Manage_Notifications, channel.More);
  const [open, setOpen] = useState<string>();
  /** The switch that was moved last, until the bank shows its new position. */
  const [changing, setChanging] = useState<{ kind: string; mode: Mode }>();
  /** What the bank has accepted since the page was opened. Its own list may take a while to show it. */
  const [accepted, setAccepted] = useState<Record<string, Modes | undefined>>({});
  const [send, isSending] = useAsyncLock(async (kind: string, modes: Modes) => {
    await updateNotificationMode(currentAccountId(), kind, modes);
    return modes;
  });

  const toggle = (kind: string) => {
    if (kind !== open) handleClickEvent(kind);
    setOpen(kind === open ? undefined : kind);
  };
  const change = async (entry: CommunicationMatrixEntry, mode: Mode, turnOn: boolean) => {
    const kind = entry.communicationTopic.subCategory;
    setChanging({ kind, mode });
    // Undefined after a failure, and if another change is being sent: then this one isn't.
    const newModes = await send(kind, withModeChanged(entry, mode, turnOn)).catch(showErrorToast);
    // After a failure too: the bank may have made the change, and only its answer got lost.
    await load.refetch();
    setAccepted({ ...accepted, [kind]: newModes ?? undefined });
    setChanging(undefined);
  };
  // Each change is sent together with the other channels. Outdated values would undo the previous change.
  const isCurrent = !changing && !load.isFetching && !load.isOutdated;
  const current = entries?.map(entry => ({ ...entry, ...accepted[entry.communicationTopic.subCategory] }));
  return (
    <ScreenFrame
      isList
      background="primaryHeaderBg"
      color="whiteText"
      title={t('auth.manage_notification')}
      disable={isSending}
    >
      <QueryGate queries={[load]} data={current && onePerKind(current)} empty={<NoMatrix />}>
        {kinds => (
          <FlatList
            data={kinds}
            keyExtractor={({ communicationTopic }) => communicationTopic.subCategory}
            contentContainerStyle={styles.list}
            ItemSeparatorComponent={Line}
            ListHeaderComponent={
              <Box marginBottom="spacing8">
                <Text accessibilityRole="header" variant="text16SB" color="primaryText">
                  {t('account_postlogin.receive_all_notifications')}
                </Text>
                <Text variant="text12" color="greyText">
                  {t('account_postlogin.select_which_notifications')}
                </Text>
              </Box>
            }
            renderItem={({ item }) => (
              <Kind
                entry={item}
                isOpen={item.communicationTopic.subCategory === open}
                onPress={() => toggle(item.communicationTopic.subCategory)}
                changing={changing?.kind === item.communicationTopic.subCategory ? changing.mode : undefined}
                disabled={!isCurrent}
                onChange={(mode, turnOn) => void change(item, mode, turnOn)}
              />
            )}
          />
        )}
      </QueryGate>
    </ScreenFrame>
  );
}

const Line = () => <Separator marginVertical="spacing0" />;

function NoMatrix() {
  const { t } = useTranslation();
  return (
    <Box style={styles.empty}>
      <Text variant="text16" color="primaryText" textAlign="center">
        {t('auth.no_transaction')}
      </Text>
    </Box>
  );
}

interface KindProps {
  entry: CommunicationMatrixEntry;
  isOpen: boolean;
  onPress: () => void;
  changing?: Mode;
  disabled: boolean;
  onChange: (mode: Mode, turnOn: boolean) => void;
}

function Kind({ entry, isOpen, onPress, changing, disabled, onChange }: KindProps) {
  const { t } = useTranslation();
  const { subCategory, description } = entry.communicationTopic;
  return (
    <>
      <CollapsibleHeading isOpen={isOpen} onPress={onPress} style={styles.kind}>
        <Box flex={1}>
          <Text variant="text14SB" color="primaryText">
            {subCategory}
          </Text>
          {Boolean(description) && (
            <Text variant="text12" color="greyText">
              {description}
            </Text>
          )}
        </Box>
      </CollapsibleHeading>
      {isOpen &&
        (Object.keys(CHANNEL_LABELS) as Mode[]).map(mode => (
          <Box key={mode} style={[styles.mode, mode !== 'all' && styles.single]}>
            <Text variant="text14" color="primaryText" flex={1}>
              {t(CHANNEL_LABELS[mode])}
            </Text>
            <SettingSwitch
              label={`${subCategory}: ${t(CHANNEL_LABELS[mode])}`}
              isOn={isOn(entry, mode)}
              isBusy={changing === mode}
              disabled={disabled}
              onChange={turnOn => onChange(mode, turnOn)}
            />
          </Box>
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.pageSpacing, paddingVertical: spacing.spacing16 },
  empty: { flex: 1, justifyContent: 'center', paddingHorizontal: spacing.pageSpacing },
  kind: { paddingVertical: spacing.spacing16 },
  mode: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing.spacing16 },
  single: { paddingLeft: spacing.spacing24 },
});
