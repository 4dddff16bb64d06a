import { Box } from '#/components/global/Box';
import { Slides } from '#/components/global/lists/Slides';
import { scale } from '#/components/global/theme/scale';
import { type InstructionStep, SliderContainer } from './SliderContainer';

const TURN_AFTER = 2000;

/** Instructions, step by step. */
export const Steps = ({ steps }: { steps: InstructionStep[] }) => (
  <Box width="100%" gap={scale(16)}>
    <Slides
      turnAfter={TURN_AFTER}
      style={{ minHeight: scale(300) }}
      pages={steps.map((step, index) => <SliderContainer key={step.title} step={step} number={index + 1} />)}
    />
  </Box>
);
