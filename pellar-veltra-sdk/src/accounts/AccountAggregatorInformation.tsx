import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { getTestIdProps, TestID } from '../settings/testIds';

interface Props {
  title: string;
  aggregatorID?: string;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows the id that the customer has at the aggregator. */
export const AccountAggregatorInformation = ({
  title,
  aggregatorID = '',
  testId = TestID.aaId,
  style,
}: Props) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    alignItems="center"
    justifyContent="space-between"
    columnGap={12}
    paddingVertical={8}
    paddingHorizontal={20}
    backgroundColor="TERTIARY.VIOLET.50"
    style={style}
    {...getTestIdProps(testId)}
  >
    <Text size="xsmall" color="NEUTRAL.700" {...getTestIdProps(`${testId}_title`)}>
      {title}
    </Text>
    <Text font="semibold" size="xsmall" numberOfLines={1} {...getTestIdProps(`${testId}_description`)}>
      {aggregatorID}
    </Text>
  </Box>
);
