import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { FeedbackModal } from '#/components/global/sheets/FeedbackModal';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { useStore } from '#/core/store';
import { UpdateNominee } from '#/features/nominees/UpdateNominee';
import { ScrollView } from '#/platform/lists';
import { CustomerHeader } from './CustomerHeader';
import { Logout } from './Logout';
import { PreferredLanguageModal } from './language/PreferredLanguageModal';
import { Menu } from './Menu';
import { MENU_CORNER } from './measures';
import { PreLoginHeader } from './PreLoginHeader';
import type { MoreSheet } from './rows';
import { signOut } from './signOut';

/** The More tab: everything that has no tab of its own, and the logout. */
export function AccountScreen() {
  const user = useStore(state => state.user);
  const [sheet, setSheet] = useState<MoreSheet>();
  const [isLoggingOut, setIsLoggingOut] = useState(false);
  const closeSheet = () => setSheet(undefined);

  const onLogout = () => {
    if (!user) return;
    setIsLoggingOut(true);
    signOut(user.id)
      .then(closeSheet)
      .finally(() => setIsLoggingOut(false));
  };
  return (
    <Box flex={1} backgroundColor="casBg">
      {user?.id ? (
        <>
          <CustomerHeader user={user} onPressLogout={() => setSheet('logout')} />
          <ScrollView style={styles.overHeader}>
            <Menu openSheet={setSheet} />
          </ScrollView>
        </>
      ) : (
        // The menu slides over the header, which doesn't move.
        <ScrollView stickyHeaderIndices={[0]}>
          <PreLoginHeader />
          <Box style={styles.overHeader}>
            <Menu openSheet={setSheet} />
          </Box>
        </ScrollView>
      )}
      <LazyMount isOpen={Boolean(sheet)}>
        {() => (
          <>
            <Logout
              isVisible={sheet === 'logout'}
              onClose={closeSheet}
              onPress={onLogout}
              isLoading={isLoggingOut}
            />
            <PreferredLanguageModal isVisible={sheet === 'language'} onClose={closeSheet} />
            <FeedbackModal isVisible={sheet === 'rating'} onClose={closeSheet} />
            <UpdateNominee isVisible={sheet === 'nominee'} onClose={closeSheet} />
          </>
        )}
      </LazyMount>
    </Box>
  );
}

const styles = StyleSheet.create({
  // Lets the header's colour show behind the menu's round corners. It needs a higher layer than the guest's header,
  // which has 10.
  overHeader: { marginTop: -MENU_CORNER, zIndex: 11 },
});
