/*
 * Shows a caption and a wrapping row of pills that act as radio buttons. The choice is kept here
 * as an id and isn't handed to the parent. Several groups on one screen are therefore independent,
 * and a choice is lost when its group unmounts.
 */
import { useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';

interface OptionGroupProps {
  caption: string;
  /**
   * The ids must be unique, as they serve as React keys and mark the selection, and none may be 0.
   */
  options: { label: string; id: number }[];
}

/** Pills, of which one can be selected. At first, none is. */
export function OptionGroup({ caption, options }: OptionGroupProps) {
  // 0 matches no option, so at first no pill is filled. Pressing the option with id 2 fills it and
  // clears the one before. Pressing it again stores the same id, so a choice can be changed but
  // not undone.
  const [selectedId, setSelectedId] = useState(0);
  return (
    <Box gap={12}>
      <Text variant="text14SB" color="primaryText">
        {caption}
      </Text>
      <Box
        accessibilityRole="radiogroup"
        accessibilityLabel={caption}
        flexDirection="row"
        flexWrap="wrap"
        gap={12}
      >
        {options.map(({ label, id }) => {
          // Sets the colours as well as `aria-checked`, so screen readers announce the same state
          // that is drawn.
          const isSelected = id === selectedId;
          return (
            <TouchableOpacity
              key={id}
              accessibilityRole="radio"
              aria-checked={isSelected}
              onPress={() => setSelectedId(id)}
            >
              <Box
                paddingHorizontal="spacing16"
                paddingVertical="spacing8"
                borderWidth={1}
                borderRadius="radius20"
                borderColor="primaryColor"
                backgroundColor={isSelected ? 'primaryColor' : 'whiteText'}
              >
                <Text variant="text14" color={isSelected ? 'whiteText' : 'primaryColor'}>
                  {label}
                </Text>
              </Box>
            </TouchableOpacity>
          );
        })}
      </Box>
    </Box>
  );
}
