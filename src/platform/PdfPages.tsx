import { StyleSheet } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';

export interface PdfPagesProps {
  /** Of a file on the phone. */
  uri: string;
  title?: string;
  /** Called if the file can't be shown. */
  onError: () => void;
}

/** The pages of a PDF, one below the other, as wide as the screen. */
export const PdfPages = ({ uri, onError }: PdfPagesProps) => (
  <PdfRendererView source={uri} distanceBetweenPages={1} onError={onError} style={styles.pages} />
);

const styles = StyleSheet.create({ pages: { backgroundColor: '#E5E5E5' } });
