import { dateFormats, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDateWithCustomMomentFormat } from '#/core/dates/dates';
import type { TopOfMindArticle } from './types';

const { DDMMYYYY_DASH, DDMMMYYYY_SPACE_WITH_COMMA } = dateFormats;

/** The day on which an article came out. */
export const dayOf = ({ feedDate }: TopOfMindArticle = {}) =>
  feedDate
    ? formatDateWithCustomMomentFormat(feedDate, DDMMYYYY_DASH, DDMMMYYYY_SPACE_WITH_COMMA)
    : HYPHEN_PLACEHOLDER;
