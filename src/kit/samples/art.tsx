import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import * as icons from '#/icons';
import type { KitSample } from '../sample';

const { SVGCode, SVGGoalIcon, SVGIcon, SvgText, ...pictures } = icons;

/** Every picture on one background. This reveals missing fonts, SVG ids that clash, and edges that don't suit it. */
const allPictures = (background: string, color: 'primaryText' | 'whiteText') => (
  <Box flexDirection="row" flexWrap="wrap" gap={12} style={{ backgroundColor: background, padding: 12 }}>
    {Object.entries(pictures).map(([name, Picture]) => (
      <Box key={name} gap={4}>
        <Picture />
        <Text variant="text10" color={color}>
          {name}
        </Text>
      </Box>
    ))}
  </Box>
);

export const art: KitSample[] = [
  {
    name: 'Pictures',
    group: 'Art',
    states: [
      { label: 'on white', element: allPictures('#fff', 'primaryText') },
      { label: 'on grey', element: allPictures('#ecedf3', 'primaryText') },
      { label: 'on dark blue', element: allPictures('#0e346b', 'whiteText') },
    ],
  },
];
