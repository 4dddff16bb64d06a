import type { TextKey } from '#/core/i18n';
import type { CommunicationMatrixEntry, Modes } from './api';

/** The ways by which news can come. */
const CHANNELS = ['modePush', 'modeEmail', 'modeSms'] as const;

export type Mode = 'all' | (typeof CHANNELS)[number];

export const MODES: Record<Mode, TextKey> = {
  all: 'auth.all_mode',
  modePush: 'auth.push',
  modeEmail: 'auth.email',
  modeSms: 'auth.sms',
};

export const isOn = (entry: Modes, mode: Mode) =>
  mode === 'all' ? CHANNELS.every(channel => entry[channel]) : entry[mode];

/** What an entry is once a switch has been moved; the one for all moves the others along. */
export function moved({ modePush, modeEmail, modeSms }: Modes, mode: Mode, turnOn: boolean): Modes {
  if (mode === 'all') return { modePush: turnOn, modeEmail: turnOn, modeSms: turnOn };
  return { modePush, modeEmail, modeSms, [mode]: turnOn };
}

const kindOf = ({ communicationTopic }: CommunicationMatrixEntry) => communicationTopic.subCategory;

/** One entry for each kind of news: the first. */
export const onePerKind = (entries: CommunicationMatrixEntry[]) =>
  entries.filter(entry => entries.find(other => kindOf(other) === kindOf(entry)) === entry);
