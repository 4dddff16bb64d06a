import { toCome } from './toCome';

export const ProfileInfoCard = toCome();
