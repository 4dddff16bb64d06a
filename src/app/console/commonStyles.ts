import { StyleSheet } from 'react-native';
import { font } from '#/components/global/theme/fonts';
import { scale } from '#/components/global/theme/scale';

const INK = '#111827';
const BLUE = '#1C3FCA';
const GREY = '#E5E7EB';

const text = { ...font('regular'), fontSize: 14, lineHeight: 20, color: INK };
const bold = { ...text, ...font('semiBold') };
const card = { borderRadius: 10, padding: 12, marginHorizontal: 12, marginBottom: 10 };

/** The styles that all parts of the console share. */
export const commonStyles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, backgroundColor: '#F5F6FB' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  atEnd: { justifyContent: 'flex-end' },
  apart: { justifyContent: 'space-between' },
  text,
  bold,
  heading: { ...bold, fontSize: 17, textAlign: 'center', padding: 12 },
  band: { backgroundColor: '#C1CBF0' },
  note: { ...text, textAlign: 'center', padding: 24 },
  list: { paddingTop: 4, paddingBottom: 24 },

  consoleButton: {
    position: 'absolute',
    top: 52,
    left: 0,
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,0.2)',
    backgroundColor: 'rgba(0,0,0,0.15)',
  },

  topBar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: BLUE,
  },
  title: { ...font('bold'), fontSize: 18, color: '#fff' },
  description: { ...font('regular'), fontSize: 12, color: '#fff' },
  names: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  close: { width: 80, height: 40, borderRadius: 20, justifyContent: 'center', backgroundColor: '#C8102E' },
  closeText: { ...font('bold'), fontSize: 15, color: '#fff', textAlign: 'center' },

  tabs: { flexDirection: 'row', height: 40, backgroundColor: '#1F2937' },
  tab: { flex: 1, justifyContent: 'center', borderRightWidth: 1, borderRightColor: '#fff' },
  activeTab: { backgroundColor: BLUE },
  tabText: { ...font('medium'), color: '#fff', textAlign: 'center' },

  bar: { minHeight: 44, justifyContent: 'center', backgroundColor: BLUE, borderRadius: 8, padding: 10 },
  openBar: { backgroundColor: '#4B5563' },
  barText: { ...font('semiBold'), fontSize: 14, color: '#fff', textAlign: 'center' },
  wide: { margin: 12 },

  searchRow: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 12, marginVertical: 8, gap: 8 },
  field: {
    ...text,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#9CA3AF',
    borderRadius: 8,
    backgroundColor: '#fff',
  },
  clear: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },

  card: { ...card, gap: 8, backgroundColor: '#fff' },
  changedCard: { ...card, gap: 8, backgroundColor: '#D2D5DB' },
  goodCall: { ...card, gap: 8, backgroundColor: '#D5F5D5' },
  failedCall: { ...card, gap: 8, backgroundColor: '#F7B2B2' },
  button: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: '#fff',
  },
  tree: { padding: 12 },
  branch: { minHeight: 36, justifyContent: 'center' },
  marked: { ...bold, backgroundColor: '#FEF3D6' },
  message: { ...text, padding: 8, borderWidth: 1, borderColor: INK, borderRadius: 6 },
  changed: { ...text, color: '#B00020' },

  environment: { ...card, backgroundColor: GREY },
  customEnvironment: { ...card, backgroundColor: '#B8C7DB' },
  selectedEnvironment: { ...card, backgroundColor: '#8FDC9A' },
  created: { ...text, fontSize: 12, textAlign: 'right', textDecorationLine: 'underline' },

  dimmed: { flex: 1, justifyContent: 'center', padding: 20, backgroundColor: 'rgba(0,0,0,0.5)' },
  dialog: { padding: 16, gap: 12, borderRadius: 14, backgroundColor: '#fff' },
  valueField: { minHeight: 100, width: '100%', paddingVertical: 12, textAlignVertical: 'top' },

  legend: { flexDirection: 'row', justifyContent: 'space-around', padding: 12, backgroundColor: '#fff' },
  square: { width: 14, height: 14 },
  page_event: { ...card, backgroundColor: 'turquoise' },
  action_event: { ...card, backgroundColor: 'gold' },
  error_event: { ...card, backgroundColor: 'lightgrey' },
  eventTitle: { ...bold, textDecorationLine: 'underline' },

  section: {
    marginHorizontal: scale(12),
    marginBottom: scale(8),
    borderRadius: scale(8),
    backgroundColor: '#fff',
  },
  sectionTitle: { ...bold, padding: scale(12) },
  pair: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: scale(12),
    padding: scale(8),
    marginTop: 1,
    backgroundColor: GREY,
  },
  pairText: { ...text, flexShrink: 1, fontSize: scale(13) },
  inner: { paddingLeft: scale(12), paddingVertical: scale(4) },

  string: { ...text, fontSize: scale(14), paddingHorizontal: scale(16), paddingVertical: scale(8) },
});
