import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { getIcons } from '../icons';

interface AppBarProps {
  title?: string;
  rightComponent?: ReactNode;
  bottomBorder?: boolean;
  testId?: string;
}

/** The header of a passbook screen. Its arrow goes one screen back. */
export function AppBar({
  title = '',
  rightComponent,
  bottomBorder = true,
  testId = TestID.appBar,
}: AppBarProps) {
  const navigation = useNavigation();
  const { arrowBack: Arrow } = getIcons(true);
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap={12}
      minHeight={68}
      paddingVertical={8}
      paddingHorizontal={16}
      backgroundColor="NEUTRAL.900"
      borderBottomWidth={bottomBorder ? 1 : 0}
      borderBottomColor="NEUTRAL.800"
      {...getTestIdProps(testId)}
    >
      <Box flexDirection="row" alignItems="center" flexShrink={1} gap={12}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Back"
          hitSlop={20}
          onPress={goBack}
          {...getTestIdProps(`${testId}_${TestID.pressableBackIcon}`)}
        >
          <Arrow color="#FFFFFF" />
        </Pressable>
        <Box flexShrink={1}>
          <Text
            accessibilityRole="header"
            font="semibold"
            size="medium"
            color="SHADES.DEFAULT"
            numberOfLines={2}
            {...getTestIdProps(`${testId}_${TestID.appBarTitle}`)}
          >
            {title}
          </Text>
        </Box>
      </Box>
      {rightComponent && (
        <Box flexDirection="row" alignItems="center" {...getTestIdProps(`${testId}_appbarRightView`)}>
          {rightComponent}
        </Box>
      )}
    </Box>
  );
}
