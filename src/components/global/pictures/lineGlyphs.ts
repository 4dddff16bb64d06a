import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import {
  AddUserLine,
  AngleDownLine,
  AngleLeftLine,
  AngleRightLine,
  AngleUpLine,
  ArrowDownLine,
  ArrowLeftLine,
  CalendarLine,
  CheckLine,
  CrossLine,
  InfoLine,
  TagsLine,
} from '#/icons';

/** Outlined drawings of icons that the free font only has as solid shapes. */
export const lineGlyphs: Record<string, ComponentType<SvgProps>> = {
  'angle-down': AngleDownLine,
  'angle-left': AngleLeftLine,
  'angle-right': AngleRightLine,
  'angle-up': AngleUpLine,
  'arrow-down': ArrowDownLine,
  'arrow-left': ArrowLeftLine,
  'calendar-day': CalendarLine,
  check: CheckLine,
  'chevron-down': AngleDownLine,
  'chevron-right': AngleRightLine,
  'chevron-up': AngleUpLine,
  'circle-info': InfoLine,
  tags: TagsLine,
  'user-plus': AddUserLine,
  xmark: CrossLine,
};
