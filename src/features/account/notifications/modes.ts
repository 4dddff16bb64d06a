import type { TextKey } from '#/core/i18n/i18n';
import type { CommunicationMatrixEntry, Modes } from './api';

const CHANNELS = ['modePush', 'modeEmail', 'modeSms'] as const;

export type Mode = 'all' | (typeof CHANNELS)[number];

export const CHANNEL_LABELS: Record<Mode, TextKey> = {
  all: 'auth.all_mode',
  modePush: 'auth.push',
  modeEmail: 'auth.email',
  modeSms: 'auth.sms',
};

export const isOn = (entry: Modes, mode: Mode) =>
  mode === 'all' ? CHANNELS.every(channel => entry[channel]) : entry[mode];

/** The channels after a switch was pressed. The switch for all of them sets the others too. */
export function withModeChanged({ modePush, modeEmail, modeSms }: Modes, mode: Mode, turnOn: boolean): Modes {
  if (mode === 'all') return { modePush: turnOn, modeEmail: turnOn, modeSms: turnOn };
  return { modePush, modeEmail, modeSms, [mode]: turnOn };
}

const kindOf = ({ communicationTopic }: CommunicationMatrixEntry) => communicationTopic.subCategory;

/** The first entry for each kind of news. The bank may send more. */
export const onePerKind = (entries: CommunicationMatrixEntry[]) =>
  entries.filter(entry => entries.find(other => kindOf(other) === kindOf(entry)) === entry);
