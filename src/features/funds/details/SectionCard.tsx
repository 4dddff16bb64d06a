import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import { Separator } from '#/components/global/layout/separators';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { UpDownChevronIcon } from './UpDownChevronIcon';

interface SectionCardProps {
  Icon: ComponentType<SvgProps>;
  title: string;
  /** Follows the title in a smaller font. */
  note?: string;
  subTitle?: string;
  iconKey?: string;
  titleKey?: string;
  subTitleKey?: string;
  /** At the right end of the title's line. */
  aside?: ReactNode;
  /** The customer can close its body. */
  isCollapsible?: boolean;
  children?: ReactNode;
}

/** A section of a fund's page. */
export function SectionCard({
  Icon,
  title,
  note,
  subTitle,
  iconKey,
  titleKey,
  subTitleKey,
  aside,
  isCollapsible,
  children,
}: SectionCardProps) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Box style={styles.card}>
      <Box style={styles.header}>
        <Box {...testID(iconKey)}>
          <Icon width={scale(24)} height={scale(24)} color={colors.primaryColor} />
        </Box>
        <Box flex={1}>
          <Text accessibilityRole="header" variant="text14SB" color="darkGrayText" {...testID(titleKey)}>
            {title}
            {note && <Text variant="text12">{note}</Text>}
          </Text>
          {subTitle && (
            <Text variant="text10" color="darkGrayText" {...testID(subTitleKey)}>
              {subTitle}
            </Text>
          )}
        </Box>
        {aside}
        {isCollapsible && (
          <UpDownChevronIcon
            openAccordion={isOpen}
            setOpenAccordion={() => setIsOpen(!isOpen)}
            label={title}
          />
        )}
      </Box>
      {isOpen && children && (
        <>
          <Separator marginVertical="spacing14" />
          {children}
        </>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  card: { ...cardFrame, padding: spacing.spacing14 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing8 },
});
