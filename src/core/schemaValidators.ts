import { z } from 'zod';
import { textOf } from './i18n';
import { emailRegex, panNumberRegex } from './patterns';

// Fields of an object schema. Their words are looked up when they are needed, in the language of that moment.

export const emailFieldValidator = z
  .string()
  .regex(emailRegex, { error: () => textOf('common.errors.forms.invalid_email') });

export const panNumberFieldValidator = z
  .string()
  .regex(panNumberRegex, { error: () => textOf('common.errors.forms.invalid_pan') });
