import { Platform } from 'react-native';
import consentShield from '#/assets/animations/consentShield.json';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { renderIcon } from '../kit/renderIcon';
import { Separator } from '../kit/Separator';
import { Toast } from '../kit/Toast';
import { getTestIdProps, TestID } from '../settings/testIds';
import { useAppContext } from '../state/AppContext';
import { useTranslations } from '../state/SdkContext';
import type { ConsentDetails } from './consentDetails';

interface DetailsListProps {
  consentData?: Pick<ConsentDetails, 'heading' | 'subHeading' | 'data'>;
  testId?: string;
}

/** Makes the terms a tab stop in browsers. Otherwise keyboard users would skip them, because they can't be pressed. */
const TAB_STOP = Platform.OS === 'web' && ({ role: 'group', tabIndex: 0 } as const);

/** The terms that a customer agrees to. */
export function DetailsList({ consentData, testId = TestID.consent }: DetailsListProps) {
  const { theme, scale } = useSdkTheme();
  const { user, parentAppName } = useAppContext();
  const translate = useTranslations();
  const { WARNING } = theme.colors;
  const header = `${testId}_${TestID.header}`;
  return (
    <Box
      margin={20}
      borderRadius={12}
      overflow="hidden"
      backgroundColor="PRIMARY.50"
      {...TAB_STOP}
      {...getTestIdProps(testId)}
    >
      <Box flexDirection="row" gap={12} padding={16} backgroundColor="VIOLET.500">
        <Box flex={1} gap={4}>
          <Text
            accessibilityRole="header"
            font="semibold"
            size="medium"
            color="SHADES.WHITE_00"
            {...getTestIdProps(`${header}_title`)}
          >
            {consentData?.heading}
          </Text>
          <Text size="xsmall" color="SHADES.WHITE_00" {...getTestIdProps(`${header}_description`)}>
            {consentData?.subHeading}
          </Text>
        </Box>
        <LottieAnimation document={consentShield} size={scale(32)} />
      </Box>
      {!user.signedInUser && (
        <Toast
          message={translate('signupIncreaseDuration', { parentAppName })}
          primaryIcon={renderIcon(theme.dark, 'InfoWarning')}
          primaryColor={WARNING[50]}
          secondaryColor={WARNING[600]}
          style={{ borderRadius: 0 }}
        />
      )}
      {consentData?.data.map((item, index) => (
        <Box key={item.title}>
          {index > 0 && <Separator color="PRIMARY.100" />}
          <ListItem item={item} testId={`${TestID.consentItem}_${index}`} />
        </Box>
      ))}
    </Box>
  );
}

interface ListItemProps {
  item: ConsentDetails['data'][number];
  testId?: string;
}

/** One of the terms. */
const ListItem = ({ item: { title, subtitle }, testId = TestID.consentItem }: ListItemProps) => (
  <Box paddingVertical={10} paddingHorizontal={16} gap={2} {...getTestIdProps(testId)}>
    <Text size="xsmall" color="NEUTRAL.500" {...getTestIdProps(`${testId}_title`)}>
      {title}
    </Text>
    <Text font="semibold" {...getTestIdProps(`${testId}_description`)}>
      {subtitle}
    </Text>
  </Box>
);
